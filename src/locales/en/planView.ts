export const planView = {
  chooseActivity: 'Choose activity',
  toCreateATrulyPersonalizedPlan:
    'To create a truly personalized plan, we would like to observe how you run or walk to set a running level on your profile.',
  run: 'Run',
  walk: 'Walk',
  chooseDuration: 'Choose duration',
  pickTheMostSuitableRun:
    "It's important to stay calm and comfortable performing your first run, so pick the most suitable duration for you.",
  pickTheMostSuitableWalk:
    "It's important to stay calm and comfortable performing your first walk, so pick the most suitable duration for you.",
  scheduleForLater: 'Schedule for later',
  myFirstRun: 'Go for your first run with Tarvo',
  scheduledFor: 'Scheduled for {{date}}',
  level: 'Level {{count}}',
  backOnTrack: 'Get back on track',
  noticedYouHaveBeenInactive: "Noticed you've been inactive this week – let’s fix that!",
  startMyNextActivity: 'Start my next activity',
  readyToCheck: 'Ready to check your progress?',
  completeYourEndOfPlanAssessment: 'Complete your end-of-plan assessment and get a new plan.',
  letsDoIt: 'Let’s do it',
  maybeLater: 'Maybe later',
} as const;
