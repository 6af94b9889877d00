export const subscriptionManagement = {
  active: 'Attivo',
};
