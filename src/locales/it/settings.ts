export const settings = {
  // Settings home.
  settings: 'Impostazioni',
  account: 'Account',
  help: 'Aiuto',
  appDetails: "Dettagli dell'app",
  appVersion: "Versione dell'app {{version}}",
  permissions: 'Autorizzazioni',
  devices: 'Dispositivi',
  notifications: 'Notifiche',
  language: 'Lingua',
  units: 'Unità di misura',
  workoutDays: 'Giorni di allenamento',
  foodPreferences: 'Preferenze alimentari',
  giveUsFeedback: 'Lasciaci un feedback',
  helpCenter: 'Centro assistenza',
  reportBug: 'SEGNALA UN BUG',
  takeScreenshot:
    'Adesso puoi scattare uno screenshot della schermata del tuo dispositivo per segnalare un bug o proporre un miglioramento.',

  // Units, permissions and notifications.
  metric: 'Metriche',
  imperial: 'Imperiali',
  changingYourUnit:
    "La modifica delle unità di misura si applica a tutte le unità di misura utilizzate nell'app.",
  location: 'Posizione',
  always: 'Sempre',
  whileUsing: "Durante l'utilizzo",
  off: 'Disattivata',
  weNeedToKnowYour:
    "Ci serve la tua posizione per misurare la velocità, la distanza percorsa e gli altri dati della corsa. Senza questo accesso l'app non funziona correttamente.",
  motionNFitness: 'Movimento e fitness',
  allowUsToUseSteps:
    'Movimento e fitness ci permette di usare, oltre alla posizione, i tuoi passi e i movimenti del telefono, per risparmiare batteria e registrare le corse con più precisione.',
  notificationsInclude:
    'Le notifiche comprendono informazioni relative al tuo piano alimentare, agli allenamenti e ad altri contenuti relativi al programma di corsa.',

  // Warning before the training days change.
  changeWorkoutDays: 'Desideri modificare i giorni di allenamento?',
  changeWorkoutDaysExplanation:
    'Se li modifichi, perderai i progressi di questo livello. Per conservarli, riprogramma gli allenamenti nella scheda Piano.',
  leaveAsIs: 'Lascia inalterato',
  changeAnyway: 'Modifica comunque',
};
