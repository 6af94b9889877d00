export const calculatingView = {
  generatingPlan: 'Generating your plan',
  thanksForTakingTheTime: 'Thanks for taking the time and talking with us!',
  analyzingPhysical: 'Analyzing your physical activity and dietary profile',
  estimatingNeeds: 'Estimating your needs',
  adaptingThePlan: 'Adapting the plan to your busy schedule',
  yourPersonalizedIsReady: 'Your personalized plan is ready!',
};
