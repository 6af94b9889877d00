export const tabs = {
  PlanTab: 'Plan',
  LearnTab: 'Learn',
  CoachTab: 'Coach',
  RunTab: 'Run',
  EatTab: 'Eat',
  MeTab: 'Me',
  LearnFlow: 'Learn',
  EatFlow: 'Eat',
  WorkoutHistoryView: 'History',
  MessageCenterView: 'Inbox',
};
