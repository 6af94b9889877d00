export const tabs = {
  PlanTab: 'Plan',
  LearnTab: 'Blog',
  CoachTab: 'Coach',
  RunTab: 'Courses',
  EatTab: 'Repas',
  MeTab: 'Moi',
  LearnFlow: 'Blog',
  EatFlow: 'Repas',
  WorkoutHistoryView: 'Historique',
  MessageCenterView: 'Boîte de réception',
};
