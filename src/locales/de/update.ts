export const update = {
  updateRequired: 'App-Update nötig',
  weReleasedANewVersion: 'Es gibt eine neue Version der App. Aktualisiere sie, um Tarvo weiter zu nutzen.',
  updateTarvo: 'Tarvo aktualisieren',
};
