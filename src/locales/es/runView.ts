export const runView = {
  run: 'Correr',
  freeRun: 'Carrera libre',
  recoveryDay: 'Día de recuperación',
  youHaveNothingPlanned: 'No tienes nada planeado para hoy.',
  completed: 'Completado',
  tapToStart: 'TOCA PARA COMENZAR',
  tapToChooseAndStart: 'PRESIONA PARA ELEGIR Y COMENZAR',
  youAreInRecover: 'Estás en recuperación',
  itLooksLikeRecovery:
    'Parece que te estás recuperando, la falta de recuperación puede provocar lesiones. ¿Estás seguro/a de que quieres empezar tu carrera libre?',
  stayRecovery: 'Permanecer en recuperación',
  startWorkout: 'Comenzar entrenamiento',
};
