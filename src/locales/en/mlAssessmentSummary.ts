export const mlAssessmentSummary = {
  yourResultsAreReady: 'Your results are ready!',
  weAnalyzedYourBody:
    'We analyzed your body and the number of steps during your run to create a custom-tailored running plan for you.',
  bmiStandsFor:
    'BMI stands for body mass index and is used to check whether your weight is considered healthy for your height.',
  bodyScanAnalysis: 'Body Scan Analysis',
  letsTakeALook: "Let's take a look at your body scan results, starting with the body fat and lean mass.",
  bodyFatPercentage: 'Body Fat Percentage (BFP)',
  referenceRangeMen: 'Reference range for {{ageRange}} years old men',
  referenceRangeWomen: 'Reference range for {{ageRange}} years old women',
  bfpMeasures: 'Body Fat Percentage (BFP) measures the portion of your body weight that’s made up of fat.',
  yourLMI: 'Your lean mass index',
  leanMassIndexMeasures: 'Lean mass index measures the weight of your body without fat.',
  lean: 'Lean',
  ideal: 'Ideal',
  average: 'Average',
  aboveAverage: 'Above average',
  belowAverage: 'Below average',
  recommendedCalories: 'Recommended daily calories',
  optimalWeightLoss: 'Optimal weight loss',
  maximumWeightLoss: 'Maximum weight loss',
  kcal: 'kcal',
  yourRunningPlan: 'Your running plan',
  basedOnYourAge:
    'Based on your age, body composition and fitness performance, we assigned you a running level and fine-tuned your recommended heart rate zones.',
  yourAssessmentResults: 'Your assessment results',
  yourRunningLevel: 'Your running level',
  recommendedHRZ: 'Recommended heart rate zones',
  stayWithinZones: 'Stay within these zones to exercise safely and effectively.',
  heartRateIsTheNumber:
    'Heart rate is the number of your heartbeats per minute (BPM). It shows how hard your heart is working. Use a smartwatch to track it.',
  seeMyPlan: 'See my plan',
} as const;
