export const streaks = {
  // Streak widget and lost streak.
  nRunStreak: 'Série de {{count}} course',
  nRunStreak_plural: 'Série de {{count}} courses',
  nRunStreakLeft: 'Encore {{count}} courses pour votre série de {{streak}} courses.',
  oneRunStreakLeft: 'Encore {{count}} course pour votre série de {{streak}} courses.',
  nRunStreakLost: 'Série de {{count}} course perdue !',
  nRunStreakLost_plural: 'Série de {{count}} courses perdue !',
  someEndingsLead:
    "Certaines fins mènent à de nouveaux départs. N'abandonnez pas tout de suite et libérez votre potentiel de course en commençant une nouvelle série.",

  // Streak pages after a run.
  nRunStreakExclamationPoint: 'Série de {{count}} course !',
  nRunStreakExclamationPoint_plural: 'Série de {{count}} courses !',
  followingPlanInGrows:
    'Suivez votre plan pour allonger votre série. Si vous sautez une course, la série repart de zéro.',
  streak: 'Série',
  wellDone: 'Bravo !',
  youSuccessfullyCompleted:
    'Félicitations, vous avez terminé votre série de {{count}} courses ! Chaque course développe votre potentiel, alors continuez comme ça !',
  congrantsCompletingFirstStreak:
    'Félicitations, vous avez terminé votre première série de courses ! Chaque course développe votre potentiel, alors continuez comme ça !',
  canYouMakeItToRuns: "Pouvez-vous aller jusqu'à {{count}} courses ?",
  begginersWhoCompleteTheirPlan:
    "Les débutants qui s'engagent à suivre leur plan de 2 semaines ont 3 fois plus de chances de prendre l'habitude de courir et d'atteindre leur objectif de perte de poids.",
  commitToRunning: 'Engagez-vous à courir !',
  nRun: '{{count}} course',
  nRun_plural: '{{count}} courses',
  congratsFinishingFR: 'Félicitations, vous avez terminé votre première course !',
  weAnalysedTheStats:
    "Nous avons analysé vos statistiques et mis le plan à jour pour qu'il soit fait rien que pour vous.",
  imNotSure: 'Je ne sais pas trop...',
  yesICan: 'Oui, je peux !',
  commitToMyGoal: "Je m'y engage !",
  seeMyPlan: 'Voir mon plan',
  share: 'Partager',

  // Trophies, medals and sharing.
  first: 'Première',
  run: '{{count}} course',
  run_plural: '{{count}} courses',
  runs: 'Courses',
  congrats: 'Félicitations',
  perfect_week: 'Semaine parfaite',
  fiveK: 'Course de 5K',
  tenK: 'Course de 10K',
  fiveKMedalText:
    'Félicitations, vous avez franchi votre premier palier ! Chaque course vous rapproche de votre objectif, alors continuez !',
  tenKMedaltext: "10K, ce n'est pas rien, et vous les avez avalés avec brio. Félicitations !",
  perfectWeek: 'Semaine parfaite !',
  brilliantWork:
    'Excellent travail ! Vous avez réussi haut la main tous les entraînements de la semaine. Continuez comme ça !',
  trophyCase: 'Vitrine à trophées',
  youHaveEarnedThisFor:
    'Félicitations ! Vous avez gagné cette récompense pour avoir terminé une série de {{count}} courses.',
  youHaveEarnedThisForFR:
    'Félicitations ! Vous avez gagné cette récompense pour avoir terminé votre première course.',
  crushing5k: 'Vous avez gagné cette récompense pour avoir franchi le palier du 5K.',
  smashing10k: 'Vous avez gagné cette récompense pour avoir franchi le palier du 10K.',
  completingAllWorkouts:
    'Vous avez gagné cette récompense pour avoir terminé tous vos entraînements de la semaine.',
  beProundShare: 'Une fierté, ça se partage.',
  letYourFriendsAndFamily: 'Parlez de votre exploit à votre famille et à vos amis. Soyez fiers ensemble.',
  appPost: 'Publication {{app}}',
  more: 'Plus',

  // Streak calendar.
  myStreaks: 'Mes séries',
  currentStreak: 'Série actuelle',
  nextMilestone: 'Prochaine étape',
  nextMilestoneOn: 'Prochaine étape le {{date}}',
};
