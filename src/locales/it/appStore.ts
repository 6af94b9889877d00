export const appStore = {
  runningPlans: 'Piani di corsa',
};
