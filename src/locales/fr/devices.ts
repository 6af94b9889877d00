export const devices = {
  connected: 'Connecté',
  acceptPermissionsForApple: "Accepter les autorisations pour l'Apple Watch",
  welcomeToTarvo: 'Bienvenue sur Tarvo pour Apple Watch',
  thisWillOnlyTake:
    "Cela ne prendra qu'une minute et vous serez alors prêt. Appuyez sur n'importe quel élément pour commencer.",
  getStarted: 'Démarrer',
  setupLater: 'Configurer plus tard',
  setUp: 'Installer',
  locationServices: 'Services de localisation',
  thisWillEnsureAccurate:
    'Cela garantira un enregistrement précis avec votre Apple Watch. <color>Obligatoire.</color>',
  chooseHeartRate:
    'Choisissez si vous souhaitez activer le moniteur de fréquence cardiaque de votre Apple Watch lorsque vous utilisez Tarvo. <color>Obligatoire.</color>',
  setupCompleted: 'Installation terminée',
  tarvoAWReady: 'Tarvo pour Apple Watch est prêt à être utilisé.',
  connectApple: "Connecter l'Apple Watch",
  setupAWToYourPreferences: "Configurez l'Apple Watch selon vos préférences en quelques étapes simples.",
};
