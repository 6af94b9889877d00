export const weight = {
  weight: 'Peso',
  seeAll: 'Ver todo',
  noData: 'sin datos',
  amountLost: '{{amount}} perdidos',
  amountLeftUntilTargetGoal: '{{amount}} restantes para alcanzar tu objetivo',
  logWeight: 'Registrar peso',
  updateWeight: 'Actualizar peso',
  pleaseCheckIfTheWeight: 'Por favor, verifica que el peso que ingresaste es correcto',
  weightHistory: 'Historial de peso',
  thisWeek: 'Semana',
  thisMonth: 'Mes',
  all: 'Todos',
};
