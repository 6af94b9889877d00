export const preparingWorkouts = {
  soon: 'Soon',
  estTime: 'Estimated time',
  weArePreparingYourPlan: 'We’re preparing your plan',
  weReAdjustingYourPlan:
    'We’re adjusting your plan based on your previous performance. Allow up to 30 minutes for your plan to appear.',
  ourCoachesWillAdjust:
    'Our coaches and nutritionists will adjust your plan based on the information you’ve provided. We’ll notify you once your plan is ready.',
};
