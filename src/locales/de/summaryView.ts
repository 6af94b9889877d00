export const summaryView = {
  summary: 'Zusammenfassung',
  youreSafe: 'Bei dir ist alles in Ordnung',
  weveDeterminedThatRunning: 'Wir haben herausgefunden, dass Laufen sicher für dich ist.',
  age: 'Alter',
  height: 'Größe',
  weight: 'Gewicht',
  yourBmiIs: 'Dein BMI ist',
  veryLow: 'Sehr niedrig',
  low: 'Niedrig',
  normal: 'Normal',
  increased: 'Erhöht',
  high: 'Hoch',
  basedOnYourAnswers: 'Nach deinen Antworten kannst du in {{count}} Monat <color>{{weight}} abnehmen</color>',
  basedOnYourAnswers_plural:
    'Nach deinen Antworten kannst du in {{count}} Monaten <color>{{weight}} abnehmen</color>',
  weEvaluatedYourAnswers:
    'Wir haben deine Antworten ausgewertet und eine Zusammenfassung anhand der Daten von <color>10 243</color> Personen, die dir ähnlich sind, erstellt',
  afterFirstWeek: 'nach der ersten Woche',
  lowTargetBmiWarning:
    'Mit deinem Zielgewicht würde dein BMI (Body-Mass-Index) unter 18,5 liegen, und das gilt als ungesund. Bitte sprich mit deinem Arzt, bevor du eine Diät beginnst.',
  noGymNeeded: 'Komplett ohne\nFitnessstudio',
  noSpecialEquipment: 'Keine spezielle\nAusrüstung nötig',
  bodyChangeEstimations: 'Geschätzte Veränderungen am Körper',
  upperBody: 'Oberkörper',
  waist: 'Taille',
  thighs: 'Oberschenkel',
  legs: 'Beine',
  getPersonalized: 'Sichere dir deinen eigenen personalisierten Laufplan',
  tailoredRunningPlan:
    'Ein Laufplan von professionellen Ernährungsberatern und Spitzentrainern, der auf dich zugeschnitten und leicht einzuhalten ist.',
  warmupAndCooldown: 'Videos mit Warm-up- und Cool-down-Übungen, die deine Leistung verbessern.',
  aCompleteGuideOnRunning:
    'Ein kompletter Laufratgeber: Erfahre, warum die richtige Körperhaltung so wichtig ist, wie du richtig atmest, wie du motiviert bleibst und vieles mehr.',
  balancedMealPlanThatsDesigned:
    'Ein ausgewogener Essensplan, der dein Lauftraining ergänzt und den Muskelaufbau und die Fettverbrennung unterstützt.',
  featuresToBoostYourMotivation:
    'Funktionen, die dich motivieren und dir helfen, an deinen Fortschritten dranzubleiben.',
  disclaimer: 'Haftungsausschluss',
  summaryDisclaimer:
    'Die Ergebnisse können von Person zu Person unterschiedlich sein. Sprich mit einem Arzt, bevor du Entscheidungen triffst, die sich auf deine Gesundheit auswirken könnten.',
  startNow: 'Jetzt starten',
};
