export const knowledgeSources = {
  // The Learn tab’s sources
  aGoodWarmup:
    'Un buon riscaldamento prima della corsa può prevenire problemi come fitte ai fianchi e rigidità muscolare che possono ostacolare la corsa.',
  noviceRunners:
    'I principianti che aumentano la distanza di oltre il 30% in due settimane sembrano più soggetti a certi infortuni, come il dolore intorno alla rotula, rispetto a chi la aumenta di meno del 10%.',
  asYouLengthten:
    'Man mano che allunghi la distanza, rallenta via via il ritmo per assicurarti di non sforzare o stressare troppo il tuo fisico.',
  makeSureThat:
    'Assicurati di sentirti a tuo agio a un ritmo più lento prima di iniziare (gradualmente) ad aumentare la velocità e sforzarti maggiormente.',
  oneOfTheMost:
    "Uno dei motivi più comuni per cui i runner principianti smettono prima di raggiungere l'obiettivo di distanza è che corrono troppo velocemente.",
  exerciseYourMental: 'Allena la tua mente e, con il tempo, gestirai con più facilità le lunghe corse.',
  theHeartRate:
    "La frequenza cardiaca massima che puoi raggiungere diminuisce con l'età. Una buona stima è 208 meno 0,7 volte la tua età.",
  youLlBe: 'Se svilupperai la resistenza lentamente ma con costanza, otterrai risultati migliori.',
  itsVeryImportant:
    "È molto importante essere ben idratati e non avere carenze di nutrienti, in modo da poter affrontare l'intera corsa.",
  bootCampStyle:
    'Gli esercizi in stile boot camp, come sprint e salti, possono rendere più veloci sui 5 km i runner allenati.',
  enduranceRunning:
    "La prestazione nella corsa di resistenza dipende dal massimo consumo di ossigeno (VO2 max), da quanta parte riesci a sostenerne a lungo e dall'economia di corsa.",

  // The titles of the works that the quiz summary cites
  calculatingBMIusingMetric: "Calcola l'IMC usando il sistema metrico.",
  indicesOfRegular: 'Indici di peso relativo e obesità.',
  aboutAdult: "Informazioni sull'IMC degli adulti.",
  aNewPredictive: 'Una nuova equazione predittiva per il dispendio energetico a riposo di individui sani.',
  assessEnergy:
    'Il centenario delle equazioni di Harris-Benedict: Come valutare al meglio il fabbisogno energetico? Consigli del gruppo di esperti ESPEN.',
  differentMechs:
    'Diversi meccanismi nella riduzione della pressione sanguigna indotta dalla perdita di peso tra una dieta ipocalorica ed esercizio fisico.',
};
