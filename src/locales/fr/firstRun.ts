export const firstRun = {
  firstRun: 'Première course',
  firstRunWalk: 'Première course / marche',
  run: 'Course',
  walk: 'Marche',
  itsImportantToStayCalmRun:
    "Il est important de rester calme et à l'aise lors de votre première course, choisissez donc la durée qui vous convient le mieux.",
  itsImportantToStayCalmWalk:
    "Il est important de rester calme et à l'aise lors de votre première marche, choisissez donc la durée la plus adaptée pour vous.",
  duration: 'Durée',
};
