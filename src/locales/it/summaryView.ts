export const summaryView = {
  summary: 'Riepilogo',
  youreSafe: 'Sei al sicuro',
  weveDeterminedThatRunning: 'Abbiamo stabilito che la corsa non ha controindicazioni per te.',
  age: 'Età',
  height: 'Altezza',
  weight: 'Peso',
  yourBmiIs: 'Il tuo IMC è',
  veryLow: 'Molto basso',
  low: 'Basso',
  normal: 'Normale',
  increased: 'Alto',
  high: 'Molto alto',
  basedOnYourAnswers: 'In base alle tue risposte, puoi <color>perdere {{weight}}</color> in {{count}} mese',
  basedOnYourAnswers_plural:
    'In base alle tue risposte, puoi <color>perdere {{weight}}</color> in {{count}} mesi',
  weEvaluatedYourAnswers:
    'Abbiamo analizzato le tue risposte e abbiamo creato un resoconto analizzando i profili di <color>10 243</color> persone simili a te',
  afterFirstWeek: 'Dopo la prima settimana',
  lowTargetBmiWarning:
    'Con il peso che vuoi raggiungere, il tuo IMC (indice di massa corporea) scenderebbe sotto 18,5, un valore considerato non sano. Parla con il tuo medico prima di iniziare una dieta.',
  noGymNeeded: 'Nessuna palestra\nnecessaria',
  noSpecialEquipment: 'Nessuna attrezzatura\nspecifica necessaria',
  bodyChangeEstimations: 'Ecco come cambierà il tuo corpo',
  upperBody: 'Busto',
  waist: 'Girovita',
  thighs: 'Cosce',
  legs: 'Gambe',
  getPersonalized: 'Ottieni il tuo piano di corsa su misura',
  tailoredRunningPlan:
    'Un piano di corsa su misura, creato da nutrizionisti professionisti e coach di alto livello e facile da seguire.',
  warmupAndCooldown: 'Video di esercizi di riscaldamento e defaticamento per migliorare le tue prestazioni.',
  aCompleteGuideOnRunning:
    'Una guida completa alla corsa: scopri quanto conta una postura corretta, impara a respirare bene, trova nuova motivazione e molto altro.',
  balancedMealPlanThatsDesigned:
    'Un piano alimentare equilibrato, pensato per accompagnare i tuoi allenamenti di corsa e favorire la crescita muscolare e la perdita di grasso.',
  featuresToBoostYourMotivation:
    'Funzionalità che ti motivano e ti aiutano a non perdere di vista i tuoi progressi.',
  disclaimer: 'Dichiarazione di non responsabilità',
  summaryDisclaimer:
    'I risultati possono variare da persona a persona. Consulta un medico prima di prendere decisioni che potrebbero influire sulla tua salute',
  startNow: 'Inizia ora',
};
