export const knowledge = {
  topReads: 'Top Reads',
  sources: 'Sources',
  read: 'Read',
  rateThisArticle: 'Rate this article',
  messageCoach: 'Message Coach',
  send: 'Send',
  getting_started: 'Getting started',
  nutrition: 'Food and Nutrition',
  food_and_nutrition: 'Food and Nutrition',
  health_and_safety: 'Health & Safety',
  beat_the_cold: 'Beat the cold',
  special: 'Special',
};
