export const streaks = {
  // Streak widget and lost streak.
  nRunStreak: 'Laufserie: {{count}} geschafft',
  nRunStreak_plural: 'Laufserie: {{count}} geschafft',
  nRunStreakLeft: 'Noch {{count}} Läufe für eine Serie von {{streak}} Läufen.',
  oneRunStreakLeft: 'Noch {{count}} Lauf für eine Laufserie von {{streak}}',
  nRunStreakLost: 'Serie über {{count}} Lauf verloren!',
  nRunStreakLost_plural: 'Serie über {{count}} Läufe verloren!',
  someEndingsLead:
    'Manches Ende ist ein neuer Anfang. Gib noch nicht auf, starte eine neue Serie und zeig, was in dir steckt.',

  // Streak pages after a run.
  nRunStreakExclamationPoint: 'Laufserie: {{count}} geschafft!',
  nRunStreakExclamationPoint_plural: 'Laufserie: {{count}} geschafft!',
  followingPlanInGrows:
    'Folge deinem Plan, um deine Serie zu verlängern. Wenn du einen Lauf auslässt, beginnt sie wieder von vorn.',
  streak: 'Serie',
  wellDone: 'Gut gemacht!',
  youSuccessfullyCompleted:
    'Glückwunsch zu deiner Serie von {{count}} Läufen! Mit jedem Lauf wirst du besser, also mach weiter so!',
  congrantsCompletingFirstStreak:
    'Glückwunsch zu deiner ersten Laufserie! Mit jedem Lauf wirst du besser, also mach weiter so!',
  canYouMakeItToRuns: 'Schaffst du es zu {{count}} Läufen?',
  begginersWhoCompleteTheirPlan:
    'Anfänger, die sich an ihren 2-Wochen-Plan halten, machen das Laufen 3 Mal so oft zur Gewohnheit und erreichen 3 Mal so oft ihr Zielgewicht.',
  commitToRunning: 'Verpflichte dich zum Laufen!',
  nRun: '{{count}} Lauf',
  nRun_plural: '{{count}} Läufe',
  congratsFinishingFR: 'Herzlichen Glückwunsch zum Abschluss deines ersten Laufs!',
  weAnalysedTheStats:
    'Nach einer Analyse deiner Statistiken haben wir deinen Plan aktualisiert, damit er immer genau auf dich zugeschnitten ist.',
  imNotSure: 'Ich bin mir nicht so sicher…',
  yesICan: 'Ja, ich kann das!',
  commitToMyGoal: 'Meinem Ziel verpflichten',
  seeMyPlan: 'Meinen Plan anzeigen',
  share: 'Teilen',

  // Trophies, medals and sharing.
  first: '1.',
  run: '{{count}} Lauf',
  run_plural: '{{count}} Läufe',
  runs: 'Läufe',
  congrats: 'Glückwunsch',
  perfect_week: 'Eine perfekte Woche',
  fiveK: '5-km-Lauf',
  tenK: '10-km-Lauf',
  fiveKMedalText:
    'Glückwunsch zu deinem ersten Meilenstein! Mit jedem Lauf kommst du deinem Ziel näher, also mach weiter so!',
  tenKMedaltext: '10 km sind eine fantastische Leistung, wir ziehen den Hut!',
  perfectWeek: 'Eine perfekte Woche!',
  brilliantWork:
    'Starke Leistung – du hast alle Trainingseinheiten dieser Woche mit Bravour gemeistert. Weiter so!',
  trophyCase: 'Trophäensammlung',
  youHaveEarnedThisFor:
    'Herzlichen Glückwunsch, du hast dir diese Belohnung für den Abschluss einer erfolgreichen Serie über {{count}} Läufe verdient!',
  youHaveEarnedThisForFR:
    'Herzlichen Glückwunsch, du hast dir diese Belohnung für den Abschluss deines ersten Laufs verdient!',
  crushing5k: 'Du hast den nächsten Meilenstein erreicht und bist 5 km gelaufen – gratuliere!',
  smashing10k: 'Hiermit hast du auch die 10 km geknackt und dir deine Belohnung redlich verdient.',
  completingAllWorkouts:
    'Du hast diese Belohnung für das Absolvieren aller geplanten Trainingseinheiten für die Woche erhalten.',
  beProundShare: 'Du kannst stolz auf dich sein. Teile deinen Erfolg.',
  letYourFriendsAndFamily: 'Teile deine Leistung mit Freunden & der Familie. Feiert eure Erfolge gemeinsam.',
  appPost: '{{app}}-Beitrag',
  more: 'Mehr',

  // Streak calendar.
  myStreaks: 'Meine Serien',
  currentStreak: 'Aktuelle Serie',
  nextMilestone: 'Nächster Meilenstein',
  nextMilestoneOn: 'Der nächste Meilenstein am {{date}}',
};
