export const knowledgeSources = {
  // The Learn tab’s sources
  aGoodWarmup: 'A good warm-up makes you perform better in most kinds of exercise.',
  noviceRunners:
    'Novice runners who increase their distance by more than 30% within two weeks seem more prone to certain injuries, such as pain around the kneecap, than those who increase it by less than 10%.',
  asYouLengthten:
    'As you lengthen the distance, slow down: the longer a race is, the lower runners keep their heart rate.',
  makeSureThat:
    'Make sure that you get faster step by step: too sudden a change of pace may lead to injuries, just like too sudden a change of distance.',
  oneOfTheMost: 'One of the most common reasons why beginners stop running is an injury.',
  exerciseYourMental:
    'Exercise your mental muscles, too: goals, pictures in your mind and encouraging words to yourself improve your endurance.',
  theHeartRate:
    'The heart rate that you can reach at most falls with age. A good estimate is 208 minus 0.7 times your age.',
  youLlBe:
    'You’ll be on the right way if you start with small amounts of exercise, and gradually do it more often, longer and harder.',
  itsVeryImportant:
    'It’s very important what you eat and drink, how much and when: it helps you to perform and to recover.',
  bootCampStyle:
    'Boot-camp-style exercises, such as sprints and jumps, can make trained runners faster over 5 km.',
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
