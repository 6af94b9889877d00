export const hrzones = {
  hrZones: 'Zonas de FC',
  description:
    'El entrenamiento por zonas se guía por tu frecuencia cardíaca, es decir, tus pulsaciones por minuto (ppm), para medir cuánto te esfuerzas.\n\nEs eficaz, porque entrenas justo con el esfuerzo que más te ayuda. Y es personal, porque cada persona tiene sus propias zonas. Dependen de tu edad, tu género y tu forma física.\n\nHay cinco zonas, que son porcentajes de tu frecuencia cardíaca máxima. Puedes seguirlas con el teléfono o con un reloj inteligente.',
  customizedHRZones: 'Estas ZFC están personalizadas para ti',
  tipsTitle: 'Consejos para corredores principiantes',
  tipsDescription:
    'Si acabas de empezar a correr, es posible que tu frecuencia cardíaca suba enseguida, incluso si vas muy despacio. Es normal y mejora con el tiempo.\n\nEsto te ayudará:\n\n• Empieza despacio y entrena con regularidad\n• Alterna caminar con un trote suave\n• Entrena por intervalos\n• Mantén una buena hidratación\n• Respira hondo mientras corres',
  bpm: 'Ppm',
  recovery: 'Recuperación',
  fatBurn: 'Quema de grasa',
  cardio: 'Cardio',
  performance: 'Rendimiento',
  speed: 'Velocidad',
  improvesHealth:
    'Mejora la salud general y ayuda a la recuperación. La frecuencia cardíaca debe ser del 50 al 60% de la FC máxima.',
  improvesEndurance:
    'Mejora la resistencia básica y la quema de grasa. La frecuencia cardíaca debe estar entre el 60 y el 70% de la FC máxima.',
  improvesAerobic:
    'Mejora la aptitud aeróbica. La frecuencia cardíaca debe ser del 70 al 80% de la FC máxima.',
  increasesMaxPerformace:
    'Aumenta la capacidad de rendimiento máximo. La frecuencia cardíaca debe ser del 80 al 90% de la FC máxima.',
  developsMaxPercormance:
    'Desarrolla el máximo rendimiento y velocidad. La frecuencia cardíaca debe ser del 90 al 100% de la FC máxima.',
  perceivedExertion: 'Esfuerzo percibido',
  heartRateZone: 'Zona de frecuencia cardíaca (FC)',
  learnMore: 'Más información sobre las zonas de FC',
};
