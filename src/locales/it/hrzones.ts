export const hrzones = {
  hrZones: 'Zone FC',
  description:
    "L'allenamento per zone usa la frequenza cardiaca, cioè i battiti al minuto (bpm), per misurare quanto ti stai impegnando.\n\nÈ efficace, perché ti alleni proprio con lo sforzo che ti serve di più. È anche personale, perché ognuno ha le sue zone: dipendono da età, sesso e forma fisica.\n\nLe zone sono cinque e corrispondono a percentuali della tua frequenza cardiaca massima. Puoi tenerle d'occhio con il telefono o lo smartwatch.",
  customizedHRZones: 'Queste zone FC sono su misura per te',
  tipsTitle: 'Consigli per i principianti della corsa',
  tipsDescription:
    'Se hai iniziato a correre da poco, la frequenza cardiaca può salire in fretta, anche quando corri molto lentamente. È normale e con il tempo si stabilizza.\n\nEcco cosa aiuta:\n\n• Inizia piano e allenati con regolarità\n• Alterna camminata e corsa leggera\n• Fai allenamenti a intervalli\n• Bevi a sufficienza\n• Respira profondamente mentre corri',
  bpm: 'Bpm',
  recovery: 'Recupero',
  fatBurn: 'Brucia grassi',
  cardio: 'Cardio',
  performance: 'Prestazione',
  speed: 'Velocità',
  improvesHealth:
    'Migliora la salute generale e aiuta il recupero. La frequenza cardiaca deve essere il 50-60% della frequenza cardiaca massima.',
  improvesEndurance:
    'Migliora la resistenza e la combustione dei grassi. La frequenza cardiaca deve essere il 60-70% della frequenza cardiaca massima.',
  improvesAerobic:
    'Migliora la forma fisica aerobica. La frequenza cardiaca deve essere il 70-80% della frequenza cardiaca massima.',
  increasesMaxPerformace:
    "Migliora la capacità di massimo sforzo. La frequenza cardiaca dovrebbe essere l'80-90% della frequenza cardiaca massima.",
  developsMaxPercormance:
    'Migliora il massimo sforzo e la velocità. La frequenza cardiaca deve essere il 90-100% della frequenza cardiaca massima.',
  perceivedExertion: 'Sforzo percepito',
  heartRateZone: 'Zona di frequenza cardiaca (FC)',
  learnMore: 'Scopri di più sulle zone di FC',
};
