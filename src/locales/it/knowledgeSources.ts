export const knowledgeSources = {
  // The Learn tab’s sources
  aGoodWarmup: 'Un buon riscaldamento migliora le prestazioni nella maggior parte degli sport.',
  noviceRunners:
    'I principianti che aumentano la distanza di oltre il 30% in due settimane sembrano più soggetti a certi infortuni, come il dolore intorno alla rotula, rispetto a chi la aumenta di meno del 10%.',
  asYouLengthten:
    'Man mano che allunghi la distanza, rallenta: più una gara è lunga, più i runner tengono bassa la frequenza cardiaca.',
  makeSureThat:
    'Aumenta la velocità un passo alla volta: un cambio di ritmo troppo brusco può causare infortuni, proprio come un cambio di distanza troppo brusco.',
  oneOfTheMost: 'Uno dei motivi più comuni per cui i principianti smettono di correre è un infortunio.',
  exerciseYourMental:
    'Allena anche la mente: obiettivi, immagini mentali e parole di incoraggiamento a te stesso migliorano la resistenza.',
  theHeartRate:
    "La frequenza cardiaca massima che puoi raggiungere diminuisce con l'età. Una buona stima è 208 meno 0,7 volte la tua età.",
  youLlBe:
    'Sei sulla strada giusta se inizi con poco esercizio e poi, gradualmente, lo fai più spesso, più a lungo e con più intensità.',
  itsVeryImportant:
    'È molto importante cosa mangi e bevi, quanto e quando: ti aiuta a rendere al meglio e a recuperare.',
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
