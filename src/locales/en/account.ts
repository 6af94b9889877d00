export const account = {
  me: 'Me',
  recentWorkouts: 'Recent workouts',
  recentMeals: 'Recent meals',
  recentTrophies: 'Recent trophies',
  showMore: 'Show more',
  consultWithCoach: 'Consult with coach',
  couldNotOpenLink: 'Could not open this link',
  couldNotOpenEmail: 'Could not open your email app',
};
