export const appStore = {
  runningPlans: 'Planes de running',
};
