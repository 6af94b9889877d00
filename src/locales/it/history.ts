export const history = {
  youDontHaveAnyWorkouts: 'Non hai ancora fatto nessun allenamento o corsa.\nPerché non iniziare adesso?',
  goToYourPlan: 'Vai al tuo piano',
};
