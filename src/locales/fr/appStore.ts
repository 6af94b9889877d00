export const appStore = {
  runningPlans: 'Plans de running',
};
