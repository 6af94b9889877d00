export const hrzones = {
  hrZones: 'Zones FC',
  description:
    "L'entraînement par zones utilise votre fréquence cardiaque, c'est-à-dire vos battements par minute (bpm), pour mesurer l'intensité de votre effort.\n\nIl est efficace, parce que vous vous entraînez exactement à l'effort qui vous apporte le plus. Il est aussi personnel, parce que chacun a ses propres zones. Elles dépendent de votre âge, de votre sexe et de votre forme.\n\nIl y a cinq zones, définies en pourcentage de votre fréquence cardiaque maximale. Vous pouvez les suivre avec votre téléphone ou votre montre connectée.",
  customizedHRZones: 'Ces ZFC sont personnalisées pour vous',
  tipsTitle: 'Conseils pour les coureurs débutants',
  tipsDescription:
    "Si vous débutez, votre fréquence cardiaque peut monter vite, même lors d'une course très lente. C'est normal, et cela s'arrange avec le temps.\n\nCe qui vous aide :\n\n• Commencer lentement et s'entraîner régulièrement\n• Alterner la marche et la course légère\n• Faire du fractionné\n• Boire suffisamment\n• Respirer profondément en courant",
  bpm: 'Bpm',
  recovery: 'Récupération',
  fatBurn: 'Combustion des graisses',
  cardio: 'Cardio',
  performance: 'Performance',
  speed: 'Vitesse',
  improvesHealth:
    'Améliore la santé générale et favorise la récupération. La fréquence cardiaque doit être comprise entre 50 et 60 % de la FC maximale.',
  improvesEndurance:
    "Améliore l'endurance de base et la combustion des graisses. La fréquence cardiaque doit être de 60 à 70 % de la FC maximale.",
  improvesAerobic:
    "Améliore l'aptitude aérobie. La fréquence cardiaque doit être de 70 à 80 % de la FC maximale.",
  increasesMaxPerformace:
    'Augmente la capacité de performance maximale. La fréquence cardiaque doit être de 80 à 90 % de la FC maximale.',
  developsMaxPercormance:
    'Développe les performances et la vitesse maximales. La fréquence cardiaque doit être de 90 à 100 % de la FC maximale.',
  perceivedExertion: 'Effort perçu',
  heartRateZone: 'Zone de fréquence cardiaque (FC)',
  learnMore: 'En savoir plus sur les zones FC',
};
