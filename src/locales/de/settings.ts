export const settings = {
  // Settings home.
  settings: 'Einstellungen',
  account: 'Konto',
  help: 'Hilfe',
  appDetails: 'App-Details',
  appVersion: 'App-Version {{version}}',
  permissions: 'Berechtigungen',
  devices: 'Geräte',
  notifications: 'Benachrichtigungen',
  language: 'Sprache',
  units: 'Maßeinheiten',
  workoutDays: 'Trainingstage',
  foodPreferences: 'Essensplan ändern',
  giveUsFeedback: 'Teile deine Erfahrungen',
  helpCenter: 'Hilfe-Center',
  reportBug: 'FEHLER MELDEN',
  takeScreenshot:
    'Dir ist ein Fehler aufgefallen oder du hast einen Verbesserungsvorschlag für uns? Sende uns einen Screenshot.',

  // Units, permissions and notifications.
  metric: 'Metrisch',
  imperial: 'Imperial',
  changingYourUnit: 'Alle Einheiten innerhalb der App werden sich durch die neue Maßeinheit verändern.',
  location: 'Standort',
  always: 'Immer',
  whileUsing: 'Beim Verwenden',
  off: 'Aus',
  weNeedToKnowYour:
    'Wir brauchen deinen Standort, um dein Tempo, die zurückgelegte Distanz und andere wichtige Werte zu messen. Ohne diesen Zugriff funktioniert die App nicht richtig.',
  motionNFitness: 'Bewegung & Fitness',
  allowUsToUseSteps:
    'Mit „Bewegung & Fitness“ können wir neben deinem Standort auch deine Schritte und die Bewegungen deines Telefons nutzen, um den Akku zu schonen und deine Läufe genauer aufzuzeichnen.',
  notificationsInclude:
    'Die Benachrichtigungen enthalten Informationen zu deinem Ernährungsplan, Trainings und anderen Inhalten, die sich auf dein Laufprogramm beziehen.',

  // Warning before the training days change.
  changeWorkoutDays: 'Trainingstage ändern?',
  changeWorkoutDaysExplanation:
    'Wenn du fortfährst, verlierst du deinen Trainingsfortschritt auf diesem Level. Um diesen zu sichern, plane deine Trainingseinheiten unter „Plan“ neu.',
  leaveAsIs: 'Beibehalten',
  changeAnyway: 'Trotzdem ändern',
};
