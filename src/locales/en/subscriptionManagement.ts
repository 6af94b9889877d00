export const subscriptionManagement = {
  active: 'Active',
};
