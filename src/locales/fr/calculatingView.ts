export const calculatingView = {
  generatingPlan: 'Élaboration de votre plan',
  thanksForTakingTheTime: 'Merci d’avoir pris le temps de partager avec nous !',
  analyzingPhysical: 'Analyse de votre activité physique et de votre profil alimentaire',
  estimatingNeeds: 'Estimation de vos besoins',
  adaptingThePlan: 'Adaptation du plan à votre emploi du temps chargé',
  yourPersonalizedIsReady: 'Votre plan personnalisé est prêt !',
};
