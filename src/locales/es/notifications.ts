export const notifications = {
  isComplete: 'Completado: {{name}}',
  upNext: 'A continuación: {{name}}.',
  yourWorkoutIsFinished: 'Tu entrenamiento ha terminado.',
  channel_workouts_updates: 'Actualizaciones de los entrenamientos',
  channel_workouts_updates_description:
    'Te notificaremos sobre el progreso de tu entrenamiento, incluso mientras tu teléfono esté bloqueado.',
  channel_general_updates: 'Actualizaciones generales',
  channel_general_updates_description: 'Te notificaremos los cambios en tu cuenta.',
  channel_audio_foreground: 'Servicio de audio en primer plano',
  channel_audio_foreground_description:
    'Se utiliza para mostrar cuando el servicio de audio se está ejecutando.',
  audio_is_running: 'El servicio de audio se está ejecutando.',
  run_in_progress: 'Carrera en curso',
  run_keeps_time: 'Tarvo sigue midiendo el tiempo mientras tu teléfono está bloqueado.',
  run_measures_way: 'Tarvo sigue midiendo la distancia mientras tu teléfono está bloqueado.',
};
