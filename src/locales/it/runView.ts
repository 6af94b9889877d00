export const runView = {
  run: 'Corsa',
  freeRun: 'Corsa libera',
  recoveryDay: 'Giorno di riposo',
  youHaveNothingPlanned: 'Non hai nulla in programma per oggi.',
  completed: 'Completato',
  tapToStart: 'CLICCA PER INIZIARE',
  tapToChooseAndStart: 'CLICCA PER SCEGLIERE E INIZIARE',
  youAreInRecover: 'Stai recuperando',
  itLooksLikeRecovery:
    'Sembra che tu stia recuperando. Un recupero insufficiente può causare infortuni. Vuoi davvero iniziare la corsa libera?',
  stayRecovery: 'Continua il recupero',
  startWorkout: 'Inizia allenamento',
};
