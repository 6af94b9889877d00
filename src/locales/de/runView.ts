export const runView = {
  run: 'Lauf',
  freeRun: 'Freier Lauf',
  recoveryDay: 'Erholungstag',
  youHaveNothingPlanned: 'Für heute ist nichts geplant.',
  completed: 'Abgeschlossen',
  tapToStart: 'JETZT STARTEN',
  tapToChooseAndStart: 'ZUM AUSWÄHLEN & STARTEN TIPPEN',
  youAreInRecover: 'Du erholst dich noch',
  itLooksLikeRecovery:
    'Du scheinst dich noch zu erholen, und zu wenig Erholung kann zu Verletzungen führen. Willst du deinen freien Lauf wirklich starten?',
  stayRecovery: 'Regeneration abwarten',
  startWorkout: 'Training beginnen',
};
