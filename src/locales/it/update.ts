export const update = {
  updateRequired: "Aggiornamento dell'app richiesto",
  weReleasedANewVersion:
    "È disponibile una nuova versione dell'app. Aggiornala per continuare a usare Tarvo.",
  updateTarvo: 'Aggiorna Tarvo',
};
