export const mlAssessmentSummary = {
  yourResultsAreReady: 'Deine Ergebnisse sind da!',
  weAnalyzedYourBody:
    'Wir haben deinen Lauf und die Schrittzahl analysiert, um einen Laufplan zu erstellen, der speziell auf dich zugeschnitten ist.',
  bmiStandsFor:
    'Mit dem BMI, also Body-Mass-Index, wird geprüft, ob dein Gewicht in Relation zu deiner Körpergröße allgemein als gesund gilt.',
  bodyScanAnalysis: 'Körperscan-Analyse',
  letsTakeALook:
    'Werfen wir einen Blick auf die Ergebnisse deines Körperscans, beginnend mit dem Körperfett und der fettfreien Masse.',
  bodyFatPercentage: 'Körperfettanteil (KFA)',
  referenceRangeMen: 'Referenzbereich für Männer im Alter von {{ageRange}}',
  referenceRangeWomen: 'Referenzbereich für Frauen im Alter von {{ageRange}}',
  bfpMeasures:
    'Der Körperfettanteil (KFA) bestimmt den Anteil des Körperfetts im Verhältnis zum Körpergewicht.',
  yourLMI: 'Dein Fettfreie-Masse-Index',
  leanMassIndexMeasures: 'Der Fettfreie-Masse-Index beschreibt dein Gewicht exklusive deines Körperfetts',
  lean: 'Schlank',
  ideal: 'Ideal',
  average: 'Durchschnittlich',
  aboveAverage: 'Über dem Durchschnitt',
  belowAverage: 'Unter dem Durchschnitt',
  recommendedCalories: 'Empfohlene tägliche Kalorienzufuhr',
  optimalWeightLoss: 'Optimaler Gewichtsverlust',
  maximumWeightLoss: 'Maximaler Gewichtsverlust',
  kcal: 'kcal',
  yourRunningPlan: 'Dein Laufplan',
  basedOnYourAge:
    'Anhand deines Alters, deiner Körperzusammensetzung und deiner Fitness haben wir dein Laufniveau bestimmt und deine empfohlenen Herzfrequenzzonen angepasst.',
  yourAssessmentResults: 'Deine Ergebnisse aus der Bewertung',
  yourRunningLevel: 'Dein Laufniveau',
  recommendedHRZ: 'Empfohlene Herzfrequenzzonen',
  stayWithinZones: 'Bleibe innerhalb dieser Zonen, um möglichst effektiv und sicher zu trainieren.',
  heartRateIsTheNumber:
    'Die Herzfrequenz ist die Zahl deiner Herzschläge pro Minute (bpm). Sie zeigt, wie stark dein Herz arbeitet. Miss sie am besten mit einer Smartwatch.',
  seeMyPlan: 'Meinen Plan anzeigen',
};
