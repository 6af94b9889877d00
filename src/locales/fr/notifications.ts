export const notifications = {
  isComplete: 'Terminé : {{name}}',
  upNext: 'Suivant : {{name}}.',
  yourWorkoutIsFinished: 'Votre entraînement est terminé.',
  channel_workouts_updates: "Notifications sur l'entraînement",
  channel_workouts_updates_description:
    'Nous vous informerons de la progression de votre entraînement pendant que votre téléphone est verrouillé.',
  channel_general_updates: 'Mises à jour générales',
  channel_general_updates_description: 'Nous vous informerons des modifications de votre compte.',
  channel_audio_foreground: 'Service de premier plan audio',
  channel_audio_foreground_description:
    "Utilisé pour afficher quand le service audio est en cours d'exécution.",
  audio_is_running: "Le service audio est en cours d'exécution.",
  run_in_progress: 'Course en cours',
  run_keeps_time: 'Tarvo chronomètre pendant que votre téléphone est verrouillé.',
  run_measures_way: 'Tarvo mesure votre parcours pendant que votre téléphone est verrouillé.',
};
