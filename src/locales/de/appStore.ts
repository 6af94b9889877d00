export const appStore = {
  runningPlans: 'Laufpläne',
};
