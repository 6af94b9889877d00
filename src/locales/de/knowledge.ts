export const knowledge = {
  topReads: 'Die beliebtesten Artikel',
  sources: 'Quellen',
  read: 'Gelesen',
  rateThisArticle: 'Bewerte diesen Artikel',
  messageCoach: 'Nachricht an den Trainer',
  send: 'Senden',
  getting_started: 'Tipps für den Start',
  nutrition: 'Essen und Ernährung',
  food_and_nutrition: 'Lebensmittel & Ernährung',
  health_and_safety: 'Gesundheit & Sicherheit',
  beat_the_cold: 'Laufen bei Kälte',
  special: 'Spezialartikel',
};
