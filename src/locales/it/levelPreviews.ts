export const levelPreviews = {
  // Labels.
  readOverview: 'Leggi la panoramica',
  hideOverview: 'Nascondi la panoramica',
  planOverview: 'Panoramica del piano',
  entryRequirements: "Requisiti d'accesso",
  workoutsYouLLComplete: 'Allenamenti da completare',
  expectedResult: 'Risultati previsti',

  // Workouts of a level.
  longWalks: 'Camminate lunghe',
  stairWalks: 'Fare le scale',
  strengthExercises: 'Esercizi di forza',
  coreBodyStrength: 'Esercizi di forza per il tronco',
  coreBodyExercises: 'Core training di forza',
  stretchingExercises: 'Esercizi di stretching',
  squads: 'Squat',
  longNFastWalks: 'Camminate lunghe e veloci',
  mixedLongWalks: 'Camminate lunghe miste',
  shortIntervalRuns: 'Corse a intervalli brevi',
  mediumSpeedSprint: 'Sprint a media velocità',
  uphillWalks: 'Camminate in salita',
  strenghTraining: 'Allenamento di forza',
  sprints: 'Sprint',
  sprint: 'Sprint',
  intervalRuns: 'Corsa a intervalli',
  mixedSpeedRuns: 'Corse/camminate a velocità mista',
  mixedSpeed: 'Corse a velocità mista',
  sprintsMedIntensity: 'Sprint (media intensità)',
  fartlekRunWalk: 'Corsa Fartlek / camminata',
  uphillRuns: 'Corsa in salita',
  uphill: 'Salita',
  speedTraining: 'Allenamento di velocità',
  longSlowRun: 'Corsa lenta/camminata veloce a lunga distanza',
  uphillFastWalking: 'Camminata veloce/corsa in salita',
  slowRun: 'Corsa lenta',
  climbStairs: 'Salire le scale',
  climbingStairs: 'Salire le scale',
  mixedIntervalRuns: 'Corsa mista a intervalli',
  mediumToFastFartlek: 'Corsa Fartlek da media a veloce',
  longSprint: 'Sprint lungo',
  longRun: 'Corsa lunga',
  longRuns: 'Corse lunghe',
  fastNSteady: 'Corsa a intervalli veloce e costante',
  acceleratingFartlek: 'Corsa fartlek accelerata',
  mixedFartlekRun: 'Corsa Fartlek mista',
  tempoRuns: 'Corse a tempo',
  recoveryRuns: 'Corse di recupero',

  // Overviews of the levels, plan by plan.
  shortDistanceFastWalking:
    'Camminatore veloce su brevi distanze. Cominci con camminate, scale ed esercizi di forza, che abituano cuore, gambe e core ad allenarsi con regolarità. Cammina a passo svelto, ma senza fatica: adesso la costanza conta più della velocità. Se camminare è troppo facile e ti senti pronto a correre, passa al livello 5.',
  mediumDistanceFastWalker:
    'Camminatore veloce su medie distanze. Le camminate si allungano, mentre le scale e gli esercizi di forza preparano muscoli e articolazioni alle prime corse. Lo stretching ti mantiene agile man mano che ti alleni di più. Fai una pausa quando ne hai bisogno e passa al livello 5 se ti senti già pronto a correre.',
  longDistanceFastWalker:
    "Camminatore veloce su lunghe distanze. Ormai riesci ad andare avanti per un bel po', perciò questo livello aggiunge distanza e cambi di ritmo. Gli squat rinforzano cosce e glutei, lo stretching li mantiene elastici. Se preferisci correre, passa al livello 5 appena ti senti pronto.",
  longDistanceSlowRunner:
    "Camminatore veloce su lunghe distanze o runner lento. È l'ultimo livello di camminata prima di iniziare a correre. Le camminate in salita rinforzano le gambe e le brevi corse a intervalli ti danno un assaggio di ciò che ti aspetta. Corri piano e torna a camminare quando non riesci più a parlare.",
  letsStartRunning:
    'Runner lento su brevi distanze. Iniziamo a correre! Le corse sono brevi, con pause in cui cammini e recuperi. Prova a correre per almeno metà del tempo, piano quanto vuoi. Le corse a intervalli, qualche sprint e gli esercizi di forza abituano le gambe al loro nuovo compito.',
  gettingYouUpToSpeed:
    "Runner su brevi distanze. Questo livello ti fa prendere velocità. Cambi ritmo nelle corse fartlek, aggiungi sprint a media intensità e rinforzi le gambe in salita. Dopo ogni tratto veloce cammina finché il respiro non torna calmo: recuperare bene fa parte dell'allenamento.",
  toPreventInjuries:
    "Runner lento su medie distanze. Per aiutarti a prevenire gli infortuni, a questo livello la forza viene prima di tutto. Muscoli forti sostengono le articolazioni quando corri più a lungo. Le corse fartlek e l'allenamento di velocità ti rendono più veloce, a poco a poco. Non saltare i giorni di recupero: è lì che il corpo diventa più forte.",
  improveRunningDistance:
    'Runner su medie distanze. A questo livello allunghi la distanza di corsa e i 5K sono a portata di mano. Il grosso del lavoro si fa con corse lunghe e lente, alternate a camminata veloce quando ti serve. Sprint e salite ti danno la forza per arrivare in fondo con energia da vendere.',
  afterSlightlyIncreasing:
    "Runner lento su lunghe distanze. Dopo aver allungato un po' la distanza, dai al corpo il tempo di abituarsi. Le corse lente sviluppano la resistenza, scale e sprint rinforzano le gambe. Se una corsa ti sembra troppo dura, prima rallenta e, se non basta, cammina.",
  letsMixSome:
    "Runner a velocità mista. Aggiungiamo nuove velocità al tuo allenamento. Le corse a intervalli e le corse fartlek da medie a veloci ti insegnano ad accelerare e a recuperare in movimento, mentre le corse lente fanno crescere la resistenza. Nei tratti veloci parti controllato, così l'ultimo sarà buono quanto il primo.",
  itsLongerDistances:
    'Runner su lunghe distanze. Adesso contano i chilometri. Le corse lunghe si allungano, le corse in salita ti danno la forza per affrontarle e gli sprint lunghi ti mantengono veloce. Corri la maggior parte della distanza a un ritmo che ti permette di parlare e bevi a sufficienza prima e dopo.',
  asYouAreCapableLongRuns:
    'Runner costante su lunghe distanze. Ora che riesci a fare corse lunghe, puoi lavorare sul ritmo. Le corse a intervalli veloci e costanti ti insegnano a tenere una velocità senza pensarci, quelle a velocità mista ti preparano a salite, vento e gambe stanche. La corsa lunga, però, resta lenta.',
  byNowYouShould:
    "Runner veloce su lunghe distanze. Ormai nelle corse lunghe dovresti sentirti a casa. Le corse fartlek in accelerazione ti insegnano a risparmiare energia all'inizio e a finire forte. Ascolta il tuo corpo e prenditi un giorno di recupero in più quando le gambe restano pesanti o dormi male.",
  itsProTime:
    'Runner professionista. È il momento dei pro! Conosci il tuo ritmo, sai leggere la tua frequenza cardiaca e 6 miglia (10 km) non ti spaventano più. Questo livello ti mantiene in gran forma con corse fartlek miste, sprint lunghi e corse lunghe. Scegli un nuovo obiettivo e goditi la strada che hai fatto.',
  '10kLevelOverviewLevel9':
    "Benvenuto sulla strada verso i 10K! La tua prima tappa sono i 6K e ci arriverai con un misto di corse facili e impegnative.\n\nPensa alla frequenza cardiaca come al tachimetro del tuo corpo: ti mostra quando rallentare e quando puoi spingere un po' di più.\n\nTocca l'icona delle informazioni accanto a una corsa per vederne la zona di frequenza cardiaca e lo sforzo previsto.\n\nSu una scala da 1 a 10, punta a questi livelli di sforzo.\n\n• Corsa lenta – 3\n• Corsa moderata – 5\n• Corsa veloce – 7\n• Corsa in accelerazione – 8\n• Corsa in salita – 9\n\nLe corse lente devono essere davvero lente: ti danno l'energia per quelle veloci.",
  '10kLevelOverviewLevel10':
    "Ormai riesci a correre 6K, quindi andiamo un po' più lontano. A questo livello la tua tappa sono i 7K.\n\nLa distanza in più si conquista correndo piano, non sforzandosi di più. Usa gli allunghi per curare la tecnica e nelle corse di recupero vai così piano da poter chiacchierare per tutto il percorso.",
  '10kLevelOverviewLevel11':
    "È ora di lavorare sulla velocità! Invece di andare più lontano, correrai i 5K più veloce di prima.\n\nLe corse a intervalli e le corse a tempo insegnano al corpo a tenere un ritmo più alto. Inizia ognuna un po' più piano di quanto vorresti: quasi sempre chi rallenta alla fine è partito troppo forte.",
  '10kLevelOverviewLevel12':
    'Adesso porti la tua nuova velocità su una distanza più lunga. La tua tappa sono i 7K.\n\nLi hai già corsi e questa volta dovrebbero sembrarti più facili. Le corse in salita ti danno gambe abbastanza forti per mantenere una buona tecnica fino alla fine.\n\nSe senti le gambe pesanti, corri piano la prossima volta.',
  '10kLevelOverviewLevel13':
    "A questo livello la tua tappa sono gli 8K, cioè 5 miglia. Sei già a buon punto verso i 10K!\n\nPer correre così a lungo ci vuole pazienza. Trova un ritmo che ti permetta di parlare e risparmia energie per l'ultima parte.\n\nBevi a sufficienza durante la giornata e mangia qualcosa di leggero una o due ore prima di una corsa lunga.",
  '10kLevelOverviewLevel14':
    "Hai già corso gli 8K una volta e a questo livello lo farai di nuovo. È ripetendola che una distanza diventa tua.\n\nIl tuo corpo si sta ancora abituando all'allenamento, anche se non te ne accorgi. Dormi bene e prendi sul serio i giorni di recupero: è lì che diventi più forte.",
  '10kLevelOverviewLevel15':
    'Ancora un passo prima del grande traguardo. Sai di poter correre gli 8K, quindi ora li correrai più veloce.\n\nA questo livello le corse a tempo sono le tue migliori amiche. Devono essere impegnative ma sotto controllo, a un ritmo che ti lascia dire solo poche parole alla volta.\n\nPrendi con calma le altre corse, così arrivi fresco a quelle veloci.',
  '10kLevelOverviewLevel16':
    'Ci siamo, è il livello che ti porta ai 10K!\n\nHai la resistenza, la velocità e la forza. Ora conta arrivare riposati, quindi non aggiungere altri allenamenti.\n\nIl giorno della corsa parti più piano di quanto vorresti. Corri la prima metà con la testa e la seconda con il cuore.',
  weightLossPlanOverviewLevel1:
    "Il livello 1 serve a prendere l'abitudine di muoverti. Farai camminate lunghe, un po' di scale ed esercizi per il core.\n\nCamminare brucia calorie ed è delicato sulle articolazioni, quindi è un buon modo per iniziare a perdere peso. Cammina a un ritmo comodo.\n\nSe sei già abbastanza in forma per correre, puoi passare direttamente al livello 5.",
  weightLossPlanOverviewLevel2:
    "Al livello 2 le camminate si allungano un po' e gli esercizi di forza ti aiutano a mettere su muscoli, che consumano energia anche a riposo.\n\nDopo gli allenamenti fai stretching per restare agile e prenditi una pausa quando ne hai bisogno.\n\nTi senti pronto a correre? Allora passa al livello 5.",
  weightLossPlanOverviewLevel3:
    'Benvenuto al livello 3! Adesso camminerai più a lungo e più veloce.\n\nCon un ritmo più veloce bruci più calorie nello stesso tempo e gli squat preparano le gambe alla corsa.\n\nAffronta un allenamento alla volta. I piccoli passi, ripetuti, portano lontano.',
  weightLossPlanOverviewLevel4:
    'Il livello 4 è il ponte tra camminata e corsa. Camminerai in salita e proverai le prime brevi corse a intervalli.\n\nCorri abbastanza piano da poter parlare e cammina appena non ci riesci più. Le pause di camminata fanno parte del piano, non sono un segno di debolezza.',
  weightLossPlanOverviewLevel5:
    "Benvenuto nel mondo della corsa! Le corse sono brevi e tra l'una e l'altra camminerai per recuperare.\n\nNon preoccuparti della velocità. Anche una corsa lenta brucia molte calorie e potrai rifarla dopo un giorno o due.\n\nL'allenamento di forza prepara muscoli e articolazioni al nuovo carico.",
  weightLossPlanOverviewLevel6:
    'Le tue corse si allungano!\n\nNelle corse fartlek alterni tratti veloci e lenti: bruci calorie e non ti annoi.\n\nSalite e sprint a media intensità rinforzano le gambe.\n\nCammina ogni volta che devi riprendere fiato, poi riparti.',
  weightLossPlanOverviewLevel7:
    "Al livello 7 allenerai forza e velocità. Entrambe ti aiutano a correre più lontano con meno fatica.\n\nIl numero sulla bilancia potrebbe restare fermo per un po', perché il corpo costruisce muscoli e trattiene più acqua. Continua così e fai caso a come ti stanno i vestiti e a come ti senti.",
  weightLossPlanOverviewLevel8:
    "Al livello 8 resti più a lungo in movimento. Le corse lunghe e lente, con un po' di camminata veloce, sviluppano la resistenza e bruciano molte calorie.\n\nNei giorni in cui ti alleni mangia a sufficienza. Il corpo ha bisogno di energia per diventare più forte e saltare i pasti rende la corsa più dura.",
  weightLossPlanOverviewLevel9:
    "Al livello 9 la corsa diventa una parte fissa della tua vita. Le corse lente restano la base dell'allenamento.\n\nScale e sprint aggiungono sforzi brevi e intensi. Prima fai un buon riscaldamento e dopo cammina finché il respiro non torna calmo.",
  weightLossPlanOverviewLevel10:
    "Il livello 10 porta varietà, con intervalli di lunghezza diversa e corse fartlek da medie a veloci.\n\nÈ l'ultimo livello in cui ti suggeriamo pause durante le corse. Sfruttale bene e, se riesci, accorciale un po' ogni volta.",
  weightLossPlanOverviewLevel11:
    'Al livello 11 correrai senza pause programmate. Se ti stanchi, prima rallenta e, se non basta, cammina.\n\nCorse in salita e sprint lunghi ti rendono più forte, mentre la corsa lunga fa crescere la resistenza. Bevi a sufficienza prima e dopo.',
  weightLossPlanOverviewLevel12:
    "Il livello 12 punta sul ritmo costante. Nelle corse a intervalli cerca di essere veloce alla fine quanto all'inizio.\n\nLa corsa lunga resta lenta e comoda: così bruci calorie a lungo senza sfinirti.",
  weightLossPlanOverviewLevel13:
    "Il livello 13 è per runner esperti che vogliono finire forte.\n\nLe corse fartlek in accelerazione sono l'esercizio migliore. Risparmia energia all'inizio e aumenta la velocità a poco a poco.\n\nCura il recupero quanto l'allenamento. Dormire bene e mangiare con regolarità ti aiuta anche a mantenere stabile il peso.",
  weightLossPlanOverviewLevel14:
    "Benvenuto tra i pro! Stai per arrivare a correre 6 miglia (10 km).\n\nCorse fartlek miste, sprint lunghi e corse lunghe ti mantengono in forma e rendono vario l'allenamento.\n\nQuando avrai raggiunto il tuo obiettivo di peso, continua a correre per la salute, per la testa e per il gusto di farlo.",
  '21kLevelOverviewLevel17':
    'Benvenuto al livello 17 e sulla strada verso la tua mezza maratona! Per cominciare, i 10K ti diventeranno facili.\n\nTroverai tre tipi di corsa.\n\n• Allunghi per una buona tecnica\n• Corse a tempo per un ritmo più veloce\n• Corse di recupero per riposare in movimento\n\nNon avere fretta. Un inizio tranquillo è la base migliore per le corse lunghe che ti aspettano.',
  '21kLevelOverviewLevel18':
    "Al livello 18 la tua tappa sono i 12K. Nel piano arrivano le corse a intervalli, che allenano la resistenza cardiovascolare, cioè la capacità di cuore e polmoni di rifornire i muscoli.\n\nCorri gli intervalli forte ma sotto controllo e recupera del tutto tra l'uno e l'altro.\n\nPrendi con calma tutte le altre corse, così il corpo si abitua alla distanza.",
  '21kLevelOverviewLevel19':
    'Il livello 19 ti riporta ai 12K e questa volta puoi goderteli.\n\nNel piano arrivano le corse lunghe. Parti piano e ogni tanto controlla di riuscire ancora a parlare con frasi complete.\n\nQuando una distanza non ti agita più, sei pronto per la prossima.',
  '21kLevelOverviewLevel20':
    "Al livello 20 ti aspetta la tua prima grande tappa: i 14K!\n\nAdesso la corsa lunga è l'allenamento più importante. Indossa scarpe già usate per correre e porta con te dell'acqua.\n\nSe ti stanchi, accorcia il passo e rilassa le spalle. Aiuta più che sforzarsi.",
  '21kLevelOverviewLevel21':
    'Al livello 21 correrai di nuovo i 14K, con più sicurezza.\n\nConosci la distanza, quindi ora puoi lavorare sul ritmo. Cerca di correre la seconda metà veloce quanto la prima.\n\nAllunghi e corse a tempo renderanno naturale quel ritmo.',
  '21kLevelOverviewLevel22':
    "Il livello 22 ti porta vicino ai 16K.\n\nSono tre quarti di una mezza maratona!\n\nLe corse in salita ti preparano: rendono le gambe abbastanza forti da reggere l'ultima parte di una corsa lunga.\n\nIn salita regolati in base allo sforzo, non alla velocità.\n\nSe ti alleni due giorni a settimana, nel piano non c'è spazio per le corse in salita. Per aggiungerle, scegli 3 o 4 giorni di allenamento nelle impostazioni.",
  '21kLevelOverviewLevel23':
    'Al livello 23 resterai sui 16K e ci prenderai confidenza.\n\nLe lunghe distanze si vincono con il recupero. Dormi bene, mangia a sufficienza e fai le corse di recupero così piano che sembrino quasi una camminata.\n\nContinua a correre, ti aspettano altre sfide!',
  '21kLevelOverviewLevel24':
    'Il livello 24 ti porta vicino ai 18K.\n\nIn corse così lunghe il corpo ha bisogno di carburante. Mangia qualcosa con carboidrati due o tre ore prima e abituati a bere lungo il percorso.\n\nSe non sei sicuro del ritmo, parti piano. Puoi sempre accelerare dopo.',
  '21kLevelOverviewLevel25':
    'Al livello 25 correrai tutti i 18K. Dopo, manca solo la mezza maratona!\n\nUsa questo livello per trovare il ritmo del tuo grande giorno. Per la prima ora deve sembrarti facile.\n\nNon provare niente di nuovo adesso, né scarpe né cibo.',
  '21kLevelOverviewLevel26':
    "È il livello 26 e la tua mezza maratona è arrivata. Ti aspettano i 21K!\n\nIl lavoro duro è fatto. Negli ultimi giorni corri meno, dormi bene e abbi fiducia nel tuo allenamento.\n\nParti piano, trova il tuo ritmo e sorridi quando si fa dura. Poi goditi l'arrivo, te lo sei meritato.",

  // Expected results.
  ableToWalk: 'Sarai in grado di camminare coprendo una distanza di quasi 1 miglio (1,5 km) in 20 minuti.',
  manageToWalk: 'Riuscirai a camminare per 1 miglio (1,6 km) in 20 minuti.',
  capableFastWalking: 'Sarai in grado di camminare velocemente per 1-1,5 miglia (1,6-2,4 km) in 25 minuti.',
  ableSlowRun:
    'Sarai in grado di correre lentamente o camminare velocemente per 1 miglio (1,6 km) in meno di 20 minuti.',
  capableSlowRunning:
    'Sarai in grado di correre lentamente o camminare velocemente per 1,5 miglia (2,4 km) in 25 minuti.',
  run2Miles: "Sarai pronto per correre per 2 miglia (3,2 km) in mezz'ora.",
  run2p5Miles: 'Sarai in grado di correre 2,5 miglia (4 km) in 35 minuti.',
  run3Miles: 'Sarai in grado di correre per 3,1 miglia (5 km) in 40 minuti.',
  run4P5Miles: "Sarai in grado di correre per 4,5 miglia (7,2 km) in un'ora.",
  slowlyRunning6: 'Sarai in grado di correre lentamente per 6 miglia (10 km).',
  slowlyRunning6Faster:
    "Sarai in grado di correre lentamente per una distanza di 6 miglia (10 km), un po' più veloce di prima.",
  running4p5miles: "Sarai in grado di correre per più di 4,5 miglia (7,2 km) in meno di un'ora.",
  capableRunning6: 'Sarai in grado di correre per 6 miglia (10 km).',
  congratulationsYourePro: 'Congratulazioni! Ora sei un runner professionista.',
  '10kExpectedResultsLevel9': 'Sarai in grado di correre i 6K',
  '10kExpectedResultsLevel10': 'Sarai in grado di correre i 7K',
  '10kExpectedResultsLevel11': 'Sarai in grado di correre i 5K più veloce di prima',
  '10kExpectedResultsLevel12': 'Sarai in grado di correre i 7K con meno fatica di prima',
  '10kExpectedResultsLevel13': 'Sarai in grado di correre gli 8K',
  '10kExpectedResultsLevel14': 'Sarai in grado di correre gli 8K con maggiore sicurezza',
  '10kExpectedResultsLevel15': 'Sarai in grado di correre gli 8K più veloce di prima',
  '10kExpectedResultsLevel16': 'Sarai in grado di correre i 10K',
  expectedResultLevel1: 'Sarai in grado di camminare per 1 km (0,6 miglia) in 15 minuti.',
  expectedResultLevel2: 'Sarai in grado di camminare per quasi 1 miglio (1,5 km) in 20 minuti.',
  expectedResultLevel3:
    'Sarai in grado di camminare a ritmo veloce per più di 1,6 km (1 miglio) in 25 minuti.',
  expectedResultLevel4:
    'Sarai in grado di camminare o correre a ritmo lento per 1,6 km (1 miglio) in 20 minuti.',
  expectedResultLevel5: 'Sarai in grado di correre a ritmo lento per 2,4 km (1,5 miglia) in 20 minuti.',
  expectedResultLevel6:
    'Sarai in grado di correre coprendo una distanza maggiore di 3 km (2 miglia) in 30 minuti.',
  expectedResultLevel7: 'Sarai in grado di correre per 3,5 km (2,2 miglia) in 30 minuti.',
  expectedResultLevel8: 'Sarai in grado di correre coprendo una distanza di 4 km (2,5 miglia) in 45 minuti.',
  expectedResultLevel9:
    'Sarai in grado di correre coprendo una distanza pari a 4,1 km (2,6 miglia) in 45 minuti.',
  expectedResultLevel10:
    'Sarai in grado di correre a ritmo lento coprendo una distanza di quasi 5 km (3,1 miglia) in 50 minuti.',
  expectedResultLevel11:
    'Sarai in grado di correre lentamente coprendo una distanza pari a 5,6 km (3,5 miglia) in 55 minuti.',
  expectedResultLevel12:
    "Sarai in grado di correre coprendo una distanza di quasi 6 km (3,7 miglia) in un'ora.",
  expectedResultLevel13: 'Sarai in grado di correre coprendo una distanza pari a 6,4 km (4 miglia).',
  expectedResultLevel14: 'Sarai in grado di correre coprendo una distanza di quasi 7,2 km (4,5 miglia).',
  '21kExpectedResultsLevel17': 'Sarai in grado di correre agevolmente 10 km',
  '21kExpectedResultsLevel18': 'Sarai in grado di correre 12 km',
  '21kExpectedResultsLevel19': 'Sarai in grado di correre 12 km con maggiore sicurezza',
  '21kExpectedResultsLevel20': 'Sarai in grado di correre 14 km',
  '21kExpectedResultsLevel21': 'Sarai in grado di correre 14 km con maggiore sicurezza',
  '21kExpectedResultsLevel22': 'Sarai in grado di correre quasi 16 km',
  '21kExpectedResultsLevel23': 'Sarai in grado di correre quasi 16 km con maggiore sicurezza',
  '21kExpectedResultsLevel24': 'Sarai in grado di correre quasi 18 km',
  '21kExpectedResultsLevel25': 'Sarai in grado di correre 18 km',
  '21kExpectedResultsLevel26': 'Sarai in grado di correre una mezza maratona (21 km).',

  // Entry requirements.
  entry0: 'Riesci a camminare velocemente al ritmo di 100 passi/minuto per 10 minuti.',
  entry1: 'Riesci a camminare velocemente al ritmo di 100 passi/minuto per 15 minuti.',
  entry2: 'Riesci a camminare velocemente al ritmo di 100 passi/minuto per 20 minuti.',
  entry3: 'Riesci a camminare velocemente al ritmo di 100 passi/minuto per 25 minuti.',
  entry4:
    'Riesci a percorrere 1 miglio (1,6 km). Il giorno della valutazione, cammina veloce o corri lentamente per 20 minuti e fai una pausa se ne hai bisogno.',
  entry5:
    'Riesci a percorrere 1,5 miglia (2,4 km). Il giorno della valutazione, cammina veloce o corri lentamente per 25 minuti e fai una pausa se ne hai bisogno.',
  entry6:
    'Riesci a percorrere 2 miglia (3,2 km). Il giorno della valutazione, corri molto lentamente per 30 minuti e fai una pausa se ne hai bisogno.',
  entry7:
    'Riesci a percorrere 2,5 miglia (4 km). Il giorno della valutazione, corri lentamente per 35 minuti e fai una pausa se ne hai bisogno.',
  entry8:
    'Riesci a percorrere 3,1 miglia (5 km). Il giorno della valutazione, corri lentamente per 40 minuti e fai una pausa se ne hai bisogno.',
  entry9:
    'Riesci a percorrere 4 miglia (6,4 km). Il giorno della valutazione, corri lentamente per 50 minuti e fai una pausa se ne hai bisogno.',
  entry10:
    'Riesci a percorrere 4,5 miglia (7,2 km). Il giorno della valutazione, corri lentamente per 60 minuti e fai una pausa se ne hai bisogno.',
  entry11:
    'Riesci a percorrere 6 miglia (10 km). Il giorno della valutazione, corri lentamente per 55 minuti e fai una pausa se ne hai bisogno.',
  entry12:
    'Riesci a percorrere più di 6 miglia (10 km). Il giorno della valutazione, corri lentamente per 50 minuti e fai una pausa se ne hai bisogno.',
  entry13: 'Riesci a correre più di 6 miglia (10 km).',
};
