export const weight = {
  weight: 'Gewicht',
  seeAll: 'Fortschritt öffnen',
  noData: 'keine Daten',
  amountLost: '{{amount}} abgenommen',
  amountLeftUntilTargetGoal: 'Noch {{amount}} bis zum Ziel',
  logWeight: 'Eintragen',
  updateWeight: 'Gewicht aktualisieren',
  pleaseCheckIfTheWeight: 'Bitte überprüfe, ob das eingetragene Gewicht korrekt ist',
  weightHistory: 'Gewichtsverlauf',
  thisWeek: 'Woche',
  thisMonth: 'Monat',
  all: 'Alles',
};
