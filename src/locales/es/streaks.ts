export const streaks = {
  // Streak widget and lost streak.
  nRunStreak: 'Racha de {{count}} carrera',
  nRunStreak_plural: 'Racha de {{count}} carreras',
  nRunStreakLeft: '{{count}} carreras más para una racha de {{streak}} carreras',
  oneRunStreakLeft: '{{count}} carrera más hasta la racha de {{streak}} carreras',
  nRunStreakLost: '¡Racha de {{count}} carrera perdida!',
  nRunStreakLost_plural: '¡Racha de {{count}} carreras perdida!',
  someEndingsLead:
    'Algunos finales conducen a nuevos comienzos. No te rindas todavía y libera tu potencial para correr comenzando una nueva racha.',

  // Streak pages after a run.
  nRunStreakExclamationPoint: '¡Racha de {{count}} carrera!',
  nRunStreakExclamationPoint_plural: '¡Racha de {{count}} carreras!',
  followingPlanInGrows:
    'Sigue tu plan para aumentar tu racha. Si te saltas una carrera, la racha volverá a cero.',
  streak: 'Racha',
  wellDone: '¡Bien hecho!',
  youSuccessfullyCompleted:
    '¡Felicidades por completar tu racha de {{count}} carreras! Con cada carrera aumentas tu potencial para correr, ¡no pares ahora!',
  congrantsCompletingFirstStreak:
    '¡Felicidades por completar tu primera racha! Con cada carrera aumentas tu potencial para correr, ¡no pares ahora!',
  canYouMakeItToRuns: '¿Puedes llegar a {{count}} carreras?',
  begginersWhoCompleteTheirPlan:
    'Los principiantes que se comprometen con su plan de 2 semanas tienen 3 veces más probabilidades de crear un hábito y alcanzar su objetivo de pérdida de peso.',
  commitToRunning: '¡Comprométete a correr!',
  nRun: '{{count}} carrera',
  nRun_plural: '{{count}} carreras',
  congratsFinishingFR: '¡Felicidades por terminar tu primera carrera!',
  weAnalysedTheStats: 'Hemos analizado tus estadísticas y actualizado el plan para que sea solo tuyo.',
  imNotSure: 'No lo tengo claro...',
  yesICan: '¡Sí, puedo!',
  commitToMyGoal: 'Comprometerme',
  seeMyPlan: 'Ver mi plan',
  share: 'Compartir',

  // Trophies, medals and sharing.
  first: 'Primera',
  run: '{{count}} carrera',
  run_plural: '{{count}} carreras',
  runs: 'Carreras',
  congrats: 'Felicitaciones',
  perfect_week: 'Semana perfecta',
  fiveK: 'Carrera de 5K',
  tenK: 'Carrera de 10K',
  fiveKMedalText:
    '¡Felicidades por alcanzar tu primer objetivo! Con cada carrera estás más cerca de tu meta, ¡sigue así!',
  tenKMedaltext: 'Los 10K no son ninguna broma y tú los has bordado. ¡Felicidades!',
  perfectWeek: '¡Semana perfecta!',
  brilliantWork: 'Un trabajo brillante: has bordado los entrenamientos de esta semana. ¡Sigue así!',
  trophyCase: 'Vitrina de trofeos',
  youHaveEarnedThisFor:
    'Has ganado esta recompensa por completar una racha exitosa de {{count}} carreras, felicidades.',
  youHaveEarnedThisForFR: 'Has ganado esta recompensa por completar tu primera carrera, felicidades.',
  crushing5k: 'Has ganado esta recompensa por alcanzar los 5K.',
  smashing10k: 'Has ganado esta recompensa por alcanzar los 10K.',
  completingAllWorkouts: 'Has ganado esta recompensa por completar todos los entrenamientos de una semana.',
  beProundShare: 'Presume de ello. Compártelo.',
  letYourFriendsAndFamily: 'Cuéntales tu logro a tus amigos y a tu familia. Que lo celebren contigo.',
  appPost: 'Publicar en {{app}}',
  more: 'Más',

  // Streak calendar.
  myStreaks: 'Mis rachas',
  currentStreak: 'Racha actual',
  nextMilestone: 'Próximo objetivo',
  nextMilestoneOn: 'Próximo objetivo: {{date}}',
};
