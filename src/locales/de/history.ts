export const history = {
  youDontHaveAnyWorkouts: 'Du hast noch keine Workouts oder Läufe absolviert.\nWarum nicht jetzt anfangen?',
  goToYourPlan: 'Zum Plan',
};
