export const hrzones = {
  hrZones: 'HF-Zonen',
  description:
    'Beim Training nach Herzfrequenzzonen zeigt dir deine Herzfrequenz, also die Schläge pro Minute (bpm), wie sehr du dich anstrengst.\n\nDas ist effizient, weil du genau mit der Intensität trainierst, die dir am meisten bringt. Und es ist persönlich, weil die Zonen bei jedem Menschen anders sind. Sie hängen von deinem Alter, deinem Geschlecht und deiner Fitness ab.\n\nEs gibt fünf Zonen, angegeben in Prozent deiner maximalen Herzfrequenz. Du kannst sie mit deinem Telefon oder deiner Smartwatch im Blick behalten.',
  customizedHRZones: 'Die HFZ werden speziell auf dich zugeschnitten',
  tipsTitle: 'Tipps für Laufanfänger',
  tipsDescription:
    'Wenn du gerade erst mit dem Laufen anfängst, kann deine Herzfrequenz schnell steigen, selbst bei einem sehr langsamen Lauf. Das ist normal und legt sich mit der Zeit.\n\nDas hilft dir:\n\n• Fang langsam an und trainiere regelmäßig\n• Wechsle zwischen Gehen und lockerem Joggen\n• Mach Intervalltraining\n• Trink genug\n• Atme beim Laufen tief',
  bpm: 'Bpm',
  recovery: 'Regeneration',
  fatBurn: 'Fettverbrennung',
  cardio: 'Cardio',
  performance: 'Leistung',
  speed: 'Geschwindigkeit',
  improvesHealth:
    'Verbessert deine allgemeine Gesundheit und hilft bei der Regeneration. Die Herzfrequenz sollte zwischen 50 – 60% der maximalen HF liegen.',
  improvesEndurance:
    'Verbessert deine Grundlagenausdauer und die Fettverbrennung. Die Herzfrequenz sollte zwischen 60 – 70% deiner maximalen HF liegen.',
  improvesAerobic:
    'Fördert die aerobe Fitness. Die Herzfrequenz sollte zwischen 70 – 80% deiner maximalen HF liegen.',
  increasesMaxPerformace:
    'Steigert die maximale Leistungsfähigkeit. Die Herzfrequenz sollte zwischen 80 – 90% deiner maximalen HF liegen.',
  developsMaxPercormance:
    'Fördert deine maximale Leistung und Geschwindigkeit. Die Herzfrequenz sollte zwischen 90 – 100% deiner maximalen HF liegen.',
  perceivedExertion: 'Gefühlte Anstrengung',
  heartRateZone: 'Herzfrequenz-Zone (HFZ)',
  learnMore: 'Erfahre mehr über die HF-Zonen',
};
