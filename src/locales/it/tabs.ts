export const tabs = {
  PlanTab: 'Piano',
  LearnTab: 'Blog',
  CoachTab: 'Coach',
  RunTab: 'Corsa',
  EatTab: 'Dieta',
  MeTab: 'Io',
  LearnFlow: 'Blog',
  EatFlow: 'Dieta',
  WorkoutHistoryView: 'Cronologia',
  MessageCenterView: 'Posta in arrivo',
};
