export const preparingWorkouts = {
  soon: 'Presto',
  estTime: 'Tempo stimato',
  weArePreparingYourPlan: 'Stiamo preparando il tuo piano',
  weReAdjustingYourPlan:
    'Stiamo adattando il tuo piano in base ai tuoi ultimi risultati. Potrebbero volerci fino a 30 minuti.',
  ourCoachesWillAdjust:
    'I nostri coach e nutrizionisti adatteranno il piano alle informazioni che ci hai dato. Ti avviseremo quando sarà pronto.',
};
