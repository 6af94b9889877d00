export const account = {
  me: 'Profil',
  recentWorkouts: 'Letzte Trainingseinheiten',
  recentMeals: 'Letzte Mahlzeiten',
  recentTrophies: 'Neueste Trophäen',
  showMore: 'Mehr anzeigen',
  consultWithCoach: 'Einen Trainer konsultieren',
  couldNotOpenLink: 'Dieser Link konnte nicht geöffnet werden',
  couldNotOpenEmail: 'Deine E-Mail-App konnte nicht geöffnet werden',
};
