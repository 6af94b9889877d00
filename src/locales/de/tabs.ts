export const tabs = {
  PlanTab: 'Plan',
  LearnTab: 'Blog',
  CoachTab: 'Trainer',
  RunTab: 'Läufe',
  EatTab: 'Diät',
  MeTab: 'Profil',
  LearnFlow: 'Blog',
  EatFlow: 'Diät',
  WorkoutHistoryView: 'Verlauf',
  MessageCenterView: 'Posteingang',
};
