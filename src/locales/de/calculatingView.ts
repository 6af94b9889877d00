export const calculatingView = {
  generatingPlan: 'Dein Plan entsteht',
  thanksForTakingTheTime: 'Vielen Dank für deine Zeit!',
  analyzingPhysical: 'Analyse deines Fitnesslevels und Ernährungsprofils',
  estimatingNeeds: 'Dein Bedarf wird ermittelt',
  adaptingThePlan: 'Dein Plan wird an deinen Alltag angepasst',
  yourPersonalizedIsReady: 'Dein personalisierter Plan ist bereit!',
};
