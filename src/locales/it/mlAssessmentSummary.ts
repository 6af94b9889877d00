export const mlAssessmentSummary = {
  yourResultsAreReady: 'I tuoi risultati sono pronti!',
  weAnalyzedYourBody:
    'Abbiamo analizzato il tuo corpo e quanti passi compi mentre corri per creare un programma di corsa su misura per te.',
  bmiStandsFor:
    'IMC sta per indice di massa corporea ed è utilizzato per stabilire se il tuo peso è da considerarsi sano rapportato alla tua altezza.',
  bodyScanAnalysis: 'Analisi corporea',
  letsTakeALook:
    'Scopriamo i risultati della tua scansione corporea, iniziando da massa grassa e massa magra.',
  bodyFatPercentage: 'Percentuale di grasso corporeo (BFP)',
  referenceRangeMen: 'Intervallo di riferimento per uomini di {{ageRange}} anni',
  referenceRangeWomen: 'Intervallo di riferimento per donne di {{ageRange}} anni',
  bfpMeasures:
    'La percentuale di grasso corporeo (BFP) indica la massa totale di grasso divisa per la massa corporea totale.',
  yourLMI: 'Il tuo indice di massa magra',
  leanMassIndexMeasures: "L'indice di massa magra misura il peso del corpo senza il grasso corporeo.",
  lean: 'Magro',
  ideal: 'Ideale',
  average: 'Nella media',
  aboveAverage: 'Sopra la media',
  belowAverage: 'Sotto la media',
  recommendedCalories: 'Fabbisogno calorico giornaliero raccomandato',
  optimalWeightLoss: 'Perdita di peso ottimale',
  maximumWeightLoss: 'Perdita di peso massima',
  kcal: 'kcal',
  yourRunningPlan: 'Il tuo programma di corsa',
  basedOnYourAge:
    'In base alla tua età, alla composizione corporea e alla tua prestazione, ti abbiamo assegnato un livello di corsa e abbiamo adattato le zone di frequenza cardiaca consigliate.',
  yourAssessmentResults: 'I tuoi risultati di valutazione',
  yourRunningLevel: 'Il tuo livello di corsa',
  recommendedHRZ: 'Zone di frequenza cardiaca raccomandate',
  stayWithinZones: 'Rimani entro queste zone per allenarti in modo sicuro ed efficace.',
  heartRateIsTheNumber:
    'La frequenza cardiaca è il numero di battiti del cuore al minuto (BPM). Mostra quanto sta lavorando il tuo cuore. Misurala con uno smartwatch.',
  seeMyPlan: 'Visualizza il mio programma',
};
