export const weight = {
  weight: 'Weight',
  seeAll: 'See all',
  noData: 'no data',
  amountLost: '{{amount}} lost',
  amountLeftUntilTargetGoal: '{{amount}} left until target goal',
  logWeight: 'Log weight',
  updateWeight: 'Update weight',
  pleaseCheckIfTheWeight: 'Please check if the weight you entered is correct',
  weightHistory: 'Weight history',
  thisWeek: 'This week',
  thisMonth: 'This month',
  all: 'All',
} as const;
