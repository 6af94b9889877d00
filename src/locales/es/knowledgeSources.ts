export const knowledgeSources = {
  // The Learn tab’s sources
  aGoodWarmup: 'Un buen calentamiento mejora tu rendimiento en la mayoría de los ejercicios.',
  noviceRunners:
    'Los corredores novatos que aumentan su distancia más de un 30% en dos semanas parecen más propensos a ciertas lesiones, como el dolor alrededor de la rótula, que los que la aumentan menos de un 10%.',
  asYouLengthten:
    'Cuanto más larga es la distancia, más despacio hay que ir: en las carreras largas, los corredores mantienen una frecuencia cardíaca más baja.',
  makeSureThat:
    'Aumenta la velocidad paso a paso: un cambio de ritmo demasiado brusco puede provocar lesiones, igual que un cambio brusco de distancia.',
  oneOfTheMost: 'Una de las razones más comunes por las que los principiantes dejan de correr es una lesión.',
  exerciseYourMental:
    'Entrena también la mente: los objetivos, las imágenes mentales y las palabras de ánimo que te dices mejoran tu resistencia.',
  theHeartRate:
    'La frecuencia cardíaca máxima que puedes alcanzar baja con la edad. Un buen cálculo es 208 menos 0,7 veces tu edad.',
  youLlBe:
    'Vas por buen camino si empiezas con poco ejercicio y, poco a poco, lo haces más a menudo, durante más tiempo y con más intensidad.',
  itsVeryImportant:
    'Es muy importante qué comes y bebes, cuánto y cuándo: te ayuda a rendir y a recuperarte.',
  bootCampStyle:
    'Los ejercicios de estilo militar, como los sprints y los saltos, pueden hacer más rápidos en 5 km a los corredores entrenados.',
  enduranceRunning:
    'El rendimiento en las carreras de resistencia depende de tu consumo máximo de oxígeno (VO2 máx.), de qué parte de él puedes mantener durante mucho tiempo y de tu economía de carrera.',

  // The titles of the works that the quiz summary cites
  calculatingBMIusingMetric: 'Cálculo del IMC con el sistema métrico',
  indicesOfRegular: 'Índices de peso relativo y obesidad',
  aboutAdult: 'Acerca del IMC en adultos',
  aNewPredictive: 'Una nueva ecuación para predecir el gasto energético en reposo de personas sanas',
  assessEnergy:
    'El centenario de las ecuaciones de Harris-Benedict: ¿cuál es la mejor forma de calcular las necesidades energéticas? Recomendaciones del grupo de expertos de la ESPEN',
  differentMechs:
    'Mecanismos distintos en la reducción de la presión arterial por pérdida de peso: dieta baja en calorías frente a ejercicio',
};
