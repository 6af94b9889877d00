export const hrzones = {
  hrZones: 'HR zones',
  description:
    'Heart rate zone training uses your heart rate, or beats per minute (bpm), to measure how hard you’re working.\n\nIt’s efficient, because you train at exactly the effort that helps you most. It’s also personal, because everyone’s zones are different. They depend on your age, gender and fitness.\n\nThere are five zones, set as percentages of your maximum heart rate. You can keep track of them with your phone or smartwatch.',
  customizedHRZones: 'These HRZs are customized for you',
  tipsTitle: 'Tips for beginner runners',
  tipsDescription:
    'If you’re new to running, your heart rate may go up quickly, even on a very slow run. That’s normal, and it settles over time.\n\nHere’s what helps:\n\n• Start slow and train regularly\n• Mix walking with light jogging\n• Do interval training\n• Stay hydrated\n• Breathe deeply while you run',
  bpm: 'Bpm',
  recovery: 'Recovery',
  fatBurn: 'Fat burn',
  cardio: 'Cardio',
  performance: 'Performance',
  speed: 'Speed',
  improvesHealth: 'Improves overall health and helps recovery. Heart rate should be 50 - 60% of max HR.',
  improvesEndurance: 'Improves basic endurance and fat burning. Heart rate should be 60 - 70% of max HR.',
  improvesAerobic: 'Improves aerobic fitness. Heart rate should be 70 - 80% of max HR.',
  increasesMaxPerformace: 'Increases maximum performance capacity. Heart rate should be 80 - 90% of max HR.',
  developsMaxPercormance: 'Develops maximum performance and speed. Heart rate should be 90 - 100% of max HR.',
  perceivedExertion: 'Perceived exertion',
  heartRateZone: 'Heart rate (HR) zone',
  learnMore: 'Learn more about HR zones',
} as const;
