export const settings = {
  // Settings home.
  settings: 'Paramètres',
  account: 'Compte',
  help: 'Aide',
  appDetails: "Informations de l'application",
  appVersion: "Version de l'application {{version}}",
  permissions: 'Autorisations',
  devices: 'Appareils',
  notifications: 'Notifications',
  language: 'Langue',
  units: 'Unités',
  workoutDays: "Jours d'entraînement",
  foodPreferences: 'Préférences alimentaires',
  giveUsFeedback: 'Donnez-nous votre avis',
  helpCenter: "Centre d'aide",
  reportBug: 'SIGNALER UN BUG',
  takeScreenshot:
    "Vous avez remarqué un bug ou vous avez une idée pour améliorer l'application ? Faites une capture d'écran et envoyez-la-nous.",

  // Units, permissions and notifications.
  metric: 'Métrique',
  imperial: 'Impérial',
  changingYourUnit:
    "La modification de votre unité de mesure affecte les unités affichées dans l'application.",
  location: 'Localisation',
  always: 'Toujours',
  whileUsing: 'App ouverte',
  off: 'Désactivé',
  weNeedToKnowYour:
    "Nous avons besoin de connaître votre localisation pour mesurer votre vitesse, la distance parcourue et d'autres données utiles. Sans cet accès, l'application ne fonctionnera pas correctement.",
  motionNFitness: 'Mouvement et forme',
  allowUsToUseSteps:
    "L'accès « Mouvement et forme » nous permet d'utiliser vos pas et les mouvements de votre téléphone, en plus de votre localisation, pour économiser sa batterie et améliorer la précision du suivi.",
  notificationsInclude:
    "Les notifications contiennent des informations sur votre plan de repas, vos entraînements et d'autres contenus liés à votre plan de running.",

  // Warning before the training days change.
  changeWorkoutDays: 'Changer les jours d’entraînement ?',
  changeWorkoutDaysExplanation:
    "Si vous le faites, vous perdrez votre progression dans ce niveau. Pour sauvegarder votre progression, reprogrammez vos séances d'entraînement dans l'onglet Plan.",
  leaveAsIs: 'Laisser tel quel',
  changeAnyway: 'Changer quand même',
};
