export const planView = {
  chooseActivity: "Scegli l'attività",
  toCreateATrulyPersonalizedPlan:
    'Per creare un piano veramente personalizzato, vorremmo osservare come corri o cammini per impostare un livello di corsa sul tuo profilo.',
  run: 'Corsa',
  walk: 'Camminata',
  chooseDuration: 'Scegli la durata',
  pickTheMostSuitableRun:
    'È importante mantenere la calma e sentirsi a proprio agio durante la prima corsa, quindi scegli la durata più adatta a te.',
  pickTheMostSuitableWalk:
    'È importante rimanere calmi e a proprio agio durante la prima passeggiata, quindi scegli la durata più adatta a te.',
  scheduleForLater: 'Programma per un altro momento',
  myFirstRun: 'Fai la tua prima corsa con Tarvo',
  scheduledFor: 'In programma: {{date}}',
  level: 'Livello {{count}}',
  backOnTrack: 'Torna in pista',
  noticedYouHaveBeenInactive: 'Questa settimana non ti sei allenato – corriamo ai ripari!',
  startMyNextActivity: 'Inizia la mia prossima attività',
  readyToCheck: 'Controlliamo i tuoi progressi?',
  completeYourEndOfPlanAssessment: 'Completa la tua valutazione di fine piano e ricevi un nuovo piano.',
  letsDoIt: 'Iniziamo',
  maybeLater: 'Forse più tardi',
};
