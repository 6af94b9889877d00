export const planView = {
  chooseActivity: 'Choisir une activité',
  toCreateATrulyPersonalizedPlan:
    'Pour créer un plan vraiment personnalisé, nous aimerions observer votre façon de courir ou de marcher afin de définir un niveau de course sur votre profil.',
  run: 'Course',
  walk: 'Marche',
  chooseDuration: 'Choisir la durée',
  pickTheMostSuitableRun:
    "Il est important de rester calme et à l'aise lors de votre première course, choisissez donc la durée qui vous convient le mieux.",
  pickTheMostSuitableWalk:
    "Il est important de rester calme et à l'aise lors de votre première marche, choisissez donc la durée la plus adaptée pour vous.",
  scheduleForLater: 'Programmer pour plus tard',
  myFirstRun: 'Faire votre première course avec Tarvo',
  scheduledFor: 'Planifié pour le {{date}}',
  level: 'Niveau {{count}}',
  backOnTrack: 'Remettez-vous sur la bonne voie',
  noticedYouHaveBeenInactive:
    "Nous avons remarqué que vous n'avez pas pratiqué d'activité cette semaine - corrigeons ça !",
  startMyNextActivity: 'Commencer mon activité suivante',
  readyToCheck: 'Vous voulez vérifier vos progrès ?',
  completeYourEndOfPlanAssessment: 'Effectuez votre évaluation de fin de plan et obtenez un nouveau plan.',
  letsDoIt: 'Allons-y',
  maybeLater: 'Peut-être plus tard',
};
