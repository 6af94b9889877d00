export const landing = {
  theEasiestToFollowRunningPlan:
    'El plan para correr más fácil de seguir para perder peso. Conviértete en una nueva versión de ti mismo/a.',
  whatsYourEmail: '¿Cuál es tu correo electrónico?',
  havingTrouble: '¿Tienes problemas para iniciar sesión?',
  support: 'Contactar a soporte',
  trouble: 'Problemas para iniciar sesión',
  areAnswersYours: 'Aún no conocemos esta dirección. ¿Son tuyas las respuestas de este teléfono?',
  useThisAddress: 'Sí, usar esta dirección',
  imSomebodyElse: 'No, soy otra persona',
};
