export const knowledge = {
  topReads: 'Lecturas principales',
  sources: 'Fuentes',
  read: 'Leído',
  rateThisArticle: 'Califica este artículo',
  messageCoach: 'Escribe al coach',
  send: 'Enviar',
  getting_started: 'Empezando',
  nutrition: 'Comida y nutrición',
  food_and_nutrition: 'Comida y nutrición',
  health_and_safety: 'Salud y seguridad',
  beat_the_cold: 'Combate el frío',
  special: 'Especial',
};
