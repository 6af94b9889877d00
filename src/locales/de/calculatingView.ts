export const calculatingView = {
  generatingPlan: 'Erstellung deines Plans',
  thanksForTakingTheTime: 'Vielen Dank für deine Zeit und das Gespräch!',
  analyzingPhysical: 'Analyse deines Fitnesslevels und Ernährungsprofils',
  estimatingNeeds: 'Evaluation deiner Bedürfnisse...',
  adaptingThePlan: 'Passe den Plan an deinen Zeitplan an',
  yourPersonalizedIsReady: 'Dein personalisierter Plan ist bereit!',
};
