const uphillRun = 'Corre cuesta arriba durante {{running_duration}}.';

const veryFastWalk =
  'Camina tan rápido como puedas sin llegar a correr. Dobla los brazos, deja que se balanceen y da pasos cortos y rápidos. Respirarás con fuerza y solo podrás decir unas pocas palabras seguidas. Si te da flato, baja el ritmo y suelta todo el aire hasta que se te pase. Mantente en la zona 4 de frecuencia cardíaca.';

const sideLunges = {
  description_1: 'Ponte de pie con la espalda recta, los pies juntos y las manos delante del pecho.',
  description_2:
    'Da un paso grande hacia la derecha, lleva la cadera hacia atrás y dobla la rodilla derecha. La pierna izquierda sigue recta y los dos pies, bien apoyados en el suelo.',
  description_3: 'Empuja con el pie derecho para volver al centro.',
  description_4: 'Haz lo mismo hacia la izquierda y sigue alternando hasta completar la serie.',
};

const calfRaises = {
  description_1:
    'Ponte de pie con los pies muy separados y las puntas hacia fuera. Para la versión fácil, separa los pies a la anchura de la cadera y sáltate el siguiente paso.',
  description_2:
    'Dobla las rodillas en la dirección de las puntas de los pies y baja la cadera con la espalda recta.',
  description_3: 'Levanta los talones del suelo, aguanta un segundo y bájalos despacio.',
  description_4: 'Sigue subiendo y bajando los talones hasta completar la serie.',
};

const jumpSquatWithTurn = {
  description_1:
    'Ponte de pie con los pies a la anchura de los hombros y comprueba que tienes espacio a tu alrededor.',
  description_2:
    'Lleva la cadera hacia atrás y baja en sentadilla hasta que los muslos queden casi paralelos al suelo.',
  description_3: 'Salta y gira 180° en el aire, de modo que caigas mirando hacia el lado contrario.',
  description_4: 'Cae con suavidad, con las rodillas dobladas y en la dirección de las puntas de los pies.',
};

export const exerciseDescriptions = {
  // Runs, walks and rests, with the figures of the workout.
  fartlek_hard_uphill:
    'Corre cuesta arriba a ritmo moderado (FC-4) durante {{fartlek_exercise_duration_one}}.',
  fartlek_hard_uphill_two:
    'Corre cuesta arriba tan rápido como puedas durante {{fartlek_exercise_duration_two}}.',
  mixed_long_sprint:
    'Haz {{reps}} x {{sprint_distance}} de sprint. Descansa {{rest_duration}} después de cada sprint.',
  fartlek_rest_duration_one:
    'Corre despacio o camina durante {{fartlek_rest_duration_one}} para recuperarte.',
  fartlek_rest_duration_two:
    'Corre despacio o camina durante {{fartlek_rest_duration_two}} para recuperarte.',
  fartlek_uphill:
    'Corre cuesta arriba durante {{fartlek_exercise_duration_one}} (FC-4) y baja al trote para recuperarte. Corre cuesta arriba tan rápido como puedas durante {{fartlek_exercise_duration_two}} y baja caminando. Repítelo {{reps}} veces.',
  fartlek_mixed_1:
    'Corre rápido durante {{fartlek_exercise_duration_one}} (FC-5) y luego despacio durante {{fartlek_rest_duration_one}}. Corre a ritmo medio-fuerte durante {{fartlek_exercise_duration_two}} (FC-4/5) y luego despacio durante {{fartlek_rest_duration_two}}. Corre a velocidad moderada durante {{fartlek_exercise_duration_three}} (FC-4) y luego despacio durante {{fartlek_rest_duration_three}}. Corre a ritmo medio-fuerte durante {{fartlek_exercise_duration_four}} (FC-4/5) y luego despacio durante {{fartlek_rest_duration_four}}, y termina con una carrera rápida de {{fartlek_exercise_duration_five}}.',
  fartlek_hard_pace_one: 'Empieza con una carrera rápida de {{fartlek_exercise_duration_one}} (FC-5).',
  fartlek_hard_pace_five: 'Termina con una carrera rápida de {{fartlek_exercise_duration_five}} (FC-5).',
  fartlek_moderate_pace: 'Corre a velocidad moderada durante {{fartlek_exercise_duration_three}} (FC-4).',
  fartlek_mixed:
    'Corre a ritmo medio-fuerte durante {{fartlek_exercise_duration_one}} (FC-4/5) y luego despacio durante {{fartlek_rest_duration_three}}. Corre rápido durante {{fartlek_exercise_duration_two}} (FC-5) y luego corre despacio o camina durante {{fartlek_rest_duration_four}}. Repítelo {{reps}} veces.',
  fartlek_moderate_to_hard_pace_two:
    'Corre a ritmo medio-fuerte durante {{fartlek_exercise_duration_two}} (FC-4/5).',
  fartlek_moderate_to_hard_pace_four:
    'Corre a ritmo medio-fuerte durante {{fartlek_exercise_duration_four}} (FC-4/5).',
  fartlek_hard_pace: 'Corre rápido durante {{fartlek_exercise_duration_one}} (FC-5).',
  fartlek_exercise_duration_one:
    'Corre a ritmo medio-fuerte durante {{fartlek_exercise_duration_one}} (FC-4/5).',
  fartlek_exercise_duration_two: 'Corre a ritmo fuerte durante {{fartlek_exercise_duration_two}} (FC-5).',
  uphill_or_sprint:
    'Corre cuesta arriba {{reps}} x {{exercise_duration}} (FC-{{hr_zone}}) y baja caminando después de cada carrera. Si no tienes una cuesta cerca, haz {{reps}} x {{sprint_duration}} de sprint en llano y descansa {{rest_duration}} después de cada sprint.',
  sprints_1:
    'Haz un sprint (FC-{{hr_zone}}) de {{sprint_distance}} y descansa {{rest_duration}}. Repítelo {{reps}} veces.',
  speed_mixed_1:
    'Corre rápido durante {{exercise_duration}} (FC-{{hr_zone}}) y descansa {{rest_duration}}. Después, haz sprints de {{sprint_distance}} m, {{reps}} en total, y descansa {{rest_duration}} después de cada sprint.',
  speed_fast:
    'Corre rápido durante {{exercise_duration}} y luego corre despacio o camina durante {{exercise_duration}}. Repítelo {{reps}} veces. No empieces a tu velocidad máxima e intenta correr siempre al mismo ritmo.',
  fartlek:
    'Corre rápido durante {{fartlek_exercise_duration_one}} y luego despacio durante {{fartlek_rest_duration_one}}. Corre rápido durante {{fartlek_exercise_duration_two}} y luego despacio durante {{fartlek_rest_duration_two}}. Repítelo {{reps}} veces.',
  fartlek_increase:
    'Corre a ritmo medio durante {{fartlek_exercise_duration_one}} (FC-4) y descansa {{rest_duration}}. Corre un poco más rápido durante {{fartlek_exercise_duration_two}} seg (FC-4/5) y descansa {{rest_duration}}. Corre tan rápido como puedas durante {{fartlek_exercise_duration_three}} seg (FC-5) y descansa {{rest_duration}}. Repítelo {{reps}} veces.',
  speed_mixed:
    'Corre a velocidad media (FC-{{hr_zone}}) durante {{exercise_duration}} y descansa {{rest_duration}}. Después, haz {{reps}} x {{sprint_duration}} de sprint y descansa {{rest_duration}} después de cada sprint.',
  speed_strength_stairs:
    'Sube corriendo {{exercise_duration}} escalones y baja caminando para recuperarte. Repítelo {{reps}} veces.',
  speed_strength: 'Haz 10 flexiones, un sprint de {{sprint_distance}} y 10 zancadas con cada pierna.',
  speed:
    'Corre rápido {{reps}} x {{sprint_distance}} y vuelve caminando después de cada carrera para recuperarte. Intenta correr siempre al mismo ritmo.',
  uphill_down: 'Camina cuesta abajo durante {{rest_duration}} para recuperarte.',
  mixed_long_interval:
    'Corre durante {{exercise_duration}} (FC-{{hr_zone}}) y descansa {{rest_duration}}. Haz {{sprint_reps}} x {{sprint_distance}} de sprint y camina hasta recuperar el aliento después de cada sprint. Repítelo {{reps}} veces.',
  long_run:
    'Corre despacio (FC-{{hr_zone}}) durante {{totalDuration}}. Baja el ritmo o descansa {{rest_duration}} siempre que lo necesites.',
  sprints_duration: 'Haz un sprint a tu velocidad máxima durante {{exercise_duration}}.',
  sprints_distance: 'Haz un sprint de {{sprint_distance}} a tu velocidad máxima.',
  running_intervals:
    'Corre a un ritmo rápido y constante durante {{exercise_duration}} y descansa {{rest_duration}}. Repítelo {{reps}} veces.',
  slow_running_no_rest:
    'Corre despacio (FC-{{hr_zone}}) durante {{exercise_duration}}. Si tu frecuencia cardíaca sube por encima de esta zona, baja el ritmo hasta que descienda y sigue como estaba previsto.',
  slow_running:
    'Corre despacio (FC-{{hr_zone}}). Si tu frecuencia cardíaca sube por encima de la zona {{hr_zone}}, camina rápido un par de minutos y sigue como estaba previsto.',
  sprint_intervals:
    'Haz {{reps}} x {{sprint_distance}} metros de sprint y descansa {{rest_duration}} después de cada uno.',
  walk_run:
    'Camina rápido o corre despacio (FC-{{hr_zone}}) durante {{exercise_duration}} y descansa {{rest_duration}}. Repítelo {{reps}} veces.',
  rest: 'Camina despacio durante {{rest_duration}} min para recuperarte.',
  fast_walking: 'Camina rápido (FC-{{hr_zone}}) a {{walking_pace}} pasos / minuto.',
  running:
    'Corre a velocidad media (FC-4) durante {{exercise_duration}} y descansa {{rest_duration}}. Repítelo {{reps}} veces.',
  sprints:
    'Corre {{sprint_distance}} tan rápido como puedas (FC-{{hr_zone}}) y descansa {{rest_duration}}. Repítelo {{reps}} veces.',
  medium_to_hard_run: 'Corre a ritmo medio-rápido durante {{running_duration}}.',
  up_hill_running: uphillRun,
  very_slow_running:
    'Corre muy despacio durante {{exercise_duration}}. Deberías poder hablar con frases completas.',
  first_long_run:
    'Corre despacio durante {{exercise_duration}}. Siempre que te canses, camina rápido 1 min y sigue corriendo.',
  first_long_run_no_rest:
    'Corre despacio durante {{exercise_duration}}, a un ritmo que puedas mantener sin parar.',
  first_long_run_distance: 'Corre {{distance}} despacio.',
  walk_run_no_rest:
    'Camina rápido o corre despacio durante {{exercise_duration}}, a un ritmo cómodo hasta el final.',
  sprint: 'Corre tan rápido como puedas durante {{exercise_duration}}.',
  up_hill: uphillRun,

  // Short instructions without such figures.
  rest_back: 'Vuelve al trote o caminando para recuperarte.',
  fartlek_rest: 'Corre despacio o camina para recuperarte.',
  speed_fast_two: 'Corre despacio (FC-2) o, si lo prefieres, camina.',
  fartlek_increase_moderate_to_hard_pace:
    'Acelera un poco, hasta ir algo por encima de un ritmo medio (FC-4/5).',
  fartlek_increase_max_pace: 'Corre tan rápido como puedas (FC-5).',
  walk_rest: 'Vuelve caminando para recuperarte.',
  uphill: 'Corre cuesta arriba o aumenta la inclinación de la cinta de correr.',
  stairs: 'Sube corriendo un tramo de escaleras o, si no tienes ninguna cerca, corre rápido.',
  climb_stairs:
    'Sube al menos 20 escalones corriendo o caminando, baja caminando y repítelo hasta que se acabe el tiempo.',
  walking: 'Camina a un ritmo de unos 100 pasos por minuto, o 4,3 km/h.',
  slow_running_2: 'Corre a un ritmo en el que puedas mantener una conversación, o camina rápido.',
  speed_and_strength: 'Camina despacio para descansar.',
  cooldown_walking: 'Camina despacio hasta que se calmen tu respiración y tu frecuencia cardíaca.',

  // Workouts with fixed figures.
  strength_10_min:
    '15 sentadillas, 10 flexiones, 10 zancadas con cada pierna y 30 seg de plancha. Haz el circuito 3 veces.',
  strength_10_min_2:
    '20 elevaciones de talones, 15 puentes de glúteos, 15 encogimientos abdominales y 20 seg de plancha lateral por cada lado. Haz el circuito 3 veces.',
  strength_10_min_3:
    '30 seg de elevación de rodillas, 10 zancadas laterales con cada pierna, 12 extensiones de espalda y 30 seg de plancha. Haz el circuito 3 veces.',
  strength_15_min:
    '15 sentadillas, 10 fondos de tríceps, 15 puentes de glúteos, 10 elevaciones de piernas y 30 seg de plancha. Haz el circuito 4 veces.',
  strength_20_min:
    '20 sentadillas, 10 flexiones, 12 zancadas con cada pierna, 15 extensiones de espalda y 40 seg de plancha. Haz el circuito 4 veces.',
  strength_20_min_2:
    '15 sentadillas con piernas abiertas, 12 abducciones de cadera por cada lado, 10 flexiones con rodillas apoyadas, 15 puentes de glúteos y 30 seg de plancha lateral por cada lado. Haz el circuito 4 veces.',
  strength_30_min:
    '15 sentadillas, 10 flexiones, 10 zancadas con cada pierna, 15 encogimientos abdominales y 30 seg de plancha. Repite el circuito durante 30 min y descansa 1 min después de cada vuelta.',
  strength_30_min_2:
    '10 sentadillas con salto, 10 fondos de tríceps, 10 zancadas laterales con cada pierna, 20 encogimientos en bicicleta y 30 seg de plancha lateral por cada lado. Repite el circuito durante 30 min y descansa 1 min después de cada vuelta.',
  strength_30_min_3:
    '20 elevaciones de talones, 15 puentes de glúteos, 20 escaladores, 12 superman y 40 seg de plancha. Repite el circuito durante 30 min y descansa 1 min después de cada vuelta.',
  strength_30_min_4:
    '40 seg de elevación de rodillas, 15 sentadillas con piernas abiertas, 10 flexiones con rodillas apoyadas y 10 elevaciones de piernas. Repite el circuito durante 30 min y descansa 1 min después de cada vuelta.',
  strength_30_min_5:
    '8 burpees, 10 zancadas hacia atrás con cada pierna, 12 extensiones de espalda, 15 encogimientos abdominales y 30 seg de plancha. Repite el circuito durante 30 min y descansa 1 min después de cada vuelta.',
  core: '15 encogimientos abdominales, 10 elevaciones de piernas, 12 superman, 30 seg de plancha lateral por cada lado y 30 seg de plancha. Repite el circuito durante 25 min y descansa 1 min después de cada vuelta.',
  fast_walking_2: 'Camina rápido o corre despacio (FC-3) durante 4 min y descansa 1 min. Repítelo 4 veces.',
  '20_min_interval_run': 'Corre 30 seg y descansa 1:30 min. Repítelo 8 veces.',
  '25_min_interval_run':
    'Corre 3 min (FC-4) y descansa 2 min. Después, corre rápido 10 x 100 m y vuelve caminando después de cada carrera.',
  fartlek_run: 'Corre rápido 1 min, descansa 2 min, corre rápido 2 min y descansa 1 min. Repítelo 5 veces.',
  fartlek_run_2:
    'Corre rápido 3 min, descansa 2 min, corre rápido 2 min, descansa 2 min, corre rápido 1 min y descansa 2 min. Repítelo 3 veces.',
  running_2: 'Corre 1 min (FC-4) y descansa 1 min. Repítelo 8 veces.',
  speed_and_strength_2: 'Corre cuesta arriba 30 seg y baja caminando. Repítelo durante 20 min.',

  // How a pace should feel.
  slow_walking_desc:
    'Camina con calma, como si tuvieras todo el tiempo del mundo. Respiras tranquilamente y puedes charlar con frases completas. Mantente en la zona 2 de frecuencia cardíaca.',
  fast_walking_hr_3: veryFastWalk,
  very_fast_walking: veryFastWalk,
  rest_very_fast_walking:
    'Camina despacio o quédate de pie hasta que tu frecuencia cardíaca y tu respiración vuelvan a la normalidad. Solo entonces empieza la siguiente caminata muy rápida.',
  very_slow_run_hr_3:
    'Corre tan despacio que apenas vayas más rápido que caminando, con pasos cortos y ligeros. Deberías poder hablar con frases completas. Si te quedas sin aliento, camina hasta que te encuentres mejor y vuelve a correr. Mantente en la zona 3 de frecuencia cardíaca.',
  medium_speed_walking_desc:
    'Camina a buen paso, como si llegaras un poco tarde. Respiras más hondo de lo normal, pero todavía puedes mantener una conversación. Mantente en la zona 3 de frecuencia cardíaca.',
  sp_uphill_run:
    'Inclínate un poco hacia la cuesta desde los tobillos, mira al frente y da pasos cortos y rápidos. Ayúdate con los brazos para subir. Guíate por el esfuerzo y no por la velocidad, porque en una cuesta siempre se va más despacio. Busca un esfuerzo de 9 sobre 10, o un esfuerzo percibido (RPE) de 8-9.',
  sp_rest:
    'Camina despacio hasta que se calme tu respiración y tengas ganas de seguir. No te pares del todo si puedes evitarlo, porque detenerte de golpe después de una carrera intensa puede marearte.',
  sp_fast_walking:
    'Camina como si fueras a perder el tren, con los brazos doblados y pasos cortos y rápidos. Todavía puedes hablar, pero solo con frases cortas. Busca un esfuerzo de 5 sobre 10, o un esfuerzo percibido (RPE) de 4-5.',
  sp_slow_walking:
    'Da un paseo tranquilo, con los hombros sueltos y los brazos balanceándose libremente. Debería resultarte tan fácil que podrías seguir durante horas. Busca un esfuerzo de 2 sobre 10, o un esfuerzo percibido (RPE) de 1-2.',
  sp_moderate_walking:
    'Camina con la espalda recta y paso firme y constante. Entras en calor y respiras un poco más hondo, pero puedes hablar sin problema. Busca un esfuerzo de 3 sobre 10, o un esfuerzo percibido (RPE) de 3-4.',
  sp_accelerating_run:
    'Empieza con un trote suave y acelera poco a poco hasta llegar al 80-95% de tu velocidad máxima; luego frena igual de suavemente. Corre con la espalda recta, los hombros relajados, los brazos doblados y pasos rápidos y ligeros. Debes sentir que vas rápido, pero nunca a la fuerza.',
  sp_slow_run:
    'Corre tan despacio que puedas hablar con frases completas. Si no puedes, baja el ritmo o camina un momento. La mayoría de los corredores van demasiado rápido en sus carreras suaves, así que no te preocupes por la velocidad. Busca un esfuerzo de 3 sobre 10, o un esfuerzo percibido (RPE) de 3-4.',
  sp_fast_run:
    'Corre a un ritmo exigente pero controlado. Solo puedes decir unas pocas palabras seguidas. Mantén los hombros relajados y los pasos rápidos. Busca un esfuerzo de 7 sobre 10, o un esfuerzo percibido (RPE) de 7-8.',
  sp_moderate_run:
    'Corre a un ritmo constante que te cueste un poco, pero que no te agote. Respiras hondo y puedes hablar con frases cortas. Busca un esfuerzo de 5 sobre 10, o un esfuerzo percibido (RPE) de 5-6.',
  sp_walking:
    'Camina despacio y deja que bajen tu respiración y tu frecuencia cardíaca. Relaja los hombros y sacude los brazos si los notas tensos.',

  // Exercises in numbered steps.
  plank: {
    description_1:
      'Apóyate en los antebrazos y en las puntas de los pies, con los codos debajo de los hombros y el cuerpo en línea recta de la cabeza a los talones.',
    description_2:
      'Contrae el abdomen y los glúteos y aguanta respirando con regularidad. Si se te hunde la zona lumbar, apoya las rodillas.',
  },
  shoulder_stretch: {
    description_1:
      'Ponte de pie con la espalda recta y cruza el brazo derecho estirado por delante del pecho.',
    description_2:
      'Sujétalo justo por encima del codo con la mano izquierda y acércalo con suavidad durante 20 segundos. Mantén bajo el hombro derecho.',
    description_3: 'Suéltalo y haz lo mismo con el brazo izquierdo.',
  },
  arm_swings: {
    description_1:
      'Ponte de pie con la espalda recta, los pies a la anchura de los hombros y los brazos estirados hacia los lados.',
    description_2:
      'Balancea los brazos hacia delante y crúzalos ante el pecho; después, llévalos hacia atrás hasta donde te resulte cómodo.',
    description_3: 'Cambia cada vez el brazo que queda encima y sigue hasta completar la serie.',
  },
  neck_stretch: {
    description_1: 'Ponte de pie o siéntate con la espalda recta y los hombros relajados.',
    description_2:
      'Inclina la cabeza hacia la derecha, como si quisieras llevar la oreja al hombro. Aguanta 20 segundos sin tirar de la cabeza.',
    description_3: 'Vuelve despacio al centro y haz lo mismo hacia la izquierda.',
  },
  frog_jumps: {
    description_1:
      'Ponte de pie con los pies algo más separados que los hombros y las puntas un poco hacia fuera.',
    description_2:
      'Baja en sentadilla con la espalda recta y lleva las manos hacia el suelo entre los pies, hasta donde te resulte cómodo.',
    description_3:
      'Salta, cae con suavidad con las rodillas dobladas y enlaza con la siguiente sentadilla. Repítelo hasta completar la serie.',
  },
  obliques_stretch: {
    description_1:
      'Ponte de pie con la espalda recta, los pies a la anchura de los hombros, la mano izquierda en la cadera y el brazo derecho por encima de la cabeza.',
    description_2:
      'Inclínate hacia la izquierda sin irte hacia delante hasta notar el estiramiento en el costado derecho y aguanta 20 segundos.',
    description_3: 'Vuelve despacio y haz lo mismo hacia el otro lado.',
  },
  hip_flexor_stretch: {
    description_1:
      'Apoya la rodilla derecha en el suelo, si puedes sobre algo blando, y planta el pie izquierdo delante de ti.',
    description_2:
      'Con el tronco erguido, empuja la cadera con suavidad hacia delante hasta notar el estiramiento en la parte delantera de la cadera derecha y aguanta 20 segundos.',
    description_3: 'Cambia de pierna y haz lo mismo con el otro lado.',
  },
  ab_stretch: {
    description_1:
      'Túmbate boca abajo con las piernas estiradas y las manos apoyadas en el suelo debajo de los hombros.',
    description_2:
      'Sube el pecho despacio, sin despegar la cadera del suelo, hasta notar un estiramiento suave en el abdomen.',
    description_3: 'Aguanta 20 segundos y baja despacio. Si lo notas en la zona lumbar, no subas tanto.',
  },
  knee_circles: {
    description_1:
      'Ponte de pie con los pies juntos, dobla un poco las rodillas y apoya las manos justo por encima de ellas.',
    description_2: 'Mueve las rodillas juntas en círculos pequeños y lentos hacia la derecha.',
    description_3: 'A mitad de la serie, cambia el giro hacia la izquierda.',
  },
  but_kicks: {
    description_1:
      'Ponte de pie con la espalda recta, los pies a la anchura de la cadera y los brazos doblados a los lados.',
    description_2: 'Trota en el lugar y lleva los talones hacia los glúteos, primero uno y luego el otro.',
    description_3: 'Cae con suavidad sobre la parte delantera del pie y sigue hasta completar la serie.',
  },
  side_lying_hip_abduction: {
    description_1:
      'Túmbate sobre el lado derecho con las piernas estiradas, una encima de la otra, y la cabeza apoyada en el brazo.',
    description_2:
      'Levanta la pierna izquierda todo lo que puedas sin girarte hacia atrás y bájala despacio. La punta del pie mira hacia delante, no hacia arriba.',
    description_3: 'Repítelo hasta completar la serie y, a la mitad, cambia de lado.',
  },
  straight_leg_raise: {
    description_1:
      'Túmbate boca arriba con la rodilla derecha doblada, el pie derecho apoyado en el suelo y la pierna izquierda estirada.',
    description_2:
      'Contrae el muslo izquierdo y levanta la pierna estirada hasta que las rodillas estén a la misma altura; luego bájala despacio.',
    description_3: 'Repítelo hasta completar la serie y, a la mitad, cambia de pierna.',
  },
  jog_in_place: {
    description_1:
      'Ponte de pie con la espalda recta, los hombros relajados y los codos doblados a unos 90 grados.',
    description_2:
      'Trota en el lugar levantando apenas los pies del suelo y deja que los brazos acompañen el movimiento.',
    description_3: 'Cae con suavidad y mantén un ritmo constante hasta completar la serie.',
  },
  push_up: {
    description_1:
      'Empieza en plancha alta, con apoyo en las manos y en las puntas de los pies, las manos algo más separadas que los hombros y el cuerpo en línea recta.',
    description_2:
      'Dobla los codos y baja el pecho hacia el suelo. Los codos apuntan en diagonal hacia atrás, no hacia los lados.',
    description_3:
      'Empuja hacia arriba sin que se te hunda la cadera y repítelo hasta completar la serie. Si te cuesta demasiado, apoya las rodillas.',
  },
  butt_kicks: {
    description_1: 'Ponte de pie con la espalda recta y los pies debajo de la cadera.',
    description_2:
      'Dobla la rodilla derecha y lleva el talón hacia el glúteo; luego cambia de pierna con un saltito.',
    description_3:
      'Busca un ritmo rápido y regular y mueve los brazos como al correr hasta completar la serie.',
  },
  front_and_back_lunges: {
    description_1:
      'Ponte de pie con la espalda recta y los pies a la anchura de la cadera. Da un paso grande hacia delante con el pie derecho y dobla las dos rodillas a unos 90 grados.',
    description_2:
      'Empuja con el pie derecho, pásalo junto al izquierdo sin apoyarlo y haz con él una zancada hacia atrás.',
    description_3:
      'Vuelve a ponerte de pie y repítelo hasta completar la serie. A la mitad, cambia de pierna.',
  },
  superman: {
    description_1: 'Túmbate boca abajo con las piernas estiradas y los brazos estirados hacia delante.',
    description_2:
      'Levanta un poco del suelo los brazos, el pecho y las piernas a la vez. Mira al suelo para no forzar el cuello.',
    description_3: 'Aguanta un segundo, baja despacio y repítelo hasta completar la serie.',
  },
  cobra: {
    description_1: 'Túmbate boca abajo con las manos debajo de los hombros y los codos pegados al cuerpo.',
    description_2:
      'Aprieta la cadera contra el suelo y levanta el pecho con los músculos de la espalda. Las manos solo te ayudan a mantener el equilibrio.',
    description_3: 'Aguanta un segundo, baja el pecho despacio y repítelo hasta completar la serie.',
  },
  crunches: {
    description_1:
      'Túmbate boca arriba con las rodillas dobladas, los pies apoyados en el suelo y las yemas de los dedos detrás de las orejas.',
    description_2:
      'Suelta el aire y despega del suelo la cabeza y los hombros. La zona lumbar no se mueve y las manos no tiran de la cabeza.',
    description_3: 'Toma aire al bajar y repítelo hasta completar la serie.',
  },
  glute_bridge: {
    description_1:
      'Túmbate boca arriba con las rodillas dobladas, los pies apoyados en el suelo a la anchura de la cadera y los brazos a los lados.',
    description_2:
      'Empuja con los talones y levanta la cadera hasta que el cuerpo quede en línea recta de los hombros a las rodillas. Aprieta los glúteos un segundo.',
    description_3: 'Baja la cadera despacio y repítelo hasta completar la serie.',
  },
  side_plank: {
    description_1:
      'Túmbate sobre el lado derecho con las piernas estiradas y apóyate en el antebrazo derecho, con el codo debajo del hombro.',
    description_2:
      'Levanta la cadera hasta que el cuerpo quede en línea recta de la cabeza a los pies. Si te cuesta demasiado, dobla las rodillas y déjalas en el suelo.',
    description_3:
      'Aguanta respirando con regularidad hasta completar la serie y, a la mitad, cambia de lado.',
  },
  plank_leg_lifts: {
    description_1:
      'Empieza en plancha, con apoyo en los antebrazos y en las puntas de los pies y el cuerpo en línea recta.',
    description_2:
      'Levanta la pierna derecha sin doblarla hasta la altura de la cadera y vuelve a apoyarla. La cadera no se inclina.',
    description_3: 'Haz lo mismo con la pierna izquierda y sigue alternando hasta completar la serie.',
  },
  plank_shoulder_taps: {
    description_1:
      'Empieza en plancha alta, con apoyo en las manos y en las puntas de los pies, las manos debajo de los hombros y los pies algo más separados que la cadera.',
    description_2:
      'Tócate el hombro izquierdo con la mano derecha y vuelve a apoyarla. Mueve la cadera lo menos posible.',
    description_3: 'Haz lo mismo con la mano izquierda y sigue alternando hasta completar la serie.',
  },
  mountain_climbers: {
    description_1:
      'Empieza en plancha alta, con apoyo en las manos y en las puntas de los pies, las manos debajo de los hombros y el abdomen contraído.',
    description_2:
      'Lleva la rodilla derecha hacia el pecho y devuelve el pie a su sitio mientras adelantas la rodilla izquierda.',
    description_3:
      'Sigue cambiando de pierna, tan rápido como puedas sin levantar la cadera, hasta completar la serie.',
  },
  flutter_kicks: {
    description_1: 'Túmbate boca arriba con las piernas estiradas y las manos debajo de la cadera.',
    description_2: 'Aprieta la zona lumbar contra el suelo y levanta un poco las dos piernas.',
    description_3:
      'Sube y baja las piernas por turnos, con patadas cortas y rápidas, hasta completar la serie. Si la zona lumbar se despega del suelo, sube más las piernas.',
  },
  mountain_climber_twist: {
    description_1:
      'Empieza en plancha alta, con apoyo en las manos y en las puntas de los pies y el cuerpo en línea recta.',
    description_2: 'Lleva la rodilla derecha hacia el codo izquierdo y devuelve el pie a su sitio.',
    description_3:
      'Lleva la rodilla izquierda hacia el codo derecho y sigue alternando hasta completar la serie.',
  },
  backward_lunges: {
    description_1:
      'Ponte de pie con la espalda recta, los pies a la anchura de la cadera y las manos en la cintura.',
    description_2:
      'Da un paso grande hacia atrás con el pie derecho y baja la cadera hasta que las dos rodillas estén dobladas a unos 90 grados. El peso se queda en el pie de delante.',
    description_3:
      'Empuja con el talón de delante para levantarte, cambia de pierna y sigue alternando hasta completar la serie.',
  },
  side_crunch_leg_rise: {
    description_1:
      'Túmbate sobre el lado derecho con las piernas estiradas y la mano izquierda detrás de la cabeza.',
    description_2:
      'Suelta el aire, levanta la pierna izquierda y acerca el codo izquierdo hacia ella; luego baja los dos despacio.',
    description_3: 'Repítelo hasta completar la serie y, a la mitad, cambia de lado.',
  },
  advanced_bridge: {
    description_1:
      'Túmbate boca arriba con las rodillas dobladas y los pies apoyados en el suelo. Estira la pierna derecha manteniendo las rodillas a la misma altura.',
    description_2:
      'Empuja con el talón izquierdo y levanta la cadera hasta que el cuerpo quede en línea recta de los hombros a las rodillas. No dejes que la cadera se incline.',
    description_3:
      'Baja la cadera despacio y repítelo hasta completar la serie. A la mitad, cambia de pierna.',
  },
  bent_leg_jackknife: {
    description_1:
      'Túmbate boca arriba con las piernas estiradas y los brazos estirados por detrás de la cabeza.',
    description_2:
      'Suelta el aire, levanta el tronco y lleva las rodillas dobladas hacia el pecho al mismo tiempo. Estira las manos hacia los pies.',
    description_3: 'Vuelve a estirarte despacio y con control y repítelo hasta completar la serie.',
  },
  butterfly_stretch: {
    description_1:
      'Siéntate en el suelo con la espalda recta, junta las plantas de los pies y deja caer las rodillas hacia los lados.',
    description_2:
      'Sujétate los pies e inclínate hacia delante con la espalda recta hasta notar el estiramiento en la cara interna de los muslos.',
    description_3:
      'Aguanta 20 segundos respirando con calma. No hagas rebotes ni empujes las rodillas hacia abajo.',
  },
  shoulder_rolls: {
    description_1: 'Ponte de pie con la espalda recta y deja los brazos sueltos a los lados.',
    description_2: 'Mueve los hombros hacia arriba, hacia atrás y hacia abajo en círculos grandes y lentos.',
    description_3: 'A mitad de la serie, cambia de sentido y sigue hasta completarla.',
  },
  high_knees: {
    description_1:
      'Ponte de pie con la espalda recta, los pies a la anchura de la cadera y los codos doblados.',
    description_2:
      'Corre en el lugar y sube las rodillas hasta la altura de la cadera, primero una y luego la otra.',
    description_3:
      'Balancea los brazos, cae con suavidad sobre la parte delantera del pie y sigue hasta completar la serie.',
  },
  lunges: {
    description_1: 'Ponte de pie con la espalda recta y los pies a la anchura de la cadera.',
    description_2:
      'Da un paso grande hacia delante con el pie derecho y baja la cadera hasta que las dos rodillas estén dobladas a unos 90 grados. La rodilla de atrás queda justo por encima del suelo.',
    description_3:
      'Empuja con el pie de delante para levantarte, cambia de pierna y sigue alternando hasta completar la serie.',
  },
  open_arm_chest_stretch: {
    description_1:
      'Ponte de pie con la espalda recta y abre los brazos a la altura de los hombros, con las palmas hacia delante.',
    description_2:
      'Lleva los brazos con suavidad hacia atrás hasta notar el estiramiento en el pecho. No arquees la zona lumbar.',
    description_3: 'Aguanta 20 segundos respirando con calma y baja los brazos.',
  },
  upper_back_stretch: {
    description_1:
      'Ponte de pie con la espalda recta, entrelaza los dedos y estira los brazos hacia delante a la altura de los hombros.',
    description_2:
      'Empuja las manos hacia delante, redondea la espalda alta y baja la barbilla hasta notar el estiramiento entre los omóplatos.',
    description_3: 'Aguanta 20 segundos respirando con calma y suelta.',
  },
  lower_back_stretch: {
    description_1: 'Túmbate boca arriba y abrázate las rodillas contra el pecho.',
    description_2:
      'Acércalas con suavidad hasta notar un ligero estiramiento en la zona lumbar. La cabeza y los hombros siguen en el suelo.',
    description_3: 'Aguanta 20 segundos y apoya los pies en el suelo, primero uno y luego el otro.',
  },
  quad_stretch: {
    description_1:
      'Ponte de pie sobre la pierna izquierda con la espalda recta y agárrate a algo si necesitas ayuda para mantener el equilibrio.',
    description_2: 'Dobla la rodilla derecha y agárrate el pie derecho por detrás.',
    description_3:
      'Acerca con suavidad el talón al glúteo, con las rodillas juntas, hasta notar el estiramiento en la parte delantera del muslo y aguanta 20 segundos.',
    description_4: 'Suéltalo despacio y haz lo mismo con la pierna izquierda.',
  },
  gate_swings: {
    description_1: 'Ponte de pie con la espalda recta y los pies juntos.',
    description_2:
      'Separa mucho los pies con un salto o un paso y baja en sentadilla, con las rodillas y las puntas de los pies hacia fuera.',
    description_3:
      'Apoya las manos en la cara interna de los muslos y abre las rodillas con suavidad, como una puerta.',
    description_4: 'Vuelve a la posición inicial con un salto o un paso y repítelo hasta completar la serie.',
  },
  lunge_twist: {
    description_1:
      'Ponte de pie con la espalda recta, los pies a la anchura de la cadera y las manos juntas delante del pecho.',
    description_2:
      'Da un paso grande hacia delante con el pie derecho y dobla las dos rodillas a unos 90 grados.',
    description_3:
      'Gira el tronco hacia la derecha y vuelve al centro. La rodilla de delante se queda encima del pie.',
    description_4:
      'Empuja para levantarte, haz lo mismo con la izquierda y sigue alternando hasta completar la serie.',
  },
  biceps_stretch: {
    description_1: 'Ponte de pie con la espalda recta y entrelaza los dedos por detrás de la espalda.',
    description_2: 'Estira los brazos y lleva los hombros hacia atrás y hacia abajo.',
    description_3:
      'Separa las manos del cuerpo hasta notar el estiramiento en la parte superior de los brazos. No te inclines hacia delante.',
    description_4: 'Aguanta 20 segundos respirando con calma, baja los brazos y suelta las manos.',
  },
  glutes_stretch: {
    description_1: 'Túmbate boca arriba con las rodillas dobladas y los pies apoyados en el suelo.',
    description_2: 'Apoya el tobillo derecho en el muslo izquierdo, cerca de la rodilla.',
    description_3:
      'Sujeta el muslo izquierdo por detrás con las dos manos, acércalo con suavidad hasta notar el estiramiento en el glúteo derecho y aguanta 20 segundos.',
    description_4: 'Vuelve a apoyar los pies y haz lo mismo con el otro lado.',
  },
  bent_over: {
    description_1:
      'Ponte de pie con los pies más separados que los hombros y los brazos estirados hacia los lados.',
    description_2:
      'Dobla un poco las rodillas, lleva la cadera hacia atrás e inclínate hacia delante con la espalda recta.',
    description_3:
      'Gira el tronco y lleva la mano derecha hacia el pie izquierdo mientras el brazo izquierdo apunta hacia arriba.',
    description_4: 'Gira hacia el otro lado y sigue alternando hasta completar la serie.',
  },
  hip_circles: {
    description_1: 'Ponte de pie con los pies a la anchura de los hombros y las manos en la cintura.',
    description_2: 'Mueve la cadera en círculos grandes y lentos hacia la derecha.',
    description_3: 'Mantén los pies bien apoyados en el suelo y la cabeza lo más quieta posible.',
    description_4: 'A mitad de la serie, cambia el giro hacia la izquierda.',
  },
  kick_crunch: {
    description_1:
      'Ponte de pie con la espalda recta, los pies a la anchura de la cadera y las manos delante del pecho.',
    description_2:
      'Contrae el abdomen y lanza la pierna derecha hacia delante, solo hasta donde puedas con la espalda recta.',
    description_3: 'Al mismo tiempo, estira la mano izquierda hacia el pie derecho.',
    description_4: 'Baja la pierna con control, cambia de lado y sigue alternando hasta completar la serie.',
  },
  side_lunges: sideLunges,
  leg_raises: {
    description_1: 'Túmbate boca arriba con las piernas estiradas y las manos debajo de la cadera.',
    description_2:
      'Aprieta la zona lumbar contra el suelo y levanta las dos piernas hasta que los pies apunten al techo.',
    description_3: 'Baja las piernas despacio y párate antes de que la zona lumbar se despegue del suelo.',
    description_4: 'Repítelo hasta completar la serie. Si te cuesta demasiado, dobla las rodillas.',
  },
  plie_squat_calf_raise: calfRaises,
  calf_raises: calfRaises,
  wide_leg_open_toe_squats: {
    description_1: 'Ponte de pie con los pies mucho más separados que los hombros y las puntas hacia fuera.',
    description_2:
      'Baja la cadera en vertical hasta que los muslos queden casi paralelos al suelo. Las rodillas apuntan en la dirección de las puntas de los pies.',
    description_3: 'Empuja con los talones para levantarte y aprieta los glúteos.',
    description_4: 'Repítelo hasta completar la serie.',
  },
  jumping_jacks: {
    description_1: 'Ponte de pie con la espalda recta, los pies juntos y los brazos a los lados.',
    description_2: 'Da un paso hacia la derecha y levanta los dos brazos por encima de la cabeza.',
    description_3: 'Vuelve al centro y baja los brazos.',
    description_4:
      'Haz lo mismo hacia la izquierda y sigue alternando, sin saltar, hasta completar la serie.',
  },
  single_glutes_stretch: {
    description_1: 'Túmbate boca arriba con las piernas estiradas.',
    description_2: 'Dobla la rodilla derecha y sujétala con las dos manos.',
    description_3:
      'Acércala con suavidad hacia el hombro izquierdo hasta notar el estiramiento en el glúteo derecho. Aguanta 20 segundos.',
    description_4: 'Suéltala despacio y haz lo mismo con la pierna izquierda.',
  },
  squats: {
    description_1: 'Ponte de pie con los pies a la anchura de los hombros y las puntas un poco hacia fuera.',
    description_2: 'Lleva la cadera hacia atrás y dobla las rodillas, como si te sentaras en una silla.',
    description_3:
      'Baja hasta que los muslos queden casi paralelos al suelo, o hasta donde te resulte cómodo. Los talones siguen en el suelo y la espalda, recta.',
    description_4: 'Empuja con los talones para levantarte y repítelo hasta completar la serie.',
  },
  russian_twists: {
    description_1:
      'Siéntate en el suelo con las rodillas dobladas, los talones apoyados y las manos juntas delante de ti.',
    description_2: 'Inclínate un poco hacia atrás con la espalda recta hasta notar que trabaja el abdomen.',
    description_3: 'Gira el tronco hacia la derecha y luego hacia la izquierda.',
    description_4:
      'Sigue girando de un lado a otro hasta completar la serie. Para hacerlo más difícil, levanta los pies.',
  },
  tricep_dips: {
    description_1:
      'Siéntate en el borde de una silla firme o de un banco y agárrate al borde junto a la cadera.',
    description_2:
      'Desliza la cadera hacia delante, fuera del asiento, con las rodillas dobladas y los pies apoyados en el suelo.',
    description_3:
      'Dobla los codos para bajar la cadera cerca del asiento. Párate cuando los codos estén a 90 grados, o antes si notas tensión en los hombros.',
    description_4: 'Empuja hacia arriba y repítelo hasta completar la serie.',
  },
  alternating_side_lunge: sideLunges,
  knee_push_ups: {
    description_1:
      'Apoya las rodillas en el suelo y pon las manos delante de ti, algo más separadas que los hombros.',
    description_2: 'Adelanta las manos hasta que el cuerpo quede en línea recta de la cabeza a las rodillas.',
    description_3: 'Contrae el abdomen, dobla los codos y baja el pecho hacia el suelo.',
    description_4: 'Empuja hacia arriba y repítelo hasta completar la serie.',
  },
  sit_ups: {
    description_1:
      'Túmbate boca arriba con las rodillas dobladas, los pies apoyados en el suelo y los brazos cruzados sobre el pecho.',
    description_2:
      'Suelta el aire, contrae el abdomen y sube poco a poco hasta quedarte en posición sentada.',
    description_3: 'Toma aire y vuelve a bajar despacio.',
    description_4: 'Repítelo hasta completar la serie.',
  },
  sit_up: {
    description_1: 'Túmbate boca arriba, dobla las rodillas y apoya los pies en el suelo.',
    description_2: 'Estira los brazos hacia delante y siéntate sin tomar impulso.',
    description_3: 'Baja la espalda al suelo poco a poco, desde la cadera hasta los hombros.',
    description_4: 'Mantén un ritmo regular hasta completar la serie.',
  },
  back_extensions: {
    description_1:
      'Túmbate boca abajo con las piernas estiradas y las yemas de los dedos junto a las orejas.',
    description_2:
      'Contrae los glúteos y levanta un poco el pecho del suelo. Mira hacia abajo para no forzar el cuello.',
    description_3: 'Aguanta un segundo y baja el pecho despacio.',
    description_4: 'Repítelo hasta completar la serie.',
  },
  bicycle_crunches: {
    description_1:
      'Túmbate boca arriba con las yemas de los dedos detrás de las orejas y levanta los pies, con las rodillas dobladas por encima de la cadera.',
    description_2:
      'Despega los hombros del suelo, acerca el codo izquierdo a la rodilla derecha y estira la pierna izquierda.',
    description_3: 'Cambia de lado con fluidez, como si pedalearas.',
    description_4: 'Mantén la zona lumbar en el suelo y sigue hasta completar la serie.',
  },
  frog_crunches: {
    description_1:
      'Túmbate boca arriba con las plantas de los pies juntas, las rodillas hacia los lados y las yemas de los dedos detrás de las orejas.',
    description_2: 'Levanta un poco los pies del suelo.',
    description_3: 'Suelta el aire y acerca las rodillas y los hombros entre sí.',
    description_4: 'Baja despacio, sin apoyar los pies, y repítelo hasta completar la serie.',
  },
  side_to_side_squats: {
    description_1: 'Ponte de pie con la espalda recta y los pies juntos.',
    description_2:
      'Da un paso hacia la derecha y baja en sentadilla, con el peso repartido entre los dos pies.',
    description_3: 'Levántate y vuelve a juntar los pies.',
    description_4:
      'Haz la siguiente sentadilla hacia la izquierda y sigue alternando hasta completar la serie.',
  },
  up_down_plank: {
    description_1:
      'Empieza en plancha alta, con apoyo en las manos y en las puntas de los pies y los pies algo más separados que la cadera.',
    description_2: 'Baja al antebrazo derecho y luego al izquierdo.',
    description_3: 'Vuelve a apoyar la mano derecha y luego la izquierda, y empuja hacia arriba.',
    description_4:
      'La próxima vez, empieza con el brazo izquierdo y sigue alternando hasta completar la serie. Mueve la cadera lo menos posible.',
  },
  in_and_out_jacks: {
    description_1:
      'Ponte de pie con los pies juntos, las rodillas un poco dobladas y las manos delante del pecho.',
    description_2: 'Salta separando los pies y cae con suavidad en una sentadilla poco profunda.',
    description_3: 'Salta juntando los pies y quédate abajo.',
    description_4: 'Sigue hasta completar la serie. Si prefieres no saltar, abre y cierra con pasos.',
  },
  alternating_superman: {
    description_1: 'Túmbate boca abajo con las piernas estiradas y los brazos estirados hacia delante.',
    description_2:
      'Levanta un poco del suelo el brazo derecho y la pierna izquierda. Mira hacia abajo para no forzar el cuello.',
    description_3: 'Aguanta un segundo y bájalos despacio.',
    description_4:
      'Levanta ahora el brazo izquierdo y la pierna derecha y sigue alternando hasta completar la serie.',
  },
  dumbbell_reverse_lunge: {
    description_1: 'Ponte de pie con la espalda recta, una mancuerna en cada mano y los brazos a los lados.',
    description_2:
      'Da un paso grande hacia atrás con el pie derecho y baja la cadera hasta que las dos rodillas estén dobladas a unos 90 grados.',
    description_3: 'Empuja con el talón de delante para levantarte.',
    description_4: 'Cambia de pierna y sigue alternando hasta completar la serie.',
  },
  dead_bug: {
    description_1:
      'Túmbate boca arriba con los brazos apuntando al techo y las rodillas dobladas por encima de la cadera.',
    description_2:
      'Aprieta la zona lumbar contra el suelo. Baja despacio el brazo derecho por detrás de la cabeza y estira la pierna izquierda justo por encima del suelo.',
    description_3: 'Vuelve a la posición inicial y haz lo mismo con el brazo izquierdo y la pierna derecha.',
    description_4: 'Sigue alternando, con la zona lumbar en el suelo, hasta completar la serie.',
  },
  superman_twist: {
    description_1:
      'Túmbate boca abajo con las piernas estiradas y las yemas de los dedos junto a las orejas.',
    description_2: 'Levanta un poco el pecho del suelo y gira el tronco con suavidad hacia la derecha.',
    description_3: 'Vuelve al centro y baja el pecho despacio.',
    description_4: 'Gira ahora hacia la izquierda y sigue alternando hasta completar la serie.',
  },
  plank_bird: {
    description_1:
      'Empieza en plancha alta, con apoyo en las manos y en las puntas de los pies, las manos debajo de los hombros y los pies algo más separados que la cadera.',
    description_2:
      'Estira el brazo derecho hacia delante y levanta la pierna izquierda hasta la altura de la cadera.',
    description_3: 'Aguanta un segundo sin inclinarte hacia un lado y vuelve a apoyar la mano y el pie.',
    description_4:
      'Cambia al brazo izquierdo y la pierna derecha y sigue alternando hasta completar la serie.',
  },
  asymmetrical_push_up: {
    description_1:
      'Empieza en plancha alta, con apoyo en las manos y en las puntas de los pies, y adelanta un poco la mano derecha.',
    description_2: 'Dobla los codos y baja el pecho hacia el suelo con el cuerpo en línea recta.',
    description_3: 'Empuja hacia arriba sin girar la cadera.',
    description_4:
      'Repítelo hasta completar la serie. A la mitad, adelanta la mano izquierda en lugar de la derecha.',
  },
  single_leg_glute_bridge_on_ball: {
    description_1:
      'Túmbate boca arriba con los brazos a los lados y apoya el pie derecho en una pelota de ejercicio, con la rodilla doblada.',
    description_2: 'Levanta la pierna izquierda y mantenla en el aire.',
    description_3:
      'Empuja la pelota con el pie derecho y levanta la cadera hasta que el cuerpo quede en línea recta de los hombros a la rodilla. Aguanta un segundo.',
    description_4:
      'Baja la cadera despacio y repítelo hasta completar la serie. A la mitad, cambia de pierna.',
  },
  single_leg_strech: {
    description_1: 'Túmbate boca arriba, lleva las dos rodillas al pecho y levanta la cabeza y los hombros.',
    description_2:
      'Sujétate la espinilla derecha con las dos manos y estira la pierna izquierda por encima del suelo.',
    description_3: 'Cambia de pierna con un movimiento fluido.',
    description_4: 'Sigue alternando, con la zona lumbar en el suelo, hasta completar la serie.',
  },
  neck_rolls: {
    description_1:
      'Ponte de pie con la espalda recta, relaja los hombros y deja caer la barbilla hacia el pecho.',
    description_2: 'Lleva la cabeza despacio hacia la derecha hasta que la oreja quede encima del hombro.',
    description_3: 'Vuelve por el centro y sigue hacia la izquierda. No eches la cabeza hacia atrás.',
    description_4:
      'Sigue moviéndola con suavidad de un lado a otro hasta completar la serie. Para si te mareas.',
  },
  ankle_circles: {
    description_1:
      'Ponte de pie sobre la pierna izquierda con la espalda recta y agárrate a algo si necesitas ayuda para mantener el equilibrio.',
    description_2: 'Levanta el pie derecho del suelo y dibuja círculos lentos con la punta.',
    description_3: 'Haz círculos en los dos sentidos.',
    description_4: 'A mitad de la serie, cambia de pie y sigue hasta completarla.',
  },
  flutter_kick_squats: {
    description_1: 'Ponte de pie con los pies a la anchura de los hombros y las manos delante del pecho.',
    description_2:
      'Lleva la cadera hacia atrás y baja en sentadilla hasta que los muslos queden casi paralelos al suelo.',
    description_3:
      'Levántate y lanza las piernas hacia delante por turnos, con unas pocas patadas cortas y rápidas.',
    description_4: 'Enlaza con la siguiente sentadilla y repítelo hasta completar la serie.',
  },
  single_leg_stretch: {
    description_1:
      'Túmbate boca arriba, estira las dos piernas hacia el techo y levanta la cabeza y los hombros.',
    description_2:
      'Sujeta la pierna derecha por detrás con las dos manos y baja la izquierda hacia el suelo.',
    description_3:
      'Cambia de pierna como unas tijeras. Dobla un poco las rodillas si notas tensión en los muslos.',
    description_4: 'Sigue alternando, con la zona lumbar en el suelo, hasta completar la serie.',
  },
  hamstring_stretch: {
    description_1:
      'Ponte de pie con la espalda recta y apoya el talón derecho delante de ti, con la punta del pie hacia arriba.',
    description_2: 'Dobla un poco la rodilla izquierda y apoya las dos manos en el muslo izquierdo.',
    description_3:
      'Lleva la cadera hacia atrás e inclínate hacia delante con la espalda recta hasta notar el estiramiento en la parte de atrás del muslo derecho.',
    description_4: 'Aguanta 20 segundos sin hacer rebotes.',
    description_5: 'Incorpórate despacio y haz lo mismo con la pierna izquierda.',
  },
  cat_back_stretch: {
    description_1:
      'Ponte a cuatro patas, con las manos debajo de los hombros y las rodillas debajo de la cadera.',
    description_2: 'Suelta el aire, mete la barbilla y redondea la espalda hacia el techo como un gato.',
    description_3: 'Aguanta unos segundos.',
    description_4:
      'Toma aire, levanta un poco la cabeza y deja que la espalda baje con suavidad hacia el suelo.',
    description_5: 'Pasa despacio de una posición a la otra hasta completar la serie.',
  },
  burpees: {
    description_1: 'Ponte de pie con la espalda recta y los pies a la anchura de los hombros.',
    description_2: 'Agáchate y apoya las manos en el suelo delante de los pies.',
    description_3:
      'Lleva los pies hacia atrás, con un salto o con pasos, hasta que el cuerpo quede en línea recta, como para hacer una flexión.',
    description_4: 'Lleva los pies hacia las manos, con un salto o con pasos.',
    description_5:
      'Salta hacia arriba, cae con suavidad con las rodillas dobladas y repítelo hasta completar la serie.',
  },
  jump_squat: {
    description_1: 'Ponte de pie con los pies a la anchura de los hombros.',
    description_2:
      'Lleva la cadera hacia atrás y baja en sentadilla hasta que los muslos queden casi paralelos al suelo.',
    description_3: 'Impúlsate con los brazos y salta hacia arriba.',
    description_4: 'Cae con suavidad, con las rodillas dobladas y en la dirección de las puntas de los pies.',
    description_5: 'Enlaza con la siguiente sentadilla y repítelo hasta completar la serie.',
  },
  hindu_push_up: {
    description_1:
      'Apoya las manos y los pies en el suelo y sube la cadera, de modo que el cuerpo forme una V invertida.',
    description_2: 'Dobla los codos y baja el pecho entre las manos hasta casi tocar el suelo.',
    description_3:
      'Avanza hacia delante y hacia arriba hasta que los brazos estén estirados, el pecho alto y la cadera baja.',
    description_4: 'Vuelve a subir la cadera hasta la posición inicial.',
    description_5: 'Repítelo con un movimiento fluido hasta completar la serie.',
  },
  incline_dumbbell_row: {
    description_1: 'Coloca un banco a unos 45 grados y túmbate en él boca abajo, con los pies en el suelo.',
    description_2: 'Sujeta una mancuerna en cada mano y deja los brazos colgando.',
    description_3: 'Sube las mancuernas hasta las costillas y junta los omóplatos.',
    description_4: 'Bájalas despacio hasta estirar los brazos.',
    description_5: 'Repítelo hasta completar la serie.',
  },
  '180_Jump_squat': {
    ...jumpSquatWithTurn,
    description_5: 'Gira hacia el lado contrario en el siguiente salto y repítelo hasta completar la serie.',
  },
  '\u200B180_Jump_squat': {
    ...jumpSquatWithTurn,
    description_5:
      'Enlaza con la siguiente sentadilla, salta girando de vuelta y sigue hasta completar la serie.',
  },
};
