export const calculatingView = {
  generatingPlan: 'Création de votre plan',
  thanksForTakingTheTime: 'Merci pour votre temps !',
  analyzingPhysical: 'Analyse de votre activité et de votre alimentation',
  estimatingNeeds: 'Estimation de vos besoins',
  adaptingThePlan: 'Adaptation du plan à votre emploi du temps chargé',
  yourPersonalizedIsReady: 'Votre plan personnalisé est prêt !',
};
