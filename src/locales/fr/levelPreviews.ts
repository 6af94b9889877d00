export const levelPreviews = {
  // Labels.
  readOverview: "Lire l'aperçu",
  hideOverview: "Masquer l'aperçu",
  planOverview: 'Aperçu du plan',
  entryRequirements: "Conditions d'entrée",
  workoutsYouLLComplete: 'Vos entraînements',
  expectedResult: 'Résultat attendu',

  // Workouts of a level.
  longWalks: 'Longues marches',
  stairWalks: 'Marche et escaliers',
  strengthExercises: 'Exercices de renforcement',
  coreBodyStrength: 'Exercices de gainage',
  coreBodyExercises: 'Entraînements de gainage',
  stretchingExercises: "Exercices d'étirement",
  squads: 'Squats',
  longNFastWalks: 'Longues marches rapides',
  mixedLongWalks: 'Longues marches variées',
  shortIntervalRuns: 'Fractionné court',
  mediumSpeedSprint: 'Sprint à vitesse moyenne',
  uphillWalks: 'Marches en côte',
  strenghTraining: 'Renforcement musculaire',
  sprints: 'Sprints',
  sprint: 'Sprint',
  intervalRuns: 'Fractionné',
  mixedSpeedRuns: 'Courses et marches à vitesse variée',
  mixedSpeed: 'Courses à vitesse variée',
  sprintsMedIntensity: 'Sprints (intensité moyenne)',
  fartlekRunWalk: 'Fartlek course-marche',
  uphillRuns: 'Courses en côte',
  uphill: 'En côte',
  speedTraining: 'Entraînement de vitesse',
  longSlowRun: 'Sortie longue en course et marche',
  uphillFastWalking: 'Marche rapide et course en côte',
  slowRun: 'Course lente',
  climbStairs: "Montées d'escaliers",
  climbingStairs: "Montées d'escaliers",
  mixedIntervalRuns: 'Fractionné varié',
  mediumToFastFartlek: 'Fartlek moyen à rapide',
  longSprint: 'Long sprint',
  longRun: 'Sortie longue',
  longRuns: 'Sorties longues',
  fastNSteady: 'Fractionné rapide et régulier',
  acceleratingFartlek: 'Fartlek progressif',
  mixedFartlekRun: 'Fartlek varié',
  tempoRuns: 'Courses tempo',
  recoveryRuns: 'Courses de récupération',

  // Overviews of the levels, plan by plan.
  shortDistanceFastWalking:
    "Marche rapide sur courte distance. Vous commencez par de la marche, des escaliers et des exercices de renforcement, pour habituer votre cœur, vos jambes et votre sangle abdominale à un entraînement régulier. Marchez d'un bon pas, mais sans vous forcer : pour l'instant, l'habitude compte plus que la vitesse. Si marcher est trop facile et que vous vous sentez prêt(e) à courir, passez au niveau 5.",
  mediumDistanceFastWalker:
    "Marche rapide sur moyenne distance. Vos marches s'allongent, et les escaliers et le renforcement préparent vos muscles et vos articulations à vos premières courses. Les étirements vous aident à rester mobile à mesure que l'entraînement augmente. Faites une pause dès que vous en avez besoin, et passez au niveau 5 si vous vous sentez déjà prêt(e) à courir.",
  longDistanceFastWalker:
    'Marche rapide sur longue distance. Vous tenez déjà un bon moment, alors ce niveau ajoute de la distance et des changements de rythme. Les squats renforcent vos cuisses et vos fessiers, et les étirements les gardent souples. Si vous préférez courir, passez au niveau 5 dès que vous êtes prêt(e).',
  longDistanceSlowRunner:
    "Marche rapide ou course lente sur longue distance. C'est le dernier niveau de marche avant de commencer à courir. Les marches en côte renforcent vos jambes, et le fractionné court vous donne un avant-goût de la suite. Courez lentement, et reprenez la marche dès que vous n'arrivez plus à parler.",
  letsStartRunning:
    'Course lente sur courte distance. Commençons à courir ! Vos courses sont courtes, avec des pauses pour marcher et récupérer. Essayez de courir au moins la moitié du temps, aussi lentement que vous le voulez. Le fractionné, quelques sprints et le renforcement musculaire habituent vos jambes à leur nouveau travail.',
  gettingYouUpToSpeed:
    "Course sur courte distance. À ce niveau, vous prenez de la vitesse. Vous changez de rythme dans les fartleks, vous ajoutez des sprints à intensité moyenne et vous renforcez vos jambes dans les côtes. Marchez après chaque partie rapide jusqu'à ce que votre respiration se calme : bien récupérer fait partie de l'entraînement.",
  toPreventInjuries:
    "Course lente sur moyenne distance. Pour vous aider à éviter les blessures, le renforcement musculaire passe en premier à ce niveau. Des muscles solides soutiennent vos articulations quand la distance augmente. Les fartleks et l'entraînement de vitesse vous rendent plus rapide, petit à petit. Ne sautez pas vos jours de récupération : c'est là que votre corps devient plus fort.",
  improveRunningDistance:
    "Course sur moyenne distance. À ce niveau, vous allongez vos courses, et le 5K est à votre portée. L'essentiel du travail se fait dans les sorties longues et lentes, avec de la marche rapide chaque fois que vous en avez besoin. Les sprints et les côtes vous donnent la force de finir avec de l'énergie en réserve.",
  afterSlightlyIncreasing:
    "Course lente sur longue distance. Après avoir un peu augmenté la distance, vous laissez à votre corps le temps de s'y habituer. Les courses lentes développent votre endurance, les escaliers et les sprints renforcent vos jambes. Si une course vous paraît trop dure, ralentissez d'abord, et marchez si cela ne suffit pas.",
  letsMixSome:
    'Course à vitesse variée. Ajoutons de nouvelles vitesses à votre entraînement. Le fractionné et les fartleks, de moyen à rapide, vous apprennent à accélérer et à récupérer en mouvement, et les courses lentes continuent de développer votre endurance. Commencez les parties rapides en gardant le contrôle, pour que la dernière soit aussi bonne que la première.',
  itsLongerDistances:
    "Course sur longue distance. Désormais, c'est la distance qui compte. Vos sorties longues s'allongent, les courses en côte vous en donnent la force et les longs sprints entretiennent votre vitesse. Courez la plus grande partie de la distance à un rythme qui vous permet de parler, et buvez assez avant et après.",
  asYouAreCapableLongRuns:
    'Course régulière sur longue distance. Vous êtes maintenant capable de courir longtemps : vous pouvez travailler votre rythme. Le fractionné rapide et régulier vous apprend à tenir une vitesse sans y penser, et les courses à vitesse variée vous préparent aux côtes, au vent et aux jambes fatiguées. Votre sortie longue, elle, doit rester lente.',
  byNowYouShould:
    'Course rapide sur longue distance. À présent, les sorties longues devraient vous être familières. Les fartleks progressifs vous entraînent à économiser votre énergie au départ et à finir vite. Écoutez votre corps, et prenez un jour de récupération de plus si vos jambes restent lourdes ou si vous dormez mal.',
  itsProTime:
    'Course de haut niveau. Bienvenue chez les pros ! Vous connaissez votre rythme, vous savez lire votre fréquence cardiaque, et 10 km (6 miles) ne vous font plus peur. Ce niveau vous garde au top avec des fartleks variés, de longs sprints et des sorties longues. Choisissez un nouvel objectif, et savourez le chemin parcouru.',
  '10kLevelOverviewLevel9':
    "Bienvenue sur la route du 10K ! Votre première étape est le 6K, et un mélange de courses faciles et difficiles va vous y mener.\n\nVoyez votre fréquence cardiaque comme le compteur de vitesse de votre corps. Elle vous indique quand ralentir et quand vous pouvez pousser un peu plus.\n\nAppuyez sur l'icône d'information à côté d'une course pour voir sa zone de fréquence cardiaque et l'effort qu'elle demande.\n\nSur une échelle de 1 à 10, visez ces efforts.\n\n• Course lente – 3\n• Course modérée – 5\n• Course rapide – 7\n• Course en accélération – 8\n• Course en côte – 9\n\nVos courses lentes doivent rester vraiment lentes. Ce sont elles qui vous donnent l'énergie pour les rapides.",
  '10kLevelOverviewLevel10':
    'Vous courez maintenant 6K, alors allons un peu plus loin. À ce niveau, votre étape est le 7K.\n\nCette distance en plus, vous la gagnez en courant lentement, pas en forçant. Profitez des accélérations pour soigner votre foulée, et faites vos courses de récupération si tranquillement que vous pourriez bavarder tout du long.',
  '10kLevelOverviewLevel11':
    "Place à la vitesse ! Au lieu d'aller plus loin, vous allez courir 5K plus vite qu'avant.\n\nLe fractionné et les courses tempo apprennent à votre corps à tenir un rythme plus rapide. Commencez chaque fois un peu plus lentement que vous n'en avez envie. Ceux qui ralentissent à la fin sont presque toujours partis trop vite.",
  '10kLevelOverviewLevel12':
    "Maintenant, vous emmenez votre nouvelle vitesse sur une distance plus longue. Votre étape est le 7K.\n\nVous l'avez déjà couru, et cette fois, il devrait vous paraître plus facile. Les courses en côte donnent à vos jambes la force de garder une bonne foulée jusqu'au bout.\n\nSi vos jambes sont lourdes, faites de votre prochaine course une course lente.",
  '10kLevelOverviewLevel13':
    "À ce niveau, votre étape est le 8K, soit 5 miles. Le plus gros du chemin vers le 10K !\n\nCourir aussi longtemps demande de la patience. Trouvez un rythme qui vous permet de parler, et gardez de l'énergie pour la fin.\n\nBuvez assez pendant la journée, et mangez quelque chose de léger une heure ou deux avant une sortie longue.",
  '10kLevelOverviewLevel14':
    "Vous avez couru 8K une fois, et à ce niveau, vous allez recommencer. C'est en répétant une distance qu'on se l'approprie.\n\nVotre corps s'habitue encore à l'entraînement, même si vous ne le remarquez pas. Dormez bien et prenez vos jours de récupération au sérieux : c'est là que vous devenez plus fort(e).",
  '10kLevelOverviewLevel15':
    'Encore une étape avant la grande. Vous savez que vous pouvez courir 8K, alors maintenant, vous allez les courir plus vite.\n\nÀ ce niveau, les courses tempo sont vos meilleures alliées. Elles doivent être dures mais maîtrisées, à un rythme où vous ne pouvez dire que quelques mots à la fois.\n\nFaites les autres courses tranquillement, pour être en forme pour les rapides.',
  '10kLevelOverviewLevel16':
    "Nous y voilà : ce niveau vous mène au 10K !\n\nVous avez l'endurance, la vitesse et la force. Ce qui compte maintenant, c'est d'arriver reposé(e), alors n'ajoutez aucun entraînement.\n\nLe jour J, partez plus lentement que vous n'en avez envie. Courez la première moitié avec la tête et la seconde avec le cœur.",
  weightLossPlanOverviewLevel1:
    "Au niveau 1, il s'agit de prendre l'habitude de bouger. Vous ferez de longues marches, monterez quelques escaliers et travaillerez votre gainage.\n\nMarcher brûle des calories et ménage vos articulations : c'est une bonne façon de commencer à perdre du poids. Marchez à un rythme confortable.\n\nSi votre forme vous permet déjà de courir, vous pouvez passer directement au niveau 5.",
  weightLossPlanOverviewLevel2:
    "Au niveau 2, vos marches s'allongent un peu, et les exercices de renforcement vous aident à prendre du muscle. Les muscles dépensent de l'énergie même au repos.\n\nÉtirez-vous après vos entraînements pour rester mobile, et faites une pause dès que vous en avez besoin.\n\nVous vous sentez prêt(e) à courir ? Alors passez au niveau 5.",
  weightLossPlanOverviewLevel3:
    "Bienvenue au niveau 3 ! Vous marchez désormais plus loin et plus vite.\n\nUn rythme plus rapide brûle plus de calories dans le même temps, et les squats préparent vos jambes à la course.\n\nAvancez un entraînement après l'autre. Les petits pas répétés finissent par compter.",
  weightLossPlanOverviewLevel4:
    "Le niveau 4 fait le pont entre la marche et la course. Vous marcherez en côte et découvrirez le fractionné court.\n\nCourez assez lentement pour pouvoir parler, et marchez dès que vous n'y arrivez plus. Les pauses de marche font partie du plan : elles ne sont pas un signe de faiblesse.",
  weightLossPlanOverviewLevel5:
    'Bienvenue dans le monde de la course ! Vos courses sont courtes, et vous marchez entre elles pour récupérer.\n\nNe vous souciez pas de votre vitesse. Une course lente brûle beaucoup de calories, et vous pourrez recommencer dans un jour ou deux.\n\nLe renforcement musculaire prépare vos muscles et vos articulations à cette nouvelle charge.',
  weightLossPlanOverviewLevel6:
    "Vos courses s'allongent !\n\nLe fartlek vous fait alterner le rapide et le lent : vous brûlez des calories sans vous ennuyer.\n\nLes côtes et les sprints à intensité moyenne renforcent vos jambes.\n\nMarchez chaque fois que vous devez reprendre votre souffle, puis repartez.",
  weightLossPlanOverviewLevel7:
    "Au niveau 7, vous travaillez votre force et votre vitesse. Les deux vous aident à courir plus loin avec moins d'effort.\n\nLe chiffre sur la balance peut stagner un moment, parce que votre corps prend du muscle et retient plus d'eau. Continuez, et fiez-vous plutôt à vos vêtements et à la façon dont vous vous sentez.",
  weightLossPlanOverviewLevel8:
    "Le niveau 8 allonge vos sorties. De longues courses lentes, avec un peu de marche rapide, développent votre endurance et brûlent beaucoup de calories.\n\nMangez assez les jours d'entraînement. Votre corps a besoin d'énergie pour devenir plus fort, et sauter des repas rend la course plus difficile.",
  weightLossPlanOverviewLevel9:
    "Au niveau 9, la course s'installe dans votre vie. Les courses lentes restent la base de votre entraînement.\n\nLes escaliers et les sprints ajoutent des efforts courts et intenses. Échauffez-vous bien avant, puis marchez jusqu'à ce que votre respiration se calme.",
  weightLossPlanOverviewLevel10:
    "Le niveau 10 mélange tout : du fractionné de différentes longueurs et des fartleks de moyen à rapide.\n\nC'est le dernier niveau où nous vous proposons des pauses pendant vos courses. Profitez-en bien, et raccourcissez-les un peu à chaque fois si vous le pouvez.",
  weightLossPlanOverviewLevel11:
    "Au niveau 11, vous courez sans pauses prévues. Si la fatigue vient, ralentissez d'abord, et marchez si cela ne suffit pas.\n\nLes courses en côte et les longs sprints vous rendent plus fort(e), et la sortie longue continue de développer votre endurance. Buvez assez avant et après.",
  weightLossPlanOverviewLevel12:
    "Le niveau 12, c'est le rythme régulier. En fractionné, essayez d'être aussi rapide à la fin qu'au début.\n\nVotre sortie longue reste lente et confortable. C'est ainsi que vous brûlez des calories longtemps sans vous épuiser.",
  weightLossPlanOverviewLevel13:
    "Le niveau 13 s'adresse aux coureurs expérimentés qui veulent finir fort.\n\nRien de tel que les fartleks progressifs pour s'y entraîner. Économisez votre énergie au départ, puis accélérez peu à peu.\n\nRécupérez avec autant de soin que vous vous entraînez. Un bon sommeil et des repas réguliers vous aident aussi à garder un poids stable.",
  weightLossPlanOverviewLevel14:
    'Bienvenue dans la cour des grands ! Vous êtes en route vers les 10 km (6 miles).\n\nFartleks variés, longs sprints et sorties longues : vous gardez la forme sans tomber dans la routine.\n\nUne fois votre poids cible atteint, continuez à courir pour votre santé, pour votre tête et pour le plaisir.',
  '21kLevelOverviewLevel17':
    'Bienvenue au niveau 17, sur la route de votre semi-marathon ! Pour commencer, vous allez apprendre à courir 10K avec aisance.\n\nTrois types de courses vous attendent.\n\n• Les accélérations pour une bonne foulée\n• Les courses tempo pour un rythme plus rapide\n• Les courses de récupération pour se reposer en mouvement\n\nNe vous pressez pas. Un départ tranquille est la meilleure base pour les sorties longues à venir.',
  '21kLevelOverviewLevel18':
    "Au niveau 18, votre étape est le 12K. Le fractionné entre dans votre plan et travaille votre endurance cardiovasculaire, c'est-à-dire la capacité de votre cœur et de vos poumons à alimenter vos muscles.\n\nCourez fort les parties rapides, mais en gardant le contrôle, et récupérez complètement entre elles.\n\nFaites toutes les autres courses tranquillement, pour que votre corps s'habitue à la distance.",
  '21kLevelOverviewLevel19':
    'Le niveau 19 vous ramène au 12K, et cette fois, vous pouvez en profiter.\n\nLes sorties longues font leur entrée dans votre plan. Partez lentement, et vérifiez de temps en temps que vous pouvez encore parler en phrases complètes.\n\nQuand une distance ne vous fait plus peur, vous êtes prêt(e) pour la suivante.',
  '21kLevelOverviewLevel20':
    "Votre premier grand palier vous attend au niveau 20 : le 14K !\n\nLa sortie longue est maintenant votre entraînement le plus important. Portez des chaussures que vous connaissez bien, et emportez de l'eau.\n\nSi la fatigue vient, raccourcissez vos pas et relâchez vos épaules. C'est plus utile que de forcer.",
  '21kLevelOverviewLevel21':
    'Au niveau 21, vous courez de nouveau 14K, avec plus de confiance.\n\nVous connaissez la distance, alors vous pouvez travailler votre rythme. Essayez de courir la seconde moitié aussi vite que la première.\n\nGrâce aux accélérations et aux courses tempo, ce rythme devient naturel.',
  '21kLevelOverviewLevel22':
    "Le niveau 22 vous amène tout près du 16K.\n\nCe sont les trois quarts d'un semi-marathon !\n\nLes courses en côte vous y préparent. Elles donnent à vos jambes la force de vous porter jusqu'au bout d'une sortie longue.\n\nFiez-vous à l'effort que demande la côte, pas à votre vitesse.\n\nSi vous vous entraînez deux jours par semaine, il n'y a pas de place pour les courses en côte dans votre plan. Pour les ajouter, choisissez 3 ou 4 jours d'entraînement dans les paramètres.",
  '21kLevelOverviewLevel23':
    "Au niveau 23, vous restez au 16K et vous y prenez vos aises.\n\nLes longues distances se gagnent en récupérant. Dormez bien, mangez assez et faites vos courses de récupération si doucement qu'elles ressemblent presque à de la marche.\n\nContinuez à courir, car d'autres défis vous attendent !",
  '21kLevelOverviewLevel24':
    "Le niveau 24 vous amène tout près du 18K.\n\nSur des courses aussi longues, votre corps a besoin de carburant. Mangez des glucides deux ou trois heures avant, et entraînez-vous à boire en chemin.\n\nSi vous n'êtes pas sûr(e) de votre rythme, partez lentement. Vous pourrez toujours accélérer plus tard.",
  '21kLevelOverviewLevel25':
    "Au niveau 25, vous courez les 18K en entier. Après, il ne reste plus que le semi-marathon !\n\nProfitez de ce niveau pour trouver le rythme de votre grand jour. Il doit vous paraître facile pendant la première heure.\n\nN'essayez plus rien de nouveau, ni chaussures ni aliments.",
  '21kLevelOverviewLevel26':
    "Vous voici au niveau 26, et votre semi-marathon est là. Le 21K vous attend !\n\nLe plus dur est fait. Courez moins les derniers jours, dormez bien et faites confiance à votre entraînement.\n\nPartez lentement, trouvez votre rythme et souriez quand cela devient difficile. Puis savourez l'arrivée : vous l'avez bien méritée.",

  // Expected results.
  ableToWalk: 'Vous pourrez marcher 1,5 km (presque 1 mile) en 20 minutes.',
  manageToWalk: 'Vous réussirez à marcher 1,6 km (1 mile) en 20 minutes.',
  capableFastWalking: 'Vous pourrez marcher vite sur 1,6 à 2,4 km (1 à 1,5 mile) en 25 minutes.',
  ableSlowRun: 'Vous pourrez courir lentement ou marcher vite sur 1,6 km (1 mile) en moins de 20 minutes.',
  capableSlowRunning: 'Vous pourrez courir lentement ou marcher vite sur 2,4 km (1,5 mile) en 25 minutes.',
  run2Miles: 'Vous serez prêt(e) à courir 3,2 km (2 miles) en une demi-heure.',
  run2p5Miles: 'Vous pourrez courir 4 km (2,5 miles) en 35 minutes.',
  run3Miles: 'Vous pourrez courir 5 km (3,1 miles) en 40 minutes.',
  run4P5Miles: 'Vous pourrez courir 7,2 km (4,5 miles) en une heure.',
  slowlyRunning6: 'Vous pourrez courir 10 km (6 miles) lentement.',
  slowlyRunning6Faster: "Vous pourrez courir 10 km (6 miles) lentement, mais un peu plus vite qu'avant.",
  running4p5miles: "Vous pourrez courir plus de 7,2 km (4,5 miles) en moins d'une heure.",
  capableRunning6: 'Vous pourrez courir 10 km (6 miles) à un rythme régulier.',
  congratulationsYourePro: 'Félicitations ! Vous courez maintenant comme un pro.',
  '10kExpectedResultsLevel9': 'Vous pourrez courir 6K (3,7 miles).',
  '10kExpectedResultsLevel10': 'Vous pourrez courir 7K (4,3 miles).',
  '10kExpectedResultsLevel11': "Vous pourrez courir 5K (3,1 miles) plus vite qu'avant.",
  '10kExpectedResultsLevel12': "Vous pourrez courir 7K (4,3 miles) avec moins d'effort qu'avant.",
  '10kExpectedResultsLevel13': 'Vous pourrez courir 8K (5 miles).',
  '10kExpectedResultsLevel14': 'Vous pourrez courir 8K (5 miles) avec plus de confiance.',
  '10kExpectedResultsLevel15': "Vous pourrez courir 8K (5 miles) plus vite qu'avant.",
  '10kExpectedResultsLevel16': 'Vous pourrez courir 10K (6,2 miles).',
  expectedResultLevel1: 'Vous pourrez marcher 1 km (0,6 mile) en 15 minutes.',
  expectedResultLevel2: 'Vous pourrez marcher 1,5 km (presque 1 mile) en 20 minutes.',
  expectedResultLevel3: 'Vous pourrez marcher vite sur plus de 1,6 km (1 mile) en 25 minutes.',
  expectedResultLevel4: 'Vous pourrez marcher ou courir lentement sur 1,6 km (1 mile) en 20 minutes.',
  expectedResultLevel5: 'Vous pourrez courir lentement sur 2,4 km (1,5 mile) en 20 minutes.',
  expectedResultLevel6: 'Vous serez prêt(e) à courir 3,2 km (2 miles) en 30 minutes.',
  expectedResultLevel7: 'Vous pourrez courir 3,5 km (2,2 miles) en 30 minutes.',
  expectedResultLevel8: 'Vous pourrez courir 4 km (2,5 miles) en 45 minutes, pauses de marche comprises.',
  expectedResultLevel9:
    'Vous pourrez courir 4,1 km (2,6 miles) en 45 minutes, avec moins de pauses de marche.',
  expectedResultLevel10:
    'Vous pourrez courir presque 5 km (3,1 miles) en 50 minutes, avec seulement quelques pauses.',
  expectedResultLevel11: 'Vous pourrez courir lentement sur 5,6 km (3,5 miles) en 55 minutes.',
  expectedResultLevel12: 'Vous pourrez courir 6 km (3,7 miles) en une heure.',
  expectedResultLevel13: 'Vous pourrez courir 6,4 km (4 miles) sans pause.',
  expectedResultLevel14: 'Vous pourrez courir 7,2 km (4,5 miles) sans pause.',
  '21kExpectedResultsLevel17': 'Vous pourrez courir 10 km avec aisance.',
  '21kExpectedResultsLevel18': 'Vous pourrez courir 12 km.',
  '21kExpectedResultsLevel19': 'Vous pourrez courir 12 km avec plus de confiance.',
  '21kExpectedResultsLevel20': 'Vous pourrez courir 14 km.',
  '21kExpectedResultsLevel21': 'Vous pourrez courir 14 km avec plus de confiance.',
  '21kExpectedResultsLevel22': 'Vous pourrez courir presque 16 km.',
  '21kExpectedResultsLevel23': 'Vous pourrez courir presque 16 km avec plus de confiance.',
  '21kExpectedResultsLevel24': 'Vous pourrez courir presque 18 km.',
  '21kExpectedResultsLevel25': 'Vous pourrez courir les 18 km en entier.',
  '21kExpectedResultsLevel26': 'Vous pourrez courir un semi-marathon, les 21,1 km en entier.',

  // Entry requirements.
  entry0: 'Vous pouvez marcher vite pendant 10 minutes, au rythme de 100 pas/minute.',
  entry1: 'Vous pouvez marcher vite pendant 15 minutes, au rythme de 100 pas/minute.',
  entry2: 'Vous pouvez marcher vite pendant 20 minutes, au rythme de 100 pas/minute.',
  entry3: 'Vous pouvez marcher vite pendant 25 minutes, au rythme de 100 pas/minute.',
  entry4:
    "Vous pouvez parcourir 1,6 km (1 mile) ; le jour de l'évaluation, marchez vite ou courez lentement pendant 20 minutes, avec une pause si besoin.",
  entry5:
    "Vous pouvez parcourir 2,4 km (1,5 mile) ; le jour de l'évaluation, marchez vite ou courez lentement pendant 25 minutes, avec une pause si besoin.",
  entry6:
    "Vous pouvez parcourir 3,2 km (2 miles) ; le jour de l'évaluation, courez très lentement pendant 30 minutes, avec une pause si besoin.",
  entry7:
    "Vous pouvez parcourir 4 km (2,5 miles) ; le jour de l'évaluation, courez lentement pendant 35 minutes, avec une pause si besoin.",
  entry8:
    "Vous pouvez parcourir 5 km (3,1 miles) ; le jour de l'évaluation, courez lentement pendant 40 minutes, avec une pause si besoin.",
  entry9:
    "Vous pouvez parcourir 6,4 km (4 miles) ; le jour de l'évaluation, courez lentement pendant 50 minutes, avec une pause si besoin.",
  entry10:
    "Vous pouvez parcourir 7,2 km (4,5 miles) ; le jour de l'évaluation, courez lentement pendant 60 minutes, avec une pause si besoin.",
  entry11:
    "Vous pouvez parcourir 10 km (6 miles) ; le jour de l'évaluation, courez lentement pendant 55 minutes, avec une pause si besoin.",
  entry12:
    "Vous pouvez parcourir plus de 10 km (6 miles) ; le jour de l'évaluation, courez lentement pendant 50 minutes, avec une pause si besoin.",
  entry13: 'Vous pouvez courir plus de 10 km (6 miles).',
};
