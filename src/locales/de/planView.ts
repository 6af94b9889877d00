export const planView = {
  chooseActivity: 'Wähle ein Training',
  toCreateATrulyPersonalizedPlan:
    'Damit dein Plan wirklich zu dir passt, möchten wir zuerst sehen, wie du läufst oder gehst. Danach legen wir das Laufniveau in deinem Profil fest.',
  run: 'Laufen',
  walk: 'Gehen',
  chooseDuration: 'Wähle die Dauer',
  pickTheMostSuitableRun:
    'Bei deinem ersten Lauf ist es wichtig, dass du ruhig bleibst und dich wohlfühlst. Wähle deshalb die Dauer, die am besten zu dir passt.',
  pickTheMostSuitableWalk:
    'Bei deinem ersten Spaziergang ist es wichtig, dass du ruhig bleibst und dich wohlfühlst. Wähle deshalb die Dauer, die am besten zu dir passt.',
  scheduleForLater: 'Für später einplanen',
  myFirstRun: 'Absolviere deinen ersten Lauf mit Tarvo',
  scheduledFor: 'Geplant für den {{date}}',
  level: 'Level {{count}}',
  backOnTrack: 'Komme wieder auf Kurs',
  noticedYouHaveBeenInactive:
    'Uns ist aufgefallen, dass du in dieser Woche nicht sonderlich aktiv warst – lass uns das ändern!',
  startMyNextActivity: 'Mein nächstes Training starten',
  readyToCheck: 'Bereit, deinen Fortschritt zu überprüfen?',
  completeYourEndOfPlanAssessment: 'Schließe deine finale Bewertung ab und erhalte einen neuen Plan.',
  letsDoIt: "Los geht's",
  maybeLater: 'Vielleicht später',
};
