export const preparingWorkouts = {
  soon: 'Bientôt',
  estTime: 'Temps estimé',
  weArePreparingYourPlan: 'Nous préparons votre plan',
  weReAdjustingYourPlan:
    "Nous ajustons votre plan en fonction de vos performances précédentes. Il faut compter jusqu'à 30 minutes pour que votre plan apparaisse.",
  ourCoachesWillAdjust:
    'Nos coachs et nutritionnistes ajusteront votre plan en fonction des informations que vous avez fournies. Nous vous informerons lorsque votre plan sera prêt.',
};
