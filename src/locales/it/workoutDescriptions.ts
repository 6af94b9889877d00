import { exerciseDescriptions } from './exerciseDescriptions';

const uphillRunAndWalk =
  'Le salite danno in poco tempo gambe e cuore forti. Dopo il riscaldamento corri in salita con passi brevi e rapidi e scendi camminando per recuperare, poi fai stretching e chiudi con una camminata facile. Se la salita diventa troppo dura, falla camminando a passo veloce.';

const intervalsAndStrength =
  "Questo allenamento cura prima la velocità e poi la forza. Corri intervalli veloci con pause per recuperare, poi fai esercizi di forza per gambe e core. Negli intervalli trattieniti un po', così ti resta energia per gli esercizi, e riposa quando perdi la tecnica.";

const intervalsAndStrengthAgain =
  "Gli intervalli veloci mettono in forma cuore e polmoni, gli esercizi di forza danno alle gambe la potenza per correrli. Fai gli intervalli finché sei fresco, poi passa agli esercizi. Tra un intervallo e l'altro cammina finché non riesci di nuovo a parlare.";

const mediumSpeedIntervals =
  "Gli intervalli di oggi sono un po' più veloci del tuo solito ritmo, ma non sono sprint. Correre più a lungo a velocità media ti insegna a restare rilassato quando si fa dura, e camminando tra una corsa e l'altra recuperi. Parti sempre con calma e cammina più a lungo se hai ancora il fiatone.";

const fartlekWithWalks =
  'Fartlek è una parola svedese che significa "gioco di velocità": una corsa in cui cambi continuamente ritmo. Oggi alterni corsa e camminata, a volte più veloci, a volte più lente, e alleni insieme resistenza e velocità. Rallenta e cammina ogni volta che devi recuperare.';

const uphillRun =
  "Le corse in salita allenano insieme forza e velocità. Fai un buon riscaldamento, corri in salita con passi brevi e potenti e scendi camminando per recuperare. Alla fine fai stretching per polpacci, cosce e anche, e salta l'ultima salita se non riesci a mantenere una buona tecnica.";

const longRunWithPause =
  "Una pausa a metà ti aiuta a correre più lontano di quanto faresti tutto d'un fiato. Corri piano fino alla pausa, poi cammina un po', bevi qualcosa e lascia scendere la frequenza cardiaca. Corri il resto allo stesso ritmo facile e aggiungi un'altra breve pausa se ne hai bisogno.";

const mixedFartlek =
  'Questa corsa fartlek mescola tratti lunghi e brevi, veloci e molto veloci, con corsa lenta in mezzo. I continui cambi di ritmo ti rendono più veloce e ti aiutano a recuperare in movimento. Nella prima metà trattieniti e, se ti serve più riposo, cammina invece di correre piano.';

const stretchBetweenRuns =
  'Lo stretching tra due corse scioglie i muscoli e ti concede un breve riposo. Corri entrambe le volte a un ritmo facile e tieni ogni posizione con delicatezza, senza molleggiare. Inizia piano la seconda corsa, perché il corpo ha bisogno di un momento per ripartire, e cammina se ti senti ancora stanco.';

export const workoutDescriptions = {
  // Days of the walking and running levels.
  stretch_walk_strength:
    'La camminata veloce sviluppa la resistenza ed è delicata sulle articolazioni, e muscoli forti ti sosterranno quando inizierai a correre. Scaldati con lo stretching, cammina veloce e chiudi con gli esercizi di forza. Rallenta se non riesci più a parlare e riposa tra gli esercizi quando ne hai bisogno.',
  walk_stairs_walk_stretch:
    'Salire le scale rinforza cosce, polpacci e glutei, i muscoli che ti spingono avanti quando corri. Alterni camminata veloce e scale, poi chiudi con lo stretching. Usa il corrimano se ti serve e cammina in piano finché non riprendi fiato.',
  walk_knees_walk_stretch:
    "L'allenamento a intervalli ad alta intensità (HIIT) alterna sforzi brevi e intensi ad altri più leggeri e rende più forti cuore e polmoni. Oggi alterni camminata veloce e skip alto, poi chiudi con lo stretching. Se lo skip diventa troppo duro, marcia sul posto invece di correre.",
  walk_stretch:
    'Una camminata lunga e veloce insegna al corpo a non fermarsi, ed è la base di ogni corsa. Tieni un passo svelto che ti permetta ancora di parlare e rallenta quando non ci riesci. Lo stretching finale ti aiuta a rilassarti mentre la frequenza cardiaca scende.',
  warmup_walk_strength:
    'Dopo il riscaldamento cammini veloce per far lavorare il cuore, poi alleni i muscoli con gli esercizi di forza. Insieme preparano gambe e articolazioni alla corsa. Cammina a un ritmo che ti faccia respirare di più ma ti lasci parlare, e tra gli esercizi riposa quanto ti serve.',
  walk_stretch_walk_strength:
    'Oggi alterni camminata ed esercizi, così il corpo impara a recuperare restando in movimento. Cammini veloce, fai stretching, cammini di nuovo e chiudi con gli esercizi di forza. Rallenta se il respiro non si calma prima della parte successiva.',
  stretch_strength:
    "Gambe, anche e core forti rendono stabile la corsa e alleggeriscono ginocchia e schiena. Ti scaldi con lo stretching, poi fai gli esercizi di forza uno dopo l'altro. Muoviti lentamente e con controllo, e riposa un minuto quando i muscoli sono troppo stanchi.",
  walk_strength_walk_stretch:
    'Oggi gli esercizi di forza stanno tra due camminate veloci. La prima scalda i muscoli, gli esercizi li rinforzano e la seconda allena la resistenza quando sono stanchi. Alla fine fai stretching e rallenta ogni volta che non riesci più a parlare.',
  stretch_walk_mobility:
    "Una lunga camminata a passo veloce sviluppa la resistenza per le corse che verranno. Prima fai stretching, poi cammini e chiudi con esercizi di mobilità che mantengono sciolte anche, ginocchia e caviglie. Parti un po' più piano di quanto pensi di dover fare, così arriverai in fondo sentendoti ancora bene.",
  stretch_slow_run_walk_stretch:
    'Correre piano è il modo migliore per sviluppare la resistenza, e deve sembrarti facile. Dopo lo stretching corri a un ritmo che ti permetta di parlare, poi cammina per il defaticamento e fai di nuovo stretching. Se resti senza fiato, cammina finché non lo riprendi e riparti ancora più piano.',
  warmup_uphill_walk_stretch_walk: uphillRunAndWalk,
  steady_interval_run:
    "Le corse a intervalli ti rendono più veloce, perché grazie alle pause puoi correre a un ritmo che senza fermarti non riusciresti a tenere. Corri ogni intervallo a ritmo veloce ma costante e tra l'uno e l'altro cammina finché non hai recuperato. Se verso la fine rallenti molto, la prossima volta parti un po' più piano.",
  mixed_long_sprint:
    'Gli sprint lunghi allenano la velocità e ti aiutano a mantenerla quando le gambe si stancano. Fai un buon riscaldamento, accelera nei primi passi e resta rilassato mentre corri veloce. Dopo ogni sprint cammina finché non hai recuperato e fermati se senti una fitta a un muscolo.',
  walk_run_walk:
    'Alternando camminata e corsa arrivi più lontano che correndo e basta. Inizia con una camminata veloce, corri piano nella parte centrale e chiudi camminando per il defaticamento. Torna a camminare appena non riesci più a parlare con frasi complete.',
  core_back:
    'I muscoli del core e della schiena ti tengono dritto quando le gambe si stancano. Gli esercizi di oggi li rinforzano, così corri con una postura migliore e carichi meno la zona lombare. Muoviti lentamente, respira con regolarità e fai una pausa quando non riesci più a tenere una posizione.',
  sprints:
    'Gli sprint ti rendono più veloce e danno forza alla falcata. Fai un buon riscaldamento, corri ogni sprint più veloce che puoi mantenendo una buona tecnica, poi cammina finché non riprendi fiato. Se hai le gambe pesanti salta gli ultimi sprint, perché i muscoli stanchi si infortunano più facilmente.',
  running_intervals:
    "Oggi corri diversi intervalli veloci con pause in mezzo. Insegnano al corpo a tenere più a lungo un ritmo veloce e a recuperare prima. Mantieni un ritmo costante dal primo intervallo all'ultimo e nelle pause cammina finché non sei pronto a ripartire.",
  running_intervals_walk_strenght: intervalsAndStrength,
  run_run_exercise_run_walk:
    'Oggi corri a velocità media, con alcuni esercizi a metà per spezzare la distanza. Devi sentire che stai lavorando, ma riuscire ancora a parlare con frasi brevi. Quando non ci riesci passa alla camminata, e chiudi con una camminata facile per il defaticamento.',
  stretch_run_walk:
    'È percorrendo piano una lunga distanza che si sviluppa la resistenza. Dopo lo stretching corri a un ritmo facile e passa alla camminata veloce quando ti serve una pausa. Non aspettare di essere sfinito: con brevi camminate fatte per tempo arrivi più lontano.',
  steady_interval_run_walk:
    "Corri gli intervalli a ritmo costante e tra l'uno e l'altro cammina veloce invece di fermarti. Così il cuore continua a lavorare e impari a recuperare in movimento. Se non riesci a tenere il ritmo fino alla fine di un intervallo, rallenta un po' nel successivo.",
  running_intervals_strenght_walk:
    "Oggi corri a intervalli, fai esercizi di forza e chiudi camminando. Gli intervalli ti rendono più veloce, gli esercizi più forte e la camminata ti aiuta a recuperare. Corri veloce ma sotto controllo e, se il respiro non si calma, fai l'intervallo successivo camminando.",
  mixed_long_sprint_walk: mediumSpeedIntervals,
  warmup_uphill_walk_stretch:
    'Correre in salita rinforza gambe e glutei, con un impatto più morbido rispetto a una corsa veloce in piano. Fai il riscaldamento, sali di corsa con passi brevi, scendi camminando e alla fine fai stretching. Regolati in base allo sforzo, non alla velocità, e sali camminando quando ne hai bisogno.',
  running_intervals_strenght: intervalsAndStrength,
  fartlek_walk: fartlekWithWalks,
  speed_strength:
    'Un runner veloce ha muscoli forti. Alterni corse brevi e veloci a esercizi di forza, così le gambe imparano a spingere in modo rapido e potente. Riposa abbastanza da iniziare fresco ogni corsa e preferisci una buona tecnica a una ripetizione in più.',
  long_run_walk:
    "Le corse lunghe fanno per la resistenza più di qualsiasi altro allenamento. Corri abbastanza piano da poter parlare e, quando ti stanchi, cammina veloce per qualche minuto. Se fa caldo porta con te dell'acqua, e non preoccuparti della velocità.",
  run_walk_strength:
    'Oggi alleni prima la resistenza e poi la forza. Corri piano, passa alla camminata veloce quando ti serve una pausa, poi fai gli esercizi per gambe e core. La corsa deve restare facile, così riuscirai a fare gli esercizi con una buona tecnica.',
  climb_stairs_walk:
    'Le scale sono una salita che trovi ovunque. Salirle rinforza cosce, glutei e polpacci e fa lavorare sodo il cuore. Appoggia tutto il piede su ogni scalino, scendi lentamente camminando e riposa finché non sei pronto per la salita successiva.',
  run_strength:
    "La corsa lenta allena il cuore e gli esercizi di forza preparano i muscoli a distanze più lunghe. Corri a un ritmo che ti permetta di parlare o, se è troppo, cammina veloce. Poi fai gli esercizi con i tuoi tempi e riposa tra l'uno e l'altro quando ne hai bisogno.",
  fartlek:
    'Fartlek significa "gioco di velocità" e oggi i tratti veloci vanno da un ritmo medio a uno sostenuto. Cambiando ritmo il corpo impara ad accelerare e a recuperare senza fermarsi. Tra un tratto veloce e l\'altro rallenta fino a una corsetta facile e, se non basta, cammina.',
  mixed_interval_run:
    "Gli intervalli di oggi hanno lunghezza e velocità diverse, quindi il corpo deve adattarsi ogni volta. Corri quelli lunghi a ritmo costante e quelli brevi più veloce. Tra l'uno e l'altro cammina o fai una corsetta finché non hai recuperato, e rallenta se perdi la tecnica.",
  long_run:
    "Una corsa lunga e lenta rinforza il cuore e insegna ai muscoli a usare bene l'energia. Dall'inizio alla fine corri a un ritmo che ti permetta di parlare con frasi complete. Quando si fa dura rallenta o cammina per un minuto, e bevi a sufficienza prima e dopo.",
  strength_long_run:
    "Oggi fai prima gli esercizi di forza, poi parti per una corsa lunga. Correre con le gambe un po' stanche è una buona prova per l'ultima parte di una lunga distanza. Non esagerare con gli esercizi, corri piano e fai pause camminando se senti le gambe pesanti.",
  run_strength_stretch:
    'Oggi fai le tre cose che servono a ogni runner: una corsa lenta per la resistenza, esercizi per la forza e stretching per restare agile. Corri a un ritmo che ti permetta di parlare, poi fai gli esercizi con calma. Cammina o riposa ogni volta che ne hai bisogno.',
  warmup_uphill_stretch: uphillRun,
  mixed_run_sprint:
    "Una corsa facile con qualche sprint allena nello stesso giorno resistenza e velocità. Accelera nell'arco di qualche passo invece di partire subito al massimo. Dopo corri piano o cammina finché il respiro non torna calmo, e salta uno sprint se senti i muscoli tesi.",
  run_strength_run:
    "Gli esercizi di forza tra due corse ti abituano a correre con le gambe stanche. Ti aiuterà nell'ultima parte di ogni corsa lunga. Prendi con calma la prima corsa, esegui gli esercizi con una buona tecnica e inizia piano la seconda, con una pausa di camminata se ti serve.",
  accelerating_fartlek:
    "In questa corsa fartlek ogni tratto veloce è un po' più rapido del precedente. Impari a controllare la velocità e a risparmiare energia per il finale. Inizia a ritmo medio, avvicinati alla velocità massima solo alla fine e in mezzo recupera con una corsetta o camminando.",
  long_run_pause: longRunWithPause,
  mixed_fartlek: mixedFartlek,
  mixed_uphill_stretch:
    'Oggi corri in salita a velocità diverse e per tempi diversi. Le salite lunghe sviluppano la resistenza, quelle brevi e veloci la potenza. Scendi camminando per recuperare, sali camminando se correre diventa troppo duro e alla fine fai stretching per polpacci e cosce.',
  run_stretch_run: stretchBetweenRuns,

  // The same days in other words.
  mixed_fartlek_desc: mixedFartlek,
  mixed_uphill_stretch_desc:
    'Oggi alcune salite sono lente e altre veloci: insieme ti rendono forte in salita. Inclinati leggermente in avanti, muovi le braccia e fai passi brevi. In discesa lascia che il respiro si calmi e chiudi con lo stretching.',
  run_stretch_run_desc: stretchBetweenRuns,
  long_run_pause_desc: longRunWithPause,
  accelerating_fartlek_desc:
    'Parti piano e finisci veloce. Aumenti la velocità un passo alla volta, con corsa facile in mezzo, finché non sei vicino al tuo limite. Se ci arrivi troppo presto, torna a un ritmo medio e accelera di nuovo quando sei pronto.',
  run_strength_run_desc:
    "Corri, fai esercizi di forza e corri di nuovo. Gli esercizi allenano i muscoli che tengono stabili ginocchia e anche mentre corri. Se nella seconda corsa senti le gambe pesanti, accorcia il passo o cammina per un po'.",
  mixed_run_sprint_desc:
    "Per la maggior parte la corsa di oggi è rilassata, ma ogni tanto fai uno sprint. Così le gambe imparano a muoversi in fretta anche quando sono un po' stanche. Dopo ogni sprint recupera con calma, perché puoi correre veloce solo se sei riposato.",
  warmup_uphill_stretch_desc: uphillRun,
  run_strength_stretch_desc:
    "Una corsa lenta ti scalda e qualche esercizio rinforza gambe e core. Lo stretching finale ti aiuta a rilassarti e a restare agile. Corri così piano da avere ancora molta energia per gli esercizi, e riposa tra l'uno e l'altro.",
  strength_long_run_desc:
    'Gli esercizi di forza svegliano i muscoli e la corsa lunga sviluppa la resistenza. Inizia la corsa con calma, perché le gambe hanno già lavorato. Accorcia il passo quando ti stanchi e cammina appena non riesci più a correre con una buona tecnica.',
  mixed_interval_run_desc:
    'Questo allenamento ha intervalli lunghi e brevi, alcuni veloci e altri meno. Guarda cosa viene dopo per dosare le energie e sfrutta ogni pausa per recuperare. Se un intervallo è stato troppo duro, fai più piano il successivo.',
  fartlek_desc:
    'In questa corsa acceleri, rallenti e acceleri di nuovo, da un ritmo medio a uno sostenuto. Ti rende più veloce e ti aiuta a superare i momenti difficili delle corse più lunghe. Non partire troppo forte e sfrutta ogni tratto lento per riprendere fiato.',
  climb_stairs_walk_desc:
    'Cerca almeno 20 scalini in un parco, in uno stadio o nel tuo palazzo. Sali di corsa o camminando, scendi camminando e ripeti, poi chiudi con una camminata facile. In discesa tieni il corrimano e fai una pausa se le gambe iniziano a tremare.',
  run_strength_desc:
    "Dopo una corsa lenta i muscoli sono caldi e pronti per gli esercizi di forza. Non consumare tutta l'energia durante la corsa e passa alla camminata veloce se ti manca il fiato. Fai ogni esercizio lentamente: una buona tecnica conta più della velocità.",
  run_walk_strength_desc:
    "Oggi sviluppi resistenza e forza senza nessuna fretta. Alterna corsa lenta e camminata veloce come preferisci, poi fai gli esercizi uno alla volta. Tra l'uno e l'altro riposa finché il respiro non torna calmo.",
  long_run_walk_desc:
    "Vai piano e vai lontano. Alternando corsa lenta e camminata veloce resti in movimento più a lungo senza sfinirti, ed è così che si sviluppa la resistenza. Parti più piano di quanto ti venga naturale e tieni un po' di energia per il ritorno.",
  speed_strength_desc:
    'È un allenamento impegnativo, quindi prenditi il tempo per il riscaldamento. Le corse veloci allenano la velocità e gli esercizi danno la forza che la sostiene. Fai pause più lunghe se ti servono e fermati quando le gambe sono troppo stanche per atterrare in modo morbido.',
  fartlek_walk_desc: fartlekWithWalks,
  running_intervals_strenght_desc: intervalsAndStrengthAgain,
  warmup_uphill_walk_stretch_desc:
    'Cerca una salita non troppo ripida o aumenta la pendenza del tapis roulant. Dopo il riscaldamento sali di corsa, guardando avanti e non verso i piedi, e cammina per recuperare. Chiudi con lo stretching per polpacci e cosce, che hanno fatto gran parte del lavoro.',
  mixed_long_sprint_walk_desc: mediumSpeedIntervals,
  running_intervals_strenght_walk_desc:
    'Velocità e forza vanno insieme, quindi oggi le alleni entrambe. Fai gli intervalli, di corsa o camminando, al ritmo più veloce che riesci a reggere, esegui gli esercizi con una buona tecnica e chiudi con una camminata facile. Riposa un minuto in più ogni volta che ne hai bisogno.',
  steady_interval_run_walk_desc:
    'Oggi si alternano corsa costante e camminata veloce. Sviluppano la resistenza per le corse più lunghe senza stancarti troppo. Trova un ritmo di corsa che riesci a ripetere ogni volta e cammina più piano se ti serve più tempo per recuperare.',
  stretch_run_walk_desc:
    'Oggi conta la distanza, non la velocità. Fai stretching, parti a un ritmo che ti permetta di chiacchierare e alterna corsa lenta e camminata veloce come preferisci. Se senti dolore, smetti di correre e cammina.',
  run_run_exercise_run_walk_desc:
    "Due corse, qualche esercizio, un'altra corsa e una camminata rendono vario questo allenamento. La velocità media sta tra una corsetta facile e una corsa veloce. Se ti accorgi che stai rallentando, cammina per un minuto e poi riprendi a correre.",
  running_intervals_walk_strenght_desc: intervalsAndStrengthAgain,
  sprints_desc:
    "Oggi si lavora sulla velocità pura. Ogni sprint è breve, quindi corri più veloce che puoi e recupera completamente prima del successivo. Corri con il busto eretto, appoggia l'avampiede e usa le braccia. Fermati se senti una fitta a un muscolo.",
  core_back_desc:
    "Con un core forte sprechi meno energia a ogni passo. Alleni addominali, fianchi e schiena a terra, quindi procurati un tappetino e un po' di spazio. Riposa quando la zona lombare inizia a inarcarsi o a cedere: una buona tecnica conta più di una ripetizione in più.",
  walk_run_walk_desc:
    "Questo allenamento ti porta con calma dalla camminata alla corsa e ritorno. La prima camminata ti scalda, la corsa lenta allena cuore e gambe e l'ultima camminata fa scendere la frequenza cardiaca. Va benissimo correre meno e camminare di più.",
  steady_interval_run_desc:
    "Oggi cerca di correre ogni intervallo allo stesso ritmo veloce. All'inizio trattieniti un po', rilassa le spalle e usa le pause per camminare o fare una corsetta lenta. Prenditi una pausa più lunga se il respiro non si è calmato.",
  warmup_uphill_walk_stretch_walk_desc: uphillRunAndWalk,
  stretch_slow_run_walk_stretch_desc:
    "Oggi non pensare alla velocità. Una corsa lenta abitua cuore, muscoli e articolazioni a correre, un po' alla volta. Fai stretching prima e dopo, cammini per il defaticamento e puoi camminare anche durante la corsa, tutte le volte che ne hai bisogno.",
  stretch_walk_mobility_desc:
    'Oggi ti alleni a restare in movimento più a lungo. Fai stretching, cammina veloce a un ritmo che riesci a tenere fino in fondo e chiudi con facili esercizi di mobilità. Se ti serve fai una breve pausa, poi riprendi.',
  walk_strength_walk_stretch_desc:
    'Gli esercizi di forza tra due camminate allenano i muscoli mentre il cuore continua a lavorare. Cammina veloce, fai gli esercizi con una buona tecnica, cammina di nuovo e chiudi con lo stretching. Se nella seconda camminata senti le gambe pesanti, rallenta.',
  walk_stretch_walk_strength_desc:
    'Alternando esercizi diversi alleni tutto il corpo. Cammina veloce per il primo intervallo, sciogliti con lo stretching, cammina ancora e poi fai gli esercizi di forza. Riposa un momento ogni volta che perdi la tecnica.',
  warmup_walk_strength_desc:
    'La camminata sviluppa la resistenza e gli esercizi di forza i muscoli che sostengono le articolazioni. Inizia con il riscaldamento, cammina veloce e chiudi con gli esercizi. Fai meno ripetizioni se non riesci a mantenere una buona tecnica.',
  stretch_strength_desc:
    'Oggi niente corsa né camminata, solo stretching ed esercizi di forza che fanno di te un runner più forte. Espira nella parte più dura di ogni movimento e non trattenere il respiro. Interrompi un esercizio se fa male e riposa quando ne hai bisogno.',
  walk_stretch_desc:
    'Oggi la distanza conta più della velocità. Trova un passo svelto, lascia oscillare le braccia e continua a camminare finché ti senti bene. Fai una breve pausa quando ti serve e chiudi con lo stretching.',
  walk_knees_walk_stretch_desc:
    "Brevi serie di skip alto fanno battere forte il cuore e allenano il movimento delle ginocchia che ti serve per correre. Tra una serie e l'altra cammini veloce e alla fine fai stretching. Atterra in modo morbido e cammina piano per un po' se ti manca il fiato.",
  walk_stairs_walk_stretch_desc:
    'Le scale fanno salire la frequenza cardiaca più in fretta di una strada in piano, perciò anche brevi salite ti aiutano a metterti in forma. Cammina veloce per scaldarti, sali le scale a un ritmo che riesci a tenere, cammina di nuovo e chiudi con lo stretching. Fermati un momento se ti manca il fiato.',
  stretch_walk_strength_desc:
    'Oggi alleni cuore e muscoli in un solo allenamento. Ti sciogli con lo stretching, cammini veloce e poi fai esercizi di forza per gambe e core. Fai ogni esercizio con calma: una buona tecnica conta più della velocità.',

  // Walking days, first runs and their assessments.
  fast_walking_description:
    'La camminata veloce fa lavorare il cuore ed è delicata sulle articolazioni. Cammina come se fossi in ritardo, con le braccia piegate e passi rapidi. La frequenza cardiaca sale, ma dovresti riuscire ancora a parlare. Se non ci riesci, rallenta.',
  very_fast_interval_walking_description:
    'In questo allenamento cammini a tratti più veloce che puoi e a tratti lentamente. I tratti veloci rinforzano cuore e polmoni e ti preparano alla corsa. Inizia il successivo solo quando il respiro è tornato normale.',
  long_walk_description:
    'Le camminate lunghe sviluppano la resistenza che ti servirà per le prime corse. Scegli un ritmo comodo, indossa buone scarpe e goditi il panorama. Fai una breve pausa ogni volta che ne hai bisogno.',
  very_slow_interval_run_description:
    'Corri molto piano per un breve tratto, cammini per recuperare e corri di nuovo. Così muscoli e articolazioni si abituano alla corsa, a poco a poco. Se mentre corri riesci a parlare con frasi complete, il ritmo è giusto.',
  assesment_fast_long_walking_description:
    'Oggi è il giorno della valutazione e ti aspetta la tua camminata più lunga finora. Cammina veloce, ma a un ritmo che riesci a tenere fino in fondo. Se va bene, passerai al livello successivo.',
  assesment_very_slow_interval_run_description:
    'Oggi è il giorno della valutazione e farai i tuoi primi tentativi di corsa. Corri molto piano e cammina ogni volta che devi recuperare. Se va bene, le corse si allungheranno gradualmente.',

  // Kinds of workout.
  sp_recovery_run:
    "La corsa di recupero è breve e molto facile e si fa dopo un giorno di allenamento duro. Scioglie le gambe e ti fa mantenere l'abitudine senza stancarti. Corri così piano da poter chiacchierare per tutto il percorso. Se alla fine sei più stanco che all'inizio, la prossima volta vai più piano.",
  sp_interval_runs:
    "Nelle corse a intervalli i tratti veloci si alternano a corsa lenta o camminata. Grazie alle pause corri a ritmo veloce più a lungo di quanto faresti tutto d'un fiato, e migliori velocità e resistenza. Corri i tratti veloci forte ma sotto controllo, così l'ultimo sarà rapido quanto il primo.",
  sp_uphill_runs:
    'Le corse in salita sono salite brevi e dure, con una discesa tranquilla. Rinforzano polpacci, cosce e glutei e ti insegnano ad alzare le ginocchia. Fai passi brevi, guarda avanti e aiutati con le braccia. È normale essere più lenti che in piano: quello che conta è lo sforzo.',
  sp_sprints:
    'Gli sprint sono corse brevi, vicine alla velocità massima. Allenano le fibre muscolari veloci e fanno sembrare più facile ogni altro ritmo. Fai un buon riscaldamento, accelera con fluidità e tieni rilassati viso e spalle. Prima dello sprint successivo riposa finché non ti senti di nuovo fresco.',
  sp_assesment: 'Fidati del tuo allenamento, trova il tuo ritmo e scopri quanta strada hai fatto!',
  sp_walking:
    "Camminare rinforza il cuore, schiarisce le idee e ti aiuta a recuperare tra una corsa e l'altra. Tieni un ritmo rilassato, con la frequenza cardiaca bassa, in cui parli senza sforzo. Stai dritto, guarda avanti e lascia oscillare le braccia.",
  sp_fast_walking:
    'La camminata veloce allena il cuore quasi come una corsa facile, ma con meno impatto sulle articolazioni. Piega le braccia, fai passi brevi e rapidi e spingi con le punte dei piedi. Dovresti respirare più forte e riuscire ancora a parlare con frasi brevi.',
  sp_moderate_walking:
    "La camminata moderata è un po' più veloce di una passeggiata. Sviluppa la resistenza ed è abbastanza facile da poterla fare spesso. Dovresti sentire caldo e respirare più a fondo, ma riuscire a conversare. Se non ci riesci, rallenta.",
  sp_run_walk:
    "Nella corsa/camminata alterni le due andature fin dall'inizio, non solo quando sei stanco. Camminando tieni sotto controllo la frequenza cardiaca e alleggerisci le gambe, così arrivi più lontano. Corri a un ritmo facile e nei tratti in mezzo cammina a passo svelto.",
  sp_strides:
    "Gli allunghi sono accelerazioni brevi e fluide. Acceleri fino all'80–95% della velocità massima, la mantieni per un momento e rallenti di nuovo. Insegnano alle gambe a correre veloce con una buona tecnica e quasi non ti stancano. Prima del successivo cammina o fai una corsetta finché non ti senti fresco.",
  sp_tempo_run:
    'La corsa a tempo è una corsa costante a un ritmo "piacevolmente impegnativo". È più veloce delle corse facili ma più lenta di uno sprint, e riesci a dire solo poche parole alla volta. A questo ritmo il corpo riesce appena a smaltire il lattato prodotto dai muscoli. Allenandoti vicino a questo limite, la soglia del lattato, potrai correre più veloce più a lungo. Inizia con qualche minuto di corsa facile, poi accelera finché non trovi il tuo ritmo. Cerca di tenerlo fino alla fine. Se non ci riesci sei partito troppo forte: la prossima volta corri un po\' più piano.',
  sp_slow_run:
    'La corsa lenta sviluppa la resistenza ed è la base di tutto il tuo allenamento. Corri a un ritmo che ti permetta di parlare con frasi complete, anche se ti sembra troppo lento. Se ti manca il fiato, cammina per un minuto e riparti più piano.',
  sp_short_intervals:
    'Gli intervalli brevi sono corse rapide seguite ognuna da una pausa. Ti rendono più veloce e abituano le gambe a un ritmo rapido senza lasciarti stanco per giorni. Corri veloce ma non al massimo, poi cammina o fai una corsetta lenta finché il respiro non torna calmo.',

  first_run:
    'Per creare un piano davvero tuo, dobbiamo vedere come corri o cammini. Mettiti le scarpe da corsa, preparati e inizia l’allenamento.',

  // Single exercises, in the words of their own screen wherever it says the same.
  fartlek_hard_uphill_desc: exerciseDescriptions.fartlek_hard_uphill,
  fartlek_hard_uphill_two_desc: exerciseDescriptions.fartlek_hard_uphill_two,
  fartlek_rest_duration_one_desc: exerciseDescriptions.fartlek_rest_duration_one,
  fartlek_rest_duration_two_desc: exerciseDescriptions.fartlek_rest_duration_two,
  fartlek_uphill: exerciseDescriptions.fartlek_uphill,
  rest: 'Pausa di {{rest_duration}}.',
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
  speed_mixed_1_desc: 'Corri veloce per {{exercise_duration}} (FC-{{hr_zone}}).',
  speed_mixed_1:
    'Corri veloce per {{exercise_duration}} (FC-{{hr_zone}}), poi fai una pausa di {{rest_duration}}. Dopo fai {{reps}} sprint di {{sprint_distance}} m, con una pausa di {{rest_duration}} dopo ognuno.',
  speed_fast: exerciseDescriptions.speed_fast,
  fartlek_increase: exerciseDescriptions.fartlek_increase,
  speed_mixed_desc: 'Corri a velocità media (FC-{{hr_zone}}) per {{exercise_duration}}.',
  speed_mixed: exerciseDescriptions.speed_mixed,
  speed_strength_stairs: exerciseDescriptions.speed_strength_stairs,
  speed_desc: 'Corri veloce per {{sprint_distance}} e cerca di tenere il ritmo fino alla fine.',
  speed: exerciseDescriptions.speed,
  uphill_down_desc: 'Cammina in discesa per {{rest_duration}} per recuperare.',
  uphill_desc: 'Corri in salita per {{exercise_duration}}.',
  mixed_long_sprint_desc: 'Corri {{sprint_distance}} più veloce che puoi.',
  mixed_long_interval:
    'Corri per {{exercise_duration}} (FC-{{hr_zone}}), poi fai una pausa di {{rest_duration}}. Dopo fai {{reps}} sprint di {{sprint_distance}}, camminando dopo ognuno finché non riprendi fiato.',
  mixed_long_interval_desc: 'Corri per {{exercise_duration}} (FC-{{hr_zone}}).',
  long_run_desc: exerciseDescriptions.long_run,
  sprints_duration_desc: exerciseDescriptions.sprints_duration,
  sprints_distance_desc: exerciseDescriptions.sprints_distance,
  running_intervals_desc: 'Corri a ritmo veloce e costante (FC-{{hr_zone}}) per {{exercise_duration}}.',
  slow_running_no_rest_desc: exerciseDescriptions.slow_running_no_rest,
  slow_running_desc:
    'Corri lentamente (FC-{{hr_zone}}) per {{exercise_duration}}. Se la frequenza cardiaca supera la zona {{hr_zone}}, cammina veloce per un paio di minuti, poi riprendi come previsto.',
  slow_running: exerciseDescriptions.slow_running,
  sprint_intervals:
    'Fai {{reps}} sprint di {{sprint_distance}} metri, con una pausa di {{rest_duration}} dopo ognuno.',
  walk_run: exerciseDescriptions.walk_run,
  walk_run_desc: 'Camminata veloce o corsa lenta (FC-{{hr_zone}}) per {{exercise_duration}}.',
  sprint_intervals_desc: 'Esegui uno sprint di {{sprint_distance}}.',
  rest_desc: 'Cammina lentamente per {{rest_duration}} min per recuperare.',
  fast_walking_desc: 'Camminata veloce (FC-{{hr_zone}}) a {{walking_pace}} passi/minuto.',

  rest_back_desc: exerciseDescriptions.rest_back,
  fartlek_rest_desc: exerciseDescriptions.fartlek_rest,
  uphill_or_sprint_desc: 'Corsa in salita o sprint',
  speed_fast_two_desc: exerciseDescriptions.speed_fast_two,
  speed_fast_desc: 'Corri veloce a ritmo costante, senza partire alla velocità massima.',
  fartlek_increase_desc: 'Corri a ritmo medio (FC-4).',
  fartlek_increase_moderate_to_hard_pace_desc: exerciseDescriptions.fartlek_increase_moderate_to_hard_pace,
  fartlek_increase_max_pace_desc: exerciseDescriptions.fartlek_increase_max_pace,
  walk_rest_desc: exerciseDescriptions.walk_rest,
  uphill: 'Cammina in discesa per riposarti.',
  stairs: exerciseDescriptions.stairs,
  climb_stairs_desc:
    'Sali di corsa o camminando almeno 20 scalini, scendi camminando e ripeti fino allo scadere del tempo.',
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
  fast_walking: 'Camminata veloce o corsa lenta (FC-2/3) per 3 minuti, pausa di 1 minuto. Ripeti 5 volte.',
  fast_walking_2: exerciseDescriptions.fast_walking_2,
  '20_min_interval_run': exerciseDescriptions['20_min_interval_run'],
  '25_min_interval_run': exerciseDescriptions['25_min_interval_run'],
  fartlek_run: exerciseDescriptions.fartlek_run,
  fartlek_run_2: exerciseDescriptions.fartlek_run_2,
  running: 'Corsa (FC-4) per 2 minuti, pausa di 2 minuti. Ripeti 6 volte.',
  running_2: exerciseDescriptions.running_2,
  speed_and_strength: '10 flessioni, sprint di 30 metri, 30 affondi. Ripeti 8 volte.',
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
