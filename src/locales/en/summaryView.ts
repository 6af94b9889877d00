export const summaryView = {
  summary: 'Summary',
  youreSafe: 'You’re safe',
  weveDeterminedThatRunning: 'We have established that running is safe for you.',
  age: 'Age',
  height: 'Height',
  weight: 'Weight',
  yourBmiIs: 'Your BMI is',
  veryLow: 'Very low',
  low: 'Low',
  normal: 'Normal',
  increased: 'Increased',
  high: 'High',
  basedOnYourAnswers: 'Based on your answers, you can <color>lose {{weight}}</color> in {{count}} month',
  basedOnYourAnswers_plural:
    'Based on your answers, you can <color>lose {{weight}}</color> in {{count}} months',
  weEvaluatedYourAnswers:
    "We've evaluated your answers and prepared a summary out of <color>10,243</color> people similar to you",
  afterFirstWeek: 'after first week',
  lowTargetBmiWarning:
    'Your target weight would put your BMI (Body mass index) below 18.5, which is considered unhealthy. Please consult your doctor before starting any diets.',
  noGymNeeded: 'No gym\nneeded',
  noSpecialEquipment: 'No special\nequipment needed',
  bodyChangeEstimations: 'Body change estimation',
  upperBody: 'Upper body',
  waist: 'Waist',
  thighs: 'Thighs',
  legs: 'Legs',
  getPersonalized: 'Get your personalized running program',
  tailoredRunningPlan:
    'Tailored running plan created by professional nutritionists and elite coaches that you can stick to easily.',
  warmupAndCooldown: 'Warm-up and cool-down exercise videos to improve your performance.',
  aCompleteGuideOnRunning:
    'A complete guide on running — learn more about the importance of correct body position, learn how to breathe properly, understand how to boost your motivation, and more.',
  balancedMealPlanThatsDesigned:
    'Balanced meal plan that’s designed to complement your running routine and promote muscle growth / fat loss.',
  featuresToBoostYourMotivation:
    'Features to boost your motivation and keep you accountable for your progress.',
  disclaimer: 'Disclaimer',
  summaryDisclaimer:
    'Results may vary from person to person. Consult a doctor before making any decisions that could impact your health',
  startNow: 'Start now',
};
