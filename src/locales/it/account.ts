export const account = {
  me: 'Io',
  recentWorkouts: 'Allenamenti recenti',
  recentMeals: 'Pasti recenti',
  recentTrophies: 'Trofei recenti',
  showMore: 'Mostra di più',
  consultWithCoach: "Consultati con l'allenatore",
  couldNotOpenLink: 'Impossibile aprire questo link',
  couldNotOpenEmail: "Impossibile aprire l'app di posta elettronica",
};
