const uphillRun = 'Corri in salita per {{running_duration}}.';

const veryFastWalk =
  'Cammina più veloce che puoi senza metterti a correre. Piega le braccia, lasciale oscillare e fai passi brevi e rapidi. Avrai il respiro pesante e riuscirai a dire solo poche parole alla volta. Se senti una fitta al fianco, rallenta ed espira profondamente finché non passa. Resta nella zona di frequenza cardiaca 4.';

const sideLunges = {
  description_1: 'Stai dritto con i piedi uniti e le mani davanti al petto.',
  description_2:
    'Fai un passo ampio a destra, spingi il bacino indietro e piega il ginocchio destro. La gamba sinistra resta tesa ed entrambi i piedi restano ben appoggiati a terra.',
  description_3: 'Spingi con il piede destro per tornare al centro.',
  description_4: 'Fai lo stesso a sinistra e continua ad alternare fino alla fine della serie.',
};

const calfRaises = {
  description_1:
    "Stai in piedi con le gambe ben divaricate e le punte dei piedi rivolte verso l'esterno. Per il calf raise, più facile, stai dritto con i piedi alla larghezza delle anche e salta il prossimo passaggio.",
  description_2:
    'Piega le ginocchia nella direzione delle punte dei piedi e abbassa il bacino con la schiena dritta.',
  description_3: 'Solleva i talloni da terra, tieni la posizione per un secondo e abbassali lentamente.',
  description_4: 'Continua a sollevare e abbassare i talloni fino alla fine della serie.',
};

const jumpSquatWithTurn = {
  description_1:
    'Stai in piedi con i piedi alla larghezza delle spalle e assicurati di avere spazio tutto intorno.',
  description_2:
    'Spingi il bacino indietro e scendi in squat finché le cosce non sono quasi parallele al pavimento.',
  description_3: "Salta e ruota di 180° in aria, in modo da atterrare rivolto dall'altra parte.",
  description_4: 'Atterra in modo morbido, con le ginocchia piegate e nella direzione delle punte dei piedi.',
};

export const exerciseDescriptions = {
  // Runs, walks and rests, with the figures of the workout.
  fartlek_hard_uphill: 'Corri in salita a ritmo moderato (FC-4) per {{fartlek_exercise_duration_one}}.',
  fartlek_hard_uphill_two: 'Corri in salita più veloce che puoi per {{fartlek_exercise_duration_two}}.',
  mixed_long_sprint:
    'Fai {{reps}} sprint di {{sprint_distance}}, con una pausa di {{rest_duration}} dopo ognuno.',
  fartlek_rest_duration_one: 'Corri piano o cammina per {{fartlek_rest_duration_one}} per recuperare.',
  fartlek_rest_duration_two: 'Corri piano o cammina per {{fartlek_rest_duration_two}} per recuperare.',
  fartlek_uphill:
    'Corri in salita per {{fartlek_exercise_duration_one}} (FC-4), poi scendi con una corsetta per recuperare. Corri in salita più veloce che puoi per {{fartlek_exercise_duration_two}}, poi scendi camminando. Ripeti {{reps}} volte.',
  fartlek_mixed_1:
    'Corri veloce per {{fartlek_exercise_duration_one}} (FC-5), poi piano per {{fartlek_rest_duration_one}}. Corri a ritmo da moderato a sostenuto per {{fartlek_exercise_duration_two}} (FC-4/5), poi piano per {{fartlek_rest_duration_two}}. Corri a velocità moderata per {{fartlek_exercise_duration_three}} (FC-4), poi piano per {{fartlek_rest_duration_three}}. Corri a ritmo da moderato a sostenuto per {{fartlek_exercise_duration_four}} (FC-4/5), poi piano per {{fartlek_rest_duration_four}}, e chiudi con una corsa veloce di {{fartlek_exercise_duration_five}}.',
  fartlek_hard_pace_one: 'Inizia con una corsa veloce di {{fartlek_exercise_duration_one}} (FC-5).',
  fartlek_hard_pace_five: 'Chiudi con una corsa veloce di {{fartlek_exercise_duration_five}} (FC-5).',
  fartlek_moderate_pace: 'Corri a velocità moderata per {{fartlek_exercise_duration_three}} (FC-4).',
  fartlek_mixed:
    'Corri a ritmo da moderato a sostenuto per {{fartlek_exercise_duration_one}} (FC-4/5), poi piano per {{fartlek_rest_duration_three}}. Corri veloce per {{fartlek_exercise_duration_two}} (FC-5), poi corri piano o cammina per {{fartlek_rest_duration_four}}. Ripeti {{reps}} volte.',
  fartlek_moderate_to_hard_pace_two:
    'Corri a ritmo da moderato a sostenuto per {{fartlek_exercise_duration_two}} (FC-4/5).',
  fartlek_moderate_to_hard_pace_four:
    'Corri a ritmo da moderato a sostenuto per {{fartlek_exercise_duration_four}} (FC-4/5).',
  fartlek_hard_pace: 'Corri veloce per {{fartlek_exercise_duration_one}} (FC-5).',
  fartlek_exercise_duration_one:
    'Corri a ritmo da moderato a sostenuto per {{fartlek_exercise_duration_one}} (FC-4/5).',
  fartlek_exercise_duration_two: 'Corri a ritmo sostenuto per {{fartlek_exercise_duration_two}} (FC-5).',
  uphill_or_sprint:
    'Corri in salita {{reps}} x {{exercise_duration}} (FC-{{hr_zone}}) e scendi camminando dopo ogni corsa. Se non hai una salita vicino, fai {{reps}} sprint di {{sprint_duration}} in piano, con una pausa di {{rest_duration}} dopo ognuno.',
  sprints_1:
    'Corri {{sprint_distance}} alla massima velocità (FC-{{hr_zone}}), pausa di {{rest_duration}}. Ripeti {{reps}} volte.',
  speed_mixed_1:
    'Corri veloce per {{exercise_duration}} (FC-{{hr_zone}}), poi fai una pausa di {{rest_duration}}. Dopo fai uno sprint di {{sprint_distance}} m, {{reps}} volte in tutto, con una pausa di {{rest_duration}} dopo ogni sprint.',
  speed_fast:
    'Corri veloce per {{exercise_duration}}, poi corri piano o cammina per {{exercise_duration}}. Ripeti {{reps}} volte. Non partire alla velocità massima e cerca di correre sempre allo stesso ritmo.',
  fartlek:
    'Corri veloce per {{fartlek_exercise_duration_one}}, poi piano per {{fartlek_rest_duration_one}}. Corri veloce per {{fartlek_exercise_duration_two}}, poi piano per {{fartlek_rest_duration_two}}. Ripeti {{reps}} volte.',
  fartlek_increase:
    "Corri a ritmo medio per {{fartlek_exercise_duration_one}} (FC-4), poi fai una pausa di {{rest_duration}}. Corri un po' più veloce per {{fartlek_exercise_duration_two}} secondi (FC-4/5), poi fai una pausa di {{rest_duration}}. Corri più veloce che puoi per {{fartlek_exercise_duration_three}} secondi (FC-5), poi fai una pausa di {{rest_duration}}. Ripeti {{reps}} volte.",
  speed_mixed:
    'Corri a velocità media (FC-{{hr_zone}}) per {{exercise_duration}}, poi fai una pausa di {{rest_duration}}. Dopo fai {{reps}} sprint di {{sprint_duration}}, con una pausa di {{rest_duration}} dopo ognuno.',
  speed_strength_stairs:
    'Sali di corsa {{exercise_duration}} scalini, poi scendi camminando per recuperare. Ripeti {{reps}} volte.',
  speed_strength: 'Fai 10 flessioni, uno sprint di {{sprint_distance}}, poi 10 affondi per gamba.',
  speed:
    'Corri veloce {{reps}} x {{sprint_distance}} e dopo ogni corsa torna indietro camminando per recuperare. Cerca di correre sempre allo stesso ritmo.',
  uphill_down: 'Cammina in discesa per {{rest_duration}} per recuperare.',
  mixed_long_interval:
    'Corri per {{exercise_duration}} (FC-{{hr_zone}}), poi fai una pausa di {{rest_duration}}. Fai {{sprint_reps}} sprint di {{sprint_distance}}, camminando dopo ognuno finché non riprendi fiato. Ripeti {{reps}} volte.',
  long_run:
    'Corsa lenta (FC-{{hr_zone}}) per {{totalDuration}}. Rallenta o fai una pausa di {{rest_duration}} se necessario.',
  sprints_duration: 'Corri alla massima velocità per {{exercise_duration}}.',
  sprints_distance: 'Corri {{sprint_distance}} alla massima velocità.',
  running_intervals:
    'Corri a ritmo veloce e costante per {{exercise_duration}}, poi fai una pausa di {{rest_duration}}. Ripeti {{reps}} volte.',
  slow_running_no_rest:
    'Corri lentamente (FC-{{hr_zone}}) per {{exercise_duration}}. Se la frequenza cardiaca supera questa zona, rallenta finché non scende, poi riprendi come previsto.',
  slow_running:
    'Corri lentamente (FC-{{hr_zone}}). Se la frequenza cardiaca supera la zona {{hr_zone}}, cammina veloce per un paio di minuti, poi riprendi come previsto.',
  sprint_intervals:
    'Fai {{reps}} sprint di {{sprint_distance}} metri, con una pausa di {{rest_duration}} dopo ognuno.',
  walk_run:
    'Camminata veloce o corsa lenta (FC-{{hr_zone}}) per {{exercise_duration}}, pausa di {{rest_duration}}. Ripeti {{reps}} volte.',
  rest: 'Cammina lentamente per {{rest_duration}} min per recuperare.',
  fast_walking: 'Camminata veloce (FC-{{hr_zone}}) al ritmo di {{walking_pace}} passi/minuto.',
  running: 'Corsa (FC-4) per {{exercise_duration}}, pausa di {{rest_duration}}. Ripeti {{reps}} volte.',
  sprints:
    'Corri {{sprint_distance}} alla massima velocità (FC-{{hr_zone}}), riposa per {{rest_duration}}. Ripeti {{reps}} volte.',
  medium_to_hard_run: 'Corri a una velocità da media a veloce per {{running_duration}}.',
  up_hill_running: uphillRun,
  very_slow_running:
    'Corri molto lentamente per {{exercise_duration}}. Dovresti riuscire a parlare con frasi complete.',
  first_long_run:
    'Corri lentamente per {{exercise_duration}}. Quando ti stanchi, cammina veloce per 1 minuto, poi riprendi a correre.',
  first_long_run_no_rest:
    'Corri lentamente per {{exercise_duration}}, a un ritmo che riesci a tenere senza pause.',
  first_long_run_distance: 'Corri lentamente per {{distance}}.',
  walk_run_no_rest:
    'Cammina veloce o corri lentamente per {{exercise_duration}}, a un ritmo che resti comodo fino alla fine.',
  sprint: 'Corri più veloce che puoi per {{exercise_duration}}.',
  up_hill: uphillRun,

  // Short instructions without such figures.
  rest_back: 'Torna indietro con una corsetta o camminando per recuperare.',
  fartlek_rest: 'Corri piano o cammina per recuperare.',
  speed_fast_two: 'Continua a correre lentamente (FC-2) o cammina, se preferisci.',
  fartlek_increase_moderate_to_hard_pace:
    'Aumenta la velocità di corsa fino a raggiungere un ritmo medio-sostenuto (FC-4/5).',
  fartlek_increase_max_pace: 'Corri alla massima velocità (FC-5).',
  walk_rest: 'Torna indietro camminando per recuperare.',
  uphill: 'Corri in salita o aumenta la pendenza del tapis roulant.',
  stairs: 'Sali una rampa di scale di corsa o, se non ci sono scale vicino, corri veloce.',
  climb_stairs:
    'Sali di corsa o camminando almeno 20 scalini, scendi camminando e ripeti fino allo scadere del tempo.',
  walking: 'Cammina a un ritmo di circa 100 passi al minuto o mantenendo una velocità di circa 4,35 km/h.',
  slow_running_2: 'Corri così piano da poter chiacchierare, oppure cammina veloce.',
  speed_and_strength: 'Cammina lentamente per riposare.',
  cooldown_walking: 'Cammina lentamente finché il respiro e la frequenza cardiaca non si sono calmati.',

  // Workouts with fixed figures.
  strength_10_min:
    '15 squat, 10 flessioni, 10 affondi per gamba e 30 secondi di plank. Ripeti il circuito 3 volte.',
  strength_10_min_2:
    '20 calf raise, 15 ponti glutei, 15 crunch e 20 secondi di plank laterale per lato. Ripeti il circuito 3 volte.',
  strength_10_min_3:
    '30 secondi di skip alto, 10 affondi laterali per gamba, 12 estensioni della schiena e 30 secondi di plank. Ripeti il circuito 3 volte.',
  strength_15_min:
    '15 squat, 10 dip tricipiti, 15 ponti glutei, 10 sollevamenti gambe e 30 secondi di plank. Ripeti il circuito 4 volte.',
  strength_20_min:
    '20 squat, 10 flessioni, 12 affondi per gamba, 15 estensioni della schiena e 40 secondi di plank. Ripeti il circuito 4 volte.',
  strength_20_min_2:
    "15 squat con gambe divaricate e punte dei piedi verso l'esterno, 12 abduzioni dell'anca per lato, 10 piegamenti a ginocchia appoggiate, 15 ponti glutei e 30 secondi di plank laterale per lato. Ripeti il circuito 4 volte.",
  strength_30_min:
    '15 squat, 10 flessioni, 10 affondi per gamba, 15 crunch e 30 secondi di plank. Ripeti il circuito per 30 minuti, con 1 minuto di pausa dopo ogni giro.',
  strength_30_min_2:
    '10 jump squat, 10 dip tricipiti, 10 affondi laterali per gamba, 20 crunch bicicletta e 30 secondi di plank laterale per lato. Ripeti il circuito per 30 minuti, con 1 minuto di pausa dopo ogni giro.',
  strength_30_min_3:
    '20 calf raise, 15 ponti glutei, 20 mountain climber, 12 superman e 40 secondi di plank. Ripeti il circuito per 30 minuti, con 1 minuto di pausa dopo ogni giro.',
  strength_30_min_4:
    "40 secondi di skip alto, 15 squat con gambe divaricate e punte dei piedi verso l'esterno, 10 piegamenti a ginocchia appoggiate e 10 sollevamenti gambe. Ripeti il circuito per 30 minuti, con 1 minuto di pausa dopo ogni giro.",
  strength_30_min_5:
    '8 burpee, 10 affondi posteriori per gamba, 12 estensioni della schiena, 15 crunch e 30 secondi di plank. Ripeti il circuito per 30 minuti, con 1 minuto di pausa dopo ogni giro.',
  core: '15 crunch, 10 sollevamenti gambe, 12 superman, 30 secondi di plank laterale per lato e 30 secondi di plank. Ripeti il circuito per 25 minuti, con 1 minuto di pausa dopo ogni giro.',
  fast_walking_2: 'Camminata veloce o corsa lenta (FC-3) per 4 minuti, pausa di 1 minuto. Ripeti 4 volte.',
  '20_min_interval_run': 'Corsa per 30 secondi, pausa di 90 secondi. Ripeti 8 volte.',
  '25_min_interval_run':
    'Corri per 3 minuti (FC-4), poi fai una pausa di 2 minuti. Dopo corri veloce 10 x 100 m e torna indietro camminando dopo ogni corsa.',
  fartlek_run:
    '1 minuto di corsa sostenuta, 2 minuti di pausa, 2 minuti di corsa sostenuta, 1 minuto di pausa. Ripeti 5 volte.',
  fartlek_run_2:
    '3 minuti di corsa veloce, 2 minuti di pausa, 2 minuti di corsa veloce, 2 minuti di pausa, 1 minuto di corsa veloce, 2 minuti di pausa. Ripeti 3 volte.',
  running_2: 'Corsa (FC-4) per 1 minuto, pausa di 1 minuto. Ripeti 8 volte.',
  speed_and_strength_2: 'Corri in salita per 30 secondi, poi scendi camminando. Ripeti per 20 minuti.',

  // How a pace should feel.
  slow_walking_desc:
    'Cammina a un ritmo rilassato, come se avessi tutto il tempo del mondo. Il respiro resta calmo e riesci a chiacchierare con frasi complete. Resta nella zona di frequenza cardiaca 2.',
  fast_walking_hr_3: veryFastWalk,
  very_fast_walking: veryFastWalk,
  rest_very_fast_walking:
    'Cammina lentamente o resta fermo finché la frequenza cardiaca e il respiro non tornano normali. Solo allora inizia la prossima camminata molto veloce.',
  very_slow_run_hr_3:
    'Corri così piano da andare appena più veloce che camminando, con passi brevi e leggeri. Dovresti riuscire ancora a parlare con frasi complete. Se resti senza fiato, cammina finché non ti senti meglio, poi riprendi a correre. Resta nella zona di frequenza cardiaca 3.',
  medium_speed_walking_desc:
    "Cammina a passo svelto, come se fossi un po' in ritardo. Respiri più a fondo del solito ma riesci ancora a conversare. Resta nella zona di frequenza cardiaca 3.",
  sp_uphill_run:
    'Inclinati leggermente verso la salita partendo dalle caviglie, guarda avanti e fai passi brevi e rapidi. Aiutati con le braccia. Regolati in base allo sforzo e non alla velocità, perché in salita si rallenta sempre. Punta a uno sforzo di 9 su 10, cioè a uno sforzo percepito (RPE) di 8–9.',
  sp_rest:
    'Cammina lentamente finché il respiro non si è calmato e non ti senti pronto a ripartire. Se puoi, continua a muoverti: fermarsi di colpo dopo una corsa intensa può far girare la testa.',
  sp_fast_walking:
    'Cammina come se stessi per perdere il treno, con le braccia piegate e passi brevi e rapidi. Riesci ancora a parlare, ma solo con frasi brevi. Punta a uno sforzo di 5 su 10, cioè a uno sforzo percepito (RPE) di 4–5.',
  sp_slow_walking:
    "Fai una camminata rilassata, con le spalle sciolte e le braccia che oscillano liberamente. Dev'essere così facile che potresti andare avanti per ore. Punta a uno sforzo di 2 su 10, cioè a uno sforzo percepito (RPE) di 1–2.",
  sp_moderate_walking:
    "Cammina con il busto eretto e passo costante e deciso. Senti caldo e respiri un po' più a fondo, ma parlare non è un problema. Punta a uno sforzo di 3 su 10, cioè a uno sforzo percepito (RPE) di 3–4.",
  sp_accelerating_run:
    "Inizia con una corsetta facile e accelera con fluidità fino all'80–95% della velocità massima, poi rallenta altrettanto gradualmente. Corri con il busto eretto, le spalle rilassate, le braccia piegate e passi rapidi e leggeri. Devi sentirti veloce, mai contratto.",
  sp_slow_run:
    'Corri abbastanza piano da poter parlare con frasi complete. Se non ci riesci, rallenta o cammina per un momento. Quasi tutti i runner fanno le corse facili troppo veloci, quindi non preoccuparti della velocità. Punta a uno sforzo di 3 su 10, cioè a uno sforzo percepito (RPE) di 3–4.',
  sp_fast_run:
    'Corri a un ritmo impegnativo ma sotto controllo. Riesci a dire solo poche parole alla volta. Tieni le spalle rilassate e i passi rapidi. Punta a uno sforzo di 7 su 10, cioè a uno sforzo percepito (RPE) di 7–8.',
  sp_moderate_run:
    'Corri a un ritmo costante che ti impegna senza sfinirti. Respiri a fondo e riesci a parlare con frasi brevi. Punta a uno sforzo di 5 su 10, cioè a uno sforzo percepito (RPE) di 5–6.',
  sp_walking:
    'Cammina lentamente e lascia che il respiro e la frequenza cardiaca scendano. Rilassa le spalle e scuoti le braccia se le senti rigide.',

  // Exercises in numbered steps.
  plank: {
    description_1:
      'Appoggiati sugli avambracci e sulle punte dei piedi, con i gomiti sotto le spalle e il corpo in linea retta dalla testa ai talloni.',
    description_2:
      'Contrai addominali e glutei e tieni la posizione, respirando con regolarità. Se la zona lombare inizia a cedere, appoggia le ginocchia.',
  },
  shoulder_stretch: {
    description_1: 'Stai dritto e porta il braccio destro teso davanti al petto.',
    description_2:
      'Con la mano sinistra tienilo appena sopra il gomito e avvicinalo delicatamente per 20 secondi. La spalla destra resta bassa.',
    description_3: 'Lascia andare e fai lo stesso con il braccio sinistro.',
  },
  arm_swings: {
    description_1: 'Stai dritto con i piedi alla larghezza delle spalle e le braccia tese ai lati.',
    description_2:
      'Porta le braccia in avanti incrociandole davanti al petto, poi riportale indietro fin dove ti è comodo.',
    description_3: 'Cambia ogni volta il braccio che sta sopra e continua fino alla fine della serie.',
  },
  neck_stretch: {
    description_1: 'Stai dritto, in piedi o seduto, con le spalle rilassate.',
    description_2:
      "Inclina la testa a destra, come se volessi avvicinare l'orecchio alla spalla. Tieni la posizione per 20 secondi senza tirare la testa.",
    description_3: 'Riporta lentamente la testa al centro e fai lo stesso a sinistra.',
  },
  frog_jumps: {
    description_1:
      "Stai in piedi con i piedi un po' più larghi delle spalle e le punte leggermente verso l'esterno.",
    description_2:
      'Scendi in squat con la schiena dritta e porta le mani verso il pavimento tra i piedi, fin dove ti è comodo.',
    description_3:
      'Salta, atterra in modo morbido con le ginocchia piegate e passa subito allo squat successivo. Ripeti fino alla fine della serie.',
  },
  obliques_stretch: {
    description_1:
      'Stai dritto con i piedi alla larghezza delle spalle, la mano sinistra sul fianco e il braccio destro sollevato sopra la testa.',
    description_2:
      'Inclinati a sinistra, senza piegarti in avanti, finché non senti tirare il fianco destro, e tieni la posizione per 20 secondi.',
    description_3: "Torna su lentamente e fai lo stesso dall'altro lato.",
  },
  hip_flexor_stretch: {
    description_1:
      'Appoggia a terra il ginocchio destro, se puoi su qualcosa di morbido, e metti il piede sinistro ben appoggiato davanti a te.',
    description_2:
      "Tieni il busto dritto, spingi delicatamente il bacino in avanti finché non senti tirare la parte anteriore dell'anca destra, e tieni la posizione per 20 secondi.",
    description_3: "Cambia gamba e fai lo stesso dall'altro lato.",
  },
  ab_stretch: {
    description_1: 'Sdraiati a pancia in giù con le gambe tese e i palmi delle mani a terra sotto le spalle.',
    description_2:
      'Solleva lentamente il petto, con il bacino a terra, finché non senti tirare leggermente gli addominali.',
    description_3:
      'Tieni la posizione per 20 secondi e scendi lentamente. Se senti tirare la zona lombare, sollevati di meno.',
  },
  knee_circles: {
    description_1:
      'Stai in piedi con i piedi uniti, piega leggermente le ginocchia e appoggia le mani appena sopra.',
    description_2: 'Muovi le ginocchia insieme in piccoli cerchi lenti verso destra.',
    description_3: 'A metà serie, falle ruotare verso sinistra.',
  },
  but_kicks: {
    description_1: 'Stai dritto con i piedi alla larghezza delle anche e le braccia piegate lungo i fianchi.',
    description_2: "Fai una corsetta sul posto e porta i talloni verso i glutei, uno dopo l'altro.",
    description_3: "Atterra in modo morbido sull'avampiede e continua fino alla fine della serie.",
  },
  side_lying_hip_abduction: {
    description_1: "Sdraiati sul fianco destro con le gambe tese, una sopra l'altra, e la testa sul braccio.",
    description_2:
      'Solleva la gamba sinistra più in alto che puoi senza ruotare indietro, poi abbassala lentamente. Le punte dei piedi guardano avanti, non in alto.',
    description_3: "Ripeti fino alla fine della serie e a metà girati sull'altro fianco.",
  },
  straight_leg_raise: {
    description_1:
      'Sdraiati sulla schiena con il ginocchio destro piegato, il piede destro ben appoggiato a terra e la gamba sinistra tesa.',
    description_2:
      'Contrai la coscia sinistra e solleva la gamba tesa finché le ginocchia non sono alla stessa altezza, poi abbassala lentamente.',
    description_3: 'Ripeti fino alla fine della serie e a metà cambia gamba.',
  },
  jog_in_place: {
    description_1: 'Stai dritto con le spalle rilassate e i gomiti piegati a circa 90 gradi.',
    description_2:
      'Fai una corsetta sul posto, sollevando appena i piedi da terra e lasciando oscillare le braccia.',
    description_3: 'Atterra in modo morbido e tieni un ritmo costante fino alla fine della serie.',
  },
  push_up: {
    description_1:
      "Parti in plank alto, su mani e punte dei piedi, con le mani un po' più larghe delle spalle e il corpo in linea retta.",
    description_2:
      'Piega i gomiti e abbassa il petto verso il pavimento. I gomiti puntano indietro in diagonale, non di lato.',
    description_3:
      'Torna su senza far cedere il bacino e ripeti fino alla fine della serie. Se diventa troppo difficile, appoggia le ginocchia.',
  },
  butt_kicks: {
    description_1: 'Stai dritto con i piedi sotto le anche.',
    description_2:
      'Piega il ginocchio destro e porta il tallone al gluteo, poi cambia gamba con un saltello.',
    description_3:
      'Trova un ritmo rapido e regolare e muovi le braccia come nella corsa fino alla fine della serie.',
  },
  front_and_back_lunges: {
    description_1:
      'Stai dritto con i piedi alla larghezza delle anche. Fai un passo ampio in avanti con il piede destro e piega entrambe le ginocchia a circa 90 gradi.',
    description_2:
      'Spingi con il piede destro, portalo direttamente oltre il sinistro e fai un affondo indietro.',
    description_3: 'Torna in piedi e ripeti fino alla fine della serie. A metà cambia gamba.',
  },
  superman: {
    description_1: 'Sdraiati a pancia in giù con le gambe tese e le braccia distese davanti a te.',
    description_2:
      'Solleva leggermente da terra braccia, petto e gambe nello stesso momento. Guarda il pavimento per tenere il collo allungato.',
    description_3:
      'Tieni la posizione per un secondo, scendi lentamente e ripeti fino alla fine della serie.',
  },
  cobra: {
    description_1: 'Sdraiati a pancia in giù con le mani sotto le spalle e i gomiti vicini al corpo.',
    description_2:
      "Premi il bacino a terra e solleva il petto con i muscoli della schiena. Usa le mani solo per l'equilibrio.",
    description_3:
      'Tieni la posizione per un secondo, abbassa lentamente il petto e ripeti fino alla fine della serie.',
  },
  crunches: {
    description_1:
      'Sdraiati sulla schiena con le ginocchia piegate, i piedi ben appoggiati a terra e la punta delle dita dietro le orecchie.',
    description_2:
      'Espira e solleva testa e spalle da terra. La zona lombare resta a terra e le mani non tirano la testa.',
    description_3: 'Inspira mentre scendi e ripeti fino alla fine della serie.',
  },
  glute_bridge: {
    description_1:
      'Sdraiati sulla schiena con le ginocchia piegate, i piedi ben appoggiati a terra alla larghezza delle anche e le braccia lungo i fianchi.',
    description_2:
      'Spingi con i talloni e solleva il bacino finché il corpo non è in linea retta dalle spalle alle ginocchia. Contrai i glutei per un secondo.',
    description_3: 'Abbassa lentamente il bacino e ripeti fino alla fine della serie.',
  },
  side_plank: {
    description_1:
      "Sdraiati sul fianco destro con le gambe tese e sostieniti sull'avambraccio destro, con il gomito sotto la spalla.",
    description_2:
      'Solleva il bacino finché il corpo non è in linea retta dalla testa ai piedi. Se è troppo difficile, piega le ginocchia e lasciale a terra.',
    description_3:
      'Tieni la posizione fino alla fine della serie, respirando con regolarità, e a metà cambia lato.',
  },
  plank_leg_lifts: {
    description_1: 'Parti in plank su avambracci e punte dei piedi, con il corpo in linea retta.',
    description_2:
      "Solleva la gamba destra, senza piegarla, all'altezza del bacino e riappoggiala. Il bacino non si inclina.",
    description_3: 'Fai lo stesso con la gamba sinistra e continua ad alternare fino alla fine della serie.',
  },
  plank_shoulder_taps: {
    description_1:
      "Parti in plank alto, su mani e punte dei piedi, con le mani sotto le spalle e i piedi un po' più larghi delle anche.",
    description_2:
      'Tocca la spalla sinistra con la mano destra e riappoggia la mano. Tieni il bacino più fermo che puoi.',
    description_3: 'Fai lo stesso con la mano sinistra e continua ad alternare fino alla fine della serie.',
  },
  mountain_climbers: {
    description_1:
      'Parti in plank alto, su mani e punte dei piedi, con le mani sotto le spalle e gli addominali contratti.',
    description_2:
      'Porta il ginocchio destro verso il petto, poi riportalo indietro mentre porti avanti il sinistro.',
    description_3:
      'Continua ad alternare le gambe, più veloce che puoi senza sollevare il bacino, fino alla fine della serie.',
  },
  flutter_kicks: {
    description_1: 'Sdraiati sulla schiena con le gambe tese e le mani sotto il bacino.',
    description_2: 'Premi la zona lombare a terra e solleva leggermente entrambe le gambe.',
    description_3:
      'Muovi le gambe su e giù in modo alternato, con calci piccoli e rapidi, fino alla fine della serie. Se la zona lombare si stacca da terra, solleva di più le gambe.',
  },
  mountain_climber_twist: {
    description_1: 'Parti in plank alto, su mani e punte dei piedi, con il corpo in linea retta.',
    description_2: 'Porta il ginocchio destro verso il gomito sinistro, poi torna indietro.',
    description_3:
      'Porta il ginocchio sinistro verso il gomito destro e continua ad alternare fino alla fine della serie.',
  },
  backward_lunges: {
    description_1: 'Stai dritto con i piedi alla larghezza delle anche e le mani sui fianchi.',
    description_2:
      'Fai un passo ampio indietro con il piede destro e abbassa il bacino finché entrambe le ginocchia non sono piegate a circa 90 gradi. Il peso resta sul piede davanti.',
    description_3:
      'Spingi con il tallone davanti per tornare in piedi, cambia gamba e continua ad alternare fino alla fine della serie.',
  },
  side_crunch_leg_rise: {
    description_1: 'Sdraiati sul fianco destro con le gambe tese e la mano sinistra dietro la testa.',
    description_2:
      'Espira, solleva la gamba sinistra e avvicina il gomito sinistro alla gamba, poi abbassa lentamente entrambi.',
    description_3: 'Ripeti fino alla fine della serie e a metà cambia lato.',
  },
  advanced_bridge: {
    description_1:
      'Sdraiati sulla schiena con le ginocchia piegate e i piedi ben appoggiati a terra. Distendi la gamba destra, tenendo le ginocchia affiancate.',
    description_2:
      'Spingi con il tallone sinistro e solleva il bacino finché il corpo non è in linea retta dalle spalle alle ginocchia. Non inclinare il bacino.',
    description_3: 'Abbassa lentamente il bacino e ripeti fino alla fine della serie. A metà cambia gamba.',
  },
  bent_leg_jackknife: {
    description_1: 'Sdraiati sulla schiena con le gambe tese e le braccia distese dietro la testa.',
    description_2:
      'Espira, solleva il busto e nello stesso momento porta le ginocchia piegate al petto. Allunga le mani verso i piedi.',
    description_3: 'Distenditi di nuovo lentamente e con controllo e ripeti fino alla fine della serie.',
  },
  butterfly_stretch: {
    description_1:
      'Siediti a terra con la schiena dritta, unisci le piante dei piedi e lascia scendere le ginocchia ai lati.',
    description_2:
      "Tieni i piedi con le mani e inclinati in avanti con la schiena dritta finché non senti tirare l'interno cosce.",
    description_3:
      'Tieni la posizione per 20 secondi respirando con calma. Non molleggiare e non spingere giù le ginocchia.',
  },
  shoulder_rolls: {
    description_1: 'Stai dritto e lascia le braccia sciolte lungo i fianchi.',
    description_2: 'Ruota le spalle in alto, indietro e in basso, con cerchi ampi e lenti.',
    description_3: 'A metà cambia direzione e continua fino alla fine della serie.',
  },
  high_knees: {
    description_1: 'Stai dritto con i piedi alla larghezza delle anche e i gomiti piegati.',
    description_2: "Corri sul posto e solleva le ginocchia all'altezza delle anche, una dopo l'altra.",
    description_3:
      "Muovi le braccia, atterra in modo morbido sull'avampiede e continua fino alla fine della serie.",
  },
  lunges: {
    description_1: 'Stai dritto con i piedi alla larghezza delle anche.',
    description_2:
      'Fai un passo ampio in avanti con il piede destro e abbassa il bacino finché entrambe le ginocchia non sono piegate a circa 90 gradi. Il ginocchio dietro resta appena sopra il pavimento.',
    description_3:
      'Spingi con il piede davanti per tornare in piedi, cambia gamba e continua ad alternare fino alla fine della serie.',
  },
  open_arm_chest_stretch: {
    description_1:
      "Stai dritto e apri bene le braccia all'altezza delle spalle, con i palmi rivolti in avanti.",
    description_2:
      'Porta delicatamente le braccia indietro finché non senti tirare il petto. Non inarcare la zona lombare.',
    description_3: 'Tieni la posizione per 20 secondi respirando con calma, poi abbassa le braccia.',
  },
  upper_back_stretch: {
    description_1:
      "Stai dritto, intreccia le dita e distendi le braccia davanti a te all'altezza delle spalle.",
    description_2:
      'Spingi le mani in avanti, arrotonda la parte alta della schiena e abbassa il mento finché non senti tirare tra le scapole.',
    description_3: 'Tieni la posizione per 20 secondi respirando con calma, poi lascia andare.',
  },
  lower_back_stretch: {
    description_1: 'Sdraiati sulla schiena e abbraccia le ginocchia portandole al petto.',
    description_2:
      'Avvicina delicatamente le ginocchia finché non senti tirare leggermente la zona lombare. Testa e spalle restano a terra.',
    description_3: "Tieni la posizione per 20 secondi, poi riappoggia i piedi uno dopo l'altro.",
  },
  quad_stretch: {
    description_1: "Stai dritto sulla gamba sinistra e appoggiati a qualcosa se ti serve per l'equilibrio.",
    description_2: 'Piega il ginocchio destro e afferra il piede destro dietro di te.',
    description_3:
      'Avvicina delicatamente il tallone al gluteo, con le ginocchia affiancate, finché non senti tirare la parte anteriore della coscia, e tieni la posizione per 20 secondi.',
    description_4: 'Lascia andare lentamente e fai lo stesso con la gamba sinistra.',
  },
  gate_swings: {
    description_1: 'Stai dritto con i piedi uniti.',
    description_2:
      "Con un salto o un passo divarica bene i piedi e scendi in squat, con ginocchia e punte dei piedi verso l'esterno.",
    description_3: "Metti le mani sull'interno cosce e apri delicatamente le ginocchia, come un cancello.",
    description_4: 'Con un salto o un passo torna in piedi e ripeti fino alla fine della serie.',
  },
  lunge_twist: {
    description_1: 'Stai dritto con i piedi alla larghezza delle anche e le mani unite davanti al petto.',
    description_2:
      'Fai un passo ampio in avanti con il piede destro e piega entrambe le ginocchia a circa 90 gradi.',
    description_3: 'Ruota il busto a destra e torna al centro. Il ginocchio davanti resta sopra il piede.',
    description_4:
      'Torna in piedi, fai lo stesso a sinistra e continua ad alternare fino alla fine della serie.',
  },
  biceps_stretch: {
    description_1: 'Stai dritto e intreccia le dita dietro la schiena.',
    description_2: 'Distendi le braccia e porta le spalle indietro e in basso.',
    description_3:
      "Allontana le mani dal corpo verso l'alto finché non senti tirare la parte alta delle braccia. Non inclinarti in avanti.",
    description_4:
      'Tieni la posizione per 20 secondi respirando con calma, poi abbassa le braccia e lascia andare.',
  },
  glutes_stretch: {
    description_1: 'Sdraiati sulla schiena con le ginocchia piegate e i piedi ben appoggiati a terra.',
    description_2: 'Metti la caviglia destra sulla coscia sinistra, vicino al ginocchio.',
    description_3:
      'Con entrambe le mani tieni la coscia sinistra da dietro, avvicinala delicatamente finché non senti tirare il gluteo destro, e tieni la posizione per 20 secondi.',
    description_4: "Riappoggia i piedi e fai lo stesso dall'altro lato.",
  },
  bent_over: {
    description_1: 'Stai in piedi con i piedi più larghi delle spalle e le braccia tese ai lati.',
    description_2:
      'Piega leggermente le ginocchia, spingi il bacino indietro e inclinati in avanti con la schiena dritta.',
    description_3:
      'Ruota il busto e porta la mano destra verso il piede sinistro, mentre il braccio sinistro punta in alto.',
    description_4: "Ruota dall'altro lato e continua ad alternare fino alla fine della serie.",
  },
  hip_circles: {
    description_1: 'Stai in piedi con i piedi alla larghezza delle spalle e le mani sui fianchi.',
    description_2: 'Muovi il bacino in cerchi ampi e lenti verso destra.',
    description_3: 'Tieni i piedi ben appoggiati a terra e la testa più ferma che puoi.',
    description_4: 'A metà serie, fallo ruotare verso sinistra.',
  },
  kick_crunch: {
    description_1: 'Stai dritto con i piedi alla larghezza delle anche e le mani davanti al petto.',
    description_2:
      'Contrai gli addominali e calcia in avanti con la gamba destra, solo fin dove riesci a tenere la schiena dritta.',
    description_3: 'Nello stesso momento porta la mano sinistra verso il piede destro.',
    description_4:
      'Abbassa la gamba con controllo, cambia lato e continua ad alternare fino alla fine della serie.',
  },
  side_lunges: sideLunges,
  leg_raises: {
    description_1: 'Sdraiati sulla schiena con le gambe tese e le mani sotto il bacino.',
    description_2:
      'Premi la zona lombare a terra e solleva entrambe le gambe finché i piedi non puntano verso il soffitto.',
    description_3: 'Abbassa lentamente le gambe e fermati prima che la zona lombare si stacchi da terra.',
    description_4: 'Ripeti fino alla fine della serie. Se è troppo difficile, piega le ginocchia.',
  },
  plie_squat_calf_raise: calfRaises,
  calf_raises: calfRaises,
  wide_leg_open_toe_squats: {
    description_1:
      "Stai in piedi con i piedi molto più larghi delle spalle e le punte rivolte verso l'esterno.",
    description_2:
      'Abbassa il bacino in verticale finché le cosce non sono quasi parallele al pavimento. Le ginocchia seguono la direzione delle punte dei piedi.',
    description_3: 'Spingi con i talloni per tornare in piedi e contrai i glutei.',
    description_4: 'Ripeti fino alla fine della serie.',
  },
  jumping_jacks: {
    description_1: 'Stai dritto con i piedi uniti e le braccia lungo i fianchi.',
    description_2: 'Fai un passo a destra e solleva entrambe le braccia sopra la testa.',
    description_3: 'Torna al centro e abbassa le braccia.',
    description_4:
      'Fai lo stesso a sinistra e continua ad alternare, senza saltare, fino alla fine della serie.',
  },
  single_glutes_stretch: {
    description_1: 'Sdraiati sulla schiena con le gambe tese.',
    description_2: 'Piega il ginocchio destro e tienilo con entrambe le mani.',
    description_3:
      'Avvicinalo delicatamente alla spalla sinistra finché non senti tirare il gluteo destro. Tieni la posizione per 20 secondi.',
    description_4: 'Lascia andare lentamente e fai lo stesso con la gamba sinistra.',
  },
  squats: {
    description_1:
      "Stai in piedi con i piedi alla larghezza delle spalle e le punte leggermente verso l'esterno.",
    description_2: 'Spingi il bacino indietro e piega le ginocchia, come per sederti su una sedia.',
    description_3:
      'Scendi finché le cosce non sono quasi parallele al pavimento, o fin dove ti è comodo. I talloni restano a terra e la schiena dritta.',
    description_4: 'Spingi con i talloni per tornare in piedi e ripeti fino alla fine della serie.',
  },
  russian_twists: {
    description_1:
      'Siediti a terra con le ginocchia piegate, i talloni a terra e le mani unite davanti a te.',
    description_2:
      "Inclinati un po' indietro con la schiena dritta finché non senti lavorare gli addominali.",
    description_3: 'Ruota il busto a destra, poi a sinistra.',
    description_4:
      "Continua a ruotare da un lato all'altro fino alla fine della serie. Per renderlo più difficile, solleva i piedi.",
  },
  tricep_dips: {
    description_1:
      'Siediti sul bordo di una sedia o di una panca robusta e afferra il bordo ai lati del bacino.',
    description_2:
      'Porta il bacino in avanti, fuori dalla seduta, con le ginocchia piegate e i piedi ben appoggiati a terra.',
    description_3:
      'Piega i gomiti per abbassare il bacino, vicino alla seduta. Fermati quando i gomiti sono a 90 gradi, o prima se senti tensione alle spalle.',
    description_4: 'Torna su e ripeti fino alla fine della serie.',
  },
  alternating_side_lunge: sideLunges,
  knee_push_ups: {
    description_1:
      "Mettiti in ginocchio e appoggia le mani a terra davanti a te, un po' più larghe delle spalle.",
    description_2:
      'Sposta le mani in avanti finché il corpo non è in linea retta dalla testa alle ginocchia.',
    description_3: 'Contrai gli addominali, piega i gomiti e abbassa il petto verso il pavimento.',
    description_4: 'Torna su e ripeti fino alla fine della serie.',
  },
  sit_ups: {
    description_1:
      'Sdraiati sulla schiena con le ginocchia piegate, i piedi ben appoggiati a terra e le braccia incrociate sul petto.',
    description_2: 'Espira, contrai gli addominali e solleva il busto fino a sederti.',
    description_3: 'Inspira e torna giù lentamente.',
    description_4: 'Ripeti fino alla fine della serie.',
  },
  sit_up: {
    description_1: 'Sdraiati sulla schiena, piega le ginocchia e appoggia bene i piedi a terra.',
    description_2: 'Distendi le braccia in avanti e siediti senza darti slancio.',
    description_3: 'Riporta la schiena a terra poco alla volta, dal bacino alle spalle.',
    description_4: 'Tieni un ritmo regolare fino alla fine della serie.',
  },
  back_extensions: {
    description_1: 'Sdraiati a pancia in giù con le gambe tese e la punta delle dita accanto alle orecchie.',
    description_2:
      'Contrai i glutei e solleva leggermente il petto da terra. Guarda in basso per tenere il collo allungato.',
    description_3: 'Tieni la posizione per un secondo e abbassa lentamente il petto.',
    description_4: 'Ripeti fino alla fine della serie.',
  },
  bicycle_crunches: {
    description_1:
      'Sdraiati sulla schiena con la punta delle dita dietro le orecchie e solleva i piedi, con le ginocchia piegate sopra le anche.',
    description_2:
      'Solleva le spalle da terra, porta il gomito sinistro verso il ginocchio destro e distendi la gamba sinistra.',
    description_3: 'Cambia lato con fluidità, come se andassi in bicicletta.',
    description_4: 'Tieni la zona lombare a terra e continua fino alla fine della serie.',
  },
  frog_crunches: {
    description_1:
      'Sdraiati sulla schiena con le piante dei piedi unite, le ginocchia aperte ai lati e la punta delle dita dietro le orecchie.',
    description_2: 'Solleva leggermente i piedi da terra.',
    description_3: 'Espira e avvicina tra loro ginocchia e spalle.',
    description_4:
      'Abbassa lentamente entrambe, senza appoggiare i piedi, e ripeti fino alla fine della serie.',
  },
  side_to_side_squats: {
    description_1: 'Stai dritto con i piedi uniti.',
    description_2: 'Fai un passo a destra e scendi in squat, con il peso su entrambi i piedi.',
    description_3: 'Torna in piedi e riunisci i piedi.',
    description_4: 'Fai lo squat successivo a sinistra e continua ad alternare fino alla fine della serie.',
  },
  up_down_plank: {
    description_1:
      "Parti in plank alto, su mani e punte dei piedi, con i piedi un po' più larghi delle anche.",
    description_2: "Scendi sull'avambraccio destro, poi sul sinistro.",
    description_3: 'Riappoggia a terra la mano destra, poi la sinistra, e spingiti di nuovo su.',
    description_4:
      'La volta dopo inizia con il braccio sinistro e continua ad alternare fino alla fine della serie. Tieni il bacino più fermo che puoi.',
  },
  in_and_out_jacks: {
    description_1:
      'Stai in piedi con i piedi uniti, le ginocchia leggermente piegate e le mani davanti al petto.',
    description_2: 'Divarica i piedi con un salto e atterra in modo morbido in un mezzo squat.',
    description_3: 'Riunisci i piedi con un salto e resta basso.',
    description_4:
      'Continua fino alla fine della serie. Se preferisci non saltare, fai un passo in fuori e uno in dentro.',
  },
  alternating_superman: {
    description_1: 'Sdraiati a pancia in giù con le gambe tese e le braccia distese davanti a te.',
    description_2:
      'Solleva leggermente da terra il braccio destro e la gamba sinistra. Guarda in basso per tenere il collo allungato.',
    description_3: 'Tieni la posizione per un secondo e abbassali lentamente.',
    description_4:
      'Poi solleva il braccio sinistro e la gamba destra e continua ad alternare fino alla fine della serie.',
  },
  dumbbell_reverse_lunge: {
    description_1: 'Stai dritto con un manubrio in ogni mano e le braccia lungo i fianchi.',
    description_2:
      'Fai un passo ampio indietro con il piede destro e abbassa il bacino finché entrambe le ginocchia non sono piegate a circa 90 gradi.',
    description_3: 'Spingi con il tallone davanti per tornare in piedi.',
    description_4: 'Cambia gamba e continua ad alternare fino alla fine della serie.',
  },
  dead_bug: {
    description_1:
      'Sdraiati sulla schiena con le braccia verso il soffitto e le ginocchia piegate sopra le anche.',
    description_2:
      'Premi la zona lombare a terra. Abbassa lentamente il braccio destro dietro la testa e distendi la gamba sinistra appena sopra il pavimento.',
    description_3:
      'Torna alla posizione di partenza e fai lo stesso con il braccio sinistro e la gamba destra.',
    description_4: 'Continua ad alternare, con la zona lombare a terra, fino alla fine della serie.',
  },
  superman_twist: {
    description_1: 'Sdraiati a pancia in giù con le gambe tese e la punta delle dita accanto alle orecchie.',
    description_2: 'Solleva leggermente il petto da terra e ruota delicatamente il busto a destra.',
    description_3: 'Torna al centro e abbassa lentamente il petto.',
    description_4: 'Poi ruota a sinistra e continua ad alternare fino alla fine della serie.',
  },
  plank_bird: {
    description_1:
      "Parti in plank alto, su mani e punte dei piedi, con le mani sotto le spalle e i piedi un po' più larghi delle anche.",
    description_2: "Distendi il braccio destro in avanti e solleva la gamba sinistra all'altezza del bacino.",
    description_3: 'Tieni la posizione per un secondo senza inclinarti di lato, poi riappoggia mano e piede.',
    description_4:
      'Passa al braccio sinistro e alla gamba destra e continua ad alternare fino alla fine della serie.',
  },
  asymmetrical_push_up: {
    description_1:
      "Parti in plank alto, su mani e punte dei piedi, e sposta la mano destra un po' in avanti.",
    description_2: 'Piega i gomiti e abbassa il petto verso il pavimento con il corpo in linea retta.',
    description_3: 'Torna su senza ruotare il bacino.',
    description_4: 'Ripeti fino alla fine della serie e a metà porta in avanti la mano sinistra.',
  },
  single_leg_glute_bridge_on_ball: {
    description_1:
      'Sdraiati sulla schiena con le braccia lungo i fianchi e metti il piede destro su una palla da ginnastica, con il ginocchio piegato.',
    description_2: 'Solleva la gamba sinistra e tienila in aria.',
    description_3:
      'Premi il piede destro sulla palla e solleva il bacino finché il corpo non è in linea retta dalle spalle al ginocchio. Tieni la posizione per un secondo.',
    description_4: 'Abbassa lentamente il bacino e ripeti fino alla fine della serie. A metà cambia gamba.',
  },
  single_leg_strech: {
    description_1: 'Sdraiati sulla schiena, porta le ginocchia al petto e solleva testa e spalle.',
    description_2:
      'Tieni lo stinco destro con entrambe le mani e distendi la gamba sinistra sopra il pavimento.',
    description_3: 'Cambia gamba con un movimento fluido.',
    description_4: 'Continua ad alternare, con la zona lombare a terra, fino alla fine della serie.',
  },
  neck_rolls: {
    description_1: 'Stai dritto, rilassa le spalle e lascia scendere il mento verso il petto.',
    description_2: "Ruota lentamente la testa a destra finché l'orecchio non è sopra la spalla.",
    description_3: 'Torna al centro e ruotala a sinistra. Non portare la testa indietro.',
    description_4:
      "Continua a ruotarla delicatamente da un lato all'altro fino alla fine della serie. Fermati se ti gira la testa.",
  },
  ankle_circles: {
    description_1: "Stai dritto sulla gamba sinistra e appoggiati a qualcosa se ti serve per l'equilibrio.",
    description_2: 'Solleva il piede destro da terra e disegna cerchi lenti con la punta.',
    description_3: 'Fai cerchi in entrambe le direzioni.',
    description_4: 'A metà cambia piede e continua fino alla fine della serie.',
  },
  flutter_kick_squats: {
    description_1: 'Stai in piedi con i piedi alla larghezza delle spalle e le mani davanti al petto.',
    description_2:
      'Spingi il bacino indietro e scendi in squat finché le cosce non sono quasi parallele al pavimento.',
    description_3:
      'Torna in piedi e calcia in avanti con le gambe alternate, con qualche calcio piccolo e rapido.',
    description_4: 'Passa allo squat successivo e ripeti fino alla fine della serie.',
  },
  single_leg_stretch: {
    description_1:
      'Sdraiati sulla schiena, distendi entrambe le gambe verso il soffitto e solleva testa e spalle.',
    description_2:
      'Con entrambe le mani tieni la gamba destra da dietro e abbassa la gamba sinistra verso il pavimento.',
    description_3:
      "Cambia gamba, come una forbice. Piega un po' le ginocchia se senti tirare troppo le cosce.",
    description_4: 'Continua ad alternare, con la zona lombare a terra, fino alla fine della serie.',
  },
  hamstring_stretch: {
    description_1:
      "Stai dritto e appoggia a terra il tallone destro davanti a te, con la punta del piede verso l'alto.",
    description_2: "Piega un po' il ginocchio sinistro e appoggia entrambe le mani sulla coscia sinistra.",
    description_3:
      'Spingi il bacino indietro e inclinati in avanti con la schiena dritta finché non senti tirare la parte posteriore della coscia destra.',
    description_4: 'Tieni la posizione per 20 secondi senza molleggiare.',
    description_5: 'Torna su lentamente e fai lo stesso con la gamba sinistra.',
  },
  cat_back_stretch: {
    description_1: 'Mettiti a quattro zampe, con le mani sotto le spalle e le ginocchia sotto le anche.',
    description_2: 'Espira, avvicina il mento al petto e inarca la schiena verso il soffitto come un gatto.',
    description_3: 'Tieni la posizione per qualche secondo.',
    description_4:
      "Inspira, solleva un po' la testa e lascia scendere delicatamente la schiena verso il pavimento.",
    description_5: "Passa lentamente da una posizione all'altra fino alla fine della serie.",
  },
  burpees: {
    description_1: 'Stai dritto con i piedi alla larghezza delle spalle.',
    description_2: 'Scendi in squat e appoggia le mani a terra davanti ai piedi.',
    description_3:
      'Con un salto o un passo porta i piedi indietro finché il corpo non è in linea retta, come per una flessione.',
    description_4: 'Con un salto o un passo riporta i piedi vicino alle mani.',
    description_5:
      'Salta, atterra in modo morbido con le ginocchia piegate e ripeti fino alla fine della serie.',
  },
  jump_squat: {
    description_1: 'Stai in piedi con i piedi alla larghezza delle spalle.',
    description_2:
      'Spingi il bacino indietro e scendi in squat finché le cosce non sono quasi parallele al pavimento.',
    description_3: "Datti slancio con le braccia e salta verso l'alto.",
    description_4:
      'Atterra in modo morbido, con le ginocchia piegate e nella direzione delle punte dei piedi.',
    description_5: 'Passa subito allo squat successivo e ripeti fino alla fine della serie.',
  },
  hindu_push_up: {
    description_1:
      'Appoggia mani e piedi a terra e spingi il bacino in alto, in modo che il corpo formi una V rovesciata.',
    description_2: 'Piega i gomiti e abbassa il petto appena sopra il pavimento, tra le mani.',
    description_3:
      'Muoviti in avanti e in alto finché le braccia non sono tese, il petto alto e il bacino basso.',
    description_4: 'Riporta il bacino in alto nella posizione di partenza.',
    description_5: 'Ripeti con un movimento fluido fino alla fine della serie.',
  },
  incline_dumbbell_row: {
    description_1: 'Regola una panca a circa 45 gradi e sdraiati a pancia in giù, con i piedi a terra.',
    description_2: 'Tieni un manubrio in ogni mano e lascia pendere le braccia.',
    description_3: 'Tira i manubri verso le costole e avvicina le scapole.',
    description_4: 'Abbassali lentamente finché le braccia non sono tese.',
    description_5: 'Ripeti fino alla fine della serie.',
  },
  '180_Jump_squat': {
    ...jumpSquatWithTurn,
    description_5: "Con il salto successivo ruota dall'altra parte e ripeti fino alla fine della serie.",
  },
  '\u200B180_Jump_squat': {
    ...jumpSquatWithTurn,
    description_5:
      "Passa allo squat successivo, salta ruotando dall'altra parte e continua fino alla fine della serie.",
  },
};
