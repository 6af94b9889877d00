export const account = {
  me: 'Moi',
  recentWorkouts: 'Entraînements récents',
  recentMeals: 'Repas récents',
  recentTrophies: 'Trophées récents',
  showMore: 'Voir plus',
  consultWithCoach: "Consulter l'entraîneur",
  couldNotOpenLink: "Impossible d'ouvrir ce lien",
  couldNotOpenEmail: "Impossible d'ouvrir votre application de messagerie",
};
