export const knowledgeSources = {
  // The Learn tab’s sources
  aGoodWarmup: 'A good warm-up helps prevent side stitches and muscle tightness.',
  noviceRunners:
    'Novice runners who increase their distance by more than 30% within two weeks seem more prone to injury than those who increase it by less than 10%.',
  asYouLengthten: 'As you lengthen the distance, slow your pace step by step.',
  makeSureThat: 'Make sure that you’re comfortable at a slower pace before you add bursts of speed.',
  oneOfTheMost: 'One of the most common reasons why beginners quit is that they run too fast.',
  exerciseYourMental: 'Exercise your mental muscles too, and long runs will feel easier.',
  theHeartRate:
    'To find the heart rate to train at, subtract your age from 180. Add five if you’ve trained regularly for years, and take off five if you’re new to training or often miss it.',
  youLlBe: 'You’ll be more successful if you build your endurance slowly.',
  itsVeryImportant:
    'It’s very important to be fully hydrated and well fed if you want to last the whole run.',
  bootCampStyle:
    'Boot-camp-style exercises, such as skipping drills and high-knee sprints, can improve your endurance.',
  enduranceRunning:
    'Endurance running performance depends on your maximal oxygen uptake (VO2 max), on how much of it you can hold for a long time, and on your running economy.',

  // The titles of the works that the quiz summary cites
  calculatingBMIusingMetric: 'Calculating BMI using the metric system',
  indicesOfRegular: 'Indices of relative weight and obesity',
  aboutAdult: 'About adult BMI',
  aNewPredictive: 'A new predictive equation for resting energy expenditure in healthy individuals',
  assessEnergy:
    'The centenary of the Harris–Benedict equations: How to assess energy requirements best? Recommendations from the ESPEN expert group',
  differentMechs:
    'Different mechanisms in weight loss-induced blood pressure reduction between a calorie-restricted diet and exercise',
};
