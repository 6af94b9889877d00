export const levelPreviews = {
  // Labels.
  readOverview: 'Leer resumen',
  hideOverview: 'Ocultar resumen',
  planOverview: 'Resumen del plan',
  entryRequirements: 'Requisitos de entrada',
  workoutsYouLLComplete: 'Entrenamientos que completarás',
  expectedResult: 'Resultado esperado',

  // Workouts of a level.
  longWalks: 'Caminatas largas',
  stairWalks: 'Caminatas por escaleras',
  strengthExercises: 'Ejercicios de fuerza',
  coreBodyStrength: 'Ejercicios de fuerza para el core',
  coreBodyExercises: 'Entrenamientos de fuerza para el core',
  stretchingExercises: 'Estiramientos',
  squads: 'Sentadillas',
  longNFastWalks: 'Caminatas largas y rápidas',
  mixedLongWalks: 'Caminatas largas mixtas',
  shortIntervalRuns: 'Carreras de intervalos cortos',
  mediumSpeedSprint: 'Sprint a velocidad media',
  uphillWalks: 'Caminatas en cuesta',
  strenghTraining: 'Entrenamiento de fuerza',
  sprints: 'Sprints',
  sprint: 'Sprint',
  intervalRuns: 'Carreras de intervalos',
  mixedSpeedRuns: 'Carreras y caminatas a varias velocidades',
  mixedSpeed: 'Carreras a varias velocidades',
  sprintsMedIntensity: 'Sprints (intensidad media)',
  fartlekRunWalk: 'Fartlek de carrera y caminata',
  uphillRuns: 'Carreras en cuesta',
  uphill: 'En cuesta',
  speedTraining: 'Entrenamiento de velocidad',
  longSlowRun: 'Carrera larga y lenta con caminata rápida',
  uphillFastWalking: 'Caminata rápida o carrera en cuesta',
  slowRun: 'Carrera lenta',
  climbStairs: 'Subir escaleras',
  climbingStairs: 'Subir escaleras',
  mixedIntervalRuns: 'Carreras de intervalos mixtos',
  mediumToFastFartlek: 'Fartlek de ritmo medio a rápido',
  longSprint: 'Sprint largo',
  longRun: 'Carrera larga',
  longRuns: 'Carreras largas',
  fastNSteady: 'Intervalos rápidos a ritmo constante',
  acceleratingFartlek: 'Fartlek progresivo',
  mixedFartlekRun: 'Fartlek mixto',
  tempoRuns: 'Carreras de tempo',
  recoveryRuns: 'Carreras de recuperación',

  // Overviews of the levels, plan by plan.
  shortDistanceFastWalking:
    'Caminante rápido de corta distancia. Empiezas con caminatas, escaleras y ejercicios de fuerza que acostumbran tu corazón, tus piernas y tu core a entrenar con regularidad. Camina a buen paso, pero con comodidad, porque ahora importa más la constancia que la velocidad. Si caminar te resulta demasiado fácil y ya te ves corriendo, cambia al nivel 5.',
  mediumDistanceFastWalker:
    'Caminante rápido de media distancia. Tus caminatas se alargan, y las escaleras y los ejercicios de fuerza preparan tus músculos y articulaciones para las primeras carreras. Los estiramientos conservan tu movilidad a medida que entrenas más. Descansa siempre que lo necesites y cambia al nivel 5 si ya te ves corriendo.',
  longDistanceFastWalker:
    'Caminante rápido de larga distancia. Ya puedes aguantar un buen rato, así que este nivel añade más distancia y cambios de ritmo. Las sentadillas fortalecen los muslos y los glúteos, y los estiramientos conservan su movilidad. Si prefieres correr a caminar, cambia al nivel 5 en cuanto te veas con fuerzas.',
  longDistanceSlowRunner:
    'Caminante rápido de larga distancia o corredor lento. Este es el último nivel de caminata antes de empezar a correr. Las caminatas en cuesta fortalecen las piernas, y las carreras de intervalos cortos son un primer anticipo de lo que viene. Corre despacio y vuelve a caminar cuando ya no puedas hablar.',
  letsStartRunning:
    'Corredor lento de corta distancia. ¡Empezamos a correr! Tus carreras son cortas y tienen descansos en los que caminas y te recuperas. Intenta correr al menos la mitad del tiempo, tan despacio como quieras. Las carreras de intervalos, algún sprint y el entrenamiento de fuerza acostumbran a tus piernas a su nueva tarea.',
  gettingYouUpToSpeed:
    'Corredor de corta distancia. En este nivel ganas velocidad. Cambias de ritmo en los fartleks, añades sprints de intensidad media y fortaleces las piernas en las cuestas. Camina después de cada parte rápida hasta que se calme tu respiración, porque recuperarse bien forma parte del entrenamiento.',
  toPreventInjuries:
    'Corredor lento de media distancia. Para ayudar a prevenir lesiones, en este nivel lo primero es la fuerza. Unos músculos fuertes protegen tus articulaciones cuando corres más lejos. Los fartleks y el entrenamiento de velocidad te dan un poco más de velocidad cada vez. No te saltes los días de recuperación, porque es entonces cuando tu cuerpo se fortalece.',
  improveRunningDistance:
    'Corredor de media distancia. En este nivel corres cada vez más lejos y los 5K están a tu alcance. Casi todo el trabajo son carreras largas y lentas, con caminata rápida siempre que la necesites. Los sprints y las cuestas te dan fuerza para terminar con energía de sobra.',
  afterSlightlyIncreasing:
    'Corredor lento de larga distancia. Después de aumentar un poco la distancia, le das tiempo a tu cuerpo para acostumbrarse. Las carreras lentas desarrollan tu resistencia, y las escaleras y los sprints fortalecen las piernas. Si una carrera se te hace demasiado dura, primero baja el ritmo y, si no basta, camina.',
  letsMixSome:
    'Corredor a varias velocidades. Añadimos nuevas velocidades a tu entrenamiento. Las carreras de intervalos y los fartleks de ritmo medio a rápido te enseñan a acelerar y a recuperarte en movimiento, y las carreras lentas siguen aumentando tu resistencia. Empieza las partes rápidas con control, para que la última salga tan bien como la primera.',
  itsLongerDistances:
    'Corredor de larga distancia. Ahora cuentan las distancias más largas. Tus carreras largas llegan cada vez más lejos, las carreras en cuesta te dan la fuerza que necesitas para ellas y los sprints largos conservan tu velocidad. Corre la mayor parte de la distancia a un ritmo con el que puedas hablar y bebe suficiente antes y después.',
  asYouAreCapableLongRuns:
    'Corredor constante de larga distancia. Como ya puedes con las carreras largas, toca trabajar el ritmo. Los intervalos rápidos a ritmo constante te enseñan a mantener una velocidad sin pensar en ella, y las carreras a varias velocidades te preparan para las cuestas, el viento y las piernas cansadas. La carrera larga, siempre despacio.',
  byNowYouShould:
    'Corredor rápido de larga distancia. A estas alturas deberías sentirte a gusto en las carreras largas. Los fartleks progresivos te enseñan a guardar energía al principio y a terminar rápido. Escucha a tu cuerpo y tómate un día más de recuperación si las piernas siguen pesadas o duermes mal.',
  itsProTime:
    'Corredor profesional. ¡Ha llegado la hora de los grandes! Conoces tu ritmo, sabes leer tu frecuencia cardíaca y 6 millas (10 km) ya no te asustan. Este nivel te mantiene en plena forma con fartleks mixtos, sprints largos y carreras largas. Elige un nuevo objetivo y disfruta de lo lejos que has llegado.',
  '10kLevelOverviewLevel9':
    '¡Bienvenido/a al camino hacia los 10K! Tu primer objetivo son los 6K, y te llevará hasta ellos una mezcla de carreras suaves e intensas.\n\nPiensa en tu frecuencia cardíaca como en el velocímetro de tu cuerpo. Te dice cuándo aflojar y cuándo puedes apretar un poco más.\n\nToca el icono de información de una carrera para ver su zona de frecuencia cardíaca y cuánto debería costarte.\n\nEn una escala del 1 al 10, busca estos esfuerzos.\n\n• Carrera lenta – 3\n• Carrera moderada – 5\n• Carrera rápida – 7\n• Carrera progresiva – 8\n• Carrera en cuesta – 9\n\nCorre muy despacio las carreras lentas. Te dan la energía para las rápidas.',
  '10kLevelOverviewLevel10':
    'Ya puedes correr 6K, así que vamos un poco más lejos. Tu objetivo en este nivel son los 7K.\n\nLa distancia extra se consigue corriendo despacio, no esforzándote más. Practica la buena técnica con los progresivos y haz las carreras de recuperación tan suaves que puedas ir charlando todo el camino.',
  '10kLevelOverviewLevel11':
    '¡Toca trabajar la velocidad! En lugar de ir más lejos, correrás 5K más rápido que antes.\n\nLas carreras de intervalos y las carreras de tempo enseñan a tu cuerpo a mantener un ritmo más rápido. Empiézalas un poco más despacio de lo que te gustaría. La mayoría de los corredores que flojean al final han salido demasiado rápido.',
  '10kLevelOverviewLevel12':
    'Ahora llevas tu nueva velocidad a una distancia más larga. Tu objetivo son los 7K.\n\nYa los has corrido, y esta vez deberían resultarte más fáciles. Las carreras en cuesta te dan piernas fuertes para mantener la técnica hasta el final.\n\nSi notas las piernas pesadas, haz que la próxima carrera sea lenta.',
  '10kLevelOverviewLevel13':
    'Tu objetivo en este nivel son los 8K, o 5 millas. ¡Es casi todo el camino hasta los 10K!\n\nCorrer durante tanto tiempo pide paciencia. Encuentra un ritmo con el que puedas hablar y guarda energía para el final.\n\nBebe suficiente durante el día y come algo ligero una o dos horas antes de una carrera larga.',
  '10kLevelOverviewLevel14':
    'Ya has corrido 8K una vez, y en este nivel lo harás de nuevo. Una distancia se hace tuya cuando la repites.\n\nTu cuerpo todavía se está acostumbrando al entrenamiento, aunque no lo notes. Duerme bien y tómate en serio los días de recuperación, porque es entonces cuando te fortaleces.',
  '10kLevelOverviewLevel15':
    'Un paso más antes del grande. Sabes que puedes correr 8K, así que ahora los correrás más rápido.\n\nLas carreras de tempo son tus mejores aliadas en este nivel. Deberían ser duras pero controladas, a un ritmo con el que solo puedas decir unas pocas palabras seguidas.\n\nCorre con calma las demás para llegar con fuerzas a las rápidas.',
  '10kLevelOverviewLevel16':
    '¡Ha llegado el nivel que te lleva a los 10K!\n\nTienes la resistencia, la velocidad y la fuerza. Lo que cuenta ahora es llegar con las piernas descansadas, así que no añadas entrenamientos extra.\n\nEse día, empieza más despacio de lo que te pida el cuerpo. Corre la primera mitad con la cabeza y la segunda con el corazón.',
  weightLossPlanOverviewLevel1:
    'En el nivel 1 se trata de crear el hábito de moverte. Harás caminatas largas, subirás escaleras y harás ejercicios para el core.\n\nCaminar quema calorías y cuida tus articulaciones, así que es una buena forma de empezar a perder peso. Camina a un ritmo que te resulte cómodo.\n\nSi ya tienes forma física para correr, puedes cambiar directamente al nivel 5.',
  weightLossPlanOverviewLevel2:
    'En el nivel 2, tus caminatas se alargan un poco y los ejercicios de fuerza te ayudan a ganar músculo. Los músculos gastan energía incluso cuando descansas.\n\nEstira después de entrenar para conservar la movilidad y haz una pausa siempre que la necesites.\n\n¿Ya te ves corriendo? Entonces cambia al nivel 5.',
  weightLossPlanOverviewLevel3:
    '¡Bienvenido/a al nivel 3! Ahora caminarás más lejos y más rápido.\n\nUn ritmo más rápido quema más calorías en el mismo tiempo, y las sentadillas preparan tus piernas para correr.\n\nVe entrenamiento a entrenamiento. Los pequeños pasos que se repiten van sumando.',
  weightLossPlanOverviewLevel4:
    'El nivel 4 es el puente entre caminar y correr. Caminarás en cuesta y probarás tus primeras carreras de intervalos cortos.\n\nCorre tan despacio que puedas hablar y camina en cuanto no puedas. Los descansos caminando son parte del plan, no una señal de debilidad.',
  weightLossPlanOverviewLevel5:
    '¡Bienvenido/a al mundo del running! Tus carreras son cortas y, entre ellas, caminarás para recuperarte.\n\nNo te preocupes por la velocidad. Una carrera lenta quema muchas calorías y podrás repetirla dentro de uno o dos días.\n\nEl entrenamiento de fuerza prepara tus músculos y articulaciones para la nueva carga.',
  weightLossPlanOverviewLevel6:
    '¡Tus carreras se alargan!\n\nEn los fartleks cambias entre rápido y lento, y así quemas calorías sin aburrirte.\n\nLas cuestas y los sprints de intensidad media fortalecen tus piernas.\n\nCamina siempre que necesites recuperar el aliento y luego sigue.',
  weightLossPlanOverviewLevel7:
    'En el nivel 7 entrenarás la fuerza y la velocidad. Las dos te ayudan a correr más lejos con menos esfuerzo.\n\nPuede que la báscula no se mueva durante un tiempo, porque tu cuerpo está ganando músculo y reteniendo más agua. Sigue adelante y fíjate en cómo te queda la ropa y en cómo te sientes.',
  weightLossPlanOverviewLevel8:
    'En el nivel 8 pasarás más tiempo en movimiento. Las carreras largas y lentas, con algo de caminata rápida, desarrollan tu resistencia y queman muchas calorías.\n\nCome lo suficiente los días que entrenas. Tu cuerpo necesita energía para fortalecerse, y saltarte comidas hace que correr cueste más.',
  weightLossPlanOverviewLevel9:
    'En el nivel 9, correr pasa a ser parte de tu vida. Las carreras lentas siguen siendo la base de tu entrenamiento.\n\nLas escaleras y los sprints añaden algunos esfuerzos cortos e intensos. Calienta bien antes y, después, camina hasta que se calme tu respiración.',
  weightLossPlanOverviewLevel10:
    'El nivel 10 trae variedad, con intervalos de distinta duración y fartleks de ritmo medio a rápido.\n\nEs el último nivel en el que te proponemos pausas durante las carreras. Aprovéchalas bien y, si puedes, acórtalas un poco cada vez.',
  weightLossPlanOverviewLevel11:
    'En el nivel 11 correrás sin pausas previstas. Si te cansas, primero baja el ritmo y, si no basta, camina.\n\nLas carreras en cuesta y los sprints largos te fortalecen, y la carrera larga sigue aumentando tu resistencia. Bebe suficiente antes y después.',
  weightLossPlanOverviewLevel12:
    'El nivel 12 trata del ritmo constante. En las carreras de intervalos, intenta ir tan rápido al final como al principio.\n\nLa carrera larga sigue siendo lenta y cómoda. Así quemas calorías durante mucho tiempo sin agotarte.',
  weightLossPlanOverviewLevel13:
    'El nivel 13 es para corredores con experiencia que quieren terminar fuerte.\n\nLos fartleks progresivos son la mejor práctica para ello. Guarda energía al principio y acelera poco a poco.\n\nCuida la recuperación tanto como el entrenamiento. Dormir bien y comer con regularidad también te ayuda a mantener tu peso.',
  weightLossPlanOverviewLevel14:
    '¡Bienvenido/a a la liga de los profesionales! Vas camino de correr 6 millas (10 km).\n\nLos fartleks mixtos, los sprints largos y las carreras largas te mantienen en forma y dan variedad a tu entrenamiento.\n\nCuando alcances tu peso objetivo, sigue corriendo por tu salud, por tu cabeza y porque es divertido.',
  '21kLevelOverviewLevel17':
    '¡Bienvenido/a al nivel 17 y al camino hacia tu media maratón! Empiezas haciendo que los 10K te resulten fáciles.\n\nConocerás tres tipos de carrera.\n\n• Progresivos para una buena técnica\n• Carreras de tempo para un ritmo más rápido\n• Carreras de recuperación para descansar en movimiento\n\nNo tengas prisa. Un comienzo tranquilo es la mejor base para las carreras largas que vienen.',
  '21kLevelOverviewLevel18':
    'En el nivel 18, tu objetivo son los 12K. Las carreras de intervalos se suman a tu plan y entrenan tu resistencia cardiovascular, es decir, lo bien que el corazón y los pulmones abastecen a los músculos.\n\nCorre fuerte los intervalos, pero con control, y recupérate del todo entre ellos.\n\nCorre con calma todas las demás carreras para que tu cuerpo se acostumbre a la distancia.',
  '21kLevelOverviewLevel19':
    'En el nivel 19 vuelves a los 12K, y esta vez puedes disfrutarlos.\n\nLas carreras largas son nuevas en tu plan. Empieza despacio y comprueba de vez en cuando que todavía puedes hablar con frases completas.\n\nCuando una distancia ya no te impone, es hora de pasar a la siguiente.',
  '21kLevelOverviewLevel20':
    'En el nivel 20 te espera tu primer gran objetivo: ¡los 14K!\n\nLa carrera larga es ahora tu entrenamiento más importante. Ponte unas zapatillas que ya hayas usado y llévate agua.\n\nSi te cansas, acorta los pasos y relaja los hombros. Ayuda más que esforzarse el doble.',
  '21kLevelOverviewLevel21':
    'En el nivel 21 volverás a correr 14K, ahora con más confianza.\n\nConoces la distancia, así que puedes trabajar el ritmo. Intenta correr la segunda mitad tan rápido como la primera.\n\nLos progresivos y las carreras de tempo hacen que ese ritmo te salga solo.',
  '21kLevelOverviewLevel22':
    'El nivel 22 te acerca a los 16K.\n\n¡Son tres cuartas partes de una media maratón!\n\nLas carreras en cuesta te preparan para ello. Fortalecen tus piernas para que te lleven hasta el final de una carrera larga.\n\nGuíate por lo que te cuesta la subida, no por la velocidad.\n\nSi entrenas dos días por semana, en tu plan no hay sitio para las carreras en cuesta. Para añadirlas, elige 3 o 4 días de entrenamiento en los ajustes.',
  '21kLevelOverviewLevel23':
    'En el nivel 23 te quedarás en los 16K hasta que te sientas a gusto con ellos.\n\nLas distancias largas se ganan en la recuperación. Duerme bien, come lo suficiente y haz las carreras de recuperación tan suaves que casi parezcan una caminata.\n\nSigue corriendo, ¡te esperan más retos!',
  '21kLevelOverviewLevel24':
    'El nivel 24 te acerca a los 18K.\n\nEn carreras así de largas, tu cuerpo necesita combustible. Come algo con carbohidratos dos o tres horas antes y practica cómo beber por el camino.\n\nSi dudas del ritmo, empieza despacio. Siempre puedes acelerar más adelante.',
  '21kLevelOverviewLevel25':
    'En el nivel 25 correrás los 18K completos. ¡Después solo queda la media maratón!\n\nAprovecha este nivel para encontrar el ritmo de tu gran día. Durante la primera hora debería resultarte fácil.\n\nNo pruebes nada nuevo ahora, ni zapatillas ni comida.',
  '21kLevelOverviewLevel26':
    'Este es el nivel 26 y ha llegado tu media maratón. ¡Te esperan los 21K!\n\nEl trabajo duro ya está hecho. Corre menos los últimos días, duerme bien y confía en tu entrenamiento.\n\nEmpieza despacio, encuentra tu ritmo y sonríe cuando se ponga difícil. Y luego disfruta de la meta, porque te la has ganado.',

  // Expected results.
  ableToWalk: 'Podrás caminar 1,5 km en 20 minutos.',
  manageToWalk: 'Conseguirás caminar 1 milla (1,6 km) en 20 minutos.',
  capableFastWalking: 'Serás capaz de caminar rápido de 1 a 1,5 millas (de 1,6 a 2,4 km) en 25 minutos.',
  ableSlowRun: 'Podrás correr despacio o caminar rápido 1 milla (1,6 km) en menos de 20 minutos.',
  capableSlowRunning: 'Serás capaz de correr despacio o caminar rápido 1,5 millas (2,4 km) en 25 minutos.',
  run2Miles: 'Podrás correr 2 millas (3,2 km) en media hora.',
  run2p5Miles: 'Podrás correr 2,5 millas (4 km) en 35 minutos.',
  run3Miles: 'Podrás correr 3,1 millas (5 km) en 40 minutos.',
  run4P5Miles: 'Podrás correr 4,5 millas (7,2 km) en una hora.',
  slowlyRunning6: 'Serás capaz de correr despacio 6 millas (10 km).',
  slowlyRunning6Faster: 'Serás capaz de correr despacio 6 millas (10 km), un poco más rápido que antes.',
  running4p5miles: 'Serás capaz de correr más de 4,5 millas (7,2 km) en menos de una hora.',
  capableRunning6: 'Serás capaz de correr 6 millas (10 km) a un ritmo constante.',
  congratulationsYourePro: '¡Felicidades! Ya corres como un profesional.',
  '10kExpectedResultsLevel9': 'Podrás correr 6 km.',
  '10kExpectedResultsLevel10': 'Podrás correr 7 km.',
  '10kExpectedResultsLevel11': 'Podrás correr 5 km más rápido que antes.',
  '10kExpectedResultsLevel12': 'Podrás correr 7 km con menos esfuerzo que antes.',
  '10kExpectedResultsLevel13': 'Podrás correr 8 km.',
  '10kExpectedResultsLevel14': 'Podrás correr 8 km con más confianza.',
  '10kExpectedResultsLevel15': 'Podrás correr 8 km más rápido que antes.',
  '10kExpectedResultsLevel16': 'Podrás correr 10 km.',
  expectedResultLevel1: 'Podrás caminar 1 km en 15 minutos.',
  expectedResultLevel2: 'Podrás caminar 1,5 km en 20 minutos.',
  expectedResultLevel3: 'Podrás caminar rápido más de 1,6 km en 25 minutos.',
  expectedResultLevel4: 'Podrás caminar o correr despacio 1,6 km en 20 minutos.',
  expectedResultLevel5: 'Podrás correr despacio 2,4 km en 20 minutos.',
  expectedResultLevel6: 'Podrás correr 3,2 km en 30 minutos.',
  expectedResultLevel7: 'Podrás correr 3,5 km en 30 minutos.',
  expectedResultLevel8: 'Podrás correr 4 km en 45 minutos, con los descansos caminando incluidos.',
  expectedResultLevel9: 'Podrás correr 4,1 km en 45 minutos, con menos descansos caminando.',
  expectedResultLevel10: 'Podrás correr casi 5 km en 50 minutos, con solo unos pocos descansos.',
  expectedResultLevel11: 'Podrás correr despacio 5,6 km en 55 minutos.',
  expectedResultLevel12: 'Podrás correr 6 km en una hora.',
  expectedResultLevel13: 'Podrás correr 6,4 km sin descanso.',
  expectedResultLevel14: 'Podrás correr 7,2 km sin descanso.',
  '21kExpectedResultsLevel17': 'Podrás correr 10K (6,2 millas) con facilidad.',
  '21kExpectedResultsLevel18': 'Podrás correr 12K (7,5 millas).',
  '21kExpectedResultsLevel19': 'Podrás correr 12K (7,5 millas) con más confianza.',
  '21kExpectedResultsLevel20': 'Podrás correr 14K (8,7 millas).',
  '21kExpectedResultsLevel21': 'Podrás correr 14K (8,7 millas) con más confianza.',
  '21kExpectedResultsLevel22': 'Podrás correr casi 16K (10 millas).',
  '21kExpectedResultsLevel23': 'Podrás correr casi 16K (10 millas) con más confianza.',
  '21kExpectedResultsLevel24': 'Podrás correr casi 18K (11 millas).',
  '21kExpectedResultsLevel25': 'Podrás correr los 18K (11,2 millas) completos.',
  '21kExpectedResultsLevel26': 'Podrás correr una media maratón, los 21,1 km (13,1 millas) enteros.',

  // Entry requirements.
  entry0: 'Puedes caminar rápido durante 10 minutos a un ritmo de 100 pasos / minuto.',
  entry1: 'Puedes caminar rápido durante 15 minutos a un ritmo de 100 pasos / minuto.',
  entry2: 'Puedes caminar rápido durante 20 minutos a un ritmo de 100 pasos / minuto.',
  entry3: 'Puedes caminar rápido durante 25 minutos a un ritmo de 100 pasos / minuto.',
  entry4:
    'Puedes recorrer 1 milla (1,6 km). El día de evaluación, camina rápido o corre despacio durante 20 minutos y haz una pausa si la necesitas.',
  entry5:
    'Puedes recorrer 1,5 millas (2,4 km). El día de evaluación, camina rápido o corre despacio durante 25 minutos y haz una pausa si la necesitas.',
  entry6:
    'Puedes recorrer 2 millas (3,2 km). El día de evaluación, corre muy despacio durante 30 minutos y haz una pausa si la necesitas.',
  entry7:
    'Puedes recorrer 2,5 millas (4 km). El día de evaluación, corre despacio durante 35 minutos y haz una pausa si la necesitas.',
  entry8:
    'Puedes recorrer 3,1 millas (5 km). El día de evaluación, corre despacio durante 40 minutos y haz una pausa si la necesitas.',
  entry9:
    'Puedes recorrer 4 millas (6,4 km). El día de evaluación, corre despacio durante 50 minutos y haz una pausa si la necesitas.',
  entry10:
    'Puedes recorrer 4,5 millas (7,2 km). El día de evaluación, corre despacio durante 60 minutos y haz una pausa si la necesitas.',
  entry11:
    'Puedes recorrer 6 millas (10 km). El día de evaluación, corre despacio durante 55 minutos y haz una pausa si la necesitas.',
  entry12:
    'Puedes recorrer más de 6 millas (10 km). El día de evaluación, corre despacio durante 50 minutos y haz una pausa si la necesitas.',
  entry13: 'Puedes correr más de 6 millas (10 km).',
};
