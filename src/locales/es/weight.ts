export const weight = {
  weight: 'Peso',
  seeAll: 'Ver todo',
  noData: 'sin datos',
  amountLost: '{{amount}} menos',
  amountLeftUntilTargetGoal: 'A {{amount}} de tu objetivo',
  logWeight: 'Registrar peso',
  updateWeight: 'Actualizar peso',
  pleaseCheckIfTheWeight: 'Por favor, verifica que el peso que ingresaste es correcto',
  weightHistory: 'Historial de peso',
  thisWeek: 'Semana',
  thisMonth: 'Mes',
  all: 'Todos',
};
