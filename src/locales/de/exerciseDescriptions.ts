const uphillRun = 'Bergauf laufen für {{running_duration}}';

const veryFastWalk =
  'Gehe, so schnell du kannst, ohne ins Laufen zu kommen. Beuge die Arme, lass sie mitschwingen und mach kurze, schnelle Schritte. Du atmest schwer und kannst nur ein paar Worte am Stück sagen. Wenn du Seitenstechen bekommst, werde langsamer und atme tief aus, bis es vorbei ist. Bleib in der 4. Herzfrequenzzone.';

const sideLunges = {
  description_1: 'Stell dich aufrecht hin, die Füße zusammen und die Hände vor der Brust.',
  description_2:
    'Mach einen großen Schritt nach rechts, schieb die Hüfte nach hinten und beuge das rechte Knie. Das linke Bein bleibt gestreckt, und beide Füße bleiben flach auf dem Boden.',
  description_3: 'Drück dich mit dem rechten Fuß ab, um zurück in die Mitte zu kommen.',
  description_4: 'Mach das Gleiche nach links und wechsle weiter ab, bis das Set beendet ist.',
};

const calfRaises = {
  description_1:
    'Stell dich breitbeinig hin und dreh die Zehen nach außen. Für das einfachere Wadenheben stell dich aufrecht und hüftbreit hin und lass den nächsten Schritt aus.',
  description_2: 'Beuge die Knie in Richtung deiner Zehen und senke die Hüfte mit geradem Rücken.',
  description_3: 'Heb die Fersen vom Boden, halte die Position für eine Sekunde und senke sie langsam.',
  description_4: 'Heb und senke die Fersen weiter, bis das Set beendet ist.',
};

const jumpSquatWithTurn = {
  description_1: 'Stell dich schulterbreit hin und achte darauf, dass du rundherum Platz hast.',
  description_2:
    'Schieb die Hüfte nach hinten und gehe in die Kniebeuge, bis deine Oberschenkel fast parallel zum Boden sind.',
  description_3:
    'Spring hoch und dreh dich in der Luft um 180°, sodass du in die andere Richtung schaust, wenn du landest.',
  description_4: 'Lande weich, mit gebeugten Knien, die in Richtung deiner Zehen zeigen.',
};

export const exerciseDescriptions = {
  // Runs, walks and rests, with the figures of the workout.
  fartlek_hard_uphill: '{{fartlek_exercise_duration_one}} moderat-schnell bergauf laufen (HF-4)',
  fartlek_hard_uphill_two: '{{fartlek_exercise_duration_two}} bergauf laufen bei MAX Geschwindigkeit',
  mixed_long_sprint:
    '{{reps}} x {{sprint_distance}} sprinten, mit {{rest_duration}} Pause nach jedem Sprint.',
  fartlek_rest_duration_one: 'Zur Erholung {{fartlek_rest_duration_one}} langsam laufen oder gehen.',
  fartlek_rest_duration_two: 'Zur Erholung {{fartlek_rest_duration_two}} langsam laufen oder gehen.',
  fartlek_uphill:
    '{{fartlek_exercise_duration_one}} bergauf laufen (HF-4), zur Erholung entspannt zurücklaufen, {{fartlek_exercise_duration_two}} mit maximaler Geschwindigkeit bergauf laufen und zurückgehen. {{reps}} Mal wiederholen.',
  fartlek_mixed_1:
    '{{fartlek_exercise_duration_one}} sehr schnell laufen (HF-5), {{fartlek_rest_duration_one}} langsam laufen, {{fartlek_exercise_duration_two}} moderat bis schnell laufen (HF-4/5), {{fartlek_rest_duration_two}} langsam laufen, {{fartlek_exercise_duration_three}} moderat laufen (HF-4), {{fartlek_rest_duration_three}} langsam laufen, {{fartlek_exercise_duration_four}} moderat bis schnell laufen (HF-4/5), {{fartlek_rest_duration_four}} langsam laufen und zum Schluss {{fartlek_exercise_duration_five}} schnell laufen.',
  fartlek_hard_pace_one: '{{fartlek_exercise_duration_one}} sehr schnell laufen (HF-5)',
  fartlek_hard_pace_five: '{{fartlek_exercise_duration_five}} sehr schnell laufen (HF-5)',
  fartlek_moderate_pace: '{{fartlek_exercise_duration_three}} in moderatem Tempo laufen (HF-4).',
  fartlek_mixed:
    '{{fartlek_exercise_duration_one}} moderat bis schnell laufen (HF-4/5), {{fartlek_rest_duration_three}} langsam laufen, {{fartlek_exercise_duration_two}} sehr schnell laufen (HF-5), {{fartlek_rest_duration_four}} langsam laufen oder gehen. Wiederhole das {{reps}} Mal.',
  fartlek_moderate_to_hard_pace_two: '{{fartlek_exercise_duration_two}} moderat bis schnell laufen (HF-4/5).',
  fartlek_moderate_to_hard_pace_four:
    '{{fartlek_exercise_duration_four}} moderat bis schnell laufen (HF-4/5).',
  fartlek_hard_pace: '{{fartlek_exercise_duration_one}} sehr schnell laufen (HF-5)',
  fartlek_exercise_duration_one: '{{fartlek_exercise_duration_one}} moderat bis schnell laufen (HF-4/5)',
  fartlek_exercise_duration_two: '{{fartlek_exercise_duration_two}} sehr schnell laufen (HF-5)',
  uphill_or_sprint:
    'Laufe {{reps}} x {{exercise_duration}} bergauf (HF-{{hr_zone}}) und gehe nach jedem Lauf zurück. Wenn es in deiner Nähe keine Hügel gibt, sprinte {{reps}} x {{sprint_duration}} auf ebener Strecke und mach nach jedem Sprint {{rest_duration}} Pause.',
  sprints_1:
    'Sprinte {{sprint_distance}} (HF-{{hr_zone}}), dann {{rest_duration}} Pause. Wiederhole das {{reps}} Mal.',
  speed_mixed_1:
    '{{exercise_duration}} schnell laufen (HF-{{hr_zone}}), dann {{rest_duration}} Pause. Danach insgesamt {{reps}} Mal {{sprint_distance}} m sprinten, mit {{rest_duration}} Pause nach jedem Sprint.',
  speed_fast:
    '{{exercise_duration}} schnell laufen, dann {{exercise_duration}} langsam laufen oder gehen. {{reps}} Mal wiederholen. Starte nicht mit deinem Höchsttempo und versuche, jedes Mal gleich schnell zu laufen.',
  fartlek:
    '{{fartlek_exercise_duration_one}} schnell laufen, {{fartlek_rest_duration_one}} langsam laufen, {{fartlek_exercise_duration_two}} schnell laufen, {{fartlek_rest_duration_two}} langsam laufen. {{reps}} Mal wiederholen.',
  fartlek_increase:
    '{{fartlek_exercise_duration_one}} in mittlerem Tempo laufen (HF-4), {{rest_duration}} Pause. {{fartlek_exercise_duration_two}} Sek. etwas schneller laufen (HF-4/5), {{rest_duration}} Pause. {{fartlek_exercise_duration_three}} Sek. so schnell wie möglich laufen (HF-5), {{rest_duration}} Pause. {{reps}} Mal wiederholen.',
  speed_mixed:
    'Laufe {{exercise_duration}} in mittlerem Tempo (HF-{{hr_zone}}) und mach {{rest_duration}} Pause. Danach {{reps}} x {{sprint_duration}} sprinten, mit {{rest_duration}} Pause nach jedem Sprint.',
  speed_strength_stairs:
    'Laufe {{exercise_duration}} Treppenstufen hinauf und gehe zur Erholung zurück. Wiederhole das {{reps}} Mal.',
  speed_strength:
    'Mach 10 Liegestütze, sprinte {{sprint_distance}} und mach dann 10 Ausfallschritte mit jedem Bein.',
  speed:
    '{{reps}}x {{sprint_distance}} schnell laufen und nach jedem Lauf zur Erholung zurückgehen. Versuche, jedes Mal das gleiche Tempo zu halten.',
  uphill_down: 'Gehe zum Ausruhen für {{rest_duration}} runter.',
  mixed_long_interval:
    '{{exercise_duration}} laufen (HF-{{hr_zone}}), dann {{rest_duration}} Pause. Danach {{sprint_reps}} x {{sprint_distance}} sprinten und nach jedem Sprint gehen, bis du wieder zu Atem kommst. Wiederhole das Ganze {{reps}} Mal.',
  long_run:
    'Langsam laufen (HF-{{hr_zone}}) für {{totalDuration}}. Werde langsamer oder mach {{rest_duration}} Pause, wann immer du es brauchst.',
  sprints_duration: 'Laufe für {{exercise_duration}} mit maximaler Geschwindigkeit.',
  sprints_distance: 'Laufe für {{sprint_distance}} mit maximaler Geschwindigkeit.',
  running_intervals:
    '{{exercise_duration}} schnell und gleichmäßig laufen, dann {{rest_duration}} Pause. {{reps}} Mal wiederholen.',
  slow_running_no_rest:
    '{{exercise_duration}} langsam laufen (HF-{{hr_zone}}). Wenn deine Herzfrequenz über diese Zone steigt, werde langsamer, bis sie wieder sinkt, und mach dann weiter wie geplant.',
  slow_running:
    'Langsam laufen (HF-{{hr_zone}}). Wenn deine Herzfrequenz über Zone {{hr_zone}} steigt, gehe ein paar Minuten schnell und mach dann weiter wie geplant.',
  sprint_intervals:
    '{{reps}} x {{sprint_distance}} Meter sprinten, mit {{rest_duration}} Pause nach jedem Sprint.',
  walk_run:
    'Schnell gehen oder langsam laufen (HF-{{hr_zone}}) für {{exercise_duration}}, dann {{rest_duration}} Pause. {{reps}} Mal wiederholen.',
  rest: 'Mach {{rest_duration}} min Pause, indem du gehst.',
  fast_walking:
    'Schnell gehen (HF-{{hr_zone}}) mit einer Geschwindigkeit von {{walking_pace}} Schritten/Minute.',
  running:
    'Für {{exercise_duration}} laufen (HF-4), dann {{rest_duration}} Pause. Wiederhole das Ganze {{reps}} Mal.',
  sprints:
    'Laufe {{sprint_distance}}, so schnell du kannst (HF-{{hr_zone}}), dann {{rest_duration}} Pause. Wiederhole das {{reps}} Mal.',
  medium_to_hard_run: 'Laufe moderat bis schnell für {{running_duration}}',
  up_hill_running: uphillRun,
  very_slow_running:
    '{{exercise_duration}} sehr langsam laufen. Du solltest in ganzen Sätzen sprechen können.',
  first_long_run:
    '{{exercise_duration}} langsam laufen. Immer wenn du müde wirst, gehe eine Minute schnell und laufe dann weiter.',
  first_long_run_no_rest:
    '{{exercise_duration}} langsam laufen, in einem Tempo, das du ohne Pause durchhältst.',
  first_long_run_distance: 'Laufe langsam {{distance}}.',
  walk_run_no_rest:
    '{{exercise_duration}} schnell gehen oder langsam laufen, in einem Tempo, das bis zum Schluss angenehm bleibt.',
  sprint: '{{exercise_duration}} lang mit maximaler Geschwindigkeit laufen',
  up_hill: uphillRun,

  // Short instructions without such figures.
  rest_back: 'Jogge oder gehe zur Erholung zurück.',
  fartlek_rest: 'Zur Erholung langsam laufen oder gehen.',
  speed_fast_two: 'Langsam laufen (HF-2) oder gehen, wenn dir das lieber ist.',
  fartlek_increase_moderate_to_hard_pace:
    'Werde etwas schneller, bis du mit mittelhoher Geschwindigkeit läufst (HF-4/5).',
  fartlek_increase_max_pace: 'Laufe mit deiner höchstmöglichen Geschwindigkeit (HF-5).',
  walk_rest: 'Gehe zur Erholung zurück.',
  uphill: 'Laufe bergauf oder stell an deinem Laufband mehr Steigung ein.',
  stairs: 'Laufe eine Treppe hinauf oder laufe schnell, wenn keine Treppe in der Nähe ist.',
  climb_stairs:
    'Laufe oder gehe mindestens 20 Treppenstufen hoch, gehe wieder hinunter und wiederhole das, bis die Zeit um ist.',
  walking: 'Gehe bei einer Geschwindigkeit von etwa 100 Schritten pro Minute oder 4,35 km/h.',
  slow_running_2: 'Laufe im Gesprächstempo oder gehe schnell.',
  speed_and_strength: 'Gehe langsam, um dich auszuruhen.',
  cooldown_walking: 'Gehe langsam, bis sich deine Atmung und deine Herzfrequenz beruhigt haben.',

  // Workouts with fixed figures.
  strength_10_min:
    '15 x Kniebeugen, 10 x Liegestütze, 20 x Ausfallschritte (10 mit jedem Bein), 30 Sek. Planke. 3 Mal wiederholen.',
  strength_10_min_2:
    '20 x Wadenheben, 15 x Beckenheben, 15 x Crunches, 20 Sek. seitliche Planke (auf jeder Seite). 3 Mal wiederholen.',
  strength_10_min_3:
    '30 Sek. High Knees, 20 x seitliche Ausfallschritte (10 mit jedem Bein), 12 x Rückenstrecker, 30 Sek. Planke. 3 Mal wiederholen.',
  strength_15_min:
    '15 x Kniebeugen, 10 x Trizeps-Dips, 15 x Beckenheben, 10 x Beinheben, 30 Sek. Planke. 4 Mal wiederholen.',
  strength_20_min:
    '20 x Kniebeugen, 10 x Liegestütze, 24 x Ausfallschritte (12 mit jedem Bein), 15 x Rückenstrecker, 40 Sek. Planke. 4 Mal wiederholen.',
  strength_20_min_2:
    '15 x Sumo Squats, 12 x seitliches Beinheben im Liegen (auf jeder Seite), 10 x Liegestütze auf den Knien, 15 x Beckenheben, 30 Sek. seitliche Planke (auf jeder Seite). 4 Mal wiederholen.',
  strength_30_min:
    '15 x Kniebeugen, 10 x Liegestütze, 20 x Ausfallschritte (10 mit jedem Bein), 15 x Crunches, 30 Sek. Planke. 30 Minuten lang wiederholen, mit 1 Minute Pause nach jeder Runde.',
  strength_30_min_2:
    '10 x Kniebeugen mit Sprüngen, 10 x Trizeps-Dips, 20 x seitliche Ausfallschritte (10 mit jedem Bein), 20 x Fahrrad-Crunches, 30 Sek. seitliche Planke (auf jeder Seite). 30 Minuten lang wiederholen, mit 1 Minute Pause nach jeder Runde.',
  strength_30_min_3:
    '20 x Wadenheben, 15 x Beckenheben, 20 x Bergsteiger-Übung, 12 x Superman, 40 Sek. Planke. 30 Minuten lang wiederholen, mit 1 Minute Pause nach jeder Runde.',
  strength_30_min_4:
    '40 Sek. High Knees, 15 x Sumo Squats, 10 x Liegestütze auf den Knien, 10 x Beinheben. 30 Minuten lang wiederholen, mit 1 Minute Pause nach jeder Runde.',
  strength_30_min_5:
    '8 x Burpees, 20 x Ausfallschritte nach hinten (10 mit jedem Bein), 12 x Rückenstrecker, 15 x Crunches, 30 Sek. Planke. 30 Minuten lang wiederholen, mit 1 Minute Pause nach jeder Runde.',
  core: '15 x Crunches, 10 x Beinheben, 12 x Superman, 30 Sek. seitliche Planke (auf jeder Seite), 30 Sek. Planke. 25 Minuten lang wiederholen, mit 1 Minute Pause nach jeder Runde.',
  fast_walking_2: 'Schnell gehen oder langsam laufen (HF-3) für 4 min, dann 1 min Pause. 4 Mal wiederholen.',
  '20_min_interval_run': '30 Sek. laufen, dann 90 Sek. Pause. 8 Mal wiederholen.',
  '25_min_interval_run':
    '3 min laufen (HF-4), dann 2 min Pause. Danach 10 x 100 m schnell laufen und nach jedem Lauf zurückgehen.',
  fartlek_run: '1 min schnell laufen, 2 min Pause; 2 min schnell laufen, 1 min Pause. 5 Mal wiederholen.',
  fartlek_run_2:
    '3 min schnell laufen, 2 min Pause; 2 min schnell laufen, 2 min Pause, 1 min schnell laufen, 2 min Pause. 3 Mal wiederholen.',
  running_2: 'Für 1 min laufen (HF-4), dann 1 min Pause. 8 Mal wiederholen.',
  speed_and_strength_2: '30 Sek. bergauf laufen, dann zurückgehen. 20 min lang wiederholen.',

  // How a pace should feel.
  slow_walking_desc:
    'Gehe entspannt, als hättest du alle Zeit der Welt. Deine Atmung bleibt ruhig, und du kannst in ganzen Sätzen plaudern. Bleib in der 2. Herzfrequenzzone.',
  fast_walking_hr_3: veryFastWalk,
  very_fast_walking: veryFastWalk,
  rest_very_fast_walking:
    'Gehe langsam oder bleib stehen, bis deine Herzfrequenz und deine Atmung wieder normal sind. Erst dann beginnst du den nächsten sehr schnellen Abschnitt.',
  very_slow_run_hr_3:
    'Laufe so langsam, dass du kaum schneller bist als beim Gehen, mit kurzen, leichten Schritten. Du solltest noch in ganzen Sätzen sprechen können. Wenn du außer Atem kommst, gehe, bis es dir besser geht, und laufe dann weiter. Bleib in der 3. Herzfrequenzzone.',
  medium_speed_walking_desc:
    'Gehe zügig, als wärst du ein bisschen spät dran. Du atmest tiefer als sonst, kannst dich aber noch unterhalten. Bleib in der 3. Herzfrequenzzone.',
  sp_uphill_run:
    'Lehn dich aus den Fußgelenken leicht in den Hügel, schau nach vorn und mach kurze, schnelle Schritte. Lass dir von den Armen hinaufhelfen. Laufe nach Gefühl und nicht nach Tempo, denn bergauf wirst du immer langsamer. Dein Anstrengungsgrad sollte bei 9 von 10 liegen, das entspricht einer RPE von 8–9.',
  sp_rest:
    'Gehe langsam, bis sich deine Atmung beruhigt hat und du bereit für den nächsten Abschnitt bist. Bleib möglichst in Bewegung, denn wenn du nach einem harten Lauf plötzlich anhältst, kann dir schwindelig werden.',
  sp_fast_walking:
    'Gehe, als würdest du gleich deinen Zug verpassen, mit gebeugten Armen und kurzen, schnellen Schritten. Du kannst noch sprechen, aber nur in kurzen Sätzen. Dein Anstrengungsgrad sollte bei 5 von 10 liegen, das entspricht einer RPE von 4–5.',
  sp_slow_walking:
    'Mach einen entspannten Spaziergang mit lockeren Schultern und frei schwingenden Armen. Es sollte sich so leicht anfühlen, dass du stundenlang weitergehen könntest. Dein Anstrengungsgrad sollte bei 2 von 10 liegen, das entspricht einer RPE von 1–2.',
  sp_moderate_walking:
    'Gehe aufrecht, mit gleichmäßigen, entschlossenen Schritten. Dir wird warm und du atmest etwas tiefer, aber Sprechen ist kein Problem. Dein Anstrengungsgrad sollte bei 3 von 10 liegen, das entspricht einer RPE von 3–4.',
  sp_accelerating_run:
    'Beginne mit lockerem Joggen, werde gleichmäßig schneller, bis du 80–95 % deiner Höchstgeschwindigkeit erreichst, und dann genauso gleichmäßig wieder langsamer. Laufe aufrecht, mit lockeren Schultern, gebeugten Armen und schnellen, leichten Schritten. Es sollte sich schnell anfühlen, aber nie verkrampft.',
  sp_slow_run:
    'Laufe so langsam, dass du in ganzen Sätzen sprechen kannst. Wenn das nicht klappt, werde langsamer oder gehe einen Moment. Die meisten laufen ihre lockeren Läufe zu schnell, mach dir also keine Gedanken über dein Tempo. Dein Anstrengungsgrad sollte bei 3 von 10 liegen, das entspricht einer RPE von 3–4.',
  sp_fast_run:
    'Laufe in einem Tempo, das anstrengend, aber kontrolliert ist. Du kannst nur ein paar Worte am Stück sagen. Halte die Schultern locker und die Schritte schnell. Dein Anstrengungsgrad sollte bei 7 von 10 liegen, das entspricht einer RPE von 7–8.',
  sp_moderate_run:
    'Laufe in einem gleichmäßigen Tempo, das etwas anstrengt, dich aber nicht auslaugt. Du atmest tief und kannst in kurzen Sätzen sprechen. Dein Anstrengungsgrad sollte bei 5 von 10 liegen, das entspricht einer RPE von 5–6.',
  sp_walking:
    'Gehe langsam, damit sich deine Atmung und deine Herzfrequenz beruhigen. Lass die Schultern locker und schüttle die Arme aus, wenn sie sich verspannt anfühlen.',

  // Exercises in numbered steps.
  plank: {
    description_1:
      'Stütz dich auf die Unterarme und die Zehen, die Ellbogen unter den Schultern und den Körper in einer geraden Linie vom Kopf bis zu den Fersen.',
    description_2:
      'Spann Bauch und Gesäß an, halte die Position und atme gleichmäßig. Wenn dein unterer Rücken durchhängt, setz die Knie ab.',
  },
  shoulder_stretch: {
    description_1: 'Stell dich aufrecht hin und führe den rechten Arm gestreckt vor die Brust.',
    description_2:
      'Halte ihn mit der linken Hand knapp über dem Ellbogen und zieh ihn für 20 Sekunden sanft näher heran. Die rechte Schulter bleibt unten.',
    description_3: 'Lass los und mach das Gleiche mit dem linken Arm.',
  },
  arm_swings: {
    description_1: 'Stell dich aufrecht und schulterbreit hin und streck die Arme zur Seite.',
    description_2:
      'Schwing die Arme nach vorn, kreuze sie vor der Brust und schwing sie wieder zurück, so weit es angenehm ist.',
    description_3: 'Wechsle jedes Mal den Arm, der oben liegt, und mach weiter, bis das Set beendet ist.',
  },
  neck_stretch: {
    description_1: 'Stell oder setz dich aufrecht hin und lass die Schultern locker.',
    description_2:
      'Neige den Kopf nach rechts, als wolltest du das Ohr zur Schulter bringen. Halte die Position für 20 Sekunden, ohne am Kopf zu ziehen.',
    description_3: 'Bring den Kopf langsam zurück in die Mitte und mach das Gleiche nach links.',
  },
  frog_jumps: {
    description_1: 'Stell dich etwas breiter als schulterbreit hin und dreh die Zehen leicht nach außen.',
    description_2:
      'Gehe mit geradem Rücken in die Hocke und streck die Hände zwischen den Füßen Richtung Boden, so tief es angenehm ist.',
    description_3:
      'Spring hoch, lande weich mit gebeugten Knien und gehe direkt in die nächste Hocke. Wiederhole das, bis das Set beendet ist.',
  },
  obliques_stretch: {
    description_1:
      'Stell dich aufrecht und schulterbreit hin, die linke Hand an der Hüfte und den rechten Arm über dem Kopf.',
    description_2:
      'Neige dich nach links, ohne nach vorn zu kippen, bis du eine Dehnung an der rechten Seite spürst, und halte die Position für 20 Sekunden.',
    description_3: 'Komm langsam wieder hoch und mach das Gleiche auf der anderen Seite.',
  },
  hip_flexor_stretch: {
    description_1:
      'Knie dich auf das rechte Knie, am besten auf etwas Weiches, und stell den linken Fuß flach vor dir auf.',
    description_2:
      'Halte den Oberkörper aufrecht, schieb die Hüfte sanft nach vorn, bis du eine Dehnung vorn an der rechten Hüfte spürst, und halte die Position für 20 Sekunden.',
    description_3: 'Wechsle das Bein und mach das Gleiche auf der anderen Seite.',
  },
  ab_stretch: {
    description_1:
      'Leg dich auf den Bauch, die Beine gestreckt und die Hände unter den Schultern flach auf dem Boden.',
    description_2:
      'Drück die Brust langsam nach oben, die Hüfte bleibt am Boden, bis du eine sanfte Dehnung im Bauch spürst.',
    description_3:
      'Halte die Position für 20 Sekunden und senk dich langsam wieder ab. Komm weniger hoch, wenn du es im unteren Rücken spürst.',
  },
  knee_circles: {
    description_1: 'Stell die Füße zusammen, beuge die Knie leicht und leg die Hände knapp darüber.',
    description_2: 'Kreise die Knie gemeinsam klein und langsam nach rechts.',
    description_3: 'Wechsle nach der Hälfte des Sets die Richtung.',
  },
  but_kicks: {
    description_1: 'Stell dich aufrecht und hüftbreit hin, die Arme seitlich gebeugt.',
    description_2: 'Jogge auf der Stelle und zieh die Fersen abwechselnd zum Gesäß.',
    description_3: 'Lande weich auf den Fußballen und mach weiter, bis das Set beendet ist.',
  },
  side_lying_hip_abduction: {
    description_1:
      'Leg dich auf die rechte Seite, die gestreckten Beine übereinander und den Kopf auf dem Arm.',
    description_2:
      'Heb das linke Bein so hoch, wie du kannst, ohne nach hinten zu rollen, und senke es langsam. Die Zehen zeigen nach vorn, nicht nach oben.',
    description_3:
      'Wiederhole das, bis das Set beendet ist, und dreh dich nach der Hälfte auf die andere Seite.',
  },
  straight_leg_raise: {
    description_1:
      'Leg dich auf den Rücken, das rechte Knie gebeugt mit dem Fuß flach auf dem Boden, das linke Bein gestreckt.',
    description_2:
      'Spann den linken Oberschenkel an und heb das gestreckte Bein, bis beide Knie auf einer Höhe sind. Senke es dann langsam.',
    description_3: 'Wiederhole das, bis das Set beendet ist, und wechsle nach der Hälfte das Bein.',
  },
  jog_in_place: {
    description_1:
      'Stell dich aufrecht hin, lass die Schultern locker und beuge die Ellbogen im 90-Grad-Winkel.',
    description_2: 'Jogge auf der Stelle, heb die Füße nur leicht vom Boden und lass die Arme mitschwingen.',
    description_3: 'Lande weich und halte einen gleichmäßigen Rhythmus, bis das Set beendet ist.',
  },
  push_up: {
    description_1:
      'Gehe in die hohe Planke auf Händen und Zehen, die Hände etwas breiter als die Schultern und den Körper in einer geraden Linie.',
    description_2:
      'Beuge die Ellbogen und senke die Brust Richtung Boden. Die Ellbogen zeigen schräg nach hinten, nicht gerade zur Seite.',
    description_3:
      'Drück dich wieder hoch, ohne dass die Hüfte durchhängt, und wiederhole das, bis das Set beendet ist. Wenn es zu schwer wird, setz die Knie ab.',
  },
  butt_kicks: {
    description_1: 'Stell dich gerade hin, die Füße unter der Hüfte.',
    description_2:
      'Beuge das rechte Knie, zieh die Ferse zum Gesäß und wechsle mit einem leichten Hüpfer das Bein.',
    description_3:
      'Finde einen schnellen, gleichmäßigen Rhythmus und beweg die Arme wie beim Laufen, bis das Set beendet ist.',
  },
  front_and_back_lunges: {
    description_1:
      'Stell dich aufrecht und hüftbreit hin. Mach mit dem rechten Fuß einen großen Schritt nach vorn und beuge beide Knie im 90-Grad-Winkel.',
    description_2:
      'Drück dich mit dem rechten Fuß ab, führe ihn direkt am linken vorbei und mach mit ihm einen Ausfallschritt nach hinten.',
    description_3:
      'Komm zurück in den Stand und wiederhole das, bis das Set beendet ist. Wechsle nach der Hälfte das Bein.',
  },
  superman: {
    description_1: 'Leg dich auf den Bauch, die Beine gestreckt und die Arme nach vorn ausgestreckt.',
    description_2:
      'Heb Arme, Brust und Beine gleichzeitig ein wenig vom Boden. Schau zum Boden, damit der Nacken lang bleibt.',
    description_3:
      'Halte die Position für eine Sekunde, senk dich langsam ab und wiederhole das, bis das Set beendet ist.',
  },
  cobra: {
    description_1: 'Leg dich auf den Bauch, die Hände unter den Schultern und die Ellbogen nah am Körper.',
    description_2:
      'Drück die Hüfte in den Boden und heb die Brust mit der Kraft deines Rückens. Die Hände helfen nur beim Gleichgewicht.',
    description_3:
      'Halte die Position für eine Sekunde, senke die Brust langsam und wiederhole das, bis das Set beendet ist.',
  },
  crunches: {
    description_1:
      'Leg dich auf den Rücken, die Knie gebeugt, die Füße flach auf dem Boden und die Fingerspitzen hinter den Ohren.',
    description_2:
      'Atme aus und roll Kopf und Schultern vom Boden hoch. Der untere Rücken bleibt liegen, und die Hände ziehen nicht am Kopf.',
    description_3: 'Atme ein, während du dich absenkst, und wiederhole das, bis das Set beendet ist.',
  },
  glute_bridge: {
    description_1:
      'Leg dich auf den Rücken, die Knie gebeugt, die Füße hüftbreit und flach auf dem Boden und die Arme neben dem Körper.',
    description_2:
      'Drück die Fersen in den Boden und heb die Hüfte, bis dein Körper von den Schultern bis zu den Knien eine gerade Linie bildet. Spann das Gesäß für eine Sekunde an.',
    description_3: 'Senke die Hüfte langsam und wiederhole das, bis das Set beendet ist.',
  },
  side_plank: {
    description_1:
      'Leg dich mit gestreckten Beinen auf die rechte Seite und stütz dich auf den rechten Unterarm, den Ellbogen unter der Schulter.',
    description_2:
      'Heb die Hüfte, bis dein Körper vom Kopf bis zu den Füßen eine gerade Linie bildet. Wenn das zu schwer ist, beuge die Knie und lass sie am Boden.',
    description_3:
      'Halte die Position und atme gleichmäßig, bis das Set beendet ist. Wechsle nach der Hälfte die Seite.',
  },
  plank_leg_lifts: {
    description_1: 'Gehe in die Planke auf Unterarmen und Zehen, den Körper in einer geraden Linie.',
    description_2:
      'Heb das rechte Bein gestreckt auf Höhe der Hüfte und setz es wieder ab. Die Hüfte bleibt gerade.',
    description_3: 'Mach das Gleiche mit dem linken Bein und wechsle weiter ab, bis das Set beendet ist.',
  },
  plank_shoulder_taps: {
    description_1:
      'Gehe in die hohe Planke auf Händen und Zehen, die Hände unter den Schultern und die Füße etwas breiter als die Hüfte.',
    description_2:
      'Tippe mit der rechten Hand auf die linke Schulter und setz die Hand wieder ab. Halte die Hüfte so ruhig wie möglich.',
    description_3: 'Mach das Gleiche mit der linken Hand und wechsle weiter ab, bis das Set beendet ist.',
  },
  mountain_climbers: {
    description_1:
      'Gehe in die hohe Planke auf Händen und Zehen, die Hände unter den Schultern und den Bauch angespannt.',
    description_2:
      'Zieh das rechte Knie zur Brust und stell den Fuß wieder zurück, während du das linke Knie nach vorn ziehst.',
    description_3:
      'Wechsle die Beine, so schnell du kannst, ohne die Hüfte zu heben, bis das Set beendet ist.',
  },
  flutter_kicks: {
    description_1: 'Leg dich mit gestreckten Beinen auf den Rücken und leg die Hände unter die Hüfte.',
    description_2: 'Drück den unteren Rücken in den Boden und heb beide Beine ein wenig.',
    description_3:
      'Beweg die Beine abwechselnd klein und schnell auf und ab, bis das Set beendet ist. Wenn sich der untere Rücken vom Boden löst, heb die Beine höher.',
  },
  mountain_climber_twist: {
    description_1: 'Gehe in die hohe Planke auf Händen und Zehen, den Körper in einer geraden Linie.',
    description_2: 'Zieh das rechte Knie zum linken Ellbogen und stell den Fuß wieder zurück.',
    description_3: 'Zieh das linke Knie zum rechten Ellbogen und wechsle weiter ab, bis das Set beendet ist.',
  },
  backward_lunges: {
    description_1: 'Stell dich aufrecht und hüftbreit hin, die Hände an der Hüfte.',
    description_2:
      'Mach mit dem rechten Fuß einen großen Schritt nach hinten und senke die Hüfte, bis beide Knie im 90-Grad-Winkel gebeugt sind. Dein Gewicht bleibt auf dem vorderen Fuß.',
    description_3:
      'Drück dich mit der vorderen Ferse hoch, wechsle das Bein und mach abwechselnd weiter, bis das Set beendet ist.',
  },
  side_crunch_leg_rise: {
    description_1:
      'Leg dich mit gestreckten Beinen auf die rechte Seite und leg die linke Hand hinter den Kopf.',
    description_2:
      'Atme aus, heb das linke Bein und führe den linken Ellbogen zu ihm hin. Senke dann beides langsam.',
    description_3: 'Wiederhole das, bis das Set beendet ist, und wechsle nach der Hälfte die Seite.',
  },
  advanced_bridge: {
    description_1:
      'Leg dich auf den Rücken, die Knie gebeugt und die Füße flach auf dem Boden. Streck das rechte Bein aus, die Knie bleiben nebeneinander.',
    description_2:
      'Drück die linke Ferse in den Boden und heb die Hüfte, bis dein Körper von den Schultern bis zu den Knien eine gerade Linie bildet. Die Hüfte bleibt gerade.',
    description_3:
      'Senke die Hüfte langsam und wiederhole das, bis das Set beendet ist. Wechsle nach der Hälfte das Bein.',
  },
  bent_leg_jackknife: {
    description_1: 'Leg dich mit gestreckten Beinen auf den Rücken und streck die Arme hinter dem Kopf aus.',
    description_2:
      'Atme aus, heb den Oberkörper und zieh gleichzeitig die gebeugten Knie zur Brust. Streck die Hände Richtung Füße.',
    description_3:
      'Streck dich langsam und kontrolliert wieder aus und wiederhole das, bis das Set beendet ist.',
  },
  butterfly_stretch: {
    description_1:
      'Setz dich aufrecht auf den Boden, leg die Fußsohlen aneinander und lass die Knie zur Seite sinken.',
    description_2:
      'Halte deine Füße und lehn dich mit geradem Rücken nach vorn, bis du eine Dehnung an den Innenseiten der Oberschenkel spürst.',
    description_3:
      'Halte die Position für 20 Sekunden und atme ruhig. Wippe nicht und drück die Knie nicht nach unten.',
  },
  shoulder_rolls: {
    description_1: 'Stell dich aufrecht hin und lass die Arme locker hängen.',
    description_2: 'Roll die Schultern in großen, langsamen Kreisen nach oben, nach hinten und nach unten.',
    description_3: 'Wechsle nach der Hälfte die Richtung und mach weiter, bis das Set beendet ist.',
  },
  high_knees: {
    description_1: 'Stell dich aufrecht und hüftbreit hin und beuge die Ellbogen.',
    description_2: 'Laufe auf der Stelle und heb die Knie abwechselnd bis auf Hüfthöhe.',
    description_3:
      'Schwing die Arme mit, lande weich auf den Fußballen und mach weiter, bis das Set beendet ist.',
  },
  lunges: {
    description_1: 'Stell dich aufrecht und hüftbreit hin.',
    description_2:
      'Mach mit dem rechten Fuß einen großen Schritt nach vorn und senke die Hüfte, bis beide Knie im 90-Grad-Winkel gebeugt sind. Das hintere Knie bleibt knapp über dem Boden.',
    description_3:
      'Drück dich mit dem vorderen Fuß ab, um wieder aufzustehen, wechsle das Bein und mach abwechselnd weiter, bis das Set beendet ist.',
  },
  open_arm_chest_stretch: {
    description_1:
      'Stell dich aufrecht hin und öffne die Arme weit auf Schulterhöhe, die Handflächen nach vorn.',
    description_2:
      'Führe die Arme sanft nach hinten, bis du eine Dehnung in der Brust spürst. Mach dabei kein Hohlkreuz.',
    description_3: 'Halte die Position für 20 Sekunden, atme ruhig und senke dann die Arme.',
  },
  upper_back_stretch: {
    description_1:
      'Stell dich aufrecht hin, verschränke die Finger und streck die Arme auf Schulterhöhe nach vorn.',
    description_2:
      'Schieb die Hände nach vorn, mach den oberen Rücken rund und senke das Kinn, bis du eine Dehnung zwischen den Schulterblättern spürst.',
    description_3: 'Halte die Position für 20 Sekunden, atme ruhig und lass dann los.',
  },
  lower_back_stretch: {
    description_1: 'Leg dich auf den Rücken und zieh beide Knie mit den Händen zur Brust.',
    description_2:
      'Zieh die Knie sanft näher heran, bis du eine leichte Dehnung im unteren Rücken spürst. Kopf und Schultern bleiben am Boden.',
    description_3: 'Halte die Position für 20 Sekunden und stell die Füße dann nacheinander ab.',
  },
  quad_stretch: {
    description_1:
      'Stell dich aufrecht auf das linke Bein und halte dich irgendwo fest, wenn du Hilfe beim Gleichgewicht brauchst.',
    description_2: 'Beuge das rechte Knie und greif hinter dir nach dem rechten Fuß.',
    description_3:
      'Zieh die Ferse sanft zum Gesäß, die Knie nebeneinander, bis du eine Dehnung vorn im Oberschenkel spürst, und halte die Position für 20 Sekunden.',
    description_4: 'Lass langsam los und mach das Gleiche mit dem linken Bein.',
  },
  gate_swings: {
    description_1: 'Stell dich aufrecht hin, die Füße zusammen.',
    description_2:
      'Bring die Füße mit einem Sprung oder Schritt weit auseinander und sink in die Hocke, Knie und Zehen zeigen nach außen.',
    description_3:
      'Leg die Hände an die Innenseiten der Oberschenkel und drück die Knie sanft auf wie ein Tor.',
    description_4:
      'Komm mit einem Sprung oder Schritt zurück in den Stand und wiederhole das, bis das Set beendet ist.',
  },
  lunge_twist: {
    description_1: 'Stell dich aufrecht und hüftbreit hin, die Hände zusammen vor der Brust.',
    description_2:
      'Mach mit dem rechten Fuß einen großen Schritt nach vorn und beuge beide Knie im 90-Grad-Winkel.',
    description_3:
      'Dreh den Oberkörper nach rechts und zurück in die Mitte. Das vordere Knie bleibt über dem Fuß.',
    description_4:
      'Drück dich zurück in den Stand, mach das Gleiche links und wechsle weiter ab, bis das Set beendet ist.',
  },
  biceps_stretch: {
    description_1: 'Stell dich aufrecht hin und verschränke die Finger hinter dem Rücken.',
    description_2: 'Streck die Arme und zieh die Schultern nach hinten und nach unten.',
    description_3:
      'Heb die Hände vom Körper weg, bis du eine Dehnung in den Oberarmen spürst. Lehn dich nicht nach vorn.',
    description_4: 'Halte die Position für 20 Sekunden, atme ruhig, senke dann die Arme und lass los.',
  },
  glutes_stretch: {
    description_1: 'Leg dich auf den Rücken, die Knie gebeugt und die Füße flach auf dem Boden.',
    description_2: 'Leg den rechten Knöchel auf den linken Oberschenkel, nah am Knie.',
    description_3:
      'Fass die Rückseite des linken Oberschenkels mit beiden Händen, zieh ihn sanft zu dir, bis du eine Dehnung in der rechten Gesäßhälfte spürst, und halte die Position für 20 Sekunden.',
    description_4: 'Stell die Füße wieder ab und mach das Gleiche auf der anderen Seite.',
  },
  bent_over: {
    description_1: 'Stell dich breiter als schulterbreit hin und streck die Arme zur Seite.',
    description_2:
      'Beuge die Knie leicht, schieb die Hüfte nach hinten und lehn dich mit geradem Rücken nach vorn.',
    description_3:
      'Dreh den Oberkörper und führe die rechte Hand zum linken Fuß, während der linke Arm nach oben zeigt.',
    description_4: 'Dreh dich zur anderen Seite und wechsle weiter ab, bis das Set beendet ist.',
  },
  hip_circles: {
    description_1: 'Stell dich schulterbreit hin, die Hände an der Hüfte.',
    description_2: 'Kreise die Hüfte groß und langsam nach rechts.',
    description_3: 'Die Füße bleiben flach auf dem Boden, und der Kopf bleibt so ruhig wie möglich.',
    description_4: 'Wechsle nach der Hälfte des Sets die Richtung.',
  },
  kick_crunch: {
    description_1: 'Stell dich aufrecht und hüftbreit hin, die Hände vor der Brust.',
    description_2:
      'Spann den Bauch an und kick mit dem rechten Bein nach vorn, nur so hoch, wie du es mit geradem Rücken kannst.',
    description_3: 'Führe gleichzeitig die linke Hand zum rechten Fuß.',
    description_4:
      'Senke das Bein kontrolliert, wechsle die Seite und mach abwechselnd weiter, bis das Set beendet ist.',
  },
  side_lunges: sideLunges,
  leg_raises: {
    description_1: 'Leg dich mit gestreckten Beinen auf den Rücken und leg die Hände unter die Hüfte.',
    description_2:
      'Drück den unteren Rücken in den Boden und heb beide Beine, bis die Füße zur Decke zeigen.',
    description_3: 'Senke die Beine langsam und stopp, bevor sich der untere Rücken vom Boden löst.',
    description_4: 'Wiederhole das, bis das Set beendet ist. Wenn es zu schwer ist, beuge die Knie.',
  },
  plie_squat_calf_raise: calfRaises,
  calf_raises: calfRaises,
  wide_leg_open_toe_squats: {
    description_1: 'Stell dich deutlich breiter als schulterbreit hin und dreh die Zehen nach außen.',
    description_2:
      'Senke die Hüfte gerade nach unten, bis deine Oberschenkel fast parallel zum Boden sind. Die Knie zeigen in Richtung deiner Zehen.',
    description_3: 'Drück dich mit den Fersen hoch und spann das Gesäß an.',
    description_4: 'Wiederhole diese Bewegung, bis das Set beendet ist.',
  },
  jumping_jacks: {
    description_1: 'Stell dich aufrecht hin, die Füße zusammen und die Arme neben dem Körper.',
    description_2: 'Mach einen Schritt nach rechts und heb beide Arme über den Kopf.',
    description_3: 'Komm mit einem Schritt zurück in die Mitte und senke die Arme.',
    description_4:
      'Mach das Gleiche nach links und wechsle ohne Springen weiter ab, bis das Set beendet ist.',
  },
  single_glutes_stretch: {
    description_1: 'Leg dich mit gestreckten Beinen auf den Rücken.',
    description_2: 'Beuge das rechte Knie und halte es mit beiden Händen.',
    description_3:
      'Zieh es sanft Richtung linke Schulter, bis du eine Dehnung in der rechten Gesäßhälfte spürst. Halte die Position für 20 Sekunden.',
    description_4: 'Lass langsam los und mach das Gleiche mit dem linken Bein.',
  },
  squats: {
    description_1: 'Stell dich schulterbreit hin und dreh die Zehen leicht nach außen.',
    description_2:
      'Schieb die Hüfte nach hinten und beuge die Knie, als würdest du dich auf einen Stuhl setzen.',
    description_3:
      'Gehe nach unten, bis deine Oberschenkel fast parallel zum Boden sind, oder so weit, wie es angenehm ist. Die Fersen bleiben am Boden, und der Rücken bleibt gerade.',
    description_4: 'Drück dich mit den Fersen hoch und wiederhole das, bis das Set beendet ist.',
  },
  russian_twists: {
    description_1:
      'Setz dich mit gebeugten Knien auf den Boden, die Fersen am Boden und die Hände zusammen vor dir.',
    description_2: 'Lehn dich mit geradem Rücken etwas zurück, bis du spürst, wie der Bauch arbeitet.',
    description_3: 'Dreh den Oberkörper nach rechts und dann nach links.',
    description_4:
      'Dreh dich weiter von einer Seite zur anderen, bis das Set beendet ist. Schwerer wird es, wenn du die Füße hebst.',
  },
  tricep_dips: {
    description_1:
      'Setz dich auf die Kante eines stabilen Stuhls oder einer Bank und halte dich neben der Hüfte an der Kante fest.',
    description_2: 'Schieb die Hüfte nach vorn vom Sitz, die Knie gebeugt und die Füße flach auf dem Boden.',
    description_3:
      'Beuge die Ellbogen und senke die Hüfte nah am Sitz. Stopp, wenn die Ellbogen im 90-Grad-Winkel sind, oder früher, wenn es in den Schultern spannt.',
    description_4: 'Drück dich wieder hoch und wiederhole das, bis das Set beendet ist.',
  },
  alternating_side_lunge: sideLunges,
  knee_push_ups: {
    description_1: 'Knie dich auf den Boden und setz die Hände vor dir auf, etwas breiter als die Schultern.',
    description_2:
      'Wandere mit den Händen nach vorn, bis dein Körper vom Kopf bis zu den Knien eine gerade Linie bildet.',
    description_3: 'Spann den Bauch an, beuge die Ellbogen und senke die Brust Richtung Boden.',
    description_4: 'Drück dich wieder hoch und wiederhole das, bis das Set beendet ist.',
  },
  sit_ups: {
    description_1:
      'Leg dich auf den Rücken, die Knie gebeugt, die Füße flach auf dem Boden und die Arme vor der Brust gekreuzt.',
    description_2: 'Atme aus, spann den Bauch an und roll dich hoch, bis du sitzt.',
    description_3: 'Atme ein und roll dich langsam wieder ab.',
    description_4: 'Wiederhole diese Bewegung, bis das Set beendet ist.',
  },
  sit_up: {
    description_1: 'Leg dich auf den Rücken, beuge die Knie und stell die Füße flach auf.',
    description_2: 'Streck die Arme nach vorn und setz dich ohne Schwung auf.',
    description_3: 'Senke den Rücken Stück für Stück auf den Boden, von der Hüfte bis zu den Schultern.',
    description_4: 'Halte einen gleichmäßigen Rhythmus, bis das Set beendet ist.',
  },
  back_extensions: {
    description_1: 'Leg dich auf den Bauch, die Beine gestreckt und die Fingerspitzen neben den Ohren.',
    description_2:
      'Spann das Gesäß an und heb die Brust ein wenig vom Boden. Schau nach unten, damit der Nacken lang bleibt.',
    description_3: 'Halte die Position für eine Sekunde und senke die Brust langsam.',
    description_4: 'Wiederhole diese Bewegung, bis das Set beendet ist.',
  },
  bicycle_crunches: {
    description_1:
      'Leg dich auf den Rücken, die Fingerspitzen hinter den Ohren, und heb die Füße, die Knie gebeugt über der Hüfte.',
    description_2:
      'Heb die Schultern vom Boden, führe den linken Ellbogen zum rechten Knie und streck das linke Bein aus.',
    description_3: 'Wechsle fließend die Seite, als würdest du Fahrrad fahren.',
    description_4: 'Lass den unteren Rücken am Boden und mach weiter, bis das Set beendet ist.',
  },
  frog_crunches: {
    description_1:
      'Leg dich auf den Rücken, die Fußsohlen aneinander, die Knie nach außen und die Fingerspitzen hinter den Ohren.',
    description_2: 'Heb die Füße ein wenig vom Boden.',
    description_3: 'Atme aus und zieh Knie und Schultern aufeinander zu.',
    description_4:
      'Senke beides langsam, ohne die Füße abzusetzen, und wiederhole das, bis das Set beendet ist.',
  },
  side_to_side_squats: {
    description_1: 'Stell dich aufrecht hin, die Füße zusammen.',
    description_2: 'Mach einen Schritt nach rechts und gehe in die Kniebeuge, das Gewicht auf beiden Füßen.',
    description_3: 'Steh auf und stell die Füße wieder zusammen.',
    description_4: 'Mach die nächste Kniebeuge nach links und wechsle weiter ab, bis das Set beendet ist.',
  },
  up_down_plank: {
    description_1: 'Gehe in die hohe Planke auf Händen und Zehen, die Füße etwas breiter als die Hüfte.',
    description_2: 'Senk dich auf den rechten Unterarm und dann auf den linken.',
    description_3: 'Setz die rechte Hand wieder auf, dann die linke, und drück dich hoch.',
    description_4:
      'Beginne beim nächsten Mal mit dem linken Arm und wechsle weiter ab, bis das Set beendet ist. Halte die Hüfte so ruhig wie möglich.',
  },
  in_and_out_jacks: {
    description_1: 'Stell die Füße zusammen, die Knie leicht gebeugt und die Hände vor der Brust.',
    description_2: 'Spring mit den Füßen auseinander und lande weich in einer flachen Kniebeuge.',
    description_3: 'Spring mit den Füßen wieder zusammen und bleib tief.',
    description_4:
      'Mach weiter, bis das Set beendet ist. Wenn du nicht springen möchtest, mach Schritte nach außen und innen.',
  },
  alternating_superman: {
    description_1: 'Leg dich auf den Bauch, die Beine gestreckt und die Arme nach vorn ausgestreckt.',
    description_2:
      'Heb den rechten Arm und das linke Bein ein wenig vom Boden. Schau nach unten, damit der Nacken lang bleibt.',
    description_3: 'Halte die Position für eine Sekunde und senke beides langsam.',
    description_4:
      'Heb als Nächstes den linken Arm und das rechte Bein und wechsle weiter ab, bis das Set beendet ist.',
  },
  dumbbell_reverse_lunge: {
    description_1: 'Stell dich aufrecht hin, in jeder Hand eine Kurzhantel, die Arme neben dem Körper.',
    description_2:
      'Mach mit dem rechten Fuß einen großen Schritt nach hinten und senke die Hüfte, bis beide Knie im 90-Grad-Winkel gebeugt sind.',
    description_3: 'Drück dich mit der vorderen Ferse hoch in den Stand.',
    description_4: 'Wechsle das Bein und mach abwechselnd weiter, bis das Set beendet ist.',
  },
  dead_bug: {
    description_1:
      'Leg dich auf den Rücken, die Arme zeigen zur Decke und die Knie sind über der Hüfte gebeugt.',
    description_2:
      'Drück den unteren Rücken in den Boden. Senke langsam den rechten Arm hinter den Kopf und streck das linke Bein knapp über dem Boden aus.',
    description_3:
      'Komm zurück in die Ausgangsposition und mach das Gleiche mit dem linken Arm und dem rechten Bein.',
    description_4: 'Wechsle weiter ab, den unteren Rücken am Boden, bis das Set beendet ist.',
  },
  superman_twist: {
    description_1: 'Leg dich auf den Bauch, die Beine gestreckt und die Fingerspitzen neben den Ohren.',
    description_2: 'Heb die Brust ein wenig vom Boden und dreh den Oberkörper sanft nach rechts.',
    description_3: 'Dreh dich zurück in die Mitte und senke die Brust langsam.',
    description_4: 'Dreh dich als Nächstes nach links und wechsle weiter ab, bis das Set beendet ist.',
  },
  plank_bird: {
    description_1:
      'Gehe in die hohe Planke auf Händen und Zehen, die Hände unter den Schultern und die Füße etwas breiter als die Hüfte.',
    description_2: 'Streck den rechten Arm nach vorn und heb das linke Bein auf Höhe der Hüfte.',
    description_3:
      'Halte die Position für eine Sekunde, ohne zur Seite zu kippen, und setz Hand und Fuß wieder ab.',
    description_4:
      'Wechsle zum linken Arm und rechten Bein und mach abwechselnd weiter, bis das Set beendet ist.',
  },
  asymmetrical_push_up: {
    description_1:
      'Gehe in die hohe Planke auf Händen und Zehen und setz die rechte Hand etwas weiter nach vorn.',
    description_2:
      'Beuge die Ellbogen und senke die Brust Richtung Boden, den Körper in einer geraden Linie.',
    description_3: 'Drück dich wieder hoch, ohne die Hüfte zu verdrehen.',
    description_4:
      'Wiederhole das, bis das Set beendet ist, und setz nach der Hälfte stattdessen die linke Hand nach vorn.',
  },
  single_leg_glute_bridge_on_ball: {
    description_1:
      'Leg dich auf den Rücken, die Arme neben dem Körper, und stell den rechten Fuß mit gebeugtem Knie auf einen Gymnastikball.',
    description_2: 'Heb das linke Bein und halte es in der Luft.',
    description_3:
      'Drück den rechten Fuß in den Ball und heb die Hüfte, bis dein Körper von den Schultern bis zum Knie eine gerade Linie bildet. Halte die Position für eine Sekunde.',
    description_4:
      'Senke die Hüfte langsam und wiederhole das, bis das Set beendet ist. Wechsle nach der Hälfte das Bein.',
  },
  single_leg_strech: {
    description_1: 'Leg dich auf den Rücken, zieh beide Knie zur Brust und heb Kopf und Schultern.',
    description_2:
      'Halte das rechte Schienbein mit beiden Händen und streck das linke Bein über dem Boden aus.',
    description_3: 'Wechsle das Bein in einer fließenden Bewegung.',
    description_4: 'Wechsle weiter ab, den unteren Rücken am Boden, bis das Set beendet ist.',
  },
  neck_rolls: {
    description_1: 'Stell dich aufrecht hin, lass die Schultern locker und das Kinn zur Brust sinken.',
    description_2: 'Roll den Kopf langsam nach rechts, bis das Ohr über der Schulter ist.',
    description_3: 'Roll ihn zurück durch die Mitte und nach links. Leg den Kopf nicht in den Nacken.',
    description_4:
      'Roll sanft weiter von einer Seite zur anderen, bis das Set beendet ist. Hör auf, wenn dir schwindelig wird.',
  },
  ankle_circles: {
    description_1:
      'Stell dich aufrecht auf das linke Bein und halte dich irgendwo fest, wenn du Hilfe beim Gleichgewicht brauchst.',
    description_2: 'Heb den rechten Fuß vom Boden und zeichne mit den Zehen langsame Kreise.',
    description_3: 'Kreise in beide Richtungen.',
    description_4: 'Wechsle nach der Hälfte den Fuß und mach weiter, bis das Set beendet ist.',
  },
  flutter_kick_squats: {
    description_1: 'Stell dich schulterbreit hin, die Hände vor der Brust.',
    description_2:
      'Schieb die Hüfte nach hinten und gehe in die Kniebeuge, bis deine Oberschenkel fast parallel zum Boden sind.',
    description_3: 'Steh auf und kick abwechselnd ein paar Mal klein und schnell nach vorn.',
    description_4: 'Gehe in die nächste Kniebeuge und wiederhole das, bis das Set beendet ist.',
  },
  single_leg_stretch: {
    description_1: 'Leg dich auf den Rücken, streck beide Beine zur Decke und heb Kopf und Schultern.',
    description_2:
      'Halte die Rückseite des rechten Beins mit beiden Händen und senke das linke Bein Richtung Boden.',
    description_3:
      'Wechsle die Beine wie eine Schere. Beuge die Knie ein wenig, wenn es in den Oberschenkeln spannt.',
    description_4: 'Wechsle weiter ab, den unteren Rücken am Boden, bis das Set beendet ist.',
  },
  hamstring_stretch: {
    description_1:
      'Stell dich aufrecht hin und setz die rechte Ferse vor dir auf, die Zehen zeigen nach oben.',
    description_2: 'Beuge das linke Knie ein wenig und leg beide Hände auf den linken Oberschenkel.',
    description_3:
      'Schieb die Hüfte nach hinten und lehn dich mit geradem Rücken nach vorn, bis du eine Dehnung hinten im rechten Oberschenkel spürst.',
    description_4: 'Halte die Position für 20 Sekunden, ohne zu wippen.',
    description_5: 'Komm langsam hoch und mach das Gleiche mit dem linken Bein.',
  },
  cat_back_stretch: {
    description_1: 'Gehe auf alle viere, die Hände unter den Schultern und die Knie unter der Hüfte.',
    description_2: 'Atme aus, zieh das Kinn ein und mach den Rücken rund zur Decke, wie eine Katze.',
    description_3: 'Halte die Position für ein paar Sekunden.',
    description_4: 'Atme ein, heb den Kopf ein wenig und lass den Rücken sanft Richtung Boden sinken.',
    description_5: 'Beweg dich langsam von einer Position in die andere, bis das Set beendet ist.',
  },
  burpees: {
    description_1: 'Stell dich aufrecht und schulterbreit hin.',
    description_2: 'Gehe in die Hocke und setz die Hände vor den Füßen auf den Boden.',
    description_3:
      'Bring die Füße mit einem Sprung oder Schritt für Schritt nach hinten, bis dein Körper wie bei einem Liegestütz eine gerade Linie bildet.',
    description_4: 'Bring die Füße genauso wieder nach vorn zu den Händen.',
    description_5:
      'Spring hoch, lande weich mit gebeugten Knien und wiederhole das, bis das Set beendet ist.',
  },
  jump_squat: {
    description_1: 'Stell dich schulterbreit hin.',
    description_2:
      'Schieb die Hüfte nach hinten und gehe in die Kniebeuge, bis deine Oberschenkel fast parallel zum Boden sind.',
    description_3: 'Schwing die Arme und spring gerade nach oben.',
    description_4: 'Lande weich, mit gebeugten Knien, die in Richtung deiner Zehen zeigen.',
    description_5: 'Gehe direkt in die nächste Kniebeuge und wiederhole das, bis das Set beendet ist.',
  },
  hindu_push_up: {
    description_1:
      'Setz Hände und Füße auf den Boden und schieb die Hüfte nach oben, sodass dein Körper ein umgedrehtes V bildet.',
    description_2: 'Beuge die Ellbogen und senke die Brust zwischen den Händen bis knapp über den Boden.',
    description_3:
      'Schieb dich nach vorn und oben, bis die Arme gestreckt sind, die Brust hoch und die Hüfte tief ist.',
    description_4: 'Schieb die Hüfte wieder nach oben in die Ausgangsposition.',
    description_5: 'Wiederhole das in einer fließenden Bewegung, bis das Set beendet ist.',
  },
  incline_dumbbell_row: {
    description_1:
      'Stell eine Schrägbank auf etwa 45 Grad ein und leg dich mit dem Bauch darauf, die Füße am Boden.',
    description_2: 'Nimm in jede Hand eine Kurzhantel und lass die Arme gerade hängen.',
    description_3: 'Zieh die Kurzhanteln zu den Rippen und drück die Schulterblätter zusammen.',
    description_4: 'Senke sie langsam, bis die Arme gestreckt sind.',
    description_5: 'Wiederhole diese Bewegung, bis das Set beendet ist.',
  },
  '180_Jump_squat': {
    ...jumpSquatWithTurn,
    description_5:
      'Dreh dich beim nächsten Sprung wieder zurück und wiederhole das, bis das Set beendet ist.',
  },
  '\u200B180_Jump_squat': {
    ...jumpSquatWithTurn,
    description_5:
      'Gehe in die nächste Kniebeuge, spring zurück in die andere Richtung und mach weiter, bis das Set beendet ist.',
  },
};
