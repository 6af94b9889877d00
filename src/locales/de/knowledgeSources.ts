export const knowledgeSources = {
  // The Learn tab’s sources
  aGoodWarmup: 'Gutes Aufwärmen verbessert deine Leistung in den meisten Sportarten.',
  noviceRunners:
    'Laufanfänger:innen, die ihre Distanz innerhalb von zwei Wochen um mehr als 30 % steigern, scheinen anfälliger für bestimmte Verletzungen zu sein, etwa für Schmerzen rund um die Kniescheibe, als solche, die sie um weniger als 10 % steigern.',
  asYouLengthten:
    'Werde langsamer, wenn du die Distanz verlängerst: Je länger ein Rennen ist, desto niedriger halten Läufer:innen ihre Herzfrequenz.',
  makeSureThat:
    'Werde Schritt für Schritt schneller: Ein zu plötzlicher Tempowechsel kann zu Verletzungen führen, genau wie eine zu plötzlich verlängerte Distanz.',
  oneOfTheMost:
    'Eine Verletzung ist einer der häufigsten Gründe, warum Anfänger:innen mit dem Laufen aufhören.',
  exerciseYourMental:
    'Trainiere auch deine mentalen Muskeln: Ziele, Bilder im Kopf und aufmunternde Worte an dich selbst verbessern deine Ausdauer.',
  theHeartRate:
    'Die höchste Herzfrequenz, die du erreichen kannst, sinkt mit dem Alter. Eine gute Schätzung ist 208 minus 0,7 mal dein Alter.',
  youLlBe:
    'Du bist auf dem richtigen Weg, wenn du mit wenig Bewegung anfängst und nach und nach öfter, länger und intensiver trainierst.',
  itsVeryImportant:
    'Es ist sehr wichtig, was, wie viel und wann du isst und trinkst: Das hilft dir, Leistung zu bringen und dich zu erholen.',
  bootCampStyle:
    'Übungen im Bootcamp-Stil, zum Beispiel Sprints und Sprünge, können trainierte Läufer:innen über 5 km schneller machen.',
  enduranceRunning:
    'Wie gut du auf langen Strecken läufst, hängt davon ab, wie viel Sauerstoff du höchstens aufnehmen kannst (VO2max), welchen Anteil davon du lange halten kannst und wie ökonomisch du läufst.',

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
