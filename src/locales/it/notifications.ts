export const notifications = {
  isComplete: 'Completato: {{name}}',
  upNext: 'Il prossimo: {{name}}.',
  yourWorkoutIsFinished: 'Il tuo allenamento è terminato.',
  channel_workouts_updates: "Aggiornamenti sull'allenamento",
  channel_workouts_updates_description:
    "Ti informeremo sui progressi dell'allenamento anche se il tuo telefono è bloccato.",
  channel_general_updates: 'Aggiornamenti generali',
  channel_general_updates_description: 'Ti informeremo sulle modifiche al tuo account.',
  channel_audio_foreground: 'Servizio audio in primo piano',
  channel_audio_foreground_description: 'Indica quando il servizio audio è in esecuzione.',
  audio_is_running: 'Il servizio audio è in esecuzione.',
  run_in_progress: 'Corsa in corso',
  run_keeps_time: 'Tarvo continua a misurare il tempo mentre il telefono è bloccato.',
  run_measures_way: 'Tarvo misura il percorso mentre il telefono è bloccato.',
};
