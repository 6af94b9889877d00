export const appStore = {
  runningPlans: 'Running plans',
};
