export const subscriptionManagement = {
  active: 'Activa',
};
