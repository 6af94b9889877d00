export const history = {
  youDontHaveAnyWorkouts: 'Todavía no has hecho ningún entrenamiento o carrera.\n¿Por qué no empezar ahora?',
  goToYourPlan: 'Ir a tu plan',
};
