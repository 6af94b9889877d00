export const knowledgeSources = {
  // The Learn tab’s sources
  aGoodWarmup:
    'Für einen geschmeidigen Lauf solltest du dich davor aufwärmen, um Probleme wie Seitenstechen und Muskelverspannungen zu vermeiden.',
  noviceRunners:
    'Laufanfänger:innen, die ihre Distanz innerhalb von zwei Wochen um mehr als 30 % steigern, scheinen anfälliger für bestimmte Verletzungen zu sein, etwa für Schmerzen rund um die Kniescheibe, als solche, die sie um weniger als 10 % steigern.',
  asYouLengthten:
    'Wenn du die Distanz verlängerst, solltest du dein Tempo schrittweise verlangsamen, um deinen Körper nicht zu überlasten.',
  makeSureThat:
    'Achte darauf, dass du dich zunächst in einem langsameren Tempo wohlfühlst, bevor du (allmählich) dein Tempo steigerst.',
  oneOfTheMost:
    'Anfänger, die das Laufen abbrechen, noch bevor sie ihr Ziel erreicht haben, laufen meist zu schnell.',
  exerciseYourMental:
    'Trainiere auch deine mentalen Muskeln, dann wirst du lange Läufe leichter bewältigen können.',
  theHeartRate:
    'Die höchste Herzfrequenz, die du erreichen kannst, sinkt mit dem Alter. Eine gute Schätzung ist 208 minus 0,7 mal dein Alter.',
  youLlBe: 'Du wirst erfolgreicher sein, wenn du langsam aber sicher Ausdauer aufbaust.',
  itsVeryImportant:
    'Es ist sehr wichtig, dass du ausreichend getrunken hast und gut mit Nährstoffen versorgt bist, damit du den gesamten Lauf durchziehen kannst.',
  bootCampStyle:
    'Übungen im Bootcamp-Stil, zum Beispiel Sprints und Sprünge, können trainierte Läufer über 5 km schneller machen.',
  enduranceRunning:
    'Wie gut du auf langen Strecken läufst, hängt von deiner maximalen Sauerstoffaufnahme (VO2max) ab, davon, welchen Anteil davon du lange halten kannst, und von deiner Laufökonomie.',

  // The titles of the works that the quiz summary cites
  calculatingBMIusingMetric: 'Berechnung des BMI nach dem metrischen System.',
  indicesOfRegular: 'Indizes für relatives Gewicht und Adipositas.',
  aboutAdult: 'Über den BMI von Erwachsenen.',
  aNewPredictive:
    'Eine neue Gleichung zur Vorhersage des Energieverbrauchs im Ruhezustand bei gesunden Personen.',
  assessEnergy:
    '100 Jahre Harris-Benedict-Gleichungen: Wie lässt sich der Energiebedarf am besten bestimmen? Empfehlungen der ESPEN-Expertengruppe',
  differentMechs:
    'Unterschiedliche Mechanismen zwischen einer kalorienreduzierten Diät und Sport bei der Blutdrucksenkung durch Gewichtsabnahme.',
};
