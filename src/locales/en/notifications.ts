export const notifications = {
  isComplete: '{{name}} is complete',
  upNext: 'Up next: {{name}}.',
  yourWorkoutIsFinished: 'Your workout is finished.',
  channel_workouts_updates: 'Workout updates',
  channel_workouts_updates_description:
    'We will notify you about your workout progress even while your phone is locked.',
  channel_general_updates: 'General updates',
  channel_general_updates_description: 'We will notify you about changes to your account.',
  channel_audio_foreground: 'Audio foreground service',
  channel_audio_foreground_description: 'Used to display when audio service is running.',
  audio_is_running: 'Audio service is running.',
  run_in_progress: 'Run in progress',
  run_keeps_time: 'Tarvo keeps the time while your phone is locked.',
  run_measures_way: 'Tarvo tracks your route while your phone is locked.',
};
