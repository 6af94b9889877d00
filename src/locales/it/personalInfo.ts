export const personalInfo = {
  personalInfo: 'Dati personali',
  email: 'Email',
  ifYouWantToChange:
    'Se desideri modificare il tuo indirizzo email, contatta il nostro supporto clienti per ricevere assistenza.',
  name: 'Nome',
  gender: 'Genere',
  male: 'Uomo',
  female: 'Donna',
  age: 'Età',
  height: 'Altezza',
  weight: 'Peso',
  target_weight: 'Obiettivo di peso',
  deleteAccount: "Elimina l'account",
  requestPermanentClosure:
    'Richiedi la chiusura definitiva del tuo account. Non potrai più accedere e i tuoi dati personali verranno eliminati come previsto dalla legge.',
  logOut: 'Disconnettiti',
  doYouReallyWantToLogOut: 'Vuoi davvero disconnetterti?',
  waitingDataWillBeLost: 'Alcuni dei tuoi dati non sono ancora stati salvati online e andranno persi.',
  firstName: 'Nome',
  lastName: 'Cognome',
  save: 'Salva',
  pleaseEnterFirstName: 'Inserisci il tuo nome',
};
