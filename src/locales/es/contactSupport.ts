export const contactSupport = {
  contactUs: 'Contáctanos',
  yourEmail: 'Correo electrónico',
  chooseSubject: 'Elige el tema:',
  selectSubject: 'Selecciona el tema',
  notWorking: 'Algo no funciona',
  appFeatures: 'Características de la aplicación',
  generalFeedback: 'Comentarios generales',
  checkYourPhone:
    'Comprueba si tu teléfono está actualizado. Reinícialo o, si es necesario, borra la aplicación y vuelve a instalarla.',
  chooseFeature: 'Elige la característica:',
  myRunningPlan: 'Mi plan de running',
  myWorkoutPlan: 'Mi plan de entrenamiento',
  myMealPlan: 'Mi plan de comidas',
  provideDetails: 'Proporciona algunos detalles',
  submit: 'Enviar',
  requestSent: 'Solicitud enviada',
  youSubmitted:
    'Has enviado tu solicitud con éxito. Nos pondremos en contacto contigo en un plazo de 1 a 7 días hábiles.',
  done: 'Hecho',
  askQuestion: 'Hacer una pregunta',
  reportProblem: 'Reportar un problema',
};
