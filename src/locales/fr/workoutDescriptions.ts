import { exerciseDescriptions } from './exerciseDescriptions';

const intervalsAndStrength =
  "Cet entraînement travaille d'abord votre vitesse, puis votre force. Vous courez vite par fractions, avec des pauses pour récupérer, puis vous renforcez vos jambes et votre sangle abdominale. Retenez-vous un peu pendant le fractionné pour garder de l'énergie, et reposez-vous dès que vos mouvements deviennent moins précis.";

const walkAndHighKnees =
  "L'entraînement fractionné à haute intensité (HIIT) alterne des efforts courts et intenses avec des efforts plus doux, ce qui renforce votre cœur et vos poumons. Aujourd'hui, vous alternez la marche rapide et les levers de genoux, puis vous vous étirez. Si les levers de genoux deviennent trop durs, marchez sur place au lieu de courir.";

const strengthBetweenWalks =
  "Aujourd'hui, le renforcement prend place entre deux marches rapides. La première échauffe vos muscles, les exercices les renforcent, et la seconde développe votre endurance pendant qu'ils sont fatigués. Étirez-vous à la fin, et ralentissez dès que vous n'arrivez plus à parler.";

const steadyIntervals =
  "Le fractionné vous rend plus rapide, parce que les pauses vous permettent de courir à un rythme que vous ne pourriez pas tenir sans vous arrêter. Courez chaque fraction vite, mais régulièrement, et marchez entre elles jusqu'à récupérer. Si vous ralentissez beaucoup vers la fin, partez un peu moins vite la prochaine fois.";

const pureSprints =
  "Les sprints vous rendent plus rapide et donnent de la puissance à votre foulée. Échauffez-vous bien, courez chaque sprint aussi vite que possible en gardant une belle foulée, puis marchez jusqu'à reprendre votre souffle. Laissez tomber les derniers sprints si vos jambes sont lourdes, car des muscles fatigués se blessent plus facilement.";

const longRunAndWalk =
  "C'est en parcourant lentement une longue distance que vous gagnez en endurance. Après les étirements, courez à un rythme facile et passez à la marche rapide quand vous avez besoin d'une pause. N'attendez pas d'être à bout de forces : de courtes marches prises tôt vous emmènent plus loin.";

const intervalsAndFastWalks =
  "Courez vos fractions à un rythme régulier, et marchez vite entre elles au lieu de vous arrêter. Votre cœur continue ainsi de travailler, et vous apprenez à récupérer en mouvement. Si vous ne tenez pas le rythme jusqu'au bout d'une fraction, ralentissez un peu à la suivante.";

const mediumSpeedIntervals =
  "Aujourd'hui, vous courez un peu plus vite que d'habitude, mais ce ne sont pas des sprints. Des fractions plus longues à vitesse moyenne vous apprennent à rester détendu(e) quand cela devient plus dur, et les marches entre elles vous laissent récupérer. Commencez chaque fraction en douceur, et marchez plus longtemps si le souffle vous manque encore.";

const fartlekWithWalks =
  "Fartlek signifie « jeu de vitesse » en suédois : c'est une course où vous changez sans cesse de rythme. Aujourd'hui, vous alternez course et marche, parfois plus vite, parfois plus lentement, pour travailler en même temps votre endurance et votre vitesse. Repassez à la marche chaque fois que vous avez besoin de récupérer.";

const runWalkAndStrength =
  "Aujourd'hui, vous travaillez d'abord votre endurance, puis votre force. Courez lentement, passez à la marche rapide quand vous avez besoin d'une pause, puis renforcez vos jambes et votre sangle abdominale. Courez tranquillement, pour garder de bons mouvements pendant les exercices.";

const climbingStairs =
  "Les escaliers sont une côte que l'on trouve partout. Les monter renforce vos cuisses, vos fessiers et vos mollets et fait travailler votre cœur. Posez tout le pied sur chaque marche, redescendez lentement en marchant et reposez-vous jusqu'à la montée suivante.";

const mediumToHardFartlek =
  "Fartlek signifie « jeu de vitesse », et aujourd'hui, les parties rapides vont de moyennes à intenses. Changer de rythme apprend à votre corps à accélérer et à récupérer sans s'arrêter. Trottinez entre les parties rapides, et marchez si cela ne suffit pas.";

const strengthAndLongRun =
  "Aujourd'hui, vous commencez par le renforcement, puis vous partez pour une sortie longue. Courir avec des jambes un peu fatiguées est un bon exercice pour la fin des longues distances. N'en faites pas trop au renforcement, courez lentement et faites des pauses de marche si vos jambes sont lourdes.";

const slowRunAndStrength =
  "Aujourd'hui, vous faites les trois choses dont tout coureur a besoin : une course lente pour l'endurance, du renforcement pour la force et des étirements pour rester mobile. Courez à un rythme qui vous permet de parler, puis prenez votre temps pour les exercices. Marchez ou reposez-vous dès que vous en avez besoin.";

const uphillRun =
  'Courir en côte développe en même temps la force et la vitesse. Échauffez-vous bien, montez à petits pas puissants et redescendez en marchant pour récupérer. À la fin, étirez vos mollets, vos cuisses et vos hanches, et laissez tomber la dernière montée si votre foulée se dégrade.';

const runWithSprints =
  "Une course facile avec quelques sprints travaille votre endurance et votre vitesse le même jour. Accélérez sur plusieurs foulées au lieu de partir d'un coup à pleine vitesse. Courez lentement ou marchez ensuite jusqu'à ce que votre respiration se calme, et sautez un sprint si vos muscles tirent.";

const acceleratingFartlek =
  "Dans ce fartlek, chaque partie rapide est un peu plus rapide que la précédente. Vous apprenez à maîtriser votre vitesse et à garder de l'énergie pour la fin. Commencez à un rythme moyen, n'approchez de votre vitesse maximale qu'à la fin, et trottinez ou marchez entre les parties rapides pour récupérer.";

export const workoutDescriptions = {
  // Days of the walking and running levels.
  stretch_walk_strength:
    "La marche rapide développe votre endurance en ménageant vos articulations, et des muscles solides vous porteront quand vous commencerez à courir. Échauffez-vous avec des étirements, marchez vite et terminez par du renforcement. Ralentissez si vous n'arrivez plus à parler, et reposez-vous entre les exercices si besoin.",
  walk_stairs_walk_stretch:
    "Monter des escaliers renforce les cuisses, les mollets et les fessiers, les muscles qui vous poussent vers l'avant quand vous courez. Vous alternez la marche rapide et les escaliers, puis vous vous étirez. Tenez la rampe si besoin, et marchez sur le plat jusqu'à reprendre votre souffle.",
  walk_knees_walk_stretch: walkAndHighKnees,
  walk_stretch:
    "Une longue marche rapide apprend à votre corps à durer, et c'est la base de toutes vos courses. Gardez un bon rythme auquel vous pouvez encore parler, et ralentissez quand vous n'y arrivez plus. Les étirements de la fin vous aident à vous détendre pendant que votre fréquence cardiaque redescend.",
  warmup_walk_strength:
    "Après l'échauffement, vous marchez vite pour faire travailler votre cœur, puis vous renforcez vos muscles. Les deux ensemble préparent vos jambes et vos articulations à la course. Marchez à un rythme qui accélère votre respiration mais vous laisse parler, et reposez-vous entre les exercices aussi longtemps que nécessaire.",
  walk_stretch_walk_strength:
    "Aujourd'hui, vous passez de la marche aux exercices et inversement, pour que votre corps apprenne à récupérer en mouvement. Vous marchez vite, vous vous étirez, vous marchez de nouveau et vous terminez par du renforcement. Ralentissez si votre respiration ne se calme pas avant la partie suivante.",
  stretch_strength:
    'Des jambes, des hanches et une sangle abdominale solides stabilisent votre course et soulagent vos genoux et votre dos. Vous vous échauffez avec des étirements, puis vous faites les exercices de renforcement un par un. Bougez lentement, en contrôlant vos mouvements, et reposez-vous une minute quand vos muscles sont trop fatigués.',
  walk_strength_walk_stretch: strengthBetweenWalks,
  stretch_walk_mobility:
    "Une longue marche rapide vous donne de l'endurance pour vos futures courses. Vous commencez par vous étirer, puis vous marchez, et vous terminez par des exercices de mobilité qui gardent vos hanches, vos genoux et vos chevilles souples. Partez un peu plus lentement que vous ne le pensez nécessaire, pour vous sentir encore bien à la fin.",
  stretch_slow_run_walk_stretch:
    "Courir lentement est la meilleure façon de gagner en endurance, et cela doit vous paraître facile. Après les étirements, vous courez à un rythme qui vous permet de parler, puis vous marchez pour revenir au calme et vous vous étirez de nouveau. À bout de souffle ? Marchez jusqu'à le retrouver, puis repartez encore plus lentement.",
  warmup_uphill_walk_stretch_walk:
    "Les côtes vous donnent des jambes et un cœur solides en peu de temps. Après l'échauffement, vous montez en courant à petits pas rapides et vous redescendez en marchant pour récupérer, puis vous vous étirez et terminez par une marche facile. Si la côte devient trop dure, montez-la plutôt en marche rapide.",
  steady_interval_run: steadyIntervals,
  mixed_long_sprint:
    "Les longs sprints travaillent votre vitesse et vous aident à la tenir quand vos jambes fatiguent. Échauffez-vous bien, accélérez sur les premières foulées et restez détendu(e) en courant vite. Marchez après chaque sprint jusqu'à récupérer, et arrêtez si vous sentez une douleur vive dans un muscle.",
  walk_run_walk:
    "Alterner marche et course vous emmène plus loin que courir d'une seule traite. Commencez par une marche rapide, courez lentement au milieu et terminez en marchant pour revenir au calme. Repassez à la marche dès que vous ne pouvez plus parler en phrases complètes.",
  core_back:
    "Les muscles du ventre et du dos vous tiennent droit(e) quand vos jambes fatiguent. Les exercices d'aujourd'hui les renforcent : vous courez avec une meilleure posture et vous ménagez le bas de votre dos. Bougez lentement, respirez régulièrement et faites une pause quand vous ne tenez plus une position.",
  sprints: pureSprints,
  running_intervals:
    "Aujourd'hui, vous courez plusieurs fractions rapides avec des pauses entre elles. Elles apprennent à votre corps à tenir plus longtemps un rythme rapide et à récupérer plus tôt. Gardez un rythme régulier de la première à la dernière, et marchez pendant les pauses jusqu'à vous sentir d'attaque.",
  running_intervals_walk_strenght: intervalsAndStrength,
  run_run_exercise_run_walk:
    "Aujourd'hui, vous courez à vitesse moyenne, avec des exercices au milieu pour couper la distance. Cela doit vous demander un effort, mais vous devez encore pouvoir parler par phrases courtes. Passez à la marche quand vous n'y arrivez plus, et terminez par une marche facile pour revenir au calme.",
  stretch_run_walk: longRunAndWalk,
  steady_interval_run_walk: intervalsAndFastWalks,
  running_intervals_strenght_walk:
    "Aujourd'hui, vous courez par fractions, vous faites du renforcement et vous terminez en marchant. Le fractionné vous rend plus rapide, les exercices vous rendent plus fort(e) et la marche vous aide à récupérer. Courez vite en gardant le contrôle, et marchez la fraction suivante si votre respiration ne se calme pas.",
  mixed_long_sprint_walk: mediumSpeedIntervals,
  warmup_uphill_walk_stretch:
    'Courir en côte renforce vos jambes et vos fessiers, et les appuis sont plus doux que dans une course rapide sur le plat. Échauffez-vous, montez à petits pas, redescendez en marchant et étirez-vous à la fin. Fiez-vous à votre effort, pas à votre vitesse, et montez en marchant si besoin.',
  running_intervals_strenght: intervalsAndStrength,
  fartlek_walk: fartlekWithWalks,
  speed_strength:
    'Des muscles forts font des coureurs rapides. Vous alternez de courtes courses rapides et du renforcement, pour que vos jambes apprennent à pousser vite et fort. Reposez-vous assez pour commencer chaque course en forme, et préférez un beau mouvement à une répétition de plus.',
  long_run_walk:
    "Rien ne développe mieux votre endurance que les sorties longues. Courez assez lentement pour pouvoir parler, et marchez vite quelques minutes chaque fois que la fatigue vient. Emportez de l'eau s'il fait chaud, et ne vous souciez pas de votre vitesse.",
  run_walk_strength: runWalkAndStrength,
  climb_stairs_walk: climbingStairs,
  run_strength:
    "Les courses lentes entraînent votre cœur, et le renforcement prépare vos muscles à de plus longues distances. Courez à un rythme qui vous permet de parler, ou marchez vite si c'est trop. Faites ensuite les exercices à votre vitesse, en vous reposant entre eux si besoin.",
  fartlek: mediumToHardFartlek,
  mixed_interval_run:
    "Aujourd'hui, les fractions changent de longueur et de vitesse, et votre corps doit s'adapter sans cesse. Courez les longues à un rythme régulier et les courtes plus vite. Marchez ou trottinez entre elles jusqu'à récupérer, et ralentissez si votre foulée se dégrade.",
  long_run:
    'Une sortie longue et lente renforce votre cœur et apprend à vos muscles à bien utiliser leur énergie. Courez du début à la fin à un rythme qui vous permet de parler en phrases complètes. Ralentissez ou marchez une minute quand cela devient dur, et buvez assez avant et après.',
  strength_long_run: strengthAndLongRun,
  run_strength_stretch: slowRunAndStrength,
  warmup_uphill_stretch: uphillRun,
  mixed_run_sprint: runWithSprints,
  run_strength_run:
    "Du renforcement entre deux courses vous habitue à courir avec des jambes fatiguées. C'est précieux à la fin de chaque sortie longue. Faites la première course tranquillement, soignez les exercices et repartez lentement pour la seconde, avec une pause de marche si besoin.",
  accelerating_fartlek: acceleratingFartlek,
  long_run_pause:
    "Une pause au milieu vous aide à courir plus loin que d'une seule traite. Courez lentement jusqu'à la pause, puis marchez un peu, buvez et laissez redescendre votre fréquence cardiaque. Courez le reste au même rythme facile, et ajoutez une autre petite pause si besoin.",
  mixed_fartlek:
    'Ce fartlek mélange des parties longues et courtes, rapides et très rapides, avec de la course lente entre elles. Ces changements constants vous rendent plus rapide et vous apprennent à récupérer en mouvement. Retenez-vous pendant la première moitié, et marchez au lieu de courir lentement si vous avez besoin de plus de repos.',
  mixed_uphill_stretch:
    "Aujourd'hui, vous courez en côte à des vitesses et pendant des durées différentes. Les longues montées développent l'endurance, les courtes et rapides développent la puissance. Redescendez en marchant pour récupérer, montez en marchant si courir devient trop dur, et étirez vos mollets et vos cuisses à la fin.",
  run_stretch_run:
    "S'étirer entre deux courses détend vos muscles et vous offre un petit repos. Courez tranquillement les deux fois et tenez chaque étirement en douceur, sans à-coups. Repartez lentement pour la seconde course, car votre corps a besoin d'un moment pour se remettre en route, et marchez si la fatigue est encore là.",

  // The same days in other words.
  mixed_fartlek_desc:
    'Long ou court, rapide ou très rapide : ce fartlek change tout le temps. Entre les parties rapides, vous courez lentement et vous apprenez à récupérer sans vous arrêter. Gardez des forces pour la seconde moitié, et marchez si vous avez besoin de souffler davantage.',
  mixed_uphill_stretch_desc:
    "Aujourd'hui, certaines montées sont lentes et d'autres rapides, et ensemble, elles vous mettent à l'aise dans les côtes. Penchez-vous légèrement vers l'avant, balancez les bras et faites des petits pas. Laissez votre respiration se calmer dans la descente, et terminez par des étirements.",
  run_stretch_run_desc:
    'Deux courses faciles, et des étirements au milieu pour relâcher vos jambes. Tenez chaque étirement calmement, sans forcer. Reprenez la course tout doucement, et marchez un moment si vos jambes sont encore lourdes.',
  long_run_pause_desc:
    "Aujourd'hui, la pause est prévue : profitez-en. Courez lentement la première partie, puis marchez, buvez et reprenez votre souffle. Repartez au même rythme tranquille, et accordez-vous une autre petite pause s'il le faut.",
  accelerating_fartlek_desc: acceleratingFartlek,
  run_strength_run_desc:
    'Vous courez, vous faites du renforcement et vous courez de nouveau. Les exercices travaillent les muscles qui stabilisent vos genoux et vos hanches pendant la course. Si vos jambes sont lourdes à la seconde course, raccourcissez vos pas ou marchez un moment.',
  mixed_run_sprint_desc: runWithSprints,
  warmup_uphill_stretch_desc: uphillRun,
  run_strength_stretch_desc: slowRunAndStrength,
  strength_long_run_desc: strengthAndLongRun,
  mixed_interval_run_desc:
    "Cet entraînement a des fractions longues et courtes, certaines rapides et d'autres moins. Regardez ce qui vous attend pour doser votre effort, et profitez de chaque pause pour récupérer. Si une fraction était trop dure, courez la suivante plus lentement.",
  fartlek_desc: mediumToHardFartlek,
  climb_stairs_walk_desc: climbingStairs,
  run_strength_desc:
    'Après une course lente, vos muscles sont chauds et prêts pour le renforcement. Ne dépensez pas toute votre énergie en chemin, et passez à la marche rapide si le souffle vous manque. Faites chaque exercice lentement, car un bon mouvement compte plus que la vitesse.',
  run_walk_strength_desc: runWalkAndStrength,
  long_run_walk_desc:
    "Allez doucement, et vous irez loin. Alterner course lente et marche rapide vous permet de rester dehors plus longtemps sans vous épuiser, et c'est ainsi que l'endurance vient. Partez plus lentement que vous ne le feriez naturellement, et gardez de l'énergie pour le retour.",
  speed_strength_desc:
    'Cet entraînement est exigeant, alors prenez le temps de bien vous échauffer. Les courses rapides travaillent votre vitesse, et les exercices lui donnent de la force. Allongez les pauses si besoin, et arrêtez quand vos jambes sont trop fatiguées pour atterrir en douceur.',
  fartlek_walk_desc: fartlekWithWalks,
  running_intervals_strenght_desc: intervalsAndStrength,
  warmup_uphill_walk_stretch_desc:
    "Trouvez une côte pas trop raide, ou augmentez l'inclinaison de votre tapis de course. Après l'échauffement, vous montez en courant, le regard devant vous plutôt que sur vos pieds, et vous marchez pour récupérer. Terminez par des étirements des mollets et des cuisses, qui ont fait l'essentiel du travail.",
  mixed_long_sprint_walk_desc: mediumSpeedIntervals,
  running_intervals_strenght_walk_desc:
    "La vitesse et la force vont ensemble, alors aujourd'hui, vous travaillez les deux. Courez ou marchez les fractions aussi vite que vous pouvez tenir, soignez les exercices et terminez par une marche facile. Prenez une minute de repos en plus chaque fois que vous en avez besoin.",
  steady_interval_run_walk_desc: intervalsAndFastWalks,
  stretch_run_walk_desc: longRunAndWalk,
  run_run_exercise_run_walk_desc:
    'Deux courses, quelques exercices, encore une course et une marche : cet entraînement est varié. Votre vitesse moyenne se situe entre le trot facile et la course rapide. Si vous remarquez que vous ralentissez, marchez une minute, puis reprenez la course.',
  running_intervals_walk_strenght_desc: intervalsAndStrength,
  sprints_desc: pureSprints,
  core_back_desc:
    "Avec une sangle abdominale solide, vous perdez moins d'énergie à chaque pas. Vous travaillez le ventre, les flancs et le dos au sol : prévoyez un tapis et un peu de place. Reposez-vous quand le bas de votre dos se creuse, car un bon mouvement compte plus qu'une répétition de plus.",
  walk_run_walk_desc:
    'Cet entraînement vous mène en douceur de la marche à la course, puis de la course à la marche. La première marche vous échauffe, la course lente entraîne votre cœur et vos jambes, et la dernière marche fait redescendre votre fréquence cardiaque. Vous pouvez tout à fait courir moins et marcher plus.',
  steady_interval_run_desc: steadyIntervals,
  warmup_uphill_walk_stretch_walk_desc:
    "Les côtes, c'est beaucoup d'effet en peu de temps. Échauffez-vous, montez en courant à petits pas, puis redescendez en marchant jusqu'à retrouver votre souffle. Étirez-vous ensuite, et rentrez d'un pas tranquille. Rien ne vous empêche de monter en marchant.",
  stretch_slow_run_walk_stretch_desc:
    "Aujourd'hui, oubliez la vitesse. Une course lente habitue votre cœur, vos muscles et vos articulations à courir, un peu à la fois. Vous vous étirez avant et après, vous marchez pour revenir au calme, et vous pouvez marcher en chemin aussi souvent que nécessaire.",
  stretch_walk_mobility_desc:
    "Aujourd'hui, vous vous entraînez à marcher plus longtemps. Étirez-vous, marchez vite à un rythme que vous tiendrez jusqu'au bout, et terminez par des exercices de mobilité faciles. Faites une petite pause si besoin, puis repartez.",
  walk_strength_walk_stretch_desc: strengthBetweenWalks,
  walk_stretch_walk_strength_desc:
    "Changer d'exercice entraîne tout votre corps. Marchez vite, détendez-vous avec des étirements, marchez encore une fois, puis faites du renforcement. Prenez un petit repos chaque fois que vos mouvements deviennent moins précis.",
  warmup_walk_strength_desc:
    "La marche développe votre endurance, et le renforcement développe les muscles qui soutiennent vos articulations. Commencez par l'échauffement, marchez vite et terminez par les exercices. Faites moins de répétitions si vous n'arrivez plus à garder de bons mouvements.",
  stretch_strength_desc:
    "Aujourd'hui, ni course ni marche : seulement des étirements et du renforcement, pour mieux courir. Expirez sur la partie difficile de chaque mouvement et ne bloquez pas votre respiration. Arrêtez un exercice s'il fait mal, et reposez-vous quand vous en avez besoin.",
  walk_stretch_desc:
    "Aujourd'hui, la distance compte plus que la vitesse. Trouvez un bon rythme, laissez vos bras se balancer et marchez aussi longtemps que vous vous sentez bien. Faites une petite pause quand il le faut, et terminez par des étirements.",
  walk_knees_walk_stretch_desc: walkAndHighKnees,
  walk_stairs_walk_stretch_desc:
    "Les escaliers font monter votre fréquence cardiaque plus vite qu'une route plate : même de courtes montées vous mettent en forme. Échauffez-vous en marchant vite, montez à un rythme que vous pouvez tenir, marchez de nouveau et terminez par des étirements. Arrêtez-vous un instant si le souffle vous manque.",
  stretch_walk_strength_desc:
    "Aujourd'hui, vous entraînez votre cœur et vos muscles en une seule fois. Vous vous étirez pour vous détendre, vous marchez vite, puis vous renforcez vos jambes et votre sangle abdominale. Prenez votre temps pour chaque exercice, car un bon mouvement compte plus que la vitesse.",

  // Walking days, first runs and their assessments.
  fast_walking_description:
    "La marche rapide fait travailler votre cœur tout en ménageant vos articulations. Marchez comme si vous étiez en retard, les bras pliés et à pas rapides. Votre fréquence cardiaque monte, mais vous devez encore pouvoir parler. Ralentissez si vous n'y arrivez plus.",
  very_fast_interval_walking_description:
    'Dans cet entraînement, vous alternez la marche la plus rapide possible et la marche lente. Les parties rapides renforcent votre cœur et vos poumons et vous préparent à courir. Ne commencez la suivante que lorsque votre respiration est redevenue normale.',
  long_walk_description:
    "Les longues marches vous donnent l'endurance dont vous aurez besoin pour vos premières courses. Choisissez un rythme confortable, portez de bonnes chaussures et profitez du paysage. Faites une petite pause chaque fois que vous en avez besoin.",
  very_slow_interval_run_description:
    "Vous courez très lentement pendant un court moment, vous marchez pour récupérer et vous recommencez. Vos muscles et vos articulations s'habituent ainsi peu à peu à la course. Si vous pouvez parler en phrases complètes en courant, votre rythme est le bon.",
  assesment_fast_long_walking_description:
    "C'est le jour de l'évaluation, avec votre plus longue marche jusqu'ici. Marchez vite, mais à un rythme que vous pouvez tenir jusqu'au bout. Si tout se passe bien, vous passerez au niveau suivant.",
  assesment_very_slow_interval_run_description:
    "C'est le jour de l'évaluation, et vous allez faire vos premiers essais de course. Courez très lentement, et marchez chaque fois que vous avez besoin de récupérer. Si tout se passe bien, vos courses s'allongeront peu à peu.",

  // Kinds of workout.
  sp_recovery_run:
    "Une course de récupération est une course courte et très facile après une journée d'entraînement intense. Elle détend vos jambes et entretient l'habitude sans vous fatiguer. Courez si lentement que vous pourriez bavarder tout du long. Si vous êtes plus fatigué(e) à la fin qu'au début, courez plus lentement la prochaine fois.",
  sp_interval_runs:
    "En fractionné, des parties rapides alternent avec de la course lente ou de la marche. Grâce aux pauses, vous passez plus de temps à un rythme rapide que d'une seule traite, ce qui améliore votre vitesse et votre endurance. Courez fort les parties rapides, mais en gardant le contrôle, pour que la dernière soit aussi rapide que la première.",
  sp_uphill_runs:
    "Les courses en côte sont des montées courtes et intenses, avec un retour facile. Elles renforcent vos mollets, vos cuisses et vos fessiers et vous apprennent à lever les genoux. Faites des petits pas, regardez devant vous et aidez-vous de vos bras. Vous irez moins vite que sur le plat, et c'est normal : c'est l'effort qui compte.",
  sp_sprints:
    "Les sprints sont des courses courtes, proches de votre vitesse maximale. Ils entraînent vos fibres musculaires rapides et rendent tous les autres rythmes plus faciles. Échauffez-vous bien, accélérez en douceur et gardez le visage et les épaules détendus. Reposez-vous jusqu'à retrouver toute votre fraîcheur avant le sprint suivant.",
  sp_assesment:
    'Faites confiance à votre entraînement, trouvez votre rythme et voyez tout le chemin parcouru !',
  sp_walking:
    'Marcher renforce votre cœur, vous vide la tête et vous aide à récupérer entre les courses. Gardez un rythme détendu, auquel votre fréquence cardiaque reste basse et vous parlez sans effort. Tenez-vous bien droit(e), regardez devant vous et laissez vos bras se balancer.',
  sp_fast_walking:
    'La marche rapide, ou marche sportive, entraîne votre cœur presque comme une course facile, mais avec moins de chocs pour vos articulations. Pliez les bras, faites des pas courts et rapides et poussez sur les orteils. Vous devez respirer plus fort, mais pouvoir encore parler par phrases courtes.',
  sp_moderate_walking:
    "La marche modérée est un peu plus rapide qu'une promenade. Elle développe votre endurance et reste assez facile pour en faire souvent. Vous devez avoir chaud et respirer plus profondément, mais pouvoir tenir une conversation. Ralentissez si vous n'y arrivez pas.",
  sp_run_walk:
    "En course-marche, vous alternez course et marche dès le départ, pas seulement quand vous êtes fatigué(e). Les marches gardent votre fréquence cardiaque sous contrôle et soulagent vos jambes, et vous allez ainsi plus loin. Courez à un rythme facile, et continuez d'un bon pas quand vous marchez.",
  sp_strides:
    "Les accélérations sont courtes et fluides. Vous accélérez jusqu'à 80 à 95 % de votre vitesse maximale, vous tenez un instant et vous ralentissez. Elles apprennent à vos jambes à courir vite avec une belle foulée, presque sans vous fatiguer. Marchez ou trottinez jusqu'à retrouver votre fraîcheur avant la suivante.",
  sp_tempo_run:
    "Une course tempo est une course régulière à un rythme « confortablement difficile ». C'est plus rapide que vos courses faciles, mais plus lent qu'un sprint, et vous ne pouvez dire que quelques mots à la fois. À ce rythme, votre corps arrive tout juste à éliminer le lactate que produisent vos muscles. S'entraîner près de cette limite, le seuil lactique, permet de courir vite plus longtemps. Commencez par quelques minutes de course facile, puis accélérez jusqu'à trouver votre tempo. Essayez de le tenir jusqu'au bout. Si vous n'y arrivez pas, c'est que vous êtes parti(e) trop vite : courez un peu plus lentement la prochaine fois.",
  sp_slow_run:
    "La course lente développe votre endurance : c'est la base de tout votre entraînement. Courez à un rythme qui vous permet de parler en phrases complètes, même s'il vous paraît trop lent. Si le souffle vous manque, marchez une minute et repartez plus lentement.",
  sp_short_intervals:
    "En fractionné court, vous courez vite sur de petites distances, avec une pause après chacune. Vous gagnez en vitesse et vos jambes s'habituent à un rythme rapide, sans rester fatiguées pendant des jours. Courez vite, mais pas à fond, et marchez ou trottinez jusqu'à ce que votre respiration se calme.",

  first_run:
    'Pour vous créer un plan vraiment personnel, nous devons voir comment vous courez ou marchez. Enfilez vos chaussures de course, préparez-vous et commencez l’entraînement.',

  // Single exercises, in the words of their own screen wherever it says the same.
  fartlek_hard_uphill_desc: exerciseDescriptions.fartlek_hard_uphill,
  fartlek_hard_uphill_two_desc: exerciseDescriptions.fartlek_hard_uphill_two,
  fartlek_rest_duration_one_desc: exerciseDescriptions.fartlek_rest_duration_one,
  fartlek_rest_duration_two_desc: exerciseDescriptions.fartlek_rest_duration_two,
  fartlek_uphill: exerciseDescriptions.fartlek_uphill,
  rest: 'Reposez-vous {{rest_duration}}.',
  fartlek_mixed_1: exerciseDescriptions.fartlek_mixed_1,
  fartlek_hard_pace_one_desc: exerciseDescriptions.fartlek_hard_pace_one,
  fartlek_hard_pace_five_desc: exerciseDescriptions.fartlek_hard_pace_five,
  fartlek_moderate_pace_desc: exerciseDescriptions.fartlek_moderate_pace,
  fartlek_mixed: exerciseDescriptions.fartlek_mixed,
  fartlek_moderate_to_hard_pace_two_desc: exerciseDescriptions.fartlek_moderate_to_hard_pace_two,
  fartlek_moderate_to_hard_pace_four_desc: exerciseDescriptions.fartlek_moderate_to_hard_pace_four,
  fartlek_hard_pace_desc: exerciseDescriptions.fartlek_hard_pace,
  fartlek_exercise_duration_one_desc: exerciseDescriptions.fartlek_exercise_duration_one,
  fartlek_exercise_duration_two_desc: exerciseDescriptions.fartlek_exercise_duration_two,
  uphill_or_sprint: exerciseDescriptions.uphill_or_sprint,
  sprints_1_desc: exerciseDescriptions.sprints_1,
  speed_mixed_1_desc: 'Courez vite pendant {{exercise_duration}} (FC-{{hr_zone}}).',
  speed_mixed_1:
    'Courez vite pendant {{exercise_duration}} (FC-{{hr_zone}}), puis reposez-vous {{rest_duration}}. Faites ensuite {{reps}} x {{sprint_distance}} m de sprint et reposez-vous {{rest_duration}} après chaque sprint.',
  speed_fast: exerciseDescriptions.speed_fast,
  fartlek_increase: exerciseDescriptions.fartlek_increase,
  speed_mixed_desc: 'Courez à une vitesse moyenne (FC-{{hr_zone}}) pendant {{exercise_duration}}.',
  speed_mixed: exerciseDescriptions.speed_mixed,
  speed_strength_stairs: exerciseDescriptions.speed_strength_stairs,
  speed_desc: "Courez vite sur {{sprint_distance}} et essayez de tenir le rythme jusqu'au bout.",
  speed: exerciseDescriptions.speed,
  uphill_down_desc: exerciseDescriptions.uphill_down,
  uphill_desc: 'Courez en côte pendant {{exercise_duration}}.',
  mixed_long_sprint_desc: 'Courez aussi vite que possible sur {{sprint_distance}}.',
  mixed_long_interval:
    "Courez pendant {{exercise_duration}} (FC-{{hr_zone}}), puis reposez-vous {{rest_duration}}. Faites ensuite {{reps}} x {{sprint_distance}} de sprint et marchez après chaque sprint jusqu'à reprendre votre souffle.",
  mixed_long_interval_desc: 'Courez pendant {{exercise_duration}} (FC-{{hr_zone}}).',
  long_run_desc: exerciseDescriptions.long_run,
  sprints_duration_desc: exerciseDescriptions.sprints_duration,
  sprints_distance_desc: exerciseDescriptions.sprints_distance,
  running_intervals_desc:
    'Courez à un rythme rapide et régulier (FC-{{hr_zone}}) pendant {{exercise_duration}}.',
  slow_running_no_rest_desc: exerciseDescriptions.slow_running_no_rest,
  slow_running_desc:
    'Courez lentement (FC-{{hr_zone}}) pendant {{exercise_duration}}. Si votre fréquence cardiaque dépasse la zone {{hr_zone}}, marchez vite pendant quelques minutes, puis continuez comme prévu.',
  slow_running: exerciseDescriptions.slow_running,
  sprint_intervals: exerciseDescriptions.sprint_intervals,
  walk_run: exerciseDescriptions.walk_run,
  walk_run_desc: 'Marchez vite ou courez lentement (FC-{{hr_zone}}) pendant {{exercise_duration}}.',
  sprint_intervals_desc: 'Faites un sprint de {{sprint_distance}}.',
  rest_desc: exerciseDescriptions.rest,
  fast_walking_desc: exerciseDescriptions.fast_walking,

  rest_back_desc: exerciseDescriptions.rest_back,
  fartlek_rest_desc: exerciseDescriptions.fartlek_rest,
  uphill_or_sprint_desc: 'Courez ou sprintez en côte.',
  speed_fast_two_desc: exerciseDescriptions.speed_fast_two,
  speed_fast_desc: 'Courez vite et régulièrement, sans partir à votre vitesse maximale.',
  fartlek_increase_desc: 'Courez à un rythme moyen (FC-4).',
  fartlek_increase_moderate_to_hard_pace_desc: exerciseDescriptions.fartlek_increase_moderate_to_hard_pace,
  fartlek_increase_max_pace_desc: exerciseDescriptions.fartlek_increase_max_pace,
  walk_rest_desc: exerciseDescriptions.walk_rest,
  uphill: 'Descendez en marchant pour récupérer.',
  stairs: exerciseDescriptions.stairs,
  climb_stairs_desc: exerciseDescriptions.climb_stairs,
  walking: exerciseDescriptions.walking,
  slow_running_2: exerciseDescriptions.slow_running_2,

  strength_10_min: exerciseDescriptions.strength_10_min,
  strength_10_min_2: exerciseDescriptions.strength_10_min_2,
  strength_10_min_3: exerciseDescriptions.strength_10_min_3,
  strength_15_min: exerciseDescriptions.strength_15_min,
  strength_20_min: exerciseDescriptions.strength_20_min,
  strength_20_min_2: exerciseDescriptions.strength_20_min_2,
  strength_30_min: exerciseDescriptions.strength_30_min,
  strength_30_min_2: exerciseDescriptions.strength_30_min_2,
  strength_30_min_3: exerciseDescriptions.strength_30_min_3,
  strength_30_min_4: exerciseDescriptions.strength_30_min_4,
  strength_30_min_5: exerciseDescriptions.strength_30_min_5,
  core: exerciseDescriptions.core,
  fast_walking:
    'Marchez vite ou courez lentement (FC-2/3) pendant 3 min, puis reposez-vous 1 min. Répétez 5 fois.',
  fast_walking_2: exerciseDescriptions.fast_walking_2,
  '20_min_interval_run': exerciseDescriptions['20_min_interval_run'],
  '25_min_interval_run': exerciseDescriptions['25_min_interval_run'],
  fartlek_run: exerciseDescriptions.fartlek_run,
  fartlek_run_2: exerciseDescriptions.fartlek_run_2,
  running: 'Courez pendant 2 min (FC-4), puis reposez-vous 2 min. Répétez 6 fois.',
  running_2: exerciseDescriptions.running_2,
  speed_and_strength: '10 pompes, un sprint de 30 m et 30 fentes. Faites le circuit 8 fois.',
  speed_and_strength_2: exerciseDescriptions.speed_and_strength_2,

  quad_stretch: exerciseDescriptions.quad_stretch,
  hamstring_stretch: exerciseDescriptions.hamstring_stretch,
  obliques_stretch: exerciseDescriptions.obliques_stretch,
  hip_flexor_stretch: exerciseDescriptions.hip_flexor_stretch,
  glutes_stretch: exerciseDescriptions.glutes_stretch,
  ab_stretch: exerciseDescriptions.ab_stretch,
  jumping_jacks: exerciseDescriptions.jumping_jacks,
  bent_over: exerciseDescriptions.bent_over,
  hip_circles: exerciseDescriptions.hip_circles,
  knee_circles: exerciseDescriptions.knee_circles,
  kick_crunch: exerciseDescriptions.kick_crunch,
  but_kicks: exerciseDescriptions.but_kicks,
};
