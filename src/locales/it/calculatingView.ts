export const calculatingView = {
  generatingPlan: 'Generando il tuo piano',
  thanksForTakingTheTime: 'Grazie per aver trovato il tempo di parlare con noi!',
  analyzingPhysical: 'Analizzando il tuo livello di attività fisica e il tuo profilo alimentare',
  estimatingNeeds: 'Valutando i tuoi bisogni',
  adaptingThePlan: 'Adattando il programma ai tuoi impegni',
  yourPersonalizedIsReady: 'Il tuo piano personalizzato è pronto!',
};
