export const knowledgeSources = {
  // The Learn tab’s sources
  aGoodWarmup: 'Un bon échauffement améliore les performances dans la plupart des sports.',
  noviceRunners:
    "Les coureurs débutants qui augmentent leur distance de plus de 30 % en deux semaines semblent plus exposés à certaines blessures, comme les douleurs autour de la rotule, que ceux qui l'augmentent de moins de 10 %.",
  asYouLengthten:
    'Quand vous allongez la distance, ralentissez : plus une course est longue, plus les coureurs gardent leur fréquence cardiaque basse.',
  makeSureThat:
    'Gagnez en vitesse pas à pas : un changement de rythme trop brusque peut provoquer des blessures, tout comme un changement de distance trop brusque.',
  oneOfTheMost:
    "La blessure est l'une des raisons les plus fréquentes pour lesquelles les débutants arrêtent de courir.",
  exerciseYourMental:
    'Entraînez aussi votre mental : vous fixer des objectifs, visualiser votre course et vous encourager améliore votre endurance.',
  theHeartRate:
    "La fréquence cardiaque maximale baisse avec l'âge. Une bonne estimation : 208 moins 0,7 fois votre âge.",
  youLlBe:
    "Vous êtes sur la bonne voie si vous commencez par de petites doses d'exercice, puis en faites peu à peu plus souvent, plus longtemps et plus intensément.",
  itsVeryImportant:
    'Ce que vous mangez et buvez, en quelle quantité et à quel moment, compte beaucoup : cela vous aide à être performant et à récupérer.',
  bootCampStyle:
    'Des exercices de type boot camp, comme les sprints et les sauts, peuvent rendre des coureurs entraînés plus rapides sur 5 km.',
  enduranceRunning:
    "La performance en course d'endurance dépend de votre consommation maximale d'oxygène (VO2 max), de la part que vous pouvez en maintenir longtemps et de votre économie de course.",

  // The titles of the works that the quiz summary cites
  calculatingBMIusingMetric: "Calcul de l'IMC avec le système métrique",
  indicesOfRegular: "Indices de poids relatif et d'obésité",
  aboutAdult: "À propos de l'IMC chez l'adulte",
  aNewPredictive:
    'Une nouvelle équation pour prédire la dépense énergétique au repos chez les personnes en bonne santé',
  assessEnergy:
    "Le centenaire des équations de Harris-Benedict : comment évaluer au mieux les besoins énergétiques ? Recommandations du groupe d'experts de l'ESPEN",
  differentMechs:
    'Différents mécanismes de la baisse de la tension artérielle liée à la perte de poids : régime hypocalorique et exercice physique',
};
