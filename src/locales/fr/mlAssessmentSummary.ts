export const mlAssessmentSummary = {
  yourResultsAreReady: 'Vos résultats sont prêts !',
  weAnalyzedYourBody:
    'Nous avons analysé votre corps et le nombre de pas de votre course pour créer un plan de running sur mesure.',
  bmiStandsFor:
    "L'IMC est l'indice de masse corporelle. Il sert à vérifier si votre poids est considéré comme sain pour votre taille.",
  bodyScanAnalysis: 'Analyse du scan corporel',
  letsTakeALook:
    'Regardons les résultats de votre scan corporel, en commençant par la masse grasse et la masse maigre.',
  bodyFatPercentage: 'Indice de masse grasse (IMG)',
  referenceRangeMen: 'Plage de référence pour les hommes de {{ageRange}} ans',
  referenceRangeWomen: 'Plage de référence pour les femmes de {{ageRange}} ans',
  bfpMeasures: "L'indice de masse grasse (IMG) mesure la part de graisse dans le poids de votre corps.",
  yourLMI: 'Votre indice de masse maigre',
  leanMassIndexMeasures: "L'indice de masse maigre mesure le poids de votre corps sans la graisse.",
  lean: 'Mince',
  ideal: 'Idéal',
  average: 'Dans la moyenne',
  aboveAverage: 'Élevé',
  belowAverage: 'Faible',
  recommendedCalories: 'Calories quotidiennes recommandées',
  optimalWeightLoss: 'Perte de poids optimale',
  maximumWeightLoss: 'Perte de poids maximale',
  kcal: 'kcal',
  yourRunningPlan: 'Votre plan de running',
  basedOnYourAge:
    "D'après votre âge, votre composition corporelle et votre performance, nous vous avons attribué un niveau de course et affiné vos zones de fréquence cardiaque recommandées.",
  yourAssessmentResults: "Vos résultats d'évaluation",
  yourRunningLevel: 'Votre niveau de course',
  recommendedHRZ: 'Zones de fréquence cardiaque recommandées',
  stayWithinZones: 'Restez dans ces zones pour vous entraîner efficacement et en toute sécurité.',
  heartRateIsTheNumber:
    "La fréquence cardiaque est le nombre de battements de votre cœur par minute (BPM). Elle montre l'intensité de son travail. Suivez-la avec une montre connectée.",
  seeMyPlan: 'Voir mon plan',
};
