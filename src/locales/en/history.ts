export const history = {
  youDontHaveAnyWorkouts: 'You haven’t done any workouts or runs yet.\nWhy not start now?',
  goToYourPlan: 'Go to your plan',
} as const;
