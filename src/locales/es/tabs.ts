export const tabs = {
  PlanTab: 'Plan',
  LearnTab: 'Blog',
  CoachTab: 'Coach',
  RunTab: 'Correr',
  EatTab: 'Dieta',
  MeTab: 'Yo',
  LearnFlow: 'Blog',
  EatFlow: 'Dieta',
  WorkoutHistoryView: 'Historial',
  MessageCenterView: 'Bandeja de entrada',
};
