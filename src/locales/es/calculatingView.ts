export const calculatingView = {
  generatingPlan: 'Generando tu plan',
  thanksForTakingTheTime: '¡Gracias por tomarte el tiempo para hablar con nosotros!',
  analyzingPhysical: 'Analizando tu actividad física y perfil alimentario',
  estimatingNeeds: 'Calculando tus necesidades',
  adaptingThePlan: 'Adaptando el plan a tu apretada agenda',
  yourPersonalizedIsReady: '¡Tu plan personalizado está listo!',
};
