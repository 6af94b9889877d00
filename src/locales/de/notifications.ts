export const notifications = {
  isComplete: '{{name}} ist abgeschlossen',
  upNext: 'Als Nächstes: {{name}}.',
  yourWorkoutIsFinished: 'Du hast dein Training abgeschlossen.',
  channel_workouts_updates: 'Trainings-Updates',
  channel_workouts_updates_description:
    'Wir werden dich über deinen Trainingsfortschritt informieren, auch wenn dein Telefon gesperrt ist.',
  channel_general_updates: 'Allgemeine Updates',
  channel_general_updates_description: 'Wir informieren dich über Änderungen an deinem Account.',
  channel_audio_foreground: 'Audio-Vordergrunddienst',
  channel_audio_foreground_description: 'Wird verwendet, um die Aktivierung des Audiodiensts anzuzeigen.',
  audio_is_running: 'Audiodienst wird ausgeführt.',
  run_in_progress: 'Du läufst gerade',
  run_keeps_time: 'Tarvo misst deine Zeit, auch wenn dein Telefon gesperrt ist.',
  run_measures_way: 'Tarvo misst deine Strecke, auch wenn dein Telefon gesperrt ist.',
};
