export const devices = {
  connected: 'Verbunden',
  acceptPermissionsForApple: 'Akzeptiere die Berechtigungen für die Apple Watch',
  welcomeToTarvo: 'Willkommen bei Tarvo für die Apple Watch',
  thisWillOnlyTake:
    'Das hier dauert nur eine Minute, dann kannst du auch schon direkt loslegen. Tippe auf ein beliebiges Element, um loszulegen.',
  getStarted: 'Mach dich bereit!',
  setupLater: 'Später einrichten',
  setUp: 'Einstellen',
  locationServices: 'Ortungsdienste',
  thisWillEnsureAccurate:
    'Dadurch können genaue Aufnahmen mit deiner Apple Watch erstellt werden. <color>Obligatorisch</color>',
  chooseHeartRate:
    'Wähle aus, ob du den Herzfrequenzmesser der Uhr bei der Nutzung von Tarvo aktivieren möchtest. <color>Erforderlich.</color>',
  setupCompleted: 'Einrichtung abgeschlossen',
  tarvoAWReady: 'Tarvo ist sofort einsatzbereit für deine Apple Watch.',
  connectApple: 'Verbinde deine Apple Watch',
  setupAWToYourPreferences:
    'In wenigen einfachen Schritten kannst du deine Apple Watch nach deinen Vorlieben einrichten.',
};
