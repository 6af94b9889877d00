export const preparingWorkouts = {
  soon: 'Pronto',
  estTime: 'Tiempo estimado',
  weArePreparingYourPlan: 'Estamos preparando tu plan',
  weReAdjustingYourPlan:
    'Estamos ajustando tu plan en función de tu rendimiento anterior. Espera hasta 30 minutos para que aparezca tu plan.',
  ourCoachesWillAdjust:
    'Nuestros entrenadores y nutricionistas ajustarán tu plan en función de la información que nos hayas proporcionado. Te avisaremos cuando tu plan esté listo.',
};
