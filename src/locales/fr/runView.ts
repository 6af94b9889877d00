export const runView = {
  run: 'Course',
  freeRun: 'Course libre',
  recoveryDay: 'Jour de récupération',
  youHaveNothingPlanned: "Vous n'avez rien de prévu pour aujourd'hui.",
  completed: 'Terminé',
  tapToStart: 'COMMENCER',
  tapToChooseAndStart: 'APPUYEZ POUR CHOISIR ET COMMENCER',
  youAreInRecover: 'Vous êtes en phase de récupération',
  itLooksLikeRecovery:
    'Il semble que vous soyez en phase de récupération ; le manque de récupération peut entraîner des blessures. Êtes-vous sûr(e) de vouloir commencer votre course libre ?',
  stayRecovery: 'Rester en phase de récupération',
  startWorkout: "Commencer l'entraînement",
};
