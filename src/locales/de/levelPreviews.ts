export const levelPreviews = {
  // Labels.
  readOverview: 'Übersicht ansehen',
  hideOverview: 'Übersicht verstecken',
  planOverview: 'Übersicht',
  entryRequirements: 'Voraussetzungen',
  workoutsYouLLComplete: 'Deine Workouts',
  expectedResult: 'Voraussichtliches Ergebnis',

  // Workouts of a level.
  longWalks: 'Lange Walks',
  stairWalks: 'Treppensteigen',
  strengthExercises: 'Krafttraining',
  coreBodyStrength: 'Rumpf-Krafttraining',
  coreBodyExercises: 'Krafttraining für den Rumpf',
  stretchingExercises: 'Dehnübungen',
  squads: 'Kniebeugen',
  longNFastWalks: 'Lange & schnelle Walks',
  mixedLongWalks: 'Gemischte lange Walks',
  shortIntervalRuns: 'Kurze Intervallläufe',
  mediumSpeedSprint: 'Sprint (mittleres Tempo)',
  uphillWalks: 'Bergauf gehen',
  strenghTraining: 'Krafttraining',
  sprints: 'Sprints',
  sprint: 'Sprints',
  intervalRuns: 'Intervallläufe',
  mixedSpeedRuns: 'Läufe/Spaziergänge mit wechselndem Tempo',
  mixedSpeed: 'Läufe mit unterschiedlicher Geschwindigkeit',
  sprintsMedIntensity: 'Sprints (mittlere Intensität)',
  fartlekRunWalk: 'Fahrtspiel/Walk',
  uphillRuns: 'Bergläufe',
  uphill: 'Bergauf',
  speedTraining: 'Geschwindigkeitstraining',
  longSlowRun: 'Langer langsamer Lauf/Schneller Spaziergang',
  uphillFastWalking: 'Schnell bergauf gehen/rennen',
  slowRun: 'Langsamer Lauf',
  climbStairs: 'Treppensteigen',
  climbingStairs: 'Treppensteigen',
  mixedIntervalRuns: 'Gemischte Intervallläufe',
  mediumToFastFartlek: 'Mittleres bis schnelles Fahrtspiel',
  longSprint: 'Langer Sprint',
  longRun: 'Langstreckenlauf',
  longRuns: 'Langstreckenläufe',
  fastNSteady: 'Schnelle und stetige Intervallläufe',
  acceleratingFartlek: 'Beschleunigtes Fahrtspiel',
  mixedFartlekRun: 'Gemischter Fartlek-Lauf',
  tempoRuns: 'Tempoläufe',
  recoveryRuns: 'Erholungsläufe',

  // Overviews of the levels, plan by plan.
  shortDistanceFastWalking:
    'Schnelles Gehen auf kurzen Strecken. Du beginnst mit Spaziergängen, Treppen und Kraftübungen, die dein Herz, deine Beine und deinen Rumpf an regelmäßiges Training gewöhnen. Gehe zügig, aber so, dass es sich noch angenehm anfühlt, denn eine feste Gewohnheit ist jetzt wichtiger als das Tempo. Wenn dir das Gehen zu leicht ist und du laufen möchtest, wechsle zu Level 5.',
  mediumDistanceFastWalker:
    'Schnelles Gehen auf mittleren Strecken. Deine Spaziergänge werden länger, und Treppen und Kraftübungen bereiten deine Muskeln und Gelenke auf die ersten Läufe vor. Dehnen hält dich beweglich, wenn du mehr trainierst. Mach eine Pause, wann immer du sie brauchst, und wechsle zu Level 5, wenn du dich schon bereit zum Laufen fühlst.',
  longDistanceFastWalker:
    'Schnelles Gehen auf langen Strecken. Du hältst inzwischen eine ganze Weile durch, deshalb bringt dieses Level mehr Strecke und mehr Tempowechsel. Kniebeugen kräftigen deine Oberschenkel und dein Gesäß, und Dehnen hält sie beweglich. Wenn du lieber laufen als gehen möchtest, wechsle zu Level 5, sobald du so weit bist.',
  longDistanceSlowRunner:
    'Schnelles Gehen oder langsames Laufen auf langen Strecken. Das ist das letzte Geh-Level, bevor du mit dem Laufen beginnst. Bergauf gehen kräftigt deine Beine, und kurze Intervallläufe geben dir einen ersten Vorgeschmack. Laufe langsam und gehe wieder, wenn du nicht mehr sprechen kannst.',
  letsStartRunning:
    'Langsames Laufen auf kurzen Strecken. Jetzt geht es mit dem Laufen los! Deine Läufe sind kurz und haben Pausen, in denen du gehst und dich erholst. Versuche, mindestens die Hälfte der Zeit zu laufen, so langsam du willst. Intervallläufe, ein paar Sprints und Krafttraining gewöhnen deine Beine an ihre neue Aufgabe.',
  gettingYouUpToSpeed:
    'Laufen auf kurzen Strecken. Auf diesem Level kommst du in Fahrt. In Fartlek-Läufen wechselst du das Tempo, dazu kommen Sprints mit mittlerer Intensität und Hügel für starke Beine. Gehe nach jedem schnellen Abschnitt, bis sich deine Atmung beruhigt hat, denn gute Erholung gehört zum Training.',
  toPreventInjuries:
    'Langsames Laufen auf mittleren Strecken. Um Verletzungen vorzubeugen, steht auf diesem Level das Krafttraining im Vordergrund. Starke Muskeln stützen deine Gelenke, wenn deine Strecken länger werden. Fartlek-Läufe und Tempotraining machen dich nach und nach schneller. Lass deine Erholungstage nicht aus, denn dann wird dein Körper stärker.',
  improveRunningDistance:
    'Laufen auf mittleren Strecken. Auf diesem Level läufst du weiter als bisher, und die 5 km sind in Reichweite. Die meiste Arbeit machen lange, langsame Läufe, bei denen du schnell gehst, wann immer du es brauchst. Sprints und Hügel geben dir die Kraft, am Ende noch Reserven zu haben.',
  afterSlightlyIncreasing:
    'Langsames Laufen auf langen Strecken. Deine Distanz ist etwas gewachsen, und jetzt gibst du deinem Körper Zeit, sich daran zu gewöhnen. Langsame Läufe bauen deine Ausdauer auf, Treppen und Sprints kräftigen deine Beine. Wenn dir ein Lauf zu schwer wird, werde zuerst langsamer und gehe, wenn das nicht reicht.',
  letsMixSome:
    'Laufen mit wechselndem Tempo. Jetzt bringen wir neue Geschwindigkeiten in dein Training. Intervallläufe und Fartlek-Läufe von mittel bis schnell bringen dir bei, zu beschleunigen und dich in Bewegung zu erholen, und langsame Läufe lassen deine Ausdauer weiter wachsen. Beginne die schnellen Abschnitte kontrolliert, damit der letzte so gut ist wie der erste.',
  itsLongerDistances:
    'Laufen auf langen Strecken. Jetzt zählen die längeren Distanzen. Deine langen Läufe werden länger, Bergläufe geben dir die Kraft dafür, und lange Sprints halten dich schnell. Laufe den größten Teil in einem Tempo, bei dem du sprechen kannst, und trink vorher und nachher genug.',
  asYouAreCapableLongRuns:
    'Gleichmäßiges Laufen auf langen Strecken. Lange Läufe schaffst du jetzt, also kannst du an deinem Tempo arbeiten. Schnelle, gleichmäßige Intervallläufe bringen dir bei, ein Tempo zu halten, ohne darüber nachzudenken, und Läufe mit wechselndem Tempo bereiten dich auf Hügel, Wind und müde Beine vor. Laufe deinen langen Lauf weiter langsam.',
  byNowYouShould:
    'Schnelles Laufen auf langen Strecken. Inzwischen solltest du dich bei langen Läufen zu Hause fühlen. In Fartlek-Läufen mit Steigerung übst du, am Anfang Kraft zu sparen und schnell ins Ziel zu kommen. Hör auf deinen Körper und nimm dir einen zusätzlichen Erholungstag, wenn deine Beine schwer bleiben oder du schlecht schläfst.',
  itsProTime:
    'Profi-Läufer:in. Jetzt wird es professionell! Du kennst dein Tempo, du verstehst deine Herzfrequenz, und 10 km machen dir keine Angst mehr. Mit gemischten Fartlek-Läufen, langen Sprints und langen Läufen bleibst du in Topform. Such dir ein neues Ziel und freu dich darüber, wie weit du gekommen bist.',
  '10kLevelOverviewLevel9':
    'Willkommen auf dem Weg zu 10 km! Dein erstes Etappenziel sind 6 km, und eine Mischung aus lockeren und anstrengenden Läufen bringt dich dorthin.\n\nStell dir deine Herzfrequenz als Tacho deines Körpers vor. Sie zeigt dir, wann du langsamer werden solltest und wann noch etwas mehr geht.\n\nTippe auf das Info-Symbol neben einem Lauf, um die Herzfrequenzzone zu sehen und zu erfahren, wie anstrengend er sich anfühlen sollte.\n\nAuf einer Skala von 1 bis 10 gilt für deine Läufe:\n\n• Langsamer Lauf – 3\n• Moderater Lauf – 5\n• Schneller Lauf – 7\n• Beschleunigungslauf – 8\n• Berglauf – 9\n\nLaufe deine langsamen Läufe wirklich langsam. Sie geben dir die Energie für die schnellen.',
  '10kLevelOverviewLevel10':
    '6 km kannst du jetzt laufen, also gehen wir ein Stück weiter. Dein Etappenziel auf diesem Level sind 7 km.\n\nDie zusätzliche Strecke schaffst du, indem du langsam läufst, nicht indem du dich mehr anstrengst. Übe bei den Steigerungsläufen eine saubere Lauftechnik und laufe deine Erholungsläufe so locker, dass du die ganze Zeit plaudern könntest.',
  '10kLevelOverviewLevel11':
    'Zeit, an deinem Tempo zu arbeiten! Diesmal wird die Strecke nicht länger: Du läufst 5 km, aber schneller als zuvor.\n\nIntervallläufe und Tempoläufe bringen deinem Körper bei, ein höheres Tempo zu halten. Beginne jeden davon etwas langsamer, als du möchtest. Wer am Ende langsamer wird, war meistens am Anfang zu schnell.',
  '10kLevelOverviewLevel12':
    'Jetzt nimmst du dein neues Tempo auf eine längere Strecke mit. Dein Etappenziel sind 7 km.\n\nDu bist sie schon einmal gelaufen, und diesmal sollte es dir leichter fallen. Bergläufe machen deine Beine so stark, dass deine Lauftechnik bis zum Schluss sauber bleibt.\n\nWenn sich deine Beine schwer anfühlen, laufe beim nächsten Mal langsam.',
  '10kLevelOverviewLevel13':
    'Dein Etappenziel auf diesem Level sind 8 km. Damit hast du den größten Teil der 10 km geschafft!\n\nSo lange zu laufen, braucht Geduld. Finde einen Rhythmus, bei dem du sprechen kannst, und spar dir Kraft für den letzten Teil.\n\nTrink über den Tag genug und iss ein bis zwei Stunden vor einem langen Lauf etwas Leichtes.',
  '10kLevelOverviewLevel14':
    'Einmal bist du die 8 km schon gelaufen, und auf diesem Level tust du es wieder. Erst durch die Wiederholung wird eine Distanz zu deiner.\n\nDein Körper gewöhnt sich noch an das Training, auch wenn du es nicht merkst. Schlaf gut und nimm deine Erholungstage ernst, denn dann wirst du stärker.',
  '10kLevelOverviewLevel15':
    'Noch ein Schritt bis zum großen Ziel. Du weißt, dass du 8 km laufen kannst, also läufst du sie jetzt schneller.\n\nTempoläufe sind auf diesem Level deine besten Freunde. Sie sollten anstrengend, aber kontrolliert sein, in einem Tempo, bei dem du nur ein paar Worte am Stück sagen kannst.\n\nBleib bei den anderen Läufen locker, damit du für die schnellen frisch bist.',
  '10kLevelOverviewLevel16':
    'Das ist es, das Level, das dich zu 10 km bringt!\n\nDu hast die Ausdauer, das Tempo und die Kraft. Jetzt kommt es darauf an, ausgeruht zu sein, also bau kein zusätzliches Training ein.\n\nStarte am großen Tag langsamer, als du möchtest. Laufe die erste Hälfte mit dem Kopf und die zweite mit dem Herzen.',
  weightLossPlanOverviewLevel1:
    'Auf Level 1 geht es darum, dass Bewegung zur Gewohnheit wird. Du machst lange Spaziergänge, steigst Treppen und trainierst deinen Rumpf.\n\nGehen verbrennt Kalorien und schont die Gelenke, deshalb ist es ein guter Anfang zum Abnehmen. Gehe in einem Tempo, das sich angenehm anfühlt.\n\nWenn du schon fit genug zum Laufen bist, kannst du direkt zu Level 5 wechseln.',
  weightLossPlanOverviewLevel2:
    'Auf Level 2 werden deine Spaziergänge etwas länger, und mit Kraftübungen baust du Muskeln auf. Muskeln verbrauchen Energie, auch wenn du dich ausruhst.\n\nDehne dich nach dem Training, um beweglich zu bleiben, und mach eine Pause, wann immer du sie brauchst.\n\nFühlst du dich bereit zum Laufen? Dann wechsle zu Level 5.',
  weightLossPlanOverviewLevel3:
    'Willkommen auf Level 3! Du gehst jetzt länger und schneller.\n\nEin höheres Tempo verbrennt in der gleichen Zeit mehr Kalorien, und Kniebeugen machen deine Beine fit fürs Laufen.\n\nDenk immer nur an das nächste Training. Kleine Schritte, die du wiederholst, summieren sich.',
  weightLossPlanOverviewLevel4:
    'Level 4 ist die Brücke vom Gehen zum Laufen. Du gehst bergauf und probierst deine ersten kurzen Intervallläufe aus.\n\nLaufe so langsam, dass du sprechen kannst, und gehe, sobald das nicht mehr klappt. Die Gehpausen gehören zum Plan und sind kein Zeichen von Schwäche.',
  weightLossPlanOverviewLevel5:
    'Willkommen in der Welt des Laufens! Deine Läufe sind kurz, und dazwischen gehst du, um dich zu erholen.\n\nMach dir keine Gedanken über dein Tempo. Auch ein langsamer Lauf verbrennt viele Kalorien, und nach ein, zwei Tagen kannst du schon wieder laufen.\n\nKrafttraining macht deine Muskeln und Gelenke fit für die neue Belastung.',
  weightLossPlanOverviewLevel6:
    'Deine Läufe werden länger!\n\nIn Fartlek-Läufen wechselst du zwischen schnell und langsam. Das verbrennt Kalorien und bringt Abwechslung.\n\nHügel und Sprints mit mittlerer Intensität kräftigen deine Beine.\n\nGehe, wann immer du verschnaufen musst, und mach dann weiter.',
  weightLossPlanOverviewLevel7:
    'Auf Level 7 trainierst du Kraft und Tempo. Beides hilft dir, mit weniger Anstrengung längere Strecken zu laufen.\n\nVielleicht bewegt sich die Waage eine Weile nicht, weil dein Körper Muskeln aufbaut und mehr Wasser speichert. Mach weiter und achte darauf, wie deine Kleidung sitzt und wie du dich fühlst.',
  weightLossPlanOverviewLevel8:
    'Auf Level 8 bist du länger auf den Beinen. Lange, langsame Läufe mit etwas schnellem Gehen bauen deine Ausdauer auf und verbrennen viele Kalorien.\n\nIss an deinen Trainingstagen genug. Dein Körper braucht Energie, um stärker zu werden, und wenn du Mahlzeiten auslässt, fällt dir das Laufen schwerer.',
  weightLossPlanOverviewLevel9:
    'Auf Level 9 wird das Laufen zu einem festen Teil deines Lebens. Langsame Läufe bleiben die Grundlage deines Trainings.\n\nTreppen und Sprints bringen ein paar kurze, harte Belastungen dazu. Wärm dich vorher gut auf und gehe danach, bis sich deine Atmung beruhigt hat.',
  weightLossPlanOverviewLevel10:
    'Level 10 bringt Abwechslung, mit Intervallen verschiedener Länge und Fartlek-Läufen von mittel bis schnell.\n\nDas ist das letzte Level, auf dem wir dir Pausen beim Laufen vorschlagen. Nutze sie gut und mach sie jedes Mal etwas kürzer, wenn du kannst.',
  weightLossPlanOverviewLevel11:
    'Auf Level 11 läufst du ohne geplante Pausen. Wenn du müde wirst, werde zuerst langsamer und gehe, wenn das nicht reicht.\n\nBergläufe und lange Sprints machen dich stärker, und dein langer Lauf lässt deine Ausdauer weiter wachsen. Trink davor und danach genug.',
  weightLossPlanOverviewLevel12:
    'Auf Level 12 geht es um ein gleichmäßiges Tempo. Versuche, bei deinen Intervallläufen am Ende so schnell zu sein wie am Anfang.\n\nDein langer Lauf bleibt langsam und angenehm. So verbrennst du über lange Zeit Kalorien, ohne dich zu verausgaben.',
  weightLossPlanOverviewLevel13:
    'Level 13 ist für erfahrene Läufer:innen, die stark ins Ziel kommen wollen.\n\nDafür gibt es keine bessere Übung als Fartlek-Läufe mit Steigerung. Spar dir am Anfang Kraft und werde nach und nach schneller.\n\nErhole dich so sorgfältig, wie du trainierst. Guter Schlaf und regelmäßige Mahlzeiten helfen dir auch, dein Gewicht zu halten.',
  weightLossPlanOverviewLevel14:
    'Willkommen in der Profiliga! Du bist auf dem Weg zu 10 km.\n\nGemischte Fartlek-Läufe, lange Sprints und lange Läufe halten dich fit und dein Training abwechslungsreich.\n\nWenn du dein Zielgewicht erreicht hast, laufe weiter: für deine Gesundheit, für deinen Kopf und weil es Spaß macht.',
  '21kLevelOverviewLevel17':
    'Willkommen auf Level 17 und auf dem Weg zu deinem Halbmarathon! Zuerst sorgst du dafür, dass dir 10 km leichtfallen.\n\nDabei lernst du drei Arten von Läufen kennen.\n\n• Steigerungsläufe für eine saubere Lauftechnik\n• Tempoläufe für mehr Geschwindigkeit\n• Erholungsläufe, um dich in Bewegung zu erholen\n\nLass dir Zeit. Ein ruhiger Start ist die beste Grundlage für die langen Läufe, die noch kommen.',
  '21kLevelOverviewLevel18':
    'Auf Level 18 sind 12 km dein Etappenziel. Neu in deinem Plan sind Intervallläufe. Sie trainieren deine Herz-Kreislauf-Ausdauer, also wie gut Herz und Lunge deine Muskeln versorgen.\n\nLaufe die Intervalle hart, aber kontrolliert, und erhole dich dazwischen vollständig.\n\nAlle anderen Läufe bleiben locker, damit sich dein Körper an die Distanz gewöhnen kann.',
  '21kLevelOverviewLevel19':
    'Auf Level 19 läufst du noch einmal 12 km, und diesmal kannst du sie genießen.\n\nNeu in deinem Plan sind lange Läufe. Starte langsam und prüfe ab und zu, ob du noch in ganzen Sätzen sprechen kannst.\n\nWenn dich eine Distanz nicht mehr nervös macht, bist du bereit für die nächste.',
  '21kLevelOverviewLevel20':
    'Auf Level 20 wartet dein erster großer Meilenstein: 14 km!\n\nDer lange Lauf ist jetzt dein wichtigstes Training. Trag Schuhe, die du schon eingelaufen hast, und nimm etwas Wasser mit.\n\nWenn du müde wirst, mach kürzere Schritte und lass die Schultern locker. Das hilft mehr, als dich noch mehr anzustrengen.',
  '21kLevelOverviewLevel21':
    'Auf Level 21 läufst du noch einmal 14 km, mit mehr Selbstvertrauen.\n\nDie Distanz kennst du, also kannst du jetzt an deinem Tempo arbeiten. Versuche, die zweite Hälfte so schnell zu laufen wie die erste.\n\nMit Steigerungs- und Tempoläufen fühlt sich dieses Tempo bald ganz natürlich an.',
  '21kLevelOverviewLevel22':
    'Level 22 bringt dich fast bis 16 km.\n\nDas sind drei Viertel eines Halbmarathons!\n\nBergläufe bereiten dich darauf vor. Sie machen deine Beine so stark, dass sie dich durch den letzten Teil eines langen Laufs tragen.\n\nAchte darauf, wie anstrengend sich der Anstieg anfühlt, nicht auf dein Tempo.\n\nWenn du an zwei Tagen pro Woche trainierst, ist in deinem Plan kein Platz für Bergläufe. Wähle in den Einstellungen 3 oder 4 Trainingstage, um sie dazuzunehmen.',
  '21kLevelOverviewLevel23':
    'Auf Level 23 bleibst du bei 16 km und gewöhnst dich daran.\n\nLange Distanzen gewinnt man in der Erholung. Schlaf gut, iss genug und laufe deine Erholungsläufe so locker, dass sie sich fast wie ein Spaziergang anfühlen.\n\nLaufe weiter, denn es warten noch mehr Herausforderungen auf dich!',
  '21kLevelOverviewLevel24':
    'Level 24 bringt dich fast bis 18 km.\n\nBei so langen Läufen braucht dein Körper Nachschub. Iss zwei bis drei Stunden vorher etwas mit Kohlenhydraten und übe, unterwegs zu trinken.\n\nWenn du dir bei deinem Tempo nicht sicher bist, starte langsam. Schneller werden kannst du später immer noch.',
  '21kLevelOverviewLevel25':
    'Auf Level 25 läufst du die vollen 18 km. Danach fehlt nur noch der Halbmarathon!\n\nNutze dieses Level, um das Tempo für deinen großen Tag zu finden. In der ersten Stunde sollte es sich leicht anfühlen.\n\nProbiere jetzt nichts Neues mehr aus, weder Schuhe noch Essen.',
  '21kLevelOverviewLevel26':
    'Das ist Level 26, und dein Halbmarathon ist da. 21 km warten auf dich!\n\nDie harte Arbeit ist getan. Laufe in den letzten Tagen weniger, schlaf gut und vertrau deinem Training.\n\nStarte langsam, finde deinen Rhythmus und lächle, wenn es schwer wird. Und dann genieß den Zieleinlauf, du hast ihn dir verdient.',

  // Expected results.
  ableToWalk: 'Du wirst etwa 1,5 km in 20 Minuten gehen können.',
  manageToWalk: 'Du wirst 1,6 km in 20 Minuten gehen können.',
  capableFastWalking: 'Du wirst 1,6 bis 2,4 km in 25 Minuten schnell gehen können.',
  ableSlowRun: 'Du wirst 1,6 km in weniger als 20 Minuten langsam laufen oder schnell gehen können.',
  capableSlowRunning: 'Du wirst 2,4 km in 25 Minuten langsam laufen oder schnell gehen können.',
  run2Miles: 'Du wirst 3,2 km in einer halben Stunde laufen können.',
  run2p5Miles: 'Du wirst 4 km in 35 Minuten laufen können.',
  run3Miles: 'Du wirst eine Strecke von 5 km in 40 Minuten laufen können.',
  run4P5Miles: 'Du wirst 7,2 km in einer Stunde laufen können.',
  slowlyRunning6: 'Du wirst 10 km langsam laufen können.',
  slowlyRunning6Faster: 'Du wirst 10 km langsam laufen können, aber etwas schneller als zuvor.',
  running4p5miles: 'Du wirst mehr als 7,2 km in weniger als einer Stunde laufen können.',
  capableRunning6: 'Du wirst 10 km in gleichmäßigem Tempo laufen können.',
  congratulationsYourePro: 'Gratulation! Du zählst ab sofort zu den Profi-Läufer:innen.',
  '10kExpectedResultsLevel9': 'Du wirst 6 km (3,7 Meilen) laufen können',
  '10kExpectedResultsLevel10': 'Du wirst 7 km (4,3 Meilen) laufen können',
  '10kExpectedResultsLevel11': 'Du wirst in der Lage sein, 5 km (3,1 Meilen) schneller zu laufen als zuvor',
  '10kExpectedResultsLevel12': 'Du wirst 7 km (4,3 Meilen) mit weniger Anstrengung laufen können als zuvor',
  '10kExpectedResultsLevel13': 'Du wirst 8 km (5 Meilen) laufen können',
  '10kExpectedResultsLevel14': 'Du wirst 8 km (5 Meilen) mit mehr Selbstvertrauen laufen können',
  '10kExpectedResultsLevel15': 'Du wirst in der Lage sein, 8 km (5 Meilen) schneller zu laufen als zuvor',
  '10kExpectedResultsLevel16': 'Du wirst 10 km (6,2 Meilen) laufen können',
  expectedResultLevel1: 'Du wirst in der Lage sein, etwa 1 km in 15 Minuten zu gehen.',
  expectedResultLevel2: 'Du wirst etwa 1,5 km in 20 Minuten gehen können.',
  expectedResultLevel3: 'Du wirst mehr als 1,6 km in 25 Minuten schnell gehen können.',
  expectedResultLevel4: 'Du wirst 1,6 km in 20 Minuten gehen oder langsam laufen können.',
  expectedResultLevel5: 'Du wirst 2,4 km in 20 Minuten langsam laufen können.',
  expectedResultLevel6: 'Du wirst 3,2 km in 30 Minuten laufen können.',
  expectedResultLevel7: 'Du wirst in der Lage sein, etwa 3,5 km in 30 Minuten zu laufen.',
  expectedResultLevel8: 'Du wirst 4 km in 45 Minuten laufen können, Gehpausen eingerechnet.',
  expectedResultLevel9: 'Du wirst 4,1 km in 45 Minuten laufen können, mit weniger Gehpausen.',
  expectedResultLevel10: 'Du wirst fast 5 km in 50 Minuten laufen können, mit nur wenigen Pausen.',
  expectedResultLevel11: 'Du wirst 5,6 km in 55 Minuten langsam laufen können.',
  expectedResultLevel12: 'Du wirst in der Lage sein, etwa 6 km in einer Stunde zu laufen.',
  expectedResultLevel13: 'Du wirst etwa 6,4 km am Stück laufen können.',
  expectedResultLevel14: 'Du wirst etwa 7,2 km am Stück laufen können.',
  '21kExpectedResultsLevel17': 'Du wirst 10 km mit Leichtigkeit laufen können',
  '21kExpectedResultsLevel18': 'Du wirst 12 km am Stück laufen können',
  '21kExpectedResultsLevel19': 'Du wirst 12 km mit spürbar mehr Selbstvertrauen zurücklegen können',
  '21kExpectedResultsLevel20': 'Du wirst 14 km am Stück laufen können',
  '21kExpectedResultsLevel21': 'Du wirst 14 km mit spürbar mehr Selbstvertrauen zurücklegen können',
  '21kExpectedResultsLevel22': 'Du wirst fast 16 km am Stück laufen können',
  '21kExpectedResultsLevel23': 'Du wirst fast 16 km mit spürbar mehr Selbstvertrauen zurücklegen können',
  '21kExpectedResultsLevel24': 'Du wirst fast 18 km am Stück laufen können',
  '21kExpectedResultsLevel25': 'Du wirst 18 km am Stück laufen können',
  '21kExpectedResultsLevel26': 'Du wirst einen Halbmarathon (21 km) am Stück laufen können.',

  // Entry requirements.
  entry0: 'Du kannst 10 Minuten lang in einem Tempo von 100 Schritten/Minute walken.',
  entry1: 'Du kannst 15 Minuten lang in einem Tempo von 100 Schritten/Minute walken.',
  entry2: 'Du kannst 20 Minuten lang in einem Tempo von 100 Schritten/Minute walken.',
  entry3: 'Du kannst 25 Minuten lang in einem Tempo von 100 Schritten/Minute walken.',
  entry4:
    'Du schaffst 1,6 km – am Bewertungstag gehst du 20 Minuten lang schnell oder läufst langsam und machst eine Pause, wenn du sie brauchst.',
  entry5:
    'Du schaffst 2,4 km – am Bewertungstag gehst du 25 Minuten lang schnell oder läufst langsam und machst eine Pause, wenn du sie brauchst.',
  entry6:
    'Du schaffst 3,2 km – am Bewertungstag läufst du 30 Minuten lang sehr langsam und machst eine Pause, wenn du sie brauchst.',
  entry7:
    'Du schaffst 4 km – am Bewertungstag läufst du 35 Minuten lang langsam und machst eine Pause, wenn du sie brauchst.',
  entry8:
    'Du schaffst 5 km – am Bewertungstag läufst du 40 Minuten lang langsam und machst eine Pause, wenn du sie brauchst.',
  entry9:
    'Du schaffst 6,4 km – am Bewertungstag läufst du 50 Minuten lang langsam und machst eine Pause, wenn du sie brauchst.',
  entry10:
    'Du schaffst 7,2 km – am Bewertungstag läufst du 60 Minuten lang langsam und machst eine Pause, wenn du sie brauchst.',
  entry11:
    'Du schaffst 10 km – am Bewertungstag läufst du 55 Minuten lang langsam und machst eine Pause, wenn du sie brauchst.',
  entry12:
    'Du schaffst mehr als 10 km – am Bewertungstag läufst du 50 Minuten lang langsam und machst eine Pause, wenn du sie brauchst.',
  entry13: 'Du kannst mehr als 10 km laufen.',
};
