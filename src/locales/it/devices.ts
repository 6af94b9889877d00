export const devices = {
  connected: 'Connesso',
  acceptPermissionsForApple: 'Accetta le autorizzazioni per Apple Watch',
  welcomeToTarvo: 'Benvenuto su Tarvo per Apple Watch',
  thisWillOnlyTake:
    'Ci vorrà solo un minuto e poi sarai pronto a partire. Tocca qualsiasi elemento per iniziare.',
  getStarted: 'Inizia',
  setupLater: 'Configura più tardi',
  setUp: 'Configura',
  locationServices: 'Geolocalizzazione',
  thisWillEnsureAccurate:
    'Questo garantirà una registrazione accurata con il tuo Apple Watch. <color>Obbligatorio.</color>',
  chooseHeartRate:
    "Scegli se vuoi abilitare il monitor della frequenza cardiaca dell'orologio mentre usi Tarvo. <color>Obbligatorio.</color>",
  setupCompleted: 'Impostazione completata',
  tarvoAWReady: "Tarvo per Apple Watch è pronto all'uso.",
  connectApple: 'Sincronizza con Apple Watch',
  setupAWToYourPreferences: 'Configura Apple Watch in base alle tue preferenze in pochi semplici passaggi.',
};
