export const runView = {
  run: 'Run',
  freeRun: 'Free Run',
  recoveryDay: 'Recovery Day',
  youHaveNothingPlanned: 'You have nothing planned for today.',
  completed: 'Completed',
  tapToStart: 'TAP TO START',
  tapToChooseAndStart: 'TAP TO CHOOSE & START',
  youAreInRecover: 'You’re in recovery',
  itLooksLikeRecovery:
    'It looks like you’re recovering, lack of recovery may lead to injuries. Are you sure you want to start your free run?',
  stayRecovery: 'Stay in recovery',
  startWorkout: 'Start workout',
} as const;
