export const weight = {
  weight: 'Peso',
  seeAll: 'Vedi tutto',
  noData: 'nessun dato',
  amountLost: 'Hai perso {{amount}}',
  amountLeftUntilTargetGoal: 'Sei a {{amount}} dal tuo obiettivo',
  logWeight: 'Registra il peso',
  updateWeight: 'Aggiorna il peso',
  pleaseCheckIfTheWeight: 'Controlla se il peso inserito è corretto',
  weightHistory: 'Cronologia del peso',
  thisWeek: 'Settimana',
  thisMonth: 'Mese',
  all: 'Tutto',
};
