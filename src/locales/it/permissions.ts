export const permissions = {
  needToTrackLocation: 'Dobbiamo tenere traccia della tua posizione.',
  weNeedToKnowYourLocation:
    "Ci serve la tua posizione per misurare la velocità, la distanza percorsa e gli altri dati della corsa. Senza accesso alla posizione l'app non funziona correttamente.",
  weNeedToKnowYourLocationAndroid:
    "Ci serve la posizione del tuo telefono per misurare la velocità, la distanza percorsa e gli altri dati della corsa anche quando il telefono è bloccato o l'app lavora in background. Se non attivi questo accesso, l'app non funziona correttamente.",
  turnOnPreciseLocation:
    'Attiva la posizione esatta nelle impostazioni di localizzazione di Tarvo: per ora il telefono ci dice solo in che zona sei, e non basta per misurare la distanza.',
  allowLocation: 'Consenti il monitoraggio della posizione',
  locationMightNotWork: 'I servizi di geolocalizzazione potrebbero non funzionare correttamente',
  yourCurrentLocation:
    "Con le impostazioni attuali possiamo seguire la tua posizione solo mentre l'app è aperta. Se blocchi il telefono o passi a un'altra app, i dati GPS potrebbero andare persi.",
  openSettings: 'Apri le impostazioni',
  inYourBrowser: "Modifica le autorizzazioni nelle impostazioni del sito, accanto all'indirizzo web.",
  needToTrackMotion: 'Dobbiamo tenere traccia dei tuoi movimenti e attività.',
  thisWillAllowToUseSteps:
    'Così, oltre alla posizione, potremo usare i tuoi passi e i movimenti del telefono per risparmiare batteria e registrare le corse con più precisione.',
  allowMotion: 'Consenti il monitoraggio del movimento',
  getWorkoutReminders: "Ricevi promemoria sull'allenamento e aggiornamenti sul piano",
  weDlikeToSendNotifications:
    'Vorremmo inviarti notifiche relative al tuo piano alimentare, agli allenamenti e ad altri contenuti relativi al programma di corsa.',
  enableNotifications: 'Attiva le notifiche',
  dismiss: 'Non ora',
  androidRationale:
    "Ci serve l'accesso alla posizione del telefono per registrare il percorso, la velocità e gli altri dati della corsa mentre il dispositivo è bloccato.",
  healthDeniedError:
    "Per attivare Apple Health, apri le impostazioni dell'iPhone, vai su Salute, seleziona Accesso ai dati e dispositivi e poi Tarvo.",
  applHealthPermissions: 'Permessi Apple Health',
  permissionPath:
    'Per modificare i tuoi permessi, vai su Impostazioni, Salute, Accesso ai dati e dispositivi, Tarvo',
  tarvoWorkoutsInAppleHealth: 'Visualizza i tuoi allenamenti Tarvo su Apple Health',
  syncWithAppleHealth: 'Sincronizza con Apple Health',
  justTapTurnOn: 'Nelle impostazioni di accesso, tocca "Attiva tutto" e poi "Consenti".',
};
