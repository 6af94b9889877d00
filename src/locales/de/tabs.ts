export const tabs = {
  PlanTab: 'Plan',
  LearnTab: 'Blog',
  CoachTab: 'Trainer',
  RunTab: 'Läufe',
  EatTab: 'Essen',
  MeTab: 'Profil',
  LearnFlow: 'Blog',
  EatFlow: 'Essen',
  WorkoutHistoryView: 'Verlauf',
  MessageCenterView: 'Posteingang',
};
