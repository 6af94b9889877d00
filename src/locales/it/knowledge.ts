export const knowledge = {
  topReads: 'Letture migliori',
  sources: 'Fonti',
  read: 'Letto',
  rateThisArticle: 'Valuta questo articolo',
  messageCoach: 'Manda un messaggio al coach',
  send: 'Invia',
  getting_started: 'Per cominciare',
  nutrition: 'Alimenti e nutrizione',
  food_and_nutrition: 'Alimenti e nutrizione',
  health_and_safety: 'Salute e sicurezza',
  beat_the_cold: 'Sconfiggi il freddo',
  special: 'Speciale',
};
