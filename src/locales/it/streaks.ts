export const streaks = {
  // Streak widget and lost streak.
  nRunStreak: 'Serie di {{count}} corsa',
  nRunStreak_plural: 'Serie di {{count}} corse',
  nRunStreakLeft: '{{count}} corse rimaste per raggiungere la serie di {{streak}} corse',
  oneRunStreakLeft: '{{count}} corsa rimasta per raggiungere la serie di {{streak}} corse',
  nRunStreakLost: 'Serie di {{count}} corsa persa!',
  nRunStreakLost_plural: 'Serie di {{count}} corse persa!',
  someEndingsLead:
    'A volte una fine è un nuovo inizio. Non mollare: comincia una nuova serie e scopri di cosa sei capace.',

  // Streak pages after a run.
  nRunStreakExclamationPoint: 'Serie di {{count}} corsa!',
  nRunStreakExclamationPoint_plural: 'Serie di {{count}} corse!',
  followingPlanInGrows:
    'Segui il tuo piano per aumentare la tua serie. Se salti una corsa, la serie verrà azzerata.',
  streak: 'Serie',
  wellDone: 'Ben fatto!',
  youSuccessfullyCompleted:
    'Complimenti, hai completato la tua serie di {{count}} corse! Ogni corsa ti fa migliorare, quindi continua così!',
  congrantsCompletingFirstStreak:
    'Complimenti, hai completato la tua prima serie di corse! Ogni corsa ti fa migliorare, quindi continua così!',
  canYouMakeItToRuns: 'Riesci a raggiungere {{count}} corse?',
  begginersWhoCompleteTheirPlan:
    "I principianti che seguono con impegno il piano di 2 settimane hanno il triplo delle probabilità di farne un'abitudine e raggiungere il loro obiettivo di peso.",
  commitToRunning: 'Impegnati a correre!',
  nRun: '{{count}} corsa',
  nRun_plural: '{{count}} corse',
  congratsFinishingFR: 'Congratulazioni per aver portato a termine la tua prima corsa!',
  weAnalysedTheStats:
    'Abbiamo analizzato le tue statistiche e aggiornato il piano in modo che sia su misura per te.',
  imNotSure: 'Non sono sicuro...',
  yesICan: 'Sì, posso farcela!',
  commitToMyGoal: 'Mi impegno a raggiungere il mio obiettivo',
  seeMyPlan: 'Vedi il piano',
  share: 'Condividi',

  // Trophies, medals and sharing.
  first: 'Prima',
  run: '{{count}} corsa',
  run_plural: '{{count}} corse',
  runs: 'Corse',
  congrats: 'Congratulazioni',
  perfect_week: 'Settimana perfetta',
  fiveK: 'Corsa di 5K',
  tenK: 'Corsa di 10K',
  fiveKMedalText:
    'Complimenti per il tuo primo traguardo. Ogni corsa ti avvicina al tuo obiettivo, quindi continua così!',
  tenKMedaltext: 'I 10K non sono una passeggiata, ma li hai raggiunti alla grande. Congratulazioni!',
  perfectWeek: 'Settimana perfetta!',
  brilliantWork: 'Ottimo lavoro, questa settimana hai completato gli allenamenti da campione. Continua così!',
  trophyCase: 'Teca dei trofei',
  youHaveEarnedThisFor:
    'Hai ottenuto questo premio per aver completato con successo una serie di {{count}} corse, congratulazioni.',
  youHaveEarnedThisForFR:
    'Congratulazioni, hai guadagnato questa ricompensa per aver completato la tua prima corsa.',
  crushing5k: 'Hai ricevuto questa ricompensa per aver raggiunto la tappa dei 5K.',
  smashing10k: 'Hai ricevuto questa ricompensa per aver raggiunto la tappa dei 10K.',
  completingAllWorkouts:
    'Hai ottenuto questa ricompensa perché hai completato tutti i tuoi allenamenti della settimana.',
  beProundShare: 'Sii orgoglioso. Condividila.',
  letYourFriendsAndFamily:
    'Fai sapere ai tuoi amici e alla tua famiglia del tuo successo. Saranno orgogliosi di te.',
  appPost: 'Post su {{app}}',
  more: 'Altro',

  // Streak calendar.
  myStreaks: 'Le mie serie',
  currentStreak: 'Serie attuale',
  nextMilestone: 'Prossimo traguardo',
  nextMilestoneOn: 'Prossimo traguardo: {{date}}',
};
