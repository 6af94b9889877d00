export const subscriptionManagement = {
  active: 'Aktiv',
};
