export const history = {
  youDontHaveAnyWorkouts:
    "Vous n'avez pas encore fait d'entraînement ou de course.\nPourquoi ne pas commencer maintenant ?",
  goToYourPlan: 'Aller à votre plan',
};
