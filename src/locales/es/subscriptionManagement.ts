export const subscriptionManagement = {
  active: 'Activo',
};
