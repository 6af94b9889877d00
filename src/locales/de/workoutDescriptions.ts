import { exerciseDescriptions } from './exerciseDescriptions';

const fastWalkAndStrength =
  'Schnelles Gehen baut deine Ausdauer auf und schont die Gelenke, und starke Muskeln tragen dich, wenn du mit dem Laufen beginnst. Dehne dich zum Aufwärmen, gehe schnell und mach zum Schluss Kraftübungen. Werde langsamer, wenn du nicht mehr sprechen kannst, und ruh dich zwischen den Übungen aus, wenn du es brauchst.';

const walkAndStairs =
  'Treppensteigen kräftigt Oberschenkel, Waden und Gesäß, also die Muskeln, die dich beim Laufen nach vorn bringen. Du wechselst zwischen schnellem Gehen und Treppen und dehnst dich zum Schluss. Nimm das Geländer, wenn du es brauchst, und gehe auf ebener Strecke, bis du wieder zu Atem kommst.';

const longFastWalk =
  'Ein langer, schneller Spaziergang bringt deinem Körper bei, durchzuhalten, und darauf baut jeder Lauf auf. Gehe zügig, aber so, dass du noch sprechen kannst, und werde langsamer, wenn das nicht mehr geht. Die Dehnübungen am Ende helfen dir, dich zu entspannen, während deine Herzfrequenz sinkt.';

const strengthBetweenWalks =
  'Die Kraftübungen liegen heute zwischen zwei schnellen Spaziergängen. Der erste wärmt deine Muskeln auf, die Übungen machen sie stärker, und der zweite trainiert deine Ausdauer, während sie müde sind. Dehne dich am Ende und werde langsamer, wenn du nicht mehr sprechen kannst.';

const walkAndMobility =
  'Ein langer, schneller Spaziergang gibt dir Ausdauer für die Läufe, die noch kommen. Du dehnst dich zuerst, gehst dann los und machst zum Schluss Mobilitätsübungen, die Hüfte, Knie und Fußgelenke beweglich halten. Starte etwas langsamer, als du möchtest, damit du dich auch am Ende noch gut fühlst.';

const walkRunWalk =
  'Wenn du zwischen Gehen und Laufen wechselst, kommst du weiter als in einem einzigen Lauf. Beginne mit schnellem Gehen, laufe in der Mitte langsam und gehe zum Schluss als Cool-down. Wechsle wieder zum Gehen, sobald du nicht mehr in ganzen Sätzen sprechen kannst.';

const coreAndBack =
  'Deine Rumpf- und Rückenmuskeln halten dich aufrecht, wenn die Beine müde werden. Die Übungen von heute machen sie stärker, damit du mit besserer Haltung läufst und deinen unteren Rücken entlastest. Beweg dich langsam, atme gleichmäßig und mach eine Pause, wenn du eine Position nicht mehr halten kannst.';

const pureSprints =
  'Sprints machen dich schneller und deinen Schritt kräftiger. Wärm dich gut auf, laufe jeden Sprint so schnell, wie du es mit sauberer Technik kannst, und gehe dann, bis du wieder zu Atem kommst. Lass die letzten Sprints aus, wenn sich deine Beine schwer anfühlen, denn müde Muskeln zerrt man sich leichter.';

const intervalsAndStrength =
  'Dieses Training macht dich zuerst schneller und dann stärker. Du läufst schnelle Intervalle mit Pausen zur Erholung und machst danach Kraftübungen für Beine und Rumpf. Halte dich bei den Intervallen etwas zurück, damit du noch Energie für die Übungen hast, und mach eine Pause, wenn deine Technik nachlässt.';

const mediumSpeedIntervals =
  'Die Intervalle von heute sind etwas schneller als dein normales Tempo, aber keine Sprints. Längere Läufe bei mittlerer Geschwindigkeit bringen dir bei, locker zu bleiben, wenn es schwerer wird, und beim Gehen dazwischen erholst du dich. Beginne jeden Lauf sanft und gehe länger, wenn du noch außer Atem bist.';

const climbStairs =
  'Treppen sind ein Hügel, den du überall findest. Sie kräftigen Oberschenkel, Gesäß und Waden und bringen dein Herz auf Touren. Setz den ganzen Fuß auf die Stufe, gehe langsam wieder hinunter und ruh dich aus, bis du bereit für den nächsten Aufstieg bist.';

const mixedIntervals =
  'Die Intervalle von heute sind unterschiedlich lang und schnell, sodass sich dein Körper immer wieder umstellen muss. Laufe die langen gleichmäßig und die kurzen schneller. Gehe oder jogge dazwischen, bis du dich erholt hast, und werde langsamer, wenn deine Technik nachlässt.';

const strengthBeforeLongRun =
  'Heute machst du zuerst deine Kraftübungen und startest dann zu einem langen Lauf. Mit leicht müden Beinen zu laufen, ist eine gute Übung für den letzten Teil einer langen Distanz. Übertreib es bei den Übungen nicht, laufe langsam und mach Gehpausen, wenn sich deine Beine schwer anfühlen.';

const runStrengthAndStretch =
  'Heute ist alles dabei, was man zum Laufen braucht: ein langsamer Lauf für die Ausdauer, Übungen für die Kraft und Dehnübungen für die Beweglichkeit. Laufe in einem Tempo, bei dem du sprechen kannst, und lass dir bei den Übungen Zeit. Gehe oder mach eine Pause, wann immer du es brauchst.';

const uphillRun =
  'Bergläufe geben dir Kraft und Tempo zugleich. Wärm dich gut auf, laufe mit kurzen, kräftigen Schritten den Hügel hinauf und gehe zur Erholung wieder hinunter. Dehne am Ende Waden, Oberschenkel und Hüfte und lass den letzten Anstieg aus, wenn deine Technik nachlässt.';

const runWithSprints =
  'Ein lockerer Lauf mit ein paar Sprints trainiert Ausdauer und Tempo am selben Tag. Werde über mehrere Schritte schneller, statt jeden Sprint mit voller Geschwindigkeit zu beginnen. Laufe danach langsam oder gehe, bis sich deine Atmung beruhigt hat, und lass einen Sprint aus, wenn sich deine Muskeln verspannt anfühlen.';

const strengthBetweenRuns =
  'Kraftübungen zwischen zwei Läufen gewöhnen dich daran, mit müden Beinen zu laufen. Das hilft dir im letzten Teil jedes langen Laufs. Gehe den ersten Lauf locker an, mach die Übungen mit sauberer Technik und beginne den zweiten Lauf langsam, mit einer Gehpause, wenn du sie brauchst.';

const acceleratingFartlek =
  'In diesem Fartlek-Lauf ist jeder schnelle Abschnitt etwas schneller als der davor. Du lernst, dein Tempo zu kontrollieren und dir Energie für den Schluss zu sparen. Beginne in mittlerem Tempo, komm erst am Ende in die Nähe deiner Höchstgeschwindigkeit und jogge oder gehe dazwischen zur Erholung.';

const mixedFartlek =
  'Dieser Fartlek-Lauf mischt lange und kurze, schnelle und sehr schnelle Abschnitte, und dazwischen läufst du langsam. Der ständige Wechsel macht dich schneller und hilft dir, dich in Bewegung zu erholen. Halte dich in der ersten Hälfte zurück und gehe, statt langsam zu laufen, wenn du mehr Erholung brauchst.';

const mixedUphillRun =
  'Heute läufst du unterschiedlich schnell und unterschiedlich lange bergauf. Lange Anstiege geben dir Ausdauer, kurze, schnelle geben dir Kraft. Gehe zur Erholung wieder hinunter, gehe auch hinauf, wenn das Laufen zu schwer wird, und dehne am Ende Waden und Oberschenkel.';

const stretchBetweenRuns =
  'Dehnübungen zwischen zwei Läufen lockern deine Muskeln und geben dir eine kurze Pause. Laufe beide Male locker und halte jede Dehnung sanft, ohne zu wippen. Beginne den zweiten Lauf langsam, weil dein Körper einen Moment braucht, um wieder in Gang zu kommen, und gehe, wenn du noch müde bist.';

export const workoutDescriptions = {
  // Days of the walking and running levels.
  stretch_walk_strength: fastWalkAndStrength,
  walk_stairs_walk_stretch: walkAndStairs,
  walk_knees_walk_stretch:
    'Hochintensives Intervalltraining (HIIT) mischt kurze, harte Belastungen mit leichteren und stärkt so Herz und Lunge. Heute wechselst du zwischen schnellem Gehen und High Knees und dehnst dich zum Schluss. Wenn dir die High Knees zu schwer werden, marschiere auf der Stelle, statt zu laufen.',
  walk_stretch: longFastWalk,
  warmup_walk_strength:
    'Nach dem Warm-up gehst du schnell, um dein Herz in Schwung zu bringen, und trainierst dann deine Muskeln mit Kraftübungen. Beides zusammen bereitet Beine und Gelenke auf das Laufen vor. Gehe so, dass du schwerer atmest, aber noch sprechen kannst, und ruh dich zwischen den Übungen so lange aus, wie du es brauchst.',
  walk_stretch_walk_strength:
    'Heute wechselst du zwischen Gehen und Übungen, damit dein Körper lernt, sich in Bewegung zu erholen. Du gehst schnell, dehnst dich, gehst noch einmal und machst zum Schluss Kraftübungen. Werde langsamer, wenn sich deine Atmung vor dem nächsten Teil nicht beruhigt.',
  stretch_strength:
    'Starke Beine, eine starke Hüfte und ein starker Rumpf machen deinen Laufstil stabil und entlasten Knie und Rücken. Du wärmst dich mit Dehnübungen auf und machst dann eine Kraftübung nach der anderen. Beweg dich langsam und kontrolliert und mach eine Minute Pause, wenn deine Muskeln zu müde werden.',
  walk_strength_walk_stretch: strengthBetweenWalks,
  stretch_walk_mobility: walkAndMobility,
  stretch_slow_run_walk_stretch:
    'Mit langsamem Laufen baust du am besten Ausdauer auf, und es sollte sich leicht anfühlen. Nach dem Dehnen läufst du in einem Tempo, bei dem du sprechen kannst, gehst dann als Cool-down und dehnst dich noch einmal. Wenn du außer Atem kommst, gehe, bis es vorbei ist, und laufe dann noch langsamer weiter.',
  warmup_uphill_walk_stretch_walk:
    'Hügel geben dir in kurzer Zeit starke Beine und ein starkes Herz. Nach dem Warm-up läufst du mit kurzen, schnellen Schritten bergauf und gehst zur Erholung wieder hinunter. Dann dehnst du dich und gehst zum Schluss noch ein Stück. Wenn dir der Hügel zu schwer wird, gehe ihn schnell hinauf.',
  steady_interval_run:
    'Intervallläufe machen dich schneller, weil du mit Pausen ein Tempo laufen kannst, das du am Stück nicht halten könntest. Laufe jedes Intervall schnell, aber gleichmäßig, und gehe dazwischen, bis du dich erholt hast. Wenn du gegen Ende deutlich langsamer wirst, starte beim nächsten Mal etwas langsamer.',
  mixed_long_sprint:
    'Lange Sprints trainieren dein Tempo und helfen dir, es auch mit müden Beinen zu halten. Wärm dich gut auf, beschleunige über die ersten Schritte und bleib locker, während du schnell läufst. Gehe nach jedem Sprint, bis du dich erholt hast, und hör auf, wenn es plötzlich in einem Muskel zieht.',
  walk_run_walk: walkRunWalk,
  core_back: coreAndBack,
  sprints: pureSprints,
  running_intervals:
    'Heute läufst du mehrere schnelle Intervalle mit Pausen dazwischen. So lernt dein Körper, ein schnelles Tempo länger zu halten und sich schneller zu erholen. Halte das Tempo vom ersten bis zum letzten Intervall gleich und gehe in den Pausen, bis du wieder bereit bist.',
  running_intervals_walk_strenght: intervalsAndStrength,
  run_run_exercise_run_walk:
    'Heute läufst du mit mittlerer Geschwindigkeit, und Übungen in der Mitte lockern die Strecke auf. Es sollte sich nach Arbeit anfühlen, aber du solltest noch in kurzen Sätzen sprechen können. Wechsle zum Gehen, wenn das nicht mehr klappt, und gehe zum Schluss als Cool-down.',
  stretch_run_walk:
    'Wenn du lange Strecken langsam zurücklegst, wächst deine Ausdauer. Nach dem Dehnen läufst du locker und wechselst zum schnellen Gehen, wenn du eine Pause brauchst. Warte damit nicht, bis du erschöpft bist, denn mit frühen, kurzen Gehpausen kommst du weiter.',
  steady_interval_run_walk:
    'Laufe deine Intervalle gleichmäßig und gehe dazwischen schnell, statt anzuhalten. So arbeitet dein Herz weiter, und du lernst, dich in Bewegung zu erholen. Wenn du das Tempo nicht bis zum Ende eines Intervalls halten kannst, laufe das nächste etwas langsamer.',
  running_intervals_strenght_walk:
    'Heute läufst du Intervalle, machst Kraftübungen und gehst zum Schluss. Die Intervalle machen dich schneller, die Übungen stärker, und beim Gehen erholst du dich. Laufe schnell, aber kontrolliert, und gehe beim nächsten Intervall, wenn sich deine Atmung nicht beruhigt.',
  mixed_long_sprint_walk: mediumSpeedIntervals,
  warmup_uphill_walk_stretch:
    'Bergauf zu laufen, kräftigt Beine und Gesäß, und du landest weicher als bei einem schnellen Lauf auf ebener Strecke. Wärm dich auf, laufe mit kurzen Schritten hinauf, gehe wieder hinunter und dehne dich am Ende. Achte darauf, wie anstrengend es sich anfühlt, nicht auf dein Tempo, und gehe, wenn dir das Laufen zu schwer wird.',
  running_intervals_strenght: intervalsAndStrength,
  fartlek_walk:
    'Fartlek ist Schwedisch und heißt „Fahrtspiel“: ein Lauf, bei dem du ständig das Tempo wechselst. Heute wechselst du zwischen Laufen und Gehen, mal schneller, mal langsamer, und trainierst so Ausdauer und Tempo zugleich. Wechsle zum Gehen, wann immer du dich erholen musst.',
  speed_strength:
    'Wer schnell laufen will, braucht starke Muskeln. Du mischst kurze, schnelle Läufe mit Kraftübungen, damit deine Beine lernen, sich schnell und kräftig abzudrücken. Ruh dich so lange aus, dass du jeden Lauf frisch beginnst, und achte lieber auf saubere Technik als auf eine Wiederholung mehr.',
  long_run_walk:
    'Lange Läufe bringen deiner Ausdauer mehr als jedes andere Training. Laufe so langsam, dass du sprechen kannst, und gehe ein paar Minuten schnell, wenn du müde wirst. Nimm an warmen Tagen Wasser mit und mach dir keine Gedanken über dein Tempo.',
  run_walk_strength:
    'Heute trainierst du zuerst deine Ausdauer und dann deine Kraft. Laufe langsam, wechsle zum schnellen Gehen, wenn du eine Pause brauchst, und mach danach Übungen für Beine und Rumpf. Laufe so locker, dass du die Übungen noch mit sauberer Technik schaffst.',
  climb_stairs_walk: climbStairs,
  run_strength:
    'Langsames Laufen trainiert dein Herz, und Kraftübungen bereiten deine Muskeln auf längere Distanzen vor. Laufe in einem Tempo, bei dem du sprechen kannst, oder gehe schnell, wenn dir das zu viel ist. Mach dann die Übungen in deinem eigenen Tempo und ruh dich dazwischen aus, wenn du es brauchst.',
  fartlek:
    'Fartlek heißt „Fahrtspiel“, und heute reichen die schnellen Abschnitte von mittel bis hart. Durch den Tempowechsel lernt dein Körper, schneller zu werden und sich zu erholen, ohne anzuhalten. Jogge zwischen den schnellen Abschnitten locker und gehe, wenn das nicht reicht.',
  mixed_interval_run: mixedIntervals,
  long_run:
    'Ein langer, langsamer Lauf stärkt dein Herz und bringt deinen Muskeln bei, gut mit ihrer Energie umzugehen. Laufe in einem Tempo, bei dem du vom Anfang bis zum Ende in ganzen Sätzen sprechen kannst. Werde langsamer oder gehe eine Minute, wenn es schwer wird, und trink vorher und nachher genug.',
  strength_long_run: strengthBeforeLongRun,
  run_strength_stretch: runStrengthAndStretch,
  warmup_uphill_stretch: uphillRun,
  mixed_run_sprint: runWithSprints,
  run_strength_run: strengthBetweenRuns,
  accelerating_fartlek: acceleratingFartlek,
  long_run_pause:
    'Mit einer Pause in der Mitte kommst du weiter, als du es am Stück könntest. Laufe bis zur Pause langsam, gehe dann ein wenig umher, trink etwas und lass deine Herzfrequenz sinken. Laufe den Rest genauso locker und mach noch eine kurze Pause, wenn du sie brauchst.',
  mixed_fartlek: mixedFartlek,
  mixed_uphill_stretch: mixedUphillRun,
  run_stretch_run: stretchBetweenRuns,

  // The same days in other words.
  mixed_fartlek_desc: mixedFartlek,
  mixed_uphill_stretch_desc: mixedUphillRun,
  run_stretch_run_desc: stretchBetweenRuns,
  long_run_pause_desc:
    'Heute teilst du einen langen Lauf in zwei Hälften. In der Pause erholen sich deine Beine, und du kannst in Ruhe etwas trinken. Beginne beide Hälften langsam und gehe zwischendurch, wenn du außer Atem kommst.',
  accelerating_fartlek_desc: acceleratingFartlek,
  run_strength_run_desc: strengthBetweenRuns,
  mixed_run_sprint_desc: runWithSprints,
  warmup_uphill_stretch_desc: uphillRun,
  run_strength_stretch_desc: runStrengthAndStretch,
  strength_long_run_desc: strengthBeforeLongRun,
  mixed_interval_run_desc: mixedIntervals,
  fartlek_desc:
    'In diesem Lauf wirst du schneller, langsamer und wieder schneller, in mittlerem bis hartem Tempo. Das macht dich schneller und hilft dir über die schweren Stellen eines längeren Laufs. Starte nicht zu schnell und nutze jeden langsamen Abschnitt, um wieder zu Atem zu kommen.',
  climb_stairs_walk_desc: climbStairs,
  run_strength_desc:
    'Nach einem langsamen Lauf sind deine Muskeln warm und bereit für Kraftübungen. Verbrauch unterwegs nicht deine ganze Energie und gehe schnell, wenn du außer Atem kommst. Mach jede Übung langsam, denn saubere Technik ist wichtiger als Tempo.',
  run_walk_strength_desc:
    'Heute baust du ganz ohne Eile Ausdauer und Kraft auf. Wechsle zwischen langsamem Laufen und schnellem Gehen, wie du magst, und mach danach eine Übung nach der anderen. Ruh dich dazwischen aus, bis sich deine Atmung beruhigt hat.',
  long_run_walk_desc:
    'Wer langsam läuft, kommt weit. Wenn du langsames Laufen und schnelles Gehen mischst, bist du länger unterwegs, ohne dich zu verausgaben, und genau das gibt dir Ausdauer. Starte langsamer, als es sich natürlich anfühlt, und spar dir etwas Energie für den Heimweg.',
  speed_strength_desc:
    'Dieses Training ist anspruchsvoll, also lass dir beim Aufwärmen Zeit. Die schnellen Läufe trainieren dein Tempo, und die Übungen geben dir die Kraft dafür. Mach längere Pausen, wenn du sie brauchst, und hör auf, wenn deine Beine zu müde sind, um weich zu landen.',
  fartlek_walk_desc:
    'Spiel heute mit deinem Tempo: Laufe bis zum nächsten Baum, gehe bis zur nächsten Ecke und laufe wieder los. Durch den ständigen Wechsel trainierst du Ausdauer und Tempo, ohne dass es langweilig wird. Gehe so lange, bis du wieder in ganzen Sätzen sprechen kannst.',
  running_intervals_strenght_desc: intervalsAndStrength,
  warmup_uphill_walk_stretch_desc:
    'Such dir einen Hügel, der nicht zu steil ist, oder stell an deinem Laufband mehr Steigung ein. Nach dem Warm-up läufst du hinauf, schaust dabei nach vorn statt auf deine Füße und gehst zur Erholung. Dehne zum Schluss Waden und Oberschenkel, denn sie haben die meiste Arbeit gemacht.',
  mixed_long_sprint_walk_desc: mediumSpeedIntervals,
  running_intervals_strenght_walk_desc:
    'Tempo und Kraft gehören zusammen, deshalb trainierst du heute beides. Laufe oder gehe die Intervalle so schnell, wie du es durchhältst, mach die Übungen mit sauberer Technik und gehe zum Schluss locker. Nimm dir eine Minute Pause mehr, wann immer du sie brauchst.',
  steady_interval_run_walk_desc:
    'Heute wechseln sich gleichmäßiges Laufen und schnelles Gehen ab. Das gibt dir Ausdauer für längere Läufe, ohne dich zu erschöpfen. Finde ein Lauftempo, das du jedes Mal wiederholen kannst, und gehe langsamer, wenn du mehr Zeit zur Erholung brauchst.',
  stretch_run_walk_desc:
    'Heute zählt die Distanz, nicht das Tempo. Dehne dich, starte in einem Tempo, bei dem du plaudern kannst, und wechsle zwischen langsamem Laufen und schnellem Gehen, wie du magst. Wenn dir etwas wehtut, hör auf zu laufen und gehe.',
  run_run_exercise_run_walk_desc:
    'Zwei Läufe, ein paar Übungen, noch ein Lauf und ein Spaziergang machen dieses Training abwechslungsreich. Deine mittlere Geschwindigkeit liegt zwischen lockerem Joggen und einem schnellen Lauf. Wenn du merkst, dass du langsamer wirst, gehe eine Minute und laufe dann weiter.',
  running_intervals_walk_strenght_desc: intervalsAndStrength,
  sprints_desc: pureSprints,
  core_back_desc: coreAndBack,
  walk_run_walk_desc: walkRunWalk,
  steady_interval_run_desc:
    'Versuche heute, jedes Intervall im gleichen schnellen Tempo zu laufen. Halte dich am Anfang etwas zurück, lass die Schultern locker und gehe oder jogge in den Pausen langsam. Mach eine längere Pause, wenn sich deine Atmung noch nicht beruhigt hat.',
  warmup_uphill_walk_stretch_walk_desc:
    'Auf dem Weg nach oben arbeiten deine Beine, auf dem Weg nach unten erholst du dich. Laufe mit kurzen Schritten hinauf, schau nach vorn und gehe wieder hinunter. Danach dehnst du dich und gehst noch ein Stück. Du darfst jederzeit auch bergauf gehen.',
  stretch_slow_run_walk_stretch_desc:
    'Denk heute nicht an dein Tempo. Ein langsamer Lauf gewöhnt Herz, Muskeln und Gelenke nach und nach ans Laufen. Du dehnst dich davor und danach, gehst als Cool-down und kannst auch zwischendurch gehen, so oft du es brauchst.',
  stretch_walk_mobility_desc: walkAndMobility,
  walk_strength_walk_stretch_desc: strengthBetweenWalks,
  walk_stretch_walk_strength_desc:
    'Der Wechsel zwischen verschiedenen Übungen trainiert deinen ganzen Körper. Gehe das erste Intervall schnell, lockere dich mit Dehnübungen, gehe noch einmal und mach dann die Kraftübungen. Mach eine kurze Pause, wenn deine Technik nachlässt.',
  warmup_walk_strength_desc:
    'Gehen gibt dir Ausdauer, und Kraftübungen stärken die Muskeln, die deine Gelenke stützen. Beginne mit dem Warm-up, gehe schnell und mach zum Schluss die Übungen. Mach weniger Wiederholungen, wenn deine Technik nachlässt.',
  stretch_strength_desc:
    'Heute wird nicht gelaufen und nicht gegangen: Es gibt nur Dehnübungen und Kraftübungen, die dich beim Laufen stärker machen. Atme beim anstrengenden Teil jeder Bewegung aus und halte nicht die Luft an. Hör mit einer Übung auf, wenn sie wehtut, und ruh dich aus, wenn du es brauchst.',
  walk_stretch_desc: longFastWalk,
  walk_knees_walk_stretch_desc:
    'Kurze Runden High Knees bringen dein Herz in Schwung und trainieren den Kniehub, den du beim Laufen brauchst. Dazwischen gehst du schnell, und am Ende dehnst du dich. Lande weich und gehe eine Weile langsam, wenn du außer Atem bist.',
  walk_stairs_walk_stretch_desc: walkAndStairs,
  stretch_walk_strength_desc: fastWalkAndStrength,

  // Walking days, first runs and their assessments.
  fast_walking_description:
    'Schnelles Gehen bringt dein Herz in Schwung und schont die Gelenke. Gehe, als wärst du spät dran, mit gebeugten Armen und schnellen Schritten. Deine Herzfrequenz steigt, aber du solltest noch sprechen können. Werde langsamer, wenn das nicht geht.',
  very_fast_interval_walking_description:
    'In diesem Training wechselst du zwischen Gehen, so schnell du kannst, und langsamem Gehen. Die schnellen Abschnitte stärken Herz und Lunge und bereiten dich auf das Laufen vor. Beginne den nächsten erst, wenn sich deine Atmung wieder beruhigt hat.',
  long_walk_description:
    'Lange Spaziergänge geben dir die Ausdauer, die du für deine ersten Läufe brauchst. Gehe in einem angenehmen Tempo, trag gute Schuhe und genieß die Umgebung. Mach eine kurze Pause, wann immer du sie brauchst.',
  very_slow_interval_run_description:
    'Du läufst kurz und sehr langsam, gehst zur Erholung und läufst wieder. So gewöhnen sich deine Muskeln und Gelenke nach und nach ans Laufen. Wenn du dabei in ganzen Sätzen sprechen kannst, ist dein Tempo richtig.',
  assesment_fast_long_walking_description:
    'Heute ist Bewertungstag, und er bringt deinen bisher längsten Spaziergang. Gehe schnell, aber in einem Tempo, das du bis zum Schluss halten kannst. Wenn es gut läuft, kommst du auf das nächste Level.',
  assesment_very_slow_interval_run_description:
    'Heute ist Bewertungstag, und du versuchst dich zum ersten Mal am Laufen. Laufe sehr langsam und gehe, wann immer du dich erholen musst. Wenn es gut läuft, werden deine Läufe nach und nach länger.',

  // Kinds of workout.
  sp_recovery_run:
    'Ein Erholungslauf ist ein kurzer und sehr lockerer Lauf nach einem harten Trainingstag. Er lockert deine Beine und hält dich im Rhythmus, ohne dich müde zu machen. Laufe so langsam, dass du die ganze Zeit plaudern könntest. Wenn du am Ende müder bist als am Anfang, laufe beim nächsten Mal langsamer.',
  sp_interval_runs:
    'Bei Intervallläufen wechseln sich schnelle Abschnitte mit langsamem Laufen oder Gehen ab. Durch die Pausen bist du insgesamt länger schnell unterwegs, als du es am Stück könntest, und das verbessert Tempo und Ausdauer. Laufe die schnellen Abschnitte hart, aber kontrolliert, damit der letzte so schnell ist wie der erste.',
  sp_uphill_runs:
    'Bergläufe sind kurze, harte Anstiege mit einem lockeren Weg zurück. Sie kräftigen Waden, Oberschenkel und Gesäß und bringen dir bei, die Knie zu heben. Mach kurze Schritte, schau nach vorn und lass dir von den Armen hinaufhelfen. Du wirst langsamer sein als auf ebener Strecke, und das ist gut so, denn es zählt die Anstrengung.',
  sp_sprints:
    'Sprints sind kurze Läufe nahe an deiner Höchstgeschwindigkeit. Sie trainieren deine schnellen Muskelfasern, und jedes andere Tempo fühlt sich danach leichter an. Wärm dich gut auf, beschleunige gleichmäßig und lass Gesicht und Schultern locker. Ruh dich vor dem nächsten Sprint aus, bis du dich wieder frisch fühlst.',
  sp_assesment:
    'Vertrau deinem Training, finde dein eigenes Tempo und schau, wie weit du schon gekommen bist!',
  sp_walking:
    'Gehen stärkt dein Herz, macht den Kopf frei und hilft dir, dich zwischen den Läufen zu erholen. Gehe entspannt, sodass deine Herzfrequenz niedrig bleibt und du mühelos sprechen kannst. Halte dich aufrecht, schau nach vorn und lass die Arme schwingen.',
  sp_fast_walking:
    'Schnelles Gehen, auch „Power-Walking“ genannt, trainiert dein Herz fast wie ein lockerer Lauf, belastet aber deine Gelenke weniger. Beuge die Arme, mach kurze, schnelle Schritte und drück dich mit den Zehen ab. Du solltest schwerer atmen und noch in kurzen Sätzen sprechen können.',
  sp_moderate_walking:
    'Moderates Gehen ist etwas schneller als Bummeln. Es baut deine Ausdauer auf und ist so leicht, dass du es oft machen kannst. Dir sollte warm werden, und du solltest tiefer atmen, dich aber noch unterhalten können. Werde langsamer, wenn das nicht geht.',
  sp_run_walk:
    'Beim Laufen/Gehen wechselst du von Anfang an zwischen beidem, nicht erst, wenn du müde bist. Das Gehen hält deine Herzfrequenz im Rahmen und entlastet die Beine, sodass du weiter kommst. Laufe locker und gehe dazwischen zügig.',
  sp_strides:
    'Steigerungsläufe, auch Strides genannt, sind kurze, fließende Beschleunigungen. Du wirst schneller, bis du 80–95 % deiner Höchstgeschwindigkeit erreichst, hältst sie einen Moment und wirst wieder langsamer. So lernen deine Beine, schnell und sauber zu laufen, ohne dass es dich müde macht. Gehe oder jogge, bis du dich vor dem nächsten wieder frisch fühlst.',
  sp_tempo_run:
    'Ein Tempolauf ist ein gleichmäßiger Lauf in einem Tempo, das sich „angenehm hart“ anfühlt. Es ist schneller als bei deinen lockeren Läufen, aber langsamer als bei einem Sprint, und du kannst nur ein paar Worte am Stück sagen. In diesem Tempo kann dein Körper das Laktat, das deine Muskeln bilden, gerade noch abbauen. Wenn du nah an dieser Grenze trainierst, der Laktatschwelle, kannst du länger schneller laufen. Beginne mit ein paar Minuten lockerem Laufen und werde dann schneller, bis du dein Tempo gefunden hast. Versuche, es bis zum Schluss zu halten. Wenn das nicht klappt, bist du zu schnell gestartet. Laufe dann beim nächsten Mal etwas langsamer.',
  sp_slow_run:
    'Ein langsamer Lauf baut deine Ausdauer auf und ist die Grundlage deines ganzen Trainings. Laufe in einem Tempo, bei dem du in ganzen Sätzen sprechen kannst, auch wenn es dir zu langsam vorkommt. Wenn du außer Atem kommst, gehe eine Minute und laufe dann langsamer weiter.',
  sp_short_intervals:
    'Kurze Intervalle sind schnelle Läufe mit einer Pause nach jedem. Sie machen dich schneller und gewöhnen deine Beine an einen schnellen Rhythmus, ohne dich tagelang müde zu machen. Laufe schnell, aber nicht mit voller Kraft, und gehe oder jogge langsam, bis sich deine Atmung beruhigt hat.',

  first_run:
    'Damit dein Plan wirklich zu dir passt, müssen wir sehen, wie du läufst oder gehst. Zieh deine Laufschuhe an, mach dich bereit und beginne das Training.',

  // Single exercises, in the words of their own screen wherever it says the same.
  fartlek_hard_uphill_desc: exerciseDescriptions.fartlek_hard_uphill,
  fartlek_hard_uphill_two_desc:
    'Bergauf laufen bei MAX Geschwindigkeit für {{fartlek_exercise_duration_two}}',
  fartlek_rest_duration_one_desc: exerciseDescriptions.fartlek_rest_duration_one,
  fartlek_rest_duration_two_desc: exerciseDescriptions.fartlek_rest_duration_two,
  fartlek_uphill: exerciseDescriptions.fartlek_uphill,
  rest: 'Erhole dich für {{rest_duration}}.',
  fartlek_mixed_1: exerciseDescriptions.fartlek_mixed_1,
  fartlek_hard_pace_one_desc: exerciseDescriptions.fartlek_hard_pace_one,
  fartlek_hard_pace_five_desc: exerciseDescriptions.fartlek_hard_pace_five,
  fartlek_moderate_pace_desc: '{{fartlek_exercise_duration_three}} in moderatem Tempo laufen (HF-4).',
  fartlek_mixed: exerciseDescriptions.fartlek_mixed,
  fartlek_moderate_to_hard_pace_two_desc: exerciseDescriptions.fartlek_moderate_to_hard_pace_two,
  fartlek_moderate_to_hard_pace_four_desc: exerciseDescriptions.fartlek_moderate_to_hard_pace_four,
  fartlek_hard_pace_desc: '{{fartlek_exercise_duration_one}} hart laufen (HF-5)',
  fartlek_exercise_duration_one_desc: '{{fartlek_exercise_duration_one}} moderat bis hart laufen (HF-4/5)',
  fartlek_exercise_duration_two_desc: exerciseDescriptions.fartlek_exercise_duration_two,
  uphill_or_sprint: exerciseDescriptions.uphill_or_sprint,
  sprints_1_desc: exerciseDescriptions.sprints_1,
  speed_mixed_1_desc: '{{exercise_duration}} schnell laufen (HF-{{hr_zone}}).',
  speed_mixed_1:
    '{{exercise_duration}} schnell laufen (HF-{{hr_zone}}), dann {{rest_duration}} Pause. Danach {{reps}} x {{sprint_distance}} m sprinten, mit {{rest_duration}} Pause nach jedem Sprint.',
  speed_fast: exerciseDescriptions.speed_fast,
  fartlek_increase: exerciseDescriptions.fartlek_increase,
  speed_mixed_desc: '{{exercise_duration}} in mittlerem Tempo laufen (HF-{{hr_zone}}).',
  speed_mixed: exerciseDescriptions.speed_mixed,
  speed_strength_stairs: exerciseDescriptions.speed_strength_stairs,
  speed_desc: '{{sprint_distance}} schnell laufen und versuchen, das Tempo bis zum Schluss zu halten.',
  speed:
    '{{reps}} x {{sprint_distance}} schnell laufen und nach jedem Lauf zur Erholung zurückgehen. Versuche, jedes Mal das gleiche Tempo zu halten.',
  uphill_down_desc: 'Gehe für {{rest_duration}} runter zur Erholung.',
  uphill_desc: '{{exercise_duration}} bergauf laufen.',
  mixed_long_sprint_desc: '{{sprint_distance}} mit maximaler Geschwindigkeit laufen',
  mixed_long_interval:
    '{{exercise_duration}} laufen (HF-{{hr_zone}}), dann {{rest_duration}} Pause. Danach {{reps}} x {{sprint_distance}} sprinten und nach jedem Sprint gehen, bis du wieder zu Atem kommst.',
  mixed_long_interval_desc: '{{exercise_duration}} laufen (HF-{{hr_zone}}).',
  long_run_desc:
    'Langsam laufen (HF-{{hr_zone}}) für {{totalDuration}}. Werde langsamer oder mach {{rest_duration}} Pause, wann immer du es brauchst.',
  sprints_duration_desc: 'Laufe {{exercise_duration}} mit maximaler Geschwindigkeit.',
  sprints_distance_desc: 'Laufe {{sprint_distance}} mit maximaler Geschwindigkeit.',
  running_intervals_desc: 'Laufe schnell (HF-{{hr_zone}}) für {{exercise_duration}}.',
  slow_running_no_rest_desc: exerciseDescriptions.slow_running_no_rest,
  slow_running_desc:
    'Langsam laufen (HF-{{hr_zone}}) für {{exercise_duration}}. Wenn deine Herzfrequenz über Zone {{hr_zone}} steigt, gehe ein paar Minuten schnell und mach dann weiter wie geplant.',
  slow_running: exerciseDescriptions.slow_running,
  sprint_intervals:
    '{{reps}} x {{sprint_distance}} Meter sprinten, mit {{rest_duration}} Pause nach jedem Sprint.',
  walk_run:
    'Schnell gehen oder langsam laufen (HF-{{hr_zone}}) für {{exercise_duration}}, dann {{rest_duration}} Pause. Wiederhole das {{reps}} Mal.',
  walk_run_desc: 'Schnell gehen oder langsam laufen (HF-{{hr_zone}}) für {{exercise_duration}}.',
  sprint_intervals_desc: 'Mach einen {{sprint_distance}} Sprint.',
  rest_desc: exerciseDescriptions.rest,
  fast_walking_desc: exerciseDescriptions.fast_walking,

  rest_back_desc: 'Laufe entspannt oder gehe zurück zur Erholung',
  fartlek_rest_desc: 'Zur Erholung langsam laufen oder gehen.',
  uphill_or_sprint_desc: 'Bergauf laufen oder sprinten',
  speed_fast_two_desc: 'Laufe die ganze Zeit langsam (HF-2) oder gehe, wenn dir danach ist.',
  speed_fast_desc: 'Laufe schnell, aber starte nicht mit deinem Höchsttempo. Halte das Tempo gleichmäßig.',
  fartlek_increase_desc: 'Laufe mit mittlerer Geschwindigkeit (HF-4).',
  fartlek_increase_moderate_to_hard_pace_desc:
    'Werde etwas schneller, damit du mit mittelhoher Geschwindigkeit läufst (HF-4/5)',
  fartlek_increase_max_pace_desc: exerciseDescriptions.fartlek_increase_max_pace,
  walk_rest_desc: exerciseDescriptions.walk_rest,
  uphill: 'Gehe bergab, um dich zu erholen.',
  stairs: exerciseDescriptions.stairs,
  climb_stairs_desc:
    'Laufe oder gehe mindestens 20 Treppenstufen hoch, gehe wieder hinunter und wiederhole das, bis die Zeit um ist.',
  walking: exerciseDescriptions.walking,
  slow_running_2: 'Laufe im Gesprächstempo oder gehe schnell.',

  strength_10_min: exerciseDescriptions.strength_10_min,
  strength_10_min_2: exerciseDescriptions.strength_10_min_2,
  strength_10_min_3: exerciseDescriptions.strength_10_min_3,
  strength_15_min: exerciseDescriptions.strength_15_min,
  strength_20_min: exerciseDescriptions.strength_20_min,
  strength_20_min_2: exerciseDescriptions.strength_20_min_2,
  strength_30_min: exerciseDescriptions.strength_30_min,
  strength_30_min_2: exerciseDescriptions.strength_30_min_2,
  strength_30_min_3: exerciseDescriptions.strength_30_min_3,
  strength_30_min_4: exerciseDescriptions.strength_30_min_4,
  strength_30_min_5: exerciseDescriptions.strength_30_min_5,
  core: exerciseDescriptions.core,
  fast_walking:
    'Schnell gehen oder langsam laufen (HF-2/3) für 3 Minuten, dann 1 Minute Pause. 5 Mal wiederholen.',
  fast_walking_2: exerciseDescriptions.fast_walking_2,
  '20_min_interval_run': exerciseDescriptions['20_min_interval_run'],
  '25_min_interval_run':
    '3 min laufen (HF-4), dann 2 min Pause. Danach 10 x 100 m schnell laufen und nach jedem Lauf zurückgehen.',
  fartlek_run: exerciseDescriptions.fartlek_run,
  fartlek_run_2: exerciseDescriptions.fartlek_run_2,
  running: 'Für 2 min laufen (HF-4), dann 2 min Pause. 6 Mal wiederholen.',
  running_2: 'Für 1 min laufen (HF-4), dann 1 min Pause. 8 Mal wiederholen.',
  speed_and_strength: '10 Liegestütze, 30 m Sprint, 30 Ausfallschritte. 8 Mal wiederholen.',
  speed_and_strength_2: '30 Sek. bergauf laufen. Zurück gehen. 20 min lang wiederholen.',

  quad_stretch: exerciseDescriptions.quad_stretch,
  hamstring_stretch: exerciseDescriptions.hamstring_stretch,
  obliques_stretch: exerciseDescriptions.obliques_stretch,
  hip_flexor_stretch: exerciseDescriptions.hip_flexor_stretch,
  glutes_stretch: exerciseDescriptions.glutes_stretch,
  ab_stretch: exerciseDescriptions.ab_stretch,
  jumping_jacks: exerciseDescriptions.jumping_jacks,
  bent_over: exerciseDescriptions.bent_over,
  hip_circles: exerciseDescriptions.hip_circles,
  knee_circles: exerciseDescriptions.knee_circles,
  kick_crunch: exerciseDescriptions.kick_crunch,
  but_kicks: exerciseDescriptions.but_kicks,
};
