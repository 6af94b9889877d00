const uphillRun = 'Courez en côte pendant {{running_duration}}.';

const veryFastWalk =
  "Marchez aussi vite que possible sans vous mettre à courir. Pliez les bras, laissez-les se balancer et faites des pas courts et rapides. Vous respirez fort et n'arrivez à dire que quelques mots à la fois. Si un point de côté apparaît, ralentissez et expirez profondément jusqu'à ce qu'il passe. Restez dans la zone de fréquence cardiaque 4.";

const sideLunges = {
  description_1: 'Tenez-vous debout, le dos droit, les pieds joints et les mains devant la poitrine.',
  description_2:
    "Faites un grand pas à droite, poussez les hanches vers l'arrière et pliez le genou droit. La jambe gauche reste tendue et les deux pieds restent à plat au sol.",
  description_3: 'Poussez sur le pied droit pour revenir au centre.',
  description_4: "Faites de même à gauche et continuez d'alterner jusqu'à la fin de la série.",
};

const calfRaises = {
  description_1:
    "Écartez largement les pieds, les pointes vers l'extérieur. Pour la version simple, plus facile, gardez les pieds à la largeur des hanches et sautez l'étape suivante.",
  description_2:
    'Pliez les genoux dans la direction des pointes de pied et descendez les hanches en gardant le dos droit.',
  description_3: 'Décollez les talons du sol, tenez une seconde et reposez-les lentement.',
  description_4: "Continuez de monter et de descendre les talons jusqu'à la fin de la série.",
};

const jumpSquatWithTurn = {
  description_1:
    'Écartez les pieds à la largeur des épaules et vérifiez que vous avez de la place tout autour de vous.',
  description_2:
    "Poussez les hanches vers l'arrière et descendez en squat jusqu'à ce que vos cuisses soient presque parallèles au sol.",
  description_3: "Sautez et faites un demi-tour (180°) en l'air, pour retomber dans l'autre sens.",
  description_4: 'Atterrissez en douceur, les genoux pliés et dans la direction des pointes de pied.',
};

export const exerciseDescriptions = {
  // Runs, walks and rests, with the figures of the workout.
  fartlek_hard_uphill: 'Courez en côte à un rythme modéré (FC-4) pendant {{fartlek_exercise_duration_one}}.',
  fartlek_hard_uphill_two:
    'Courez en côte aussi vite que possible pendant {{fartlek_exercise_duration_two}}.',
  mixed_long_sprint:
    'Faites {{reps}} x {{sprint_distance}} de sprint. Reposez-vous {{rest_duration}} après chaque sprint.',
  fartlek_rest_duration_one:
    'Courez lentement ou marchez pendant {{fartlek_rest_duration_one}} pour récupérer.',
  fartlek_rest_duration_two:
    'Courez lentement ou marchez pendant {{fartlek_rest_duration_two}} pour récupérer.',
  fartlek_uphill:
    'Courez en côte pendant {{fartlek_exercise_duration_one}} (FC-4), puis redescendez en trottinant pour récupérer. Courez en côte aussi vite que possible pendant {{fartlek_exercise_duration_two}}, puis redescendez en marchant. Répétez {{reps}} fois.',
  fartlek_mixed_1:
    'Courez vite pendant {{fartlek_exercise_duration_one}} (FC-5), puis lentement pendant {{fartlek_rest_duration_one}}. Courez à un rythme modéré à intense pendant {{fartlek_exercise_duration_two}} (FC-4/5), puis lentement pendant {{fartlek_rest_duration_two}}. Courez à une vitesse modérée pendant {{fartlek_exercise_duration_three}} (FC-4), puis lentement pendant {{fartlek_rest_duration_three}}. Courez à un rythme modéré à intense pendant {{fartlek_exercise_duration_four}} (FC-4/5), puis lentement pendant {{fartlek_rest_duration_four}}, et terminez par une course rapide de {{fartlek_exercise_duration_five}}.',
  fartlek_hard_pace_one: 'Commencez par une course rapide de {{fartlek_exercise_duration_one}} (FC-5).',
  fartlek_hard_pace_five: 'Terminez par une course rapide de {{fartlek_exercise_duration_five}} (FC-5).',
  fartlek_moderate_pace: 'Courez à une vitesse modérée pendant {{fartlek_exercise_duration_three}} (FC-4).',
  fartlek_mixed:
    'Courez à un rythme modéré à intense pendant {{fartlek_exercise_duration_one}} (FC-4/5), puis lentement pendant {{fartlek_rest_duration_three}}. Courez vite pendant {{fartlek_exercise_duration_two}} (FC-5), puis courez lentement ou marchez pendant {{fartlek_rest_duration_four}}. Répétez {{reps}} fois.',
  fartlek_moderate_to_hard_pace_two:
    'Courez à un rythme modéré à intense pendant {{fartlek_exercise_duration_two}} (FC-4/5).',
  fartlek_moderate_to_hard_pace_four:
    'Courez à un rythme modéré à intense pendant {{fartlek_exercise_duration_four}} (FC-4/5).',
  fartlek_hard_pace: 'Courez vite pendant {{fartlek_exercise_duration_one}} (FC-5).',
  fartlek_exercise_duration_one:
    'Courez à un rythme modéré à intense pendant {{fartlek_exercise_duration_one}} (FC-4/5).',
  fartlek_exercise_duration_two:
    'Courez à un rythme intense pendant {{fartlek_exercise_duration_two}} (FC-5).',
  uphill_or_sprint:
    "Courez en côte {{reps}} x {{exercise_duration}} (FC-{{hr_zone}}) et redescendez en marchant après chaque montée. S'il n'y a pas de côte à proximité, faites {{reps}} x {{sprint_duration}} de sprint sur le plat et reposez-vous {{rest_duration}} après chaque sprint.",
  sprints_1:
    'Sprintez (FC-{{hr_zone}}) sur {{sprint_distance}}, puis reposez-vous {{rest_duration}}. Répétez {{reps}} fois.',
  speed_mixed_1:
    'Courez vite pendant {{exercise_duration}} (FC-{{hr_zone}}), puis reposez-vous {{rest_duration}}. Faites ensuite un sprint de {{sprint_distance}} m, {{reps}} fois en tout, et reposez-vous {{rest_duration}} après chaque sprint.',
  speed_fast:
    'Courez vite pendant {{exercise_duration}}, puis courez lentement ou marchez pendant {{exercise_duration}}. Répétez {{reps}} fois. Ne partez pas à votre vitesse maximale, et essayez de garder le même rythme à chaque fois.',
  fartlek:
    'Courez vite pendant {{fartlek_exercise_duration_one}}, puis lentement pendant {{fartlek_rest_duration_one}}. Courez vite pendant {{fartlek_exercise_duration_two}}, puis lentement pendant {{fartlek_rest_duration_two}}. Répétez {{reps}} fois.',
  fartlek_increase:
    'Courez à un rythme moyen pendant {{fartlek_exercise_duration_one}} (FC-4), puis reposez-vous {{rest_duration}}. Courez un peu plus vite pendant {{fartlek_exercise_duration_two}} sec (FC-4/5), puis reposez-vous {{rest_duration}}. Courez aussi vite que possible pendant {{fartlek_exercise_duration_three}} sec (FC-5), puis reposez-vous {{rest_duration}}. Répétez {{reps}} fois.',
  speed_mixed:
    'Courez à une vitesse moyenne (FC-{{hr_zone}}) pendant {{exercise_duration}}, puis reposez-vous {{rest_duration}}. Faites ensuite {{reps}} x {{sprint_duration}} de sprint et reposez-vous {{rest_duration}} après chaque sprint.',
  speed_strength_stairs:
    'Montez {{exercise_duration}} marches en courant, puis redescendez en marchant pour récupérer. Répétez {{reps}} fois.',
  speed_strength: 'Faites 10 pompes, puis un sprint de {{sprint_distance}} et enfin 10 fentes par jambe.',
  speed:
    'Courez vite {{reps}} x {{sprint_distance}} et revenez en marchant après chaque course pour récupérer. Essayez de garder le même rythme à chaque fois.',
  uphill_down: 'Descendez en marchant pendant {{rest_duration}} pour récupérer.',
  mixed_long_interval:
    "Courez pendant {{exercise_duration}} (FC-{{hr_zone}}), puis reposez-vous {{rest_duration}}. Faites {{sprint_reps}} x {{sprint_distance}} de sprint et marchez après chaque sprint jusqu'à reprendre votre souffle. Répétez {{reps}} fois.",
  long_run:
    'Courez lentement (FC-{{hr_zone}}) pendant {{totalDuration}}. Ralentissez ou reposez-vous {{rest_duration}} chaque fois que vous en avez besoin.',
  sprints_duration: 'Faites un sprint à votre vitesse maximale pendant {{exercise_duration}}.',
  sprints_distance: 'Faites un sprint de {{sprint_distance}} à votre vitesse maximale.',
  running_intervals:
    'Courez à un rythme rapide et régulier pendant {{exercise_duration}}, puis reposez-vous {{rest_duration}}. Répétez {{reps}} fois.',
  slow_running_no_rest:
    "Courez lentement (FC-{{hr_zone}}) pendant {{exercise_duration}}. Si votre fréquence cardiaque dépasse cette zone, ralentissez jusqu'à ce qu'elle redescende, puis continuez comme prévu.",
  slow_running:
    'Courez lentement (FC-{{hr_zone}}). Si votre fréquence cardiaque dépasse la zone {{hr_zone}}, marchez vite pendant quelques minutes, puis continuez comme prévu.',
  sprint_intervals:
    'Faites {{reps}} sprints de {{sprint_distance}} mètres et reposez-vous {{rest_duration}} après chacun.',
  walk_run:
    'Marchez vite ou courez lentement (FC-{{hr_zone}}) pendant {{exercise_duration}}, puis reposez-vous {{rest_duration}}. Répétez {{reps}} fois.',
  rest: 'Marchez lentement pendant {{rest_duration}} min pour récupérer.',
  fast_walking: 'Marchez vite (FC-{{hr_zone}}), au rythme de {{walking_pace}} pas/minute.',
  running:
    'Courez à une vitesse moyenne (FC-4) pendant {{exercise_duration}}, puis reposez-vous {{rest_duration}}. Répétez {{reps}} fois.',
  sprints:
    'Courez aussi vite que possible (FC-{{hr_zone}}) sur {{sprint_distance}}, puis reposez-vous {{rest_duration}}. Répétez {{reps}} fois.',
  medium_to_hard_run: 'Courez à un rythme moyen à rapide pendant {{running_duration}}.',
  up_hill_running: uphillRun,
  very_slow_running:
    'Courez très lentement pendant {{exercise_duration}}. Vous devez pouvoir parler en phrases complètes.',
  first_long_run:
    'Courez lentement pendant {{exercise_duration}}. Dès que la fatigue vient, marchez vite pendant 1 min, puis reprenez la course.',
  first_long_run_no_rest:
    'Courez lentement pendant {{exercise_duration}}, à un rythme que vous pouvez tenir sans pause.',
  first_long_run_distance: 'Courez lentement sur {{distance}}.',
  walk_run_no_rest:
    "Marchez vite ou courez lentement pendant {{exercise_duration}}, à un rythme qui reste confortable jusqu'au bout.",
  sprint: 'Courez aussi vite que possible pendant {{exercise_duration}}.',
  up_hill: uphillRun,

  // Short instructions without such figures.
  rest_back: 'Revenez en trottinant ou en marchant pour récupérer.',
  fartlek_rest: 'Courez lentement ou marchez pour récupérer.',
  speed_fast_two: 'Courez lentement (FC-2), ou marchez si vous préférez.',
  fartlek_increase_moderate_to_hard_pace: "Accélérez un peu, juste au-dessus d'un rythme moyen (FC-4/5).",
  fartlek_increase_max_pace: 'Courez aussi vite que possible (FC-5).',
  walk_rest: 'Revenez en marchant pour récupérer.',
  uphill: "Courez en côte, ou augmentez l'inclinaison de votre tapis de course.",
  stairs: "Montez un escalier en courant, ou courez vite s'il n'y a pas d'escalier à proximité.",
  climb_stairs:
    "Montez au moins 20 marches en courant ou en marchant, redescendez en marchant et recommencez jusqu'à la fin du temps prévu.",
  walking: "Marchez au rythme d'environ 100 pas par minute, soit 4,3 km/h.",
  slow_running_2: 'Courez assez lentement pour pouvoir discuter, ou marchez vite.',
  speed_and_strength: 'Marchez lentement pour vous reposer.',
  cooldown_walking:
    "Marchez lentement jusqu'à ce que votre respiration et votre fréquence cardiaque se calment.",

  // Workouts with fixed figures.
  strength_10_min:
    '15 squats, 10 pompes, 10 fentes par jambe et 30 sec de planche. Faites le circuit 3 fois.',
  strength_10_min_2:
    '20 montées sur pointes, 15 ponts fessiers, 15 crunchs et 20 sec de planche latérale de chaque côté. Faites le circuit 3 fois.',
  strength_10_min_3:
    '30 sec de levers de genoux, 10 fentes latérales par jambe, 12 extensions du dos et 30 sec de planche. Faites le circuit 3 fois.',
  strength_15_min:
    '15 squats, 10 dips pour les triceps, 15 ponts fessiers, 10 relevés de jambes et 30 sec de planche. Faites le circuit 4 fois.',
  strength_20_min:
    '20 squats, 10 pompes, 12 fentes par jambe, 15 extensions du dos et 40 sec de planche. Faites le circuit 4 fois.',
  strength_20_min_2:
    '15 squats sumo, 12 abductions de la hanche par jambe, 10 pompes sur les genoux, 15 ponts fessiers et 30 sec de planche latérale de chaque côté. Faites le circuit 4 fois.',
  strength_30_min:
    '15 squats, 10 pompes, 10 fentes par jambe, 15 crunchs et 30 sec de planche. Répétez le circuit pendant 30 min et reposez-vous 1 min après chaque tour.',
  strength_30_min_2:
    '10 squats sautés, 10 dips pour les triceps, 10 fentes latérales par jambe, 20 crunchs vélo et 30 sec de planche latérale de chaque côté. Répétez le circuit pendant 30 min et reposez-vous 1 min après chaque tour.',
  strength_30_min_3:
    '20 montées sur pointes, 15 ponts fessiers, 20 mouvements du grimpeur, 12 supermans et 40 sec de planche. Répétez le circuit pendant 30 min et reposez-vous 1 min après chaque tour.',
  strength_30_min_4:
    '40 sec de levers de genoux, 15 squats sumo, 10 pompes sur les genoux et 10 relevés de jambes. Répétez le circuit pendant 30 min et reposez-vous 1 min après chaque tour.',
  strength_30_min_5:
    '8 burpees, 10 fentes arrière par jambe, 12 extensions du dos, 15 crunchs et 30 sec de planche. Répétez le circuit pendant 30 min et reposez-vous 1 min après chaque tour.',
  core: '15 crunchs, 10 relevés de jambes, 12 supermans, 30 sec de planche latérale de chaque côté et 30 sec de planche. Répétez le circuit pendant 25 min et reposez-vous 1 min après chaque tour.',
  fast_walking_2:
    'Marchez vite ou courez lentement (FC-3) pendant 4 min, puis reposez-vous 1 min. Répétez 4 fois.',
  '20_min_interval_run': 'Courez pendant 30 sec, puis reposez-vous 90 sec. Répétez 8 fois.',
  '25_min_interval_run':
    'Courez pendant 3 min (FC-4), puis reposez-vous 2 min. Courez ensuite vite 10 x 100 m et revenez en marchant après chaque course.',
  fartlek_run:
    'Courez vite pendant 1 min, reposez-vous 2 min, courez vite pendant 2 min, reposez-vous 1 min. Répétez 5 fois.',
  fartlek_run_2:
    'Courez vite pendant 3 min, reposez-vous 2 min, courez vite pendant 2 min, reposez-vous 2 min, courez vite pendant 1 min, reposez-vous 2 min. Répétez 3 fois.',
  running_2: 'Courez pendant 1 min (FC-4), puis reposez-vous 1 min. Répétez 8 fois.',
  speed_and_strength_2:
    'Courez en côte pendant 30 sec, puis redescendez en marchant. Répétez pendant 20 min.',

  // How a pace should feel.
  slow_walking_desc:
    'Marchez à un rythme détendu, comme si vous aviez tout votre temps. Votre respiration reste calme et vous pouvez discuter en phrases complètes. Restez dans la zone de fréquence cardiaque 2.',
  fast_walking_hr_3: veryFastWalk,
  very_fast_walking: veryFastWalk,
  rest_very_fast_walking:
    "Marchez lentement ou arrêtez-vous jusqu'à ce que votre fréquence cardiaque et votre respiration redeviennent normales. Alors seulement, repartez pour la marche très rapide suivante.",
  very_slow_run_hr_3:
    "Courez si lentement que vous allez à peine plus vite qu'en marchant, à petits pas légers. Vous devez encore pouvoir parler en phrases complètes. Si vous êtes à bout de souffle, marchez jusqu'à vous sentir mieux, puis repartez. Restez dans la zone de fréquence cardiaque 3.",
  medium_speed_walking_desc:
    "Marchez d'un bon pas, comme si vous étiez un peu en retard. Vous respirez plus profondément que d'habitude, mais vous pouvez encore discuter. Restez dans la zone de fréquence cardiaque 3.",
  sp_uphill_run:
    "Penchez-vous légèrement vers la côte à partir des chevilles, regardez devant vous et faites des pas courts et rapides. Aidez-vous de vos bras. Fiez-vous à votre effort plutôt qu'à votre vitesse, car une côte ralentit toujours. Visez un effort de 9 sur 10, soit un effort perçu (RPE) de 8 à 9.",
  sp_rest:
    "Marchez lentement jusqu'à ce que votre respiration se calme et que vous vous sentiez d'attaque pour repartir. Restez en mouvement si vous le pouvez, car s'arrêter net après une course intense peut donner des vertiges.",
  sp_fast_walking:
    'Marchez comme si vous alliez rater votre train, les bras pliés, à pas courts et rapides. Vous pouvez encore parler, mais seulement par phrases courtes. Visez un effort de 5 sur 10, soit un effort perçu (RPE) de 4 à 5.',
  sp_slow_walking:
    'Marchez tranquillement, les épaules relâchées et les bras qui se balancent librement. Cela doit être si facile que vous pourriez continuer pendant des heures. Visez un effort de 2 sur 10, soit un effort perçu (RPE) de 1 à 2.',
  sp_moderate_walking:
    "Marchez bien droit, d'un pas régulier et décidé. Vous avez chaud et vous respirez un peu plus profondément, mais vous parlez sans problème. Visez un effort de 3 sur 10, soit un effort perçu (RPE) de 3 à 4.",
  sp_accelerating_run:
    "Commencez en trottinant et accélérez en douceur jusqu'à 80 à 95 % de votre vitesse maximale, puis ralentissez tout aussi doucement. Courez bien droit, les épaules relâchées, les bras pliés et les pas vifs et légers. Vous devez sentir la vitesse, jamais la crispation.",
  sp_slow_run:
    "Courez assez lentement pour parler en phrases complètes. Si vous n'y arrivez pas, ralentissez ou marchez un moment. La plupart des coureurs font leurs courses faciles trop vite, alors ne vous souciez pas de votre vitesse. Visez un effort de 3 sur 10, soit un effort perçu (RPE) de 3 à 4.",
  sp_fast_run:
    'Courez à un rythme dur mais maîtrisé. Vous ne pouvez dire que quelques mots à la fois. Gardez les épaules relâchées et les pas rapides. Visez un effort de 7 sur 10, soit un effort perçu (RPE) de 7 à 8.',
  sp_moderate_run:
    'Courez à un rythme régulier qui demande un peu de travail sans vous épuiser. Vous respirez profondément et pouvez parler par phrases courtes. Visez un effort de 5 sur 10, soit un effort perçu (RPE) de 5 à 6.',
  sp_walking:
    "Marchez lentement et laissez votre respiration et votre fréquence cardiaque redescendre. Relâchez les épaules et secouez les bras s'ils sont tendus.",

  // Exercises in numbered steps.
  plank: {
    description_1:
      'Appuyez-vous sur les avant-bras et les orteils, les coudes sous les épaules et le corps aligné de la tête aux talons.',
    description_2:
      'Contractez les abdominaux et les fessiers et tenez en respirant régulièrement. Si le bas de votre dos se creuse, posez les genoux.',
  },
  shoulder_stretch: {
    description_1: 'Tenez-vous debout, le dos droit, et amenez le bras droit tendu devant la poitrine.',
    description_2:
      "Tenez-le juste au-dessus du coude avec la main gauche et rapprochez-le doucement pendant 20 secondes. Gardez l'épaule droite basse.",
    description_3: 'Relâchez et faites de même avec le bras gauche.',
  },
  arm_swings: {
    description_1:
      'Tenez-vous debout, le dos droit, les pieds à la largeur des épaules et les bras tendus sur les côtés.',
    description_2:
      "Balancez les bras vers l'avant et croisez-les devant la poitrine, puis ramenez-les en arrière aussi loin que c'est confortable.",
    description_3:
      "Changez à chaque fois le bras qui passe au-dessus et continuez jusqu'à la fin de la série.",
  },
  neck_stretch: {
    description_1: 'Debout ou en position assise, gardez le dos droit et les épaules relâchées.',
    description_2:
      "Inclinez la tête à droite, comme pour amener l'oreille vers l'épaule. Tenez 20 secondes sans tirer sur la tête.",
    description_3: 'Ramenez lentement la tête au centre et faites de même à gauche.',
  },
  frog_jumps: {
    description_1:
      "Écartez les pieds un peu plus que la largeur des épaules, les pointes légèrement vers l'extérieur.",
    description_2:
      "Descendez en squat, le dos droit, et tendez les mains vers le sol entre vos pieds, aussi bas que c'est confortable.",
    description_3:
      "Sautez, atterrissez en douceur, les genoux pliés, et enchaînez directement avec le squat suivant. Répétez jusqu'à la fin de la série.",
  },
  obliques_stretch: {
    description_1:
      'Tenez-vous debout, le dos droit, les pieds à la largeur des épaules, la main gauche sur la hanche et le bras droit levé au-dessus de la tête.',
    description_2:
      "Penchez-vous à gauche, sans basculer vers l'avant, jusqu'à sentir un étirement le long du côté droit, et tenez 20 secondes.",
    description_3: "Remontez lentement et faites de même de l'autre côté.",
  },
  hip_flexor_stretch: {
    description_1:
      'Posez le genou droit au sol, si possible sur quelque chose de doux, et le pied gauche à plat devant vous.',
    description_2:
      "Gardez le buste droit, poussez doucement les hanches vers l'avant jusqu'à sentir un étirement à l'avant de la hanche droite, et tenez 20 secondes.",
    description_3: "Changez de jambe et faites de même de l'autre côté.",
  },
  ab_stretch: {
    description_1:
      'Allongez-vous sur le ventre, les jambes tendues et les mains à plat au sol sous les épaules.',
    description_2:
      "Redressez lentement la poitrine, les hanches au sol, jusqu'à sentir un léger étirement des abdominaux.",
    description_3:
      'Tenez 20 secondes et redescendez lentement, ou montez moins haut si vous le sentez dans le bas du dos.',
  },
  knee_circles: {
    description_1:
      'Tenez-vous debout, les pieds joints, pliez légèrement les genoux et posez les mains juste au-dessus.',
    description_2: 'Faites tourner les deux genoux ensemble vers la droite, en petits cercles lents.',
    description_3: 'À la moitié de la série, changez de sens.',
  },
  but_kicks: {
    description_1:
      'Tenez-vous debout, le dos droit, les pieds à la largeur des hanches et les bras pliés le long du corps.',
    description_2: "Trottinez sur place en ramenant les talons vers les fessiers, l'un après l'autre.",
    description_3: "Atterrissez en douceur sur l'avant des pieds et continuez jusqu'à la fin de la série.",
  },
  side_lying_hip_abduction: {
    description_1:
      "Allongez-vous sur le côté droit, les jambes tendues l'une sur l'autre et la tête sur le bras.",
    description_2:
      "Levez la jambe gauche aussi haut que possible sans basculer vers l'arrière, puis redescendez-la lentement. Les orteils pointent vers l'avant, pas vers le haut.",
    description_3: "Répétez jusqu'à la fin de la série, et changez de côté à la moitié.",
  },
  straight_leg_raise: {
    description_1:
      'Allongez-vous sur le dos, le genou droit plié, le pied droit à plat au sol et la jambe gauche tendue.',
    description_2:
      "Contractez la cuisse gauche et levez la jambe tendue jusqu'à ce que vos genoux soient à la même hauteur, puis redescendez-la lentement.",
    description_3: "Répétez jusqu'à la fin de la série, et changez de jambe à la moitié.",
  },
  jog_in_place: {
    description_1:
      'Tenez-vous debout, le dos droit, les épaules relâchées et les coudes pliés à environ 90 degrés.',
    description_2:
      'Trottinez sur place en levant à peine les pieds et en laissant les bras suivre le mouvement.',
    description_3: "Atterrissez en douceur et gardez un rythme régulier jusqu'à la fin de la série.",
  },
  push_up: {
    description_1:
      'Placez-vous en planche haute, sur les mains et les orteils, les mains un peu plus écartées que les épaules et le corps bien aligné.',
    description_2:
      "Pliez les coudes et descendez la poitrine vers le sol. Les coudes pointent en diagonale vers l'arrière, pas droit sur les côtés.",
    description_3:
      "Repoussez le sol sans laisser tomber les hanches et répétez jusqu'à la fin de la série. Si c'est trop dur, posez les genoux.",
  },
  butt_kicks: {
    description_1: 'Tenez-vous debout, le dos droit, les pieds sous les hanches.',
    description_2:
      'Pliez le genou droit et amenez le talon vers les fessiers, puis changez de jambe avec un petit saut.',
    description_3:
      "Trouvez un rythme rapide et régulier et bougez les bras comme en courant jusqu'à la fin de la série.",
  },
  front_and_back_lunges: {
    description_1:
      'Tenez-vous debout, le dos droit, les pieds à la largeur des hanches. Faites un grand pas en avant avec le pied droit et pliez les deux genoux à environ 90 degrés.',
    description_2:
      'Poussez sur le pied droit, passez-le directement à côté du gauche et enchaînez avec une fente arrière.',
    description_3: "Revenez debout et répétez jusqu'à la fin de la série. Changez de jambe à la moitié.",
  },
  superman: {
    description_1: 'Allongez-vous sur le ventre, les jambes tendues et les bras étirés devant vous.',
    description_2:
      'Décollez un peu les bras, la poitrine et les jambes du sol en même temps. Regardez le sol pour garder la nuque longue.',
    description_3: "Tenez une seconde, redescendez lentement et répétez jusqu'à la fin de la série.",
  },
  cobra: {
    description_1: 'Allongez-vous sur le ventre, les mains sous les épaules et les coudes près du corps.',
    description_2:
      "Appuyez les hanches au sol et levez la poitrine avec les muscles du dos. Les mains ne servent qu'à l'équilibre.",
    description_3:
      "Tenez une seconde, redescendez lentement la poitrine et répétez jusqu'à la fin de la série.",
  },
  crunches: {
    description_1:
      'Allongez-vous sur le dos, les genoux pliés, les pieds à plat au sol et le bout des doigts derrière les oreilles.',
    description_2:
      'Expirez et décollez la tête et les épaules du sol en vous enroulant. Le bas du dos reste au sol et les mains ne tirent pas sur la tête.',
    description_3: "Inspirez en redescendant, et répétez jusqu'à la fin de la série.",
  },
  glute_bridge: {
    description_1:
      'Allongez-vous sur le dos, les genoux pliés, les pieds à plat au sol à la largeur des hanches et les bras le long du corps.',
    description_2:
      "Poussez sur les talons et levez les hanches jusqu'à ce que votre corps soit aligné des épaules aux genoux. Contractez les fessiers pendant une seconde.",
    description_3: "Redescendez lentement les hanches et répétez jusqu'à la fin de la série.",
  },
  side_plank: {
    description_1:
      "Allongez-vous sur le côté droit, les jambes tendues, et appuyez-vous sur l'avant-bras droit, le coude sous l'épaule.",
    description_2:
      "Levez les hanches jusqu'à ce que votre corps soit aligné de la tête aux pieds. Si c'est trop dur, pliez les genoux et laissez-les au sol.",
    description_3:
      "Tenez en respirant régulièrement jusqu'à la fin de la série, et changez de côté à la moitié.",
  },
  plank_leg_lifts: {
    description_1: 'Placez-vous en planche sur les avant-bras et les orteils, le corps bien aligné.',
    description_2:
      "Levez la jambe droite, sans la plier, à la hauteur des hanches, puis reposez-la. Les hanches restent à l'horizontale.",
    description_3: "Faites de même avec la jambe gauche et continuez d'alterner jusqu'à la fin de la série.",
  },
  plank_shoulder_taps: {
    description_1:
      'Placez-vous en planche haute, sur les mains et les orteils, les mains sous les épaules et les pieds un peu plus écartés que les hanches.',
    description_2:
      "Touchez l'épaule gauche avec la main droite, puis reposez la main. Bougez les hanches le moins possible.",
    description_3: "Faites de même avec la main gauche et continuez d'alterner jusqu'à la fin de la série.",
  },
  mountain_climbers: {
    description_1:
      'Placez-vous en planche haute, sur les mains et les orteils, les mains sous les épaules et les abdominaux contractés.',
    description_2:
      'Ramenez le genou droit vers la poitrine, puis reculez le pied en avançant le genou gauche.',
    description_3:
      "Continuez de changer de jambe, aussi vite que possible sans lever les hanches, jusqu'à la fin de la série.",
  },
  flutter_kicks: {
    description_1: 'Allongez-vous sur le dos, les jambes tendues et les mains sous les hanches.',
    description_2: 'Appuyez le bas du dos au sol et levez un peu les deux jambes.',
    description_3:
      "Montez et descendez les jambes en alternance, par petits battements rapides, jusqu'à la fin de la série. Si le bas du dos se décolle du sol, levez les jambes plus haut.",
  },
  mountain_climber_twist: {
    description_1: 'Placez-vous en planche haute, sur les mains et les orteils, le corps bien aligné.',
    description_2: 'Ramenez le genou droit vers le coude gauche, puis reculez le pied.',
    description_3:
      "Ramenez le genou gauche vers le coude droit et continuez d'alterner jusqu'à la fin de la série.",
  },
  backward_lunges: {
    description_1:
      'Tenez-vous debout, le dos droit, les pieds à la largeur des hanches et les mains sur les hanches.',
    description_2:
      "Faites un grand pas en arrière avec le pied droit et descendez les hanches jusqu'à ce que les deux genoux soient pliés à environ 90 degrés. Le poids reste sur le pied avant.",
    description_3:
      "Poussez sur le talon avant pour vous relever, changez de jambe et continuez d'alterner jusqu'à la fin de la série.",
  },
  side_crunch_leg_rise: {
    description_1: 'Allongez-vous sur le côté droit, les jambes tendues et la main gauche derrière la tête.',
    description_2:
      'Expirez, levez la jambe gauche et rapprochez-en le coude gauche, puis redescendez les deux lentement.',
    description_3: "Répétez jusqu'à la fin de la série, et changez de côté à la moitié.",
  },
  advanced_bridge: {
    description_1:
      'Allongez-vous sur le dos, les genoux pliés et les pieds à plat au sol. Tendez la jambe droite, les genoux côte à côte.',
    description_2:
      "Poussez sur le talon gauche et levez les hanches jusqu'à ce que votre corps soit aligné des épaules aux genoux. Gardez les hanches à l'horizontale.",
    description_3:
      "Redescendez lentement les hanches et répétez jusqu'à la fin de la série. Changez de jambe à la moitié.",
  },
  bent_leg_jackknife: {
    description_1: 'Allongez-vous sur le dos, les jambes tendues et les bras étirés derrière la tête.',
    description_2:
      'Expirez, levez le buste et ramenez en même temps les genoux pliés vers la poitrine. Tendez les mains vers les pieds.',
    description_3:
      "Étirez-vous de nouveau lentement, en contrôlant le mouvement, et répétez jusqu'à la fin de la série.",
  },
  butterfly_stretch: {
    description_1:
      'Asseyez-vous au sol, le dos droit, joignez les plantes des pieds et laissez les genoux tomber sur les côtés.',
    description_2:
      "Tenez vos pieds et penchez-vous en avant, le dos droit, jusqu'à sentir un étirement à l'intérieur des cuisses.",
    description_3:
      "Tenez 20 secondes en respirant calmement. Ne faites pas d'à-coups et n'appuyez pas sur les genoux.",
  },
  shoulder_rolls: {
    description_1: 'Tenez-vous debout, le dos droit, et laissez pendre les bras le long du corps.',
    description_2: "Roulez les épaules vers le haut, vers l'arrière et vers le bas, en grands cercles lents.",
    description_3: "À la moitié, changez de sens, et continuez jusqu'à la fin de la série.",
  },
  high_knees: {
    description_1: 'Tenez-vous debout, le dos droit, les pieds à la largeur des hanches et les coudes pliés.',
    description_2: "Courez sur place en levant les genoux à la hauteur des hanches, l'un après l'autre.",
    description_3:
      "Balancez les bras, atterrissez en douceur sur l'avant des pieds et continuez jusqu'à la fin de la série.",
  },
  lunges: {
    description_1: 'Tenez-vous debout, le dos droit, les pieds à la largeur des hanches.',
    description_2:
      "Faites un grand pas en avant avec le pied droit et descendez les hanches jusqu'à ce que les deux genoux soient pliés à environ 90 degrés. Le genou arrière reste juste au-dessus du sol.",
    description_3:
      "Poussez sur le pied avant pour vous relever, changez de jambe et continuez d'alterner jusqu'à la fin de la série.",
  },
  open_arm_chest_stretch: {
    description_1:
      "Tenez-vous debout, le dos droit, et ouvrez grand les bras à la hauteur des épaules, les paumes vers l'avant.",
    description_2:
      "Ramenez doucement les bras en arrière jusqu'à sentir un étirement dans la poitrine. Ne creusez pas le bas du dos.",
    description_3: 'Tenez 20 secondes en respirant calmement, puis baissez les bras.',
  },
  upper_back_stretch: {
    description_1:
      'Tenez-vous debout, le dos droit, entrelacez les doigts et tendez les bras devant vous à la hauteur des épaules.',
    description_2:
      "Poussez les mains vers l'avant, arrondissez le haut du dos et baissez le menton jusqu'à sentir un étirement entre les omoplates.",
    description_3: 'Tenez 20 secondes en respirant calmement, puis relâchez.',
  },
  lower_back_stretch: {
    description_1: 'Allongez-vous sur le dos et serrez les deux genoux contre la poitrine.',
    description_2:
      "Rapprochez doucement les genoux jusqu'à sentir un léger étirement dans le bas du dos. La tête et les épaules restent au sol.",
    description_3: "Tenez 20 secondes, puis reposez les pieds l'un après l'autre.",
  },
  quad_stretch: {
    description_1:
      "Tenez-vous debout sur la jambe gauche, avec un appui si vous en avez besoin pour l'équilibre.",
    description_2: 'Pliez le genou droit et attrapez le pied droit derrière vous.',
    description_3:
      "Ramenez doucement le talon vers les fessiers, les genoux côte à côte, jusqu'à sentir un étirement à l'avant de la cuisse, et tenez 20 secondes.",
    description_4: 'Relâchez lentement et faites de même avec la jambe gauche.',
  },
  gate_swings: {
    description_1: 'Tenez-vous debout, le dos droit, les pieds joints.',
    description_2:
      "Écartez largement les pieds, en sautant ou en faisant un pas, et descendez en squat, les genoux et les pointes de pied vers l'extérieur.",
    description_3:
      "Posez les mains à l'intérieur des cuisses et ouvrez doucement les genoux, comme un portail.",
    description_4: "Revenez debout, en sautant ou en faisant un pas, et répétez jusqu'à la fin de la série.",
  },
  lunge_twist: {
    description_1:
      'Tenez-vous debout, le dos droit, les pieds à la largeur des hanches et les mains jointes devant la poitrine.',
    description_2:
      'Faites un grand pas en avant avec le pied droit et pliez les deux genoux à environ 90 degrés.',
    description_3:
      'Tournez le buste à droite, puis revenez au centre. Le genou avant reste au-dessus du pied.',
    description_4:
      "Relevez-vous, faites de même à gauche et continuez d'alterner jusqu'à la fin de la série.",
  },
  biceps_stretch: {
    description_1: 'Tenez-vous debout, le dos droit, et entrelacez les doigts derrière le dos.',
    description_2: "Tendez les bras et tirez les épaules vers l'arrière et vers le bas.",
    description_3:
      "Éloignez les mains du corps jusqu'à sentir un étirement dans le haut des bras. Ne vous penchez pas en avant.",
    description_4: 'Tenez 20 secondes en respirant calmement, puis baissez les bras et relâchez.',
  },
  glutes_stretch: {
    description_1: 'Allongez-vous sur le dos, les genoux pliés et les pieds à plat au sol.',
    description_2: 'Posez la cheville droite sur la cuisse gauche, près du genou.',
    description_3:
      "Attrapez l'arrière de la cuisse gauche à deux mains, ramenez-la doucement vers vous jusqu'à sentir un étirement dans le fessier droit, et tenez 20 secondes.",
    description_4: "Reposez les pieds et faites de même de l'autre côté.",
  },
  bent_over: {
    description_1: 'Écartez les pieds plus que la largeur des épaules et tendez les bras sur les côtés.',
    description_2:
      "Pliez légèrement les genoux, poussez les hanches vers l'arrière et penchez-vous en avant, le dos droit.",
    description_3:
      'Tournez le buste et tendez la main droite vers le pied gauche, tandis que le bras gauche pointe vers le haut.',
    description_4: "Tournez-vous de l'autre côté et continuez d'alterner jusqu'à la fin de la série.",
  },
  hip_circles: {
    description_1: 'Tenez-vous debout, les pieds à la largeur des épaules et les mains sur les hanches.',
    description_2: 'Faites tourner les hanches vers la droite, en grands cercles lents.',
    description_3: 'Gardez les pieds à plat au sol et la tête aussi immobile que possible.',
    description_4: 'À la moitié de la série, changez de sens.',
  },
  kick_crunch: {
    description_1:
      'Tenez-vous debout, le dos droit, les pieds à la largeur des hanches et les mains devant la poitrine.',
    description_2:
      "Contractez les abdominaux et lancez la jambe droite vers l'avant, pas plus haut que ce que permet un dos droit.",
    description_3: 'En même temps, tendez la main gauche vers le pied droit.',
    description_4:
      "Redescendez la jambe en contrôlant le mouvement, changez de côté et continuez d'alterner jusqu'à la fin de la série.",
  },
  side_lunges: sideLunges,
  leg_raises: {
    description_1: 'Allongez-vous sur le dos, les jambes tendues et les mains sous les hanches.',
    description_2:
      "Appuyez le bas du dos au sol et levez les deux jambes jusqu'à ce que vos pieds pointent vers le plafond.",
    description_3:
      'Redescendez lentement les jambes et arrêtez-vous avant que le bas du dos se décolle du sol.',
    description_4: "Répétez jusqu'à la fin de la série. Si c'est trop dur, pliez les genoux.",
  },
  plie_squat_calf_raise: calfRaises,
  calf_raises: calfRaises,
  wide_leg_open_toe_squats: {
    description_1: "Écartez les pieds bien plus que la largeur des épaules, les pointes vers l'extérieur.",
    description_2:
      "Descendez les hanches à la verticale jusqu'à ce que vos cuisses soient presque parallèles au sol. Les genoux suivent la direction des pointes de pied.",
    description_3: 'Poussez sur les talons pour vous relever et contractez les fessiers.',
    description_4: "Répétez jusqu'à la fin de la série.",
  },
  jumping_jacks: {
    description_1: 'Tenez-vous debout, le dos droit, les pieds joints et les bras le long du corps.',
    description_2: 'Faites un pas à droite et levez les deux bras au-dessus de la tête.',
    description_3: 'Revenez au centre et baissez les bras.',
    description_4:
      "Faites de même à gauche et continuez d'alterner, sans sauter, jusqu'à la fin de la série.",
  },
  single_glutes_stretch: {
    description_1: 'Allongez-vous sur le dos, les jambes tendues.',
    description_2: 'Pliez le genou droit et attrapez-le à deux mains.',
    description_3:
      "Ramenez-le doucement vers l'épaule gauche jusqu'à sentir un étirement dans le fessier droit. Tenez 20 secondes.",
    description_4: 'Relâchez lentement et faites de même avec la jambe gauche.',
  },
  squats: {
    description_1: "Écartez les pieds à la largeur des épaules, les pointes légèrement vers l'extérieur.",
    description_2:
      "Poussez les hanches vers l'arrière et pliez les genoux, comme pour vous asseoir sur une chaise.",
    description_3:
      "Descendez jusqu'à ce que vos cuisses soient presque parallèles au sol, ou aussi bas que c'est confortable. Les talons restent au sol et le dos reste droit.",
    description_4: "Poussez sur les talons pour vous relever et répétez jusqu'à la fin de la série.",
  },
  russian_twists: {
    description_1:
      'Asseyez-vous au sol, les genoux pliés, les talons au sol et les mains jointes devant vous.',
    description_2: "Penchez-vous un peu en arrière, le dos droit, jusqu'à sentir vos abdominaux travailler.",
    description_3: 'Tournez le buste à droite, puis à gauche.',
    description_4:
      "Continuez de tourner d'un côté à l'autre jusqu'à la fin de la série. Pour plus de difficulté, levez les pieds.",
  },
  tricep_dips: {
    description_1:
      "Asseyez-vous au bord d'une chaise ou d'un banc solide et tenez le bord à côté de vos hanches.",
    description_2: 'Avancez les hanches hors du siège, les genoux pliés et les pieds à plat au sol.',
    description_3:
      'Pliez les coudes pour descendre les hanches, tout près du siège. Arrêtez-vous quand les coudes sont à 90 degrés, ou avant si vos épaules tirent.',
    description_4: "Poussez sur les bras pour remonter et répétez jusqu'à la fin de la série.",
  },
  alternating_side_lunge: sideLunges,
  knee_push_ups: {
    description_1:
      'Mettez-vous à genoux et posez les mains devant vous, un peu plus écartées que les épaules.',
    description_2: "Avancez les mains jusqu'à ce que votre corps soit aligné de la tête aux genoux.",
    description_3: 'Contractez les abdominaux, pliez les coudes et descendez la poitrine vers le sol.',
    description_4: "Repoussez le sol et répétez jusqu'à la fin de la série.",
  },
  sit_ups: {
    description_1:
      'Allongez-vous sur le dos, les genoux pliés, les pieds à plat au sol et les bras croisés sur la poitrine.',
    description_2: "Expirez, contractez les abdominaux et enroulez-vous jusqu'à la position assise.",
    description_3: 'Inspirez et redescendez lentement en déroulant le dos.',
    description_4: "Répétez jusqu'à la fin de la série.",
  },
  sit_up: {
    description_1: 'Allongez-vous sur le dos, pliez les genoux et posez les pieds à plat au sol.',
    description_2: "Tendez les bras vers l'avant et redressez-vous sans prendre d'élan.",
    description_3: 'Reposez le dos au sol petit à petit, des hanches aux épaules.',
    description_4: "Gardez un rythme régulier jusqu'à la fin de la série.",
  },
  back_extensions: {
    description_1:
      'Allongez-vous sur le ventre, les jambes tendues et le bout des doigts à côté des oreilles.',
    description_2:
      'Contractez les fessiers et décollez un peu la poitrine du sol. Regardez vers le bas pour garder la nuque longue.',
    description_3: 'Tenez une seconde et redescendez lentement la poitrine.',
    description_4: "Répétez jusqu'à la fin de la série.",
  },
  bicycle_crunches: {
    description_1:
      'Allongez-vous sur le dos, le bout des doigts derrière les oreilles, et levez les pieds, les genoux pliés au-dessus des hanches.',
    description_2:
      'Décollez les épaules du sol, amenez le coude gauche vers le genou droit et tendez la jambe gauche.',
    description_3: "Changez de côté d'un mouvement fluide, comme si vous faisiez du vélo.",
    description_4: "Gardez le bas du dos au sol et continuez jusqu'à la fin de la série.",
  },
  frog_crunches: {
    description_1:
      'Allongez-vous sur le dos, les plantes des pieds jointes, les genoux sur les côtés et le bout des doigts derrière les oreilles.',
    description_2: 'Décollez un peu les pieds du sol.',
    description_3: 'Expirez et rapprochez les genoux et les épaules.',
    description_4: "Redescendez lentement, sans reposer les pieds, et répétez jusqu'à la fin de la série.",
  },
  side_to_side_squats: {
    description_1: 'Tenez-vous debout, le dos droit, les pieds joints.',
    description_2: 'Faites un pas à droite et descendez en squat, le poids sur les deux pieds.',
    description_3: "Relevez-vous et ramenez les pieds l'un contre l'autre.",
    description_4: "Faites ensuite un squat à gauche et continuez d'alterner jusqu'à la fin de la série.",
  },
  up_down_plank: {
    description_1:
      'Placez-vous en planche haute, sur les mains et les orteils, les pieds un peu plus écartés que les hanches.',
    description_2: "Descendez sur l'avant-bras droit, puis sur le gauche.",
    description_3: 'Reposez la main droite au sol, puis la gauche, et remontez.',
    description_4:
      "La fois suivante, commencez par le bras gauche et continuez d'alterner jusqu'à la fin de la série. Bougez les hanches le moins possible.",
  },
  in_and_out_jacks: {
    description_1:
      'Tenez-vous debout, les pieds joints, les genoux légèrement pliés et les mains devant la poitrine.',
    description_2: 'Sautez en écartant les pieds et atterrissez en douceur dans un petit squat.',
    description_3: 'Sautez pour resserrer les pieds en restant bas.',
    description_4:
      "Continuez jusqu'à la fin de la série. Si vous préférez ne pas sauter, faites simplement un pas vers l'extérieur, puis vers l'intérieur.",
  },
  alternating_superman: {
    description_1: 'Allongez-vous sur le ventre, les jambes tendues et les bras étirés devant vous.',
    description_2:
      'Décollez un peu le bras droit et la jambe gauche du sol. Regardez vers le bas pour garder la nuque longue.',
    description_3: 'Tenez une seconde et reposez-les lentement.',
    description_4:
      "Levez ensuite le bras gauche et la jambe droite et continuez d'alterner jusqu'à la fin de la série.",
  },
  dumbbell_reverse_lunge: {
    description_1:
      'Tenez-vous debout, le dos droit, un haltère dans chaque main et les bras le long du corps.',
    description_2:
      "Faites un grand pas en arrière avec le pied droit et descendez les hanches jusqu'à ce que les deux genoux soient pliés à environ 90 degrés.",
    description_3: 'Poussez sur le talon avant pour vous relever.',
    description_4: "Changez de jambe et continuez d'alterner jusqu'à la fin de la série.",
  },
  dead_bug: {
    description_1:
      'Allongez-vous sur le dos, les bras pointés vers le plafond et les genoux pliés au-dessus des hanches.',
    description_2:
      'Appuyez le bas du dos au sol. Descendez lentement le bras droit derrière la tête et tendez la jambe gauche juste au-dessus du sol.',
    description_3:
      'Revenez à la position de départ et faites de même avec le bras gauche et la jambe droite.',
    description_4: "Continuez d'alterner, le bas du dos au sol, jusqu'à la fin de la série.",
  },
  superman_twist: {
    description_1:
      'Allongez-vous sur le ventre, les jambes tendues et le bout des doigts à côté des oreilles.',
    description_2: 'Décollez un peu la poitrine du sol et tournez doucement le buste à droite.',
    description_3: 'Revenez au centre et redescendez lentement la poitrine.',
    description_4: "Tournez ensuite à gauche et continuez d'alterner jusqu'à la fin de la série.",
  },
  plank_bird: {
    description_1:
      'Placez-vous en planche haute, sur les mains et les orteils, les mains sous les épaules et les pieds un peu plus écartés que les hanches.',
    description_2: "Tendez le bras droit vers l'avant et levez la jambe gauche à la hauteur des hanches.",
    description_3: 'Tenez une seconde sans basculer sur le côté, puis reposez la main et le pied.',
    description_4:
      "Passez au bras gauche et à la jambe droite et continuez d'alterner jusqu'à la fin de la série.",
  },
  asymmetrical_push_up: {
    description_1:
      'Placez-vous en planche haute, sur les mains et les orteils, et avancez un peu la main droite.',
    description_2: 'Pliez les coudes et descendez la poitrine vers le sol, le corps bien aligné.',
    description_3: 'Repoussez le sol sans tourner les hanches.',
    description_4: "Répétez jusqu'à la fin de la série. À la moitié, avancez la main gauche à la place.",
  },
  single_leg_glute_bridge_on_ball: {
    description_1:
      'Allongez-vous sur le dos, les bras le long du corps, et posez le pied droit sur un ballon de gym, le genou plié.',
    description_2: "Levez la jambe gauche et gardez-la en l'air.",
    description_3:
      "Appuyez le pied droit sur le ballon et levez les hanches jusqu'à ce que votre corps soit aligné des épaules au genou. Tenez une seconde.",
    description_4:
      "Redescendez lentement les hanches et répétez jusqu'à la fin de la série. Changez de jambe à la moitié.",
  },
  single_leg_strech: {
    description_1:
      'Allongez-vous sur le dos, ramenez les deux genoux vers la poitrine et levez la tête et les épaules.',
    description_2: 'Tenez le tibia droit à deux mains et tendez la jambe gauche au-dessus du sol.',
    description_3: "Changez de jambe d'un seul mouvement fluide.",
    description_4: "Continuez d'alterner, le bas du dos au sol, jusqu'à la fin de la série.",
  },
  neck_rolls: {
    description_1:
      'Tenez-vous debout, le dos droit, relâchez les épaules et laissez tomber le menton vers la poitrine.',
    description_2: "Roulez lentement la tête à droite jusqu'à ce que l'oreille soit au-dessus de l'épaule.",
    description_3: 'Repassez par le centre, puis allez à gauche. Ne basculez pas la tête en arrière.',
    description_4:
      "Continuez doucement d'un côté à l'autre jusqu'à la fin de la série. Arrêtez si vous avez des vertiges.",
  },
  ankle_circles: {
    description_1:
      "Tenez-vous debout sur la jambe gauche, avec un appui si vous en avez besoin pour l'équilibre.",
    description_2: 'Décollez le pied droit du sol et dessinez des cercles lents avec les orteils.',
    description_3: 'Faites des cercles dans les deux sens.',
    description_4: "Changez de pied à la moitié et continuez jusqu'à la fin de la série.",
  },
  flutter_kick_squats: {
    description_1: 'Écartez les pieds à la largeur des épaules, les mains devant la poitrine.',
    description_2:
      "Poussez les hanches vers l'arrière et descendez en squat jusqu'à ce que vos cuisses soient presque parallèles au sol.",
    description_3:
      "Relevez-vous et lancez les jambes vers l'avant en alternance, par quelques petits battements rapides.",
    description_4: "Enchaînez avec le squat suivant et répétez jusqu'à la fin de la série.",
  },
  single_leg_stretch: {
    description_1:
      'Allongez-vous sur le dos, tendez les deux jambes vers le plafond et levez la tête et les épaules.',
    description_2:
      "Tenez l'arrière de la jambe droite à deux mains et descendez la jambe gauche vers le sol.",
    description_3: 'Changez de jambe, comme des ciseaux. Pliez un peu les genoux si vos cuisses tirent.',
    description_4: "Continuez d'alterner, le bas du dos au sol, jusqu'à la fin de la série.",
  },
  hamstring_stretch: {
    description_1:
      'Tenez-vous debout, le dos droit, et posez le talon droit au sol devant vous, les orteils vers le haut.',
    description_2: 'Pliez un peu le genou gauche et posez les deux mains sur la cuisse gauche.',
    description_3:
      "Poussez les hanches vers l'arrière et penchez-vous en avant, le dos droit, jusqu'à sentir un étirement à l'arrière de la cuisse droite.",
    description_4: 'Tenez 20 secondes sans à-coups.',
    description_5: 'Redressez-vous lentement et faites de même avec la jambe gauche.',
  },
  cat_back_stretch: {
    description_1: 'Mettez-vous à quatre pattes, les mains sous les épaules et les genoux sous les hanches.',
    description_2: 'Expirez, rentrez le menton et arrondissez le dos vers le plafond, comme un chat.',
    description_3: 'Tenez quelques secondes.',
    description_4: 'Inspirez, levez un peu la tête et laissez doucement le dos descendre vers le sol.',
    description_5: "Passez lentement d'une position à l'autre jusqu'à la fin de la série.",
  },
  burpees: {
    description_1: 'Tenez-vous debout, le dos droit, les pieds à la largeur des épaules.',
    description_2: 'Descendez en squat et posez les mains au sol devant vos pieds.',
    description_3:
      "Reculez les pieds, en sautant ou pas à pas, jusqu'à ce que votre corps soit aligné comme pour une pompe.",
    description_4: 'Ramenez les pieds vers les mains, en sautant ou pas à pas.',
    description_5: "Sautez, atterrissez en douceur, les genoux pliés, et répétez jusqu'à la fin de la série.",
  },
  jump_squat: {
    description_1: 'Écartez les pieds à la largeur des épaules.',
    description_2:
      "Poussez les hanches vers l'arrière et descendez en squat jusqu'à ce que vos cuisses soient presque parallèles au sol.",
    description_3: 'Lancez les bras et sautez à la verticale.',
    description_4: 'Atterrissez en douceur, les genoux pliés et dans la direction des pointes de pied.',
    description_5: "Enchaînez directement avec le squat suivant et répétez jusqu'à la fin de la série.",
  },
  hindu_push_up: {
    description_1:
      'Posez les mains et les pieds au sol et poussez les hanches vers le haut, pour que votre corps forme un V renversé.',
    description_2: 'Pliez les coudes et descendez la poitrine juste au-dessus du sol, entre les mains.',
    description_3:
      "Avancez en remontant jusqu'à ce que les bras soient tendus, la poitrine haute et les hanches basses.",
    description_4: 'Repoussez les hanches vers le haut pour revenir à la position de départ.',
    description_5: "Répétez d'un mouvement fluide jusqu'à la fin de la série.",
  },
  incline_dumbbell_row: {
    description_1:
      'Réglez un banc à environ 45 degrés et allongez-vous dessus sur le ventre, les pieds au sol.',
    description_2: 'Prenez un haltère dans chaque main et laissez pendre les bras.',
    description_3: 'Tirez les haltères vers les côtes et serrez les omoplates.',
    description_4: "Redescendez-les lentement jusqu'à ce que les bras soient tendus.",
    description_5: "Répétez jusqu'à la fin de la série.",
  },
  '180_Jump_squat': {
    ...jumpSquatWithTurn,
    description_5: "Au saut suivant, tournez-vous dans l'autre sens, et répétez jusqu'à la fin de la série.",
  },
  '\u200B180_Jump_squat': {
    ...jumpSquatWithTurn,
    description_5:
      "Enchaînez avec le squat suivant, sautez pour revenir dans l'autre sens et continuez jusqu'à la fin de la série.",
  },
};
