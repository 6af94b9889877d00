import { exerciseDescriptions } from './exerciseDescriptions';

const uphillRunAndWalk =
  'Las cuestas fortalecen tus piernas y tu corazón en poco tiempo. Después del calentamiento, sube corriendo con pasos cortos y rápidos y baja caminando para recuperarte; luego estira y termina con una caminata suave. Si la cuesta se te hace demasiado dura, súbela caminando rápido.';

const intervalsAndStrength =
  'Este entrenamiento trabaja primero la velocidad y después la fuerza. Corres intervalos rápidos con descansos para recuperarte y luego haces ejercicios de fuerza para las piernas y el core. En los intervalos, guarda algo de energía para los ejercicios, y descansa siempre que pierdas la técnica.';

const intervalsAndStrengthAgain =
  'Los intervalos rápidos ponen en forma tu corazón y tus pulmones, y los ejercicios de fuerza dan a tus piernas la potencia para correrlos. Haz primero los intervalos, con las piernas frescas, y después los ejercicios. Entre un intervalo y otro, camina hasta que puedas volver a hablar.';

const mediumSpeedIntervals =
  'Los intervalos de hoy son un poco más rápidos que tu ritmo habitual, pero no son sprints. Las carreras más largas a velocidad media te enseñan a correr sin tensarte cuando se pone difícil, y las caminatas entre ellas te permiten recuperarte. Empieza cada carrera con suavidad y camina más tiempo si todavía te falta el aire.';

const fartlekWithWalks =
  'Fartlek es una palabra sueca que significa “juego de velocidad”: una carrera en la que cambias de ritmo continuamente. Hoy alternas carrera y caminata, a veces más rápido y a veces más despacio, y así entrenas a la vez la resistencia y la velocidad. Pasa a caminar siempre que necesites recuperarte.';

const uphillRun =
  'Correr en cuesta desarrolla la fuerza y la velocidad al mismo tiempo. Calienta bien, sube corriendo con pasos cortos y potentes y baja caminando para recuperarte. Al final, estira los gemelos, los muslos y la cadera, y sáltate la última subida si ya no puedes mantener una buena técnica.';

const walkAndStairs =
  'Subir escaleras fortalece los muslos, los gemelos y los glúteos, los músculos que te impulsan al correr. Alternas caminata rápida y escaleras, y terminas con estiramientos. Usa el pasamanos si te hace falta y camina en llano hasta recuperar el aliento.';

const strengthBetweenWalks =
  'Hoy los ejercicios de fuerza van entre dos caminatas rápidas. La primera calienta los músculos, los ejercicios los fortalecen y la segunda entrena tu resistencia cuando ya están cansados. Estira al final y baja el ritmo siempre que no puedas hablar.';

const speedAndStrength =
  'Detrás de un corredor rápido hay músculos fuertes. Mezclas carreras cortas y rápidas con ejercicios de fuerza para que tus piernas aprendan a impulsarse con rapidez y potencia. Descansa lo suficiente para empezar cada carrera con fuerzas y prefiere la buena técnica a una repetición más.';

const mediumToHardFartlek =
  'Fartlek significa “juego de velocidad”, y hoy los tramos rápidos van de un ritmo medio a uno fuerte. Cambiar de ritmo enseña a tu cuerpo a acelerar y a recuperarse sin parar. Entre los tramos rápidos, afloja hasta un trote suave y camina si no te basta.';

const strengthBeforeLongRun =
  'Hoy haces primero los ejercicios de fuerza y luego sales a una carrera larga. Correr con las piernas algo cansadas es una buena práctica para el final de una distancia larga. No te pases con los ejercicios, corre despacio y camina un rato si notas las piernas pesadas.';

const runStrengthAndStretch =
  'Hoy haces las tres cosas que necesita todo corredor: una carrera lenta para la resistencia, ejercicios para la fuerza y estiramientos para la movilidad. Corre a un ritmo con el que puedas hablar y tómate tu tiempo con los ejercicios. Camina o descansa siempre que lo necesites.';

const acceleratingFartlek =
  'En este fartlek, cada tramo rápido es un poco más rápido que el anterior. Aprendes a controlar la velocidad y a guardar energía para el final. Empieza a ritmo medio, acércate a tu velocidad máxima solo al final y, entre los tramos, trota o camina para recuperarte.';

const mixedUphillRun =
  'Hoy corres cuesta arriba a distintas velocidades y durante distintos tiempos. Las subidas largas desarrollan la resistencia, y las cortas y rápidas, la potencia. Baja caminando para recuperarte, sube caminando si correr se te hace demasiado duro y estira los gemelos y los muslos al final.';

export const workoutDescriptions = {
  // Days of the walking and running levels.
  stretch_walk_strength:
    'Caminar rápido desarrolla tu resistencia y cuida tus articulaciones, y unos músculos fuertes te sostendrán cuando empieces a correr. Calienta con estiramientos, camina rápido y termina con ejercicios de fuerza. Baja el ritmo si ya no puedes hablar y descansa entre los ejercicios cuando lo necesites.',
  walk_stairs_walk_stretch: walkAndStairs,
  walk_knees_walk_stretch:
    'El entrenamiento por intervalos de alta intensidad (HIIT) mezcla esfuerzos cortos e intensos con otros más suaves, y así fortalece tu corazón y tus pulmones. Hoy alternas caminata rápida y elevación de rodillas, y terminas con estiramientos. Si te cuesta demasiado, marcha en el lugar en vez de correr.',
  walk_stretch:
    'Una caminata larga y rápida enseña a tu cuerpo a aguantar, y esa es la base de cualquier carrera. Mantén un buen paso con el que todavía puedas hablar y afloja cuando no puedas. Los estiramientos del final te ayudan a relajarte mientras baja tu frecuencia cardíaca.',
  warmup_walk_strength:
    'Después del calentamiento, camina rápido para poner a trabajar el corazón y luego entrena los músculos con ejercicios de fuerza. Juntos preparan tus piernas y articulaciones para correr. Camina a un ritmo que te haga respirar más fuerte pero te deje hablar, y descansa entre los ejercicios todo lo que necesites.',
  walk_stretch_walk_strength:
    'Hoy alternas caminata y ejercicios para que tu cuerpo aprenda a recuperarse sin dejar de moverse. Camina rápido, estira, vuelve a caminar y termina con ejercicios de fuerza. Baja el ritmo si tu respiración no se calma antes de la siguiente parte.',
  stretch_strength:
    'Unas piernas, una cadera y un core fuertes te dan estabilidad al correr y descargan las rodillas y la espalda. Calienta con estiramientos y haz los ejercicios de fuerza uno a uno. Muévete despacio y con control, y descansa un minuto cuando los músculos no den más de sí.',
  walk_strength_walk_stretch: strengthBetweenWalks,
  stretch_walk_mobility:
    'Una caminata larga a buen ritmo te da fondo para las carreras que vienen. Primero estiras, luego caminas y terminas con ejercicios de movilidad para que la cadera, las rodillas y los tobillos se muevan con libertad. Empieza un poco más despacio de lo que crees que debes, para acabar con buenas sensaciones.',
  stretch_slow_run_walk_stretch:
    'Correr despacio es la mejor forma de ganar resistencia, y debe resultarte fácil. Después de estirar, corre a un ritmo con el que puedas hablar, camina para enfriar y vuelve a estirar. Si te quedas sin aliento, camina hasta recuperarlo y empieza de nuevo aún más despacio.',
  warmup_uphill_walk_stretch_walk: uphillRunAndWalk,
  steady_interval_run:
    'Los intervalos te dan velocidad, porque los descansos te permiten correr a un ritmo que no podrías mantener sin parar. Corre cada intervalo a un ritmo rápido pero constante y camina entre ellos hasta recuperarte. Si al final vas mucho más despacio, la próxima vez empieza con más calma.',
  mixed_long_sprint:
    'Los sprints largos entrenan tu velocidad y te ayudan a mantenerla cuando se cansan las piernas. Calienta bien, acelera durante los primeros pasos y no te tenses mientras corres rápido. Camina después de cada sprint hasta recuperarte y para si notas un tirón en un músculo.',
  walk_run_walk:
    'Combinar caminata y carrera te permite llegar más lejos que si corrieras de un tirón. Empieza con una caminata rápida, corre despacio en la parte central y termina caminando para enfriar. Vuelve a caminar en cuanto no puedas hablar con frases completas.',
  core_back:
    'Los músculos del core y de la espalda te sostienen cuando se cansan las piernas. Los ejercicios de hoy los fortalecen, para que corras con mejor postura y con menos carga en la zona lumbar. Muévete despacio, respira con regularidad y tómate un descanso cuando ya no aguantes una posición.',
  sprints:
    'Los sprints te dan velocidad y una zancada más potente. Calienta bien, corre cada sprint tan rápido como puedas con buena técnica y camina hasta recuperar el aliento. Sáltate los últimos si notas las piernas pesadas, porque los músculos cansados se lesionan antes.',
  running_intervals:
    'Hoy corres varios intervalos rápidos con descansos entre ellos. Enseñan a tu cuerpo a mantener un ritmo rápido durante más tiempo y a recuperarse antes. Mantén el mismo ritmo del primer intervalo al último y camina en los descansos hasta que tengas ganas de seguir.',
  running_intervals_walk_strenght: intervalsAndStrength,
  run_run_exercise_run_walk:
    'Hoy corres a velocidad media, con ejercicios a mitad de camino para repartir la distancia. Tiene que costarte, pero deberías poder hablar con frases cortas. Pasa a caminar cuando no puedas y termina con una caminata suave para enfriar.',
  stretch_run_walk:
    'Lo que desarrolla tu resistencia es recorrer una distancia larga despacio. Después de estirar, corre a un ritmo suave y pasa a caminar rápido cuando necesites un respiro. No esperes a agotarte: unas caminatas cortas a tiempo te permiten llegar más lejos.',
  steady_interval_run_walk:
    'Corre los intervalos a un ritmo constante y, entre ellos, camina rápido en lugar de parar. Así tu corazón sigue trabajando y aprendes a recuperarte en movimiento. Si no puedes mantener el ritmo hasta el final de un intervalo, ve un poco más despacio en el siguiente.',
  running_intervals_strenght_walk:
    'Hoy corres intervalos, haces ejercicios de fuerza y terminas caminando. Los intervalos te dan velocidad, los ejercicios te dan fuerza y la caminata te ayuda a recuperarte. Corre rápido pero con control, y haz el siguiente intervalo caminando si no se calma tu respiración.',
  mixed_long_sprint_walk: mediumSpeedIntervals,
  warmup_uphill_walk_stretch:
    'Correr cuesta arriba fortalece las piernas y los glúteos, y cada apoyo es más suave que al correr rápido en llano. Calienta, sube con pasos cortos, baja caminando y estira al final. Guíate por el esfuerzo y no por la velocidad, y sube caminando cuando lo necesites.',
  running_intervals_strenght: intervalsAndStrength,
  fartlek_walk: fartlekWithWalks,
  speed_strength: speedAndStrength,
  long_run_walk:
    'Las carreras largas hacen más por tu resistencia que cualquier otro entrenamiento. Corre tan despacio que puedas hablar y camina rápido unos minutos siempre que te canses. Llévate agua los días de calor y no te preocupes por la velocidad.',
  run_walk_strength:
    'Hoy entrenas primero la resistencia y después la fuerza. Corre despacio, pasa a caminar rápido cuando necesites un respiro y haz luego ejercicios para las piernas y el core. Corre con suavidad para poder hacer los ejercicios con buena técnica.',
  climb_stairs_walk:
    'Las escaleras son una cuesta que encuentras en cualquier parte. Subirlas fortalece los muslos, los glúteos y los gemelos, y hace trabajar de verdad al corazón. Apoya todo el pie en cada escalón, baja caminando despacio y descansa hasta que tengas fuerzas para la siguiente subida.',
  run_strength:
    'Correr despacio entrena tu corazón, y los ejercicios de fuerza preparan tus músculos para distancias más largas. Corre a un ritmo con el que puedas hablar o, si es demasiado, camina rápido. Después, haz los ejercicios a tu ritmo y descansa entre ellos cuando lo necesites.',
  fartlek: mediumToHardFartlek,
  mixed_interval_run:
    'Los intervalos de hoy cambian de duración y de velocidad, así que tu cuerpo tiene que adaptarse una y otra vez. Corre los largos a un ritmo constante y los cortos más rápido. Entre ellos, camina o trota hasta recuperarte, y baja el ritmo si no puedes mantener una buena técnica.',
  long_run:
    'Una carrera larga y lenta fortalece tu corazón y enseña a tus músculos a aprovechar bien la energía. Corre de principio a fin a un ritmo con el que puedas hablar con frases completas. Cuando se ponga difícil, afloja o camina un minuto, y bebe suficiente antes y después.',
  strength_long_run: strengthBeforeLongRun,
  run_strength_stretch: runStrengthAndStretch,
  warmup_uphill_stretch: uphillRun,
  mixed_run_sprint:
    'Una carrera suave con algunos sprints entrena la resistencia y la velocidad el mismo día. Acelera poco a poco en lugar de empezar cada sprint a toda velocidad. Después, corre despacio o camina hasta que se calme tu respiración, y sáltate un sprint si notas los músculos tensos.',
  run_strength_run:
    'Los ejercicios de fuerza entre dos carreras te acostumbran a correr con las piernas cansadas. Eso te ayuda al final de cualquier carrera larga. Tómate la primera con calma, haz los ejercicios con buena técnica y empieza la segunda despacio, caminando un rato si lo necesitas.',
  accelerating_fartlek: acceleratingFartlek,
  long_run_pause:
    'Una pausa a mitad de camino te permite llegar más lejos que si corrieras de un tirón. Corre despacio hasta la pausa, camina un poco, bebe algo y deja que baje tu frecuencia cardíaca. Corre el resto al mismo ritmo suave y añade otra pausa corta si la necesitas.',
  mixed_fartlek:
    'Este fartlek mezcla tramos largos y cortos, rápidos y muy rápidos, con carrera lenta entre ellos. El cambio constante te da velocidad y te ayuda a recuperarte en movimiento. Resérvate en la primera mitad y camina en lugar de correr despacio si necesitas más descanso.',
  mixed_uphill_stretch: mixedUphillRun,
  run_stretch_run:
    'Estirar entre dos carreras suelta los músculos y te da un pequeño descanso. Haz las dos carreras a un ritmo suave y mantén cada estiramiento con delicadeza, sin rebotes. Empieza la segunda despacio, porque el cuerpo tarda un momento en volver a arrancar, y camina si todavía notas cansancio.',

  // The same days in other words.
  mixed_fartlek_desc:
    'Hoy ningún tramo se parece al anterior: unos son largos, otros cortos, unos rápidos y otros casi al máximo. Así aprendes a cambiar de ritmo cuando haga falta. Corre despacio entre ellos y camina si no te basta para recuperarte.',
  mixed_uphill_stretch_desc: mixedUphillRun,
  run_stretch_run_desc:
    'Corres, estiras y vuelves a correr. Los estiramientos sueltan las piernas para la segunda carrera y son, además, un pequeño descanso. Estira sin forzar y vuelve a arrancar con pasos cortos y tranquilos.',
  long_run_pause_desc:
    'Hoy toca una carrera larga, pero en dos partes. La pausa te da tiempo para beber, soltar las piernas y seguir con buenas sensaciones. No aceleres después de parar, porque la segunda parte va al mismo ritmo tranquilo que la primera.',
  accelerating_fartlek_desc: acceleratingFartlek,
  run_strength_run_desc:
    'Corres, haces ejercicios de fuerza y vuelves a correr. Los ejercicios entrenan los músculos que dan estabilidad a las rodillas y la cadera mientras corres. Si en la segunda carrera notas las piernas pesadas, acorta los pasos o camina un rato.',
  mixed_run_sprint_desc:
    'Hoy corres con calma casi todo el tiempo, pero de vez en cuando haces un sprint. Así tus piernas aprenden a moverse rápido incluso con algo de cansancio. Tómate tu tiempo para recuperarte después de cada sprint, porque solo se corre rápido después de descansar.',
  warmup_uphill_stretch_desc: uphillRun,
  run_strength_stretch_desc: runStrengthAndStretch,
  strength_long_run_desc: strengthBeforeLongRun,
  mixed_interval_run_desc:
    'Este entrenamiento tiene intervalos largos y cortos, unos rápidos y otros no tanto. Mira qué viene después para dosificarte y aprovecha cada descanso para recuperarte. Si un intervalo se te ha hecho demasiado duro, tómate el siguiente con más calma.',
  fartlek_desc: mediumToHardFartlek,
  climb_stairs_walk_desc:
    'Busca al menos 20 escalones en un parque, un estadio o tu propio edificio. Sube corriendo o caminando, baja caminando, repítelo y termina con una caminata suave. Agárrate al pasamanos al bajar y descansa si te empiezan a temblar las piernas.',
  run_strength_desc:
    'Después de una carrera lenta, tus músculos están calientes y listos para los ejercicios de fuerza. No gastes toda la energía por el camino y pasa a caminar rápido si te quedas sin aliento. Haz cada ejercicio despacio, porque la buena técnica importa más que la velocidad.',
  run_walk_strength_desc:
    'Hoy ganas resistencia y fuerza sin ninguna prisa. Alterna carrera lenta y caminata rápida como prefieras y haz luego los ejercicios uno a uno. Descansa entre ellos hasta que se calme tu respiración.',
  long_run_walk_desc:
    'Ve despacio y llega lejos. Mezclar carrera lenta y caminata rápida te permite aguantar más tiempo sin agotarte, y así es como se gana fondo. Empieza más despacio de lo que te pide el cuerpo y guarda algo de energía para la vuelta.',
  speed_strength_desc: speedAndStrength,
  fartlek_walk_desc: fartlekWithWalks,
  running_intervals_strenght_desc: intervalsAndStrengthAgain,
  warmup_uphill_walk_stretch_desc:
    'Busca una cuesta que no sea muy empinada o aumenta la inclinación de la cinta de correr. Después del calentamiento, sube corriendo, mirando al frente y no a los pies, y camina para recuperarte. Termina estirando los gemelos y los muslos, que han hecho casi todo el trabajo.',
  mixed_long_sprint_walk_desc: mediumSpeedIntervals,
  running_intervals_strenght_walk_desc:
    'La velocidad y la fuerza van de la mano, así que hoy entrenas las dos. Corre o camina los intervalos tan rápido como puedas aguantar, haz los ejercicios con buena técnica y termina con una caminata suave. Tómate un minuto más de descanso siempre que lo necesites.',
  steady_interval_run_walk_desc:
    'Hoy se turnan la carrera a ritmo constante y la caminata rápida. Te dan fondo para carreras más largas sin agotarte. Busca un ritmo que puedas repetir cada vez que corras y camina más despacio si necesitas más tiempo para recuperarte.',
  stretch_run_walk_desc:
    'Hoy cuenta la distancia, no la velocidad. Estira, sal a un ritmo con el que puedas charlar y mezcla carrera lenta y caminata rápida como prefieras. Si algo te empieza a doler, deja de correr y camina.',
  run_run_exercise_run_walk_desc:
    'Dos carreras, unos cuantos ejercicios, una carrera más y una caminata hacen que este entrenamiento sea variado. Tu velocidad media está entre un trote suave y una carrera rápida. Si notas que vas cada vez más despacio, camina un minuto y sigue corriendo.',
  running_intervals_walk_strenght_desc: intervalsAndStrengthAgain,
  sprints_desc:
    'Hoy toca velocidad pura. Cada sprint es corto, así que corre tan rápido como puedas y recupérate del todo antes del siguiente. Corre con la espalda recta, apóyate en la parte delantera del pie y usa los brazos. Para si notas un tirón en un músculo.',
  core_back_desc:
    'Con un core fuerte pierdes menos energía en cada paso. Entrenas el abdomen, los costados y la espalda en el suelo, así que busca una esterilla y algo de espacio. Descansa cuando la zona lumbar se empiece a arquear o a hundir, porque la buena técnica importa más que otra repetición.',
  walk_run_walk_desc:
    'Este entrenamiento te lleva con suavidad de caminar a correr y de vuelta a caminar. La primera caminata te hace entrar en calor, la carrera lenta entrena tu corazón y tus piernas, y la última caminata baja tu frecuencia cardíaca. No pasa nada si corres menos y caminas más.',
  steady_interval_run_desc:
    'Hoy intenta correr todos los intervalos al mismo ritmo rápido. Contente un poco al principio, relaja los hombros y aprovecha los descansos para caminar o trotar despacio. Descansa más tiempo si tu respiración no se ha calmado.',
  warmup_uphill_walk_stretch_walk_desc: uphillRunAndWalk,
  stretch_slow_run_walk_stretch_desc:
    'Hoy no pienses en la velocidad. Una carrera lenta acostumbra poco a poco a tu corazón, tus músculos y tus articulaciones a correr. Estiras antes y después, caminas para enfriar y, por el camino, puedes caminar tantas veces como necesites.',
  stretch_walk_mobility_desc:
    'Hoy practicas estar más tiempo en movimiento. Estira, camina rápido a un ritmo que puedas mantener hasta el final y termina con ejercicios sencillos de movilidad. Haz una pausa corta si la necesitas y sigue después.',
  walk_strength_walk_stretch_desc: strengthBetweenWalks,
  walk_stretch_walk_strength_desc:
    'Cambiar de tipo de ejercicio entrena todo tu cuerpo. Camina rápido el primer intervalo, suéltate con estiramientos, camina otra vez y haz después los ejercicios de fuerza. Descansa un poco siempre que no puedas mantener una buena técnica.',
  warmup_walk_strength_desc:
    'Caminar te da fondo y los ejercicios de fuerza desarrollan los músculos que protegen tus articulaciones. Empieza con el calentamiento, camina rápido y termina con los ejercicios. Haz menos repeticiones si no puedes mantener una buena técnica.',
  stretch_strength_desc:
    'Hoy no se corre ni se camina: solo hay estiramientos y ejercicios de fuerza que te ayudarán a correr mejor. Suelta el aire en la parte difícil de cada movimiento y no aguantes la respiración. Deja un ejercicio si te duele y descansa cuando lo necesites.',
  walk_stretch_desc:
    'Hoy importa más la distancia que la velocidad. Busca un paso ligero, deja que se balanceen los brazos y sigue caminando mientras te encuentres bien. Haz una pausa corta cuando la necesites y termina con estiramientos.',
  walk_knees_walk_stretch_desc:
    'Las tandas cortas de elevación de rodillas aceleran el corazón y entrenan el gesto que necesitas para correr. Entre ellas caminas rápido y al final estiras. Cae con suavidad y camina despacio un rato si te quedas sin aliento.',
  walk_stairs_walk_stretch_desc: walkAndStairs,
  stretch_walk_strength_desc:
    'Hoy entrenas el corazón y los músculos en un solo entrenamiento. Estiras para soltarte, caminas rápido y haces ejercicios de fuerza para las piernas y el core. Tómate tu tiempo en cada ejercicio, porque la buena técnica importa más que la velocidad.',

  // Walking days, first runs and their assessments.
  fast_walking_description:
    'Caminar rápido pone a trabajar tu corazón y cuida tus articulaciones. Camina como si llegaras tarde, con los brazos doblados y pasos rápidos. Tu frecuencia cardíaca sube, pero deberías poder seguir hablando. Baja el ritmo si no puedes.',
  very_fast_interval_walking_description:
    'En este entrenamiento alternas caminar tan rápido como puedas y caminar despacio. Las partes rápidas fortalecen tu corazón y tus pulmones y te preparan para correr. Empieza la siguiente solo cuando tu respiración vuelva a la normalidad.',
  long_walk_description:
    'Las caminatas largas te dan el fondo que necesitarás para tus primeras carreras. Elige un ritmo cómodo, ponte un buen calzado y disfruta del paisaje. Haz una pausa corta siempre que la necesites.',
  very_slow_interval_run_description:
    'Corres muy despacio un rato corto, caminas para recuperarte y vuelves a correr. Así tus músculos y articulaciones se acostumbran a correr poco a poco. Si puedes hablar con frases completas mientras corres, vas al ritmo adecuado.',
  assesment_fast_long_walking_description:
    'Hoy es día de evaluación y te espera la caminata más larga hasta ahora. Camina rápido, pero a un ritmo que puedas mantener hasta el final. Si va bien, pasarás al siguiente nivel.',
  assesment_very_slow_interval_run_description:
    'Hoy es día de evaluación y vas a correr por primera vez. Corre muy despacio y camina siempre que necesites recuperarte. Si va bien, tus carreras serán cada vez más largas.',

  // Kinds of workout.
  sp_recovery_run:
    'Una carrera de recuperación es una carrera corta y muy suave después de un día de entrenamiento intenso. Suelta las piernas y mantiene tu rutina sin cansarte. Corre tan despacio que puedas ir charlando todo el camino. Si al final notas más cansancio que al principio, la próxima vez ve más despacio.',
  sp_interval_runs:
    'En una carrera de intervalos se alternan partes rápidas con carrera lenta o caminata. Los descansos te permiten pasar más tiempo a un ritmo rápido que si corrieras de un tirón, y eso mejora tu velocidad y tu resistencia. Corre fuerte las partes rápidas, pero con control, para que la última sea tan rápida como la primera.',
  sp_uphill_runs:
    'Las carreras en cuesta son subidas cortas e intensas con una bajada tranquila. Fortalecen los gemelos, los muslos y los glúteos, y te enseñan a levantar las rodillas. Da pasos cortos, mira al frente y ayúdate con los brazos. Cuenta con ir más despacio que en llano, porque lo que importa es el esfuerzo.',
  sp_sprints:
    'Son carreras cortas, muy cerca de tu velocidad máxima. Entrenan las fibras musculares rápidas y hacen que cualquier otro ritmo te parezca más fácil. Calienta bien, acelera con suavidad y no tenses la cara ni los hombros. Antes de la siguiente, descansa hasta que vuelvas a sentirte con fuerzas.',
  sp_assesment: 'Confía en tu entrenamiento, busca tu propio ritmo y mira hasta dónde has llegado.',
  sp_walking:
    'Caminar fortalece tu corazón, te despeja la cabeza y te ayuda a recuperarte entre carreras. Mantén un paso tranquilo con el que tu frecuencia cardíaca siga baja y puedas hablar sin esfuerzo. Lleva la espalda recta, mira al frente y deja que se balanceen los brazos.',
  sp_fast_walking:
    'Caminar rápido entrena tu corazón casi como una carrera suave, pero con menos impacto en las articulaciones. Dobla los brazos, da pasos cortos y rápidos e impúlsate con la punta de los pies. Deberías respirar más fuerte y poder hablar todavía con frases cortas.',
  sp_moderate_walking:
    'Una caminata moderada es un poco más rápida que un paseo. Desarrolla tu resistencia y es lo bastante fácil para hacerla a menudo. Deberías entrar en calor y respirar más hondo, pero poder mantener una conversación. Baja el ritmo si no puedes.',
  sp_run_walk:
    'En este entrenamiento alternas carrera y caminata desde el principio, no solo cuando te cansas. Las caminatas mantienen a raya tu frecuencia cardíaca y descargan las piernas, así que llegas más lejos. Corre a un ritmo suave y sigue caminando a buen paso entre carrera y carrera.',
  sp_strides:
    'Los progresivos son aceleraciones cortas y graduales. Subes la velocidad hasta llegar al 80-95% de tu máximo, la mantienes un momento y vuelves a frenar. Enseñan a tus piernas a correr rápido con buena técnica y apenas cansan. Antes del siguiente, camina o trota hasta que vuelvas a sentirte con fuerzas.',
  sp_tempo_run:
    'Una carrera de tempo es una carrera constante a un ritmo “cómodamente duro”. Es más rápida que tus carreras suaves, pero más lenta que un sprint, y solo puedes decir unas pocas palabras seguidas. A ese ritmo, tu cuerpo apenas da abasto para eliminar el lactato que producen los músculos. Entrenar cerca de ese límite, el umbral de lactato, te permite correr más rápido durante más tiempo. Empieza con unos minutos de carrera suave y acelera hasta encontrar tu ritmo. Intenta mantenerlo hasta el final. Si no puedes, es que has empezado demasiado rápido: la próxima vez corre un poco más despacio.',
  sp_slow_run:
    'Una carrera lenta desarrolla tu resistencia y es la base de todo tu entrenamiento. Corre a un ritmo con el que puedas hablar con frases completas, aunque te parezca demasiado lento. Si te quedas sin aliento, camina un minuto y vuelve a empezar más despacio.',
  sp_short_intervals:
    'Los intervalos cortos son carreras rápidas con un descanso después de cada una. Te dan velocidad y acostumbran a tus piernas a una cadencia rápida sin dejártelas cargadas varios días. Corre rápido, pero no al máximo, y camina o trota despacio hasta que se calme tu respiración.',

  first_run:
    'Para hacer un plan que sea de verdad tuyo, necesitamos ver cómo corres o caminas. Ponte las zapatillas, prepárate y comienza el entrenamiento.',

  // Single exercises, in the words of their own screen wherever it says the same.
  fartlek_hard_uphill_desc: exerciseDescriptions.fartlek_hard_uphill,
  fartlek_hard_uphill_two_desc: exerciseDescriptions.fartlek_hard_uphill_two,
  fartlek_rest_duration_one_desc: exerciseDescriptions.fartlek_rest_duration_one,
  fartlek_rest_duration_two_desc: exerciseDescriptions.fartlek_rest_duration_two,
  fartlek_uphill: exerciseDescriptions.fartlek_uphill,
  rest: 'Descansa {{rest_duration}}.',
  fartlek_mixed_1: exerciseDescriptions.fartlek_mixed_1,
  fartlek_hard_pace_one_desc: exerciseDescriptions.fartlek_hard_pace_one,
  fartlek_hard_pace_five_desc: exerciseDescriptions.fartlek_hard_pace_five,
  fartlek_moderate_pace_desc: exerciseDescriptions.fartlek_moderate_pace,
  fartlek_mixed: exerciseDescriptions.fartlek_mixed,
  fartlek_moderate_to_hard_pace_two_desc: exerciseDescriptions.fartlek_moderate_to_hard_pace_two,
  fartlek_moderate_to_hard_pace_four_desc: exerciseDescriptions.fartlek_moderate_to_hard_pace_four,
  fartlek_hard_pace_desc: exerciseDescriptions.fartlek_hard_pace,
  fartlek_exercise_duration_one_desc: exerciseDescriptions.fartlek_exercise_duration_one,
  fartlek_exercise_duration_two_desc: exerciseDescriptions.fartlek_exercise_duration_two,
  uphill_or_sprint: exerciseDescriptions.uphill_or_sprint,
  sprints_1_desc: exerciseDescriptions.sprints_1,
  speed_mixed_1_desc: 'Corre rápido durante {{exercise_duration}} (FC-{{hr_zone}}).',
  speed_mixed_1:
    'Corre rápido durante {{exercise_duration}} (FC-{{hr_zone}}) y descansa {{rest_duration}}. Después, haz {{reps}} x {{sprint_distance}} m de sprint y descansa {{rest_duration}} después de cada sprint.',
  speed_fast: exerciseDescriptions.speed_fast,
  fartlek_increase: exerciseDescriptions.fartlek_increase,
  speed_mixed_desc: 'Corre a velocidad media (FC-{{hr_zone}}) durante {{exercise_duration}}.',
  speed_mixed: exerciseDescriptions.speed_mixed,
  speed_strength_stairs: exerciseDescriptions.speed_strength_stairs,
  speed_desc: 'Corre {{sprint_distance}} rápido e intenta mantener el ritmo hasta el final.',
  speed: exerciseDescriptions.speed,
  uphill_down_desc: exerciseDescriptions.uphill_down,
  uphill_desc: 'Corre cuesta arriba durante {{exercise_duration}}.',
  mixed_long_sprint_desc: 'Corre {{sprint_distance}} tan rápido como puedas.',
  mixed_long_interval:
    'Corre durante {{exercise_duration}} (FC-{{hr_zone}}) y descansa {{rest_duration}}. Después, haz {{reps}} x {{sprint_distance}} de sprint y camina hasta recuperar el aliento después de cada sprint.',
  mixed_long_interval_desc: 'Corre durante {{exercise_duration}} (FC-{{hr_zone}}).',
  long_run_desc: exerciseDescriptions.long_run,
  sprints_duration_desc: exerciseDescriptions.sprints_duration,
  sprints_distance_desc: exerciseDescriptions.sprints_distance,
  running_intervals_desc:
    'Corre a un ritmo rápido y constante (FC-{{hr_zone}}) durante {{exercise_duration}}.',
  slow_running_no_rest_desc: exerciseDescriptions.slow_running_no_rest,
  slow_running_desc:
    'Corre despacio (FC-{{hr_zone}}) durante {{exercise_duration}}. Si tu frecuencia cardíaca sube por encima de la zona {{hr_zone}}, camina rápido un par de minutos y sigue como estaba previsto.',
  slow_running: exerciseDescriptions.slow_running,
  sprint_intervals: exerciseDescriptions.sprint_intervals,
  walk_run: exerciseDescriptions.walk_run,
  walk_run_desc: 'Camina rápido o corre despacio (FC-{{hr_zone}}) durante {{exercise_duration}}.',
  sprint_intervals_desc: 'Haz un sprint de {{sprint_distance}}.',
  rest_desc: exerciseDescriptions.rest,
  fast_walking_desc: exerciseDescriptions.fast_walking,

  rest_back_desc: exerciseDescriptions.rest_back,
  fartlek_rest_desc: exerciseDescriptions.fartlek_rest,
  uphill_or_sprint_desc: 'Corre cuesta arriba o haz un sprint en cuesta.',
  speed_fast_two_desc: exerciseDescriptions.speed_fast_two,
  speed_fast_desc: 'Corre rápido a un ritmo constante, sin empezar a tu velocidad máxima.',
  fartlek_increase_desc: 'Corre a ritmo medio (FC-4).',
  fartlek_increase_moderate_to_hard_pace_desc: exerciseDescriptions.fartlek_increase_moderate_to_hard_pace,
  fartlek_increase_max_pace_desc: exerciseDescriptions.fartlek_increase_max_pace,
  walk_rest_desc: exerciseDescriptions.walk_rest,
  uphill: 'Camina cuesta abajo para recuperarte.',
  stairs: exerciseDescriptions.stairs,
  climb_stairs_desc: exerciseDescriptions.climb_stairs,
  walking: exerciseDescriptions.walking,
  slow_running_2: exerciseDescriptions.slow_running_2,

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
  fast_walking: 'Camina rápido o corre despacio (FC-2/3) durante 3 min y descansa 1 min. Repítelo 5 veces.',
  fast_walking_2: exerciseDescriptions.fast_walking_2,
  '20_min_interval_run': exerciseDescriptions['20_min_interval_run'],
  '25_min_interval_run': exerciseDescriptions['25_min_interval_run'],
  fartlek_run: exerciseDescriptions.fartlek_run,
  fartlek_run_2: exerciseDescriptions.fartlek_run_2,
  running: 'Corre 2 min (FC-4) y descansa 2 min. Repítelo 6 veces.',
  running_2: exerciseDescriptions.running_2,
  speed_and_strength: '10 flexiones, un sprint de 30 m y 30 zancadas. Haz el circuito 8 veces.',
  speed_and_strength_2: exerciseDescriptions.speed_and_strength_2,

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
