export const weight = {
  weight: 'Poids',
  seeAll: 'Voir tout',
  noData: 'aucune donnée',
  amountLost: '{{amount}} perdu(s)',
  amountLeftUntilTargetGoal: "Il reste {{amount}} jusqu'à votre objectif.",
  logWeight: 'Noter le poids',
  updateWeight: 'Mettre à jour le poids',
  pleaseCheckIfTheWeight: 'Veuillez vérifier que le poids saisi est correct',
  weightHistory: 'Historique du poids',
  thisWeek: 'Semaine',
  thisMonth: 'Mois',
  all: 'Tout',
};
