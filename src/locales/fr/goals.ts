export const goals = {
  focus: 'Résumé',
  weightLost: '{{amount}} perdu(s)',
  distanceRan: '{{amount}} parcouru(s)',
  weightLeft: '{{amount}} restant(s)',
  distanceLeft: '{{amount}} restant(s)',
  nOfMMilestonesDone: '{{n}} palier(s) sur {{m}} franchi(s)',
  leftUntil: "{{amount}} restant(s) jusqu'à {{date}}",
  statusAhead: "Vous avez une longueur d'avance ! Vous pourriez atteindre votre objectif plus tôt.",
  statusOnTrack:
    'Vous êtes sur la bonne voie, si vous continuez ainsi vous allez atteindre votre objectif en un rien de temps !',
  statusBehind:
    "Vous êtes en train d'y arriver. N'oubliez pas que chaque petit pas vous rapproche de votre objectif.",
  statusRegressed:
    "Votre poids peut augmenter en raison d'une prise de masse musculaire ou d'une rétention d'eau. Un entraînement régulier peut vous aider à le gérer.",
};
