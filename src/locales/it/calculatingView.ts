export const calculatingView = {
  generatingPlan: 'Creiamo il piano',
  thanksForTakingTheTime: 'Grazie del tuo tempo!',
  analyzingPhysical: 'Analizziamo la tua attività e la tua alimentazione',
  estimatingNeeds: 'Valutiamo i tuoi bisogni',
  adaptingThePlan: 'Adattiamo il piano ai tuoi impegni',
  yourPersonalizedIsReady: 'Il tuo piano personalizzato è pronto!',
};
