export const knowledge = {
  topReads: 'Meilleures lectures',
  sources: 'Sources',
  read: 'Lu',
  rateThisArticle: 'Notez cet article',
  messageCoach: 'Contacter le coach',
  send: 'Envoyer',
  getting_started: 'Démarrer',
  nutrition: 'Alimentation et nutrition',
  food_and_nutrition: 'Alimentation et nutrition',
  health_and_safety: 'Santé et sécurité',
  beat_the_cold: 'Combattre le froid',
  special: 'Spécial',
};
