export const subscriptionManagement = {
  active: 'Actif',
};
