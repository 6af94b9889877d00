export const account = {
  me: 'Yo',
  recentWorkouts: 'Entrenamientos recientes',
  recentMeals: 'Comidas recientes',
  recentTrophies: 'Trofeos recientes',
  showMore: 'Mostrar más',
  consultWithCoach: 'Consultar con un entrenador',
  couldNotOpenLink: 'No se pudo abrir este enlace',
  couldNotOpenEmail: 'No se pudo abrir tu aplicación de correo electrónico',
};
