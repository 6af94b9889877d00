export const planView = {
  chooseActivity: 'Elegir actividad',
  toCreateATrulyPersonalizedPlan:
    'Para crear un plan verdaderamente personalizado, nos gustaría observar cómo corres o caminas para establecer un nivel de running en tu perfil.',
  run: 'Correr',
  walk: 'Caminar',
  chooseDuration: 'Elige la duración',
  pickTheMostSuitableRun:
    'Es importante mantener la calma y la comodidad al realizar tu primera carrera, así que elige la duración más adecuada para ti.',
  pickTheMostSuitableWalk:
    'Es importante mantener la calma y la comodidad al realizar tu primera caminata, así que elige la duración más adecuada para ti.',
  scheduleForLater: 'Programar para más tarde',
  myFirstRun: 'Sal a correr por primera vez con Tarvo',
  scheduledFor: 'Programado para el {{date}}',
  level: 'Nivel {{count}}',
  backOnTrack: 'Vuelve al camino correcto',
  noticedYouHaveBeenInactive: 'No he notado actividad esta semana, ¡vamos a cambiar eso!',
  startMyNextActivity: 'Iniciar mi próxima actividad',
  readyToCheck: '¿Listo/a para comprobar tu progreso?',
  completeYourEndOfPlanAssessment: 'Completa tu evaluación al finalizar el plan y obtén uno nuevo.',
  letsDoIt: 'Hagámoslo',
  maybeLater: 'Tal vez más tarde',
};
