export const mlAssessmentSummary = {
  yourResultsAreReady: '¡Resultados listos!',
  weAnalyzedYourBody:
    'Hemos analizado tu cuerpo y los pasos de tu carrera para crear un plan de running a tu medida.',
  bmiStandsFor:
    'El IMC es el índice de masa corporal y sirve para saber si tu peso se considera saludable para tu altura.',
  bodyScanAnalysis: 'Análisis de escaneo corporal',
  letsTakeALook:
    'Veamos los resultados de tu escaneo corporal, empezando por la grasa corporal y la masa magra.',
  bodyFatPercentage: 'Porcentaje de grasa corporal (PGC)',
  referenceRangeMen: 'Rango de referencia para hombres de {{ageRange}} años',
  referenceRangeWomen: 'Rango de referencia para mujeres de {{ageRange}} años',
  bfpMeasures: 'El porcentaje de grasa corporal (PGC) mide qué parte de tu peso corresponde a la grasa.',
  yourLMI: 'Tu índice de masa magra',
  leanMassIndexMeasures: 'El índice de masa magra mide el peso de tu cuerpo sin la grasa.',
  lean: 'Esbelto/a',
  ideal: 'Ideal',
  average: 'Promedio',
  aboveAverage: 'Alto',
  belowAverage: 'Bajo',
  recommendedCalories: 'Calorías diarias recomendadas',
  optimalWeightLoss: 'Pérdida de peso óptima',
  maximumWeightLoss: 'Pérdida de peso máxima',
  kcal: 'kcal',
  yourRunningPlan: 'Tu plan de running',
  basedOnYourAge:
    'Según tu edad, tu composición corporal y tu rendimiento, te hemos asignado un nivel de running y hemos ajustado tus zonas de frecuencia cardíaca recomendadas.',
  yourAssessmentResults: 'Los resultados de tu evaluación',
  yourRunningLevel: 'Tu nivel de running',
  recommendedHRZ: 'Zonas de frecuencia cardíaca recomendadas',
  stayWithinZones: 'Mantente dentro de estas zonas para entrenar con seguridad y eficacia.',
  heartRateIsTheNumber:
    'La frecuencia cardíaca son tus pulsaciones por minuto (ppm) e indica cuánto trabaja tu corazón. Mídela con un reloj inteligente.',
  seeMyPlan: 'Ver mi plan',
};
