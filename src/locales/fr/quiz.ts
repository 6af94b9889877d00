export const quiz = {
  welcomeToTheTarvo: 'Bienvenue dans la famille Tarvo !',
  completeOurQuiz:
    'Répondez à notre quiz et nous créerons un plan de running personnalisé adapté à vos besoins.',
  nOfM: '{{n}} sur {{m}}',
  choose2To4:
    "Choisissez 2 à 4 jours. Sinon, soit vous ne vous habituerez pas à l'entraînement, soit vous ne récupérerez pas après l'exercice.",
  selectUpTo3: "Sélectionnez jusqu'à 3 options",
  selectAllThatApply: 'Sélectionnez tout ce qui s’applique',
  pick2To4:
    'Choisissez 2 à 4 jours pour vos courses. Nous ajusterons votre plan pour un entraînement et une récupération optimaux.',

  // Question titles: the name of the question and the gender that has been answered, "female" until then
  gender_question_female: 'Dans un premier temps, veuillez sélectionner votre plan :',
  gender_question_male: 'Dans un premier temps, veuillez sélectionner votre plan :',
  any_exercise_in_the_last_6_months_female:
    'Avez-vous pratiqué la course ou le jogging au cours des 6 derniers mois ?',
  any_exercise_in_the_last_6_months_male:
    'Avez-vous pratiqué la course ou le jogging au cours des 6 derniers mois ?',
  question_how_far_female: 'Selon vous, quelle distance pourriez-vous courir en ce moment ?',
  question_how_far_male: 'Selon vous, quelle distance pourriez-vous courir en ce moment ?',
  question_where_run_female: 'Où comptez-vous courir la plupart du temps ?',
  question_where_run_male: 'Où comptez-vous courir la plupart du temps ?',
  question_time_of_day_female: "À quel moment de la journée préférez-vous faire de l'exercice ?",
  question_time_of_day_male: "À quel moment de la journée préférez-vous faire de l'exercice ?",
  question_training_days_female: 'Quand aimeriez-vous vous entraîner ?',
  question_training_days_male: 'Quand aimeriez-vous vous entraîner ?',
  choose_your_preferred_female: "Choisissez vos jours d'entraînement préférés",
  choose_your_preferred_male: "Choisissez vos jours d'entraînement préférés",
  question_goal_female: 'Quel est votre objectif principal ?',
  question_goal_male: 'Quel est votre objectif principal ?',
  question_emotion_female: 'Au cours de la semaine dernière, comment vous êtes-vous sentie le plus souvent ?',
  question_emotion_male: 'Au cours de la semaine dernière, comment vous êtes-vous senti le plus souvent ?',
  question_injuries_female: 'Avez-vous des problèmes de santé ?',
  question_injuries_male: 'Avez-vous des problèmes de santé ?',
  would_you_like_to_get_meal_plan_female:
    'Souhaitez-vous obtenir et suivre un <span>plan de repas</span> avec votre plan de running ?',
  would_you_like_to_get_meal_plan_male:
    'Souhaitez-vous obtenir et suivre un <span>plan de repas</span> avec votre plan de running ?',
  what_kind_of_allergies_female: 'Avez-vous des allergies alimentaires ?',
  what_kind_of_allergies_male: 'Avez-vous des allergies alimentaires ?',
  what_kind_of_veggies_you_dont_eat_female: 'Quels légumes ne mangez-vous pas ?',
  what_kind_of_veggies_you_dont_eat_male: 'Quels légumes ne mangez-vous pas ?',
  what_kind_of_carbs_you_dont_eat_female: 'Quels types de glucides et de féculents ne mangez-vous pas ?',
  what_kind_of_carbs_you_dont_eat_male: 'Quels types de glucides et de féculents ne mangez-vous pas ?',
  what_kind_of_fruits_you_dont_eat_female: 'Quels sont les fruits que vous ne mangez pas ?',
  what_kind_of_fruits_you_dont_eat_male: 'Quels sont les fruits que vous ne mangez pas ?',
  here_are_some_common_nonos_female: 'Sélectionnez les aliments que vous ne mangez jamais',
  here_are_some_common_nonos_male: 'Sélectionnez les aliments que vous ne mangez jamais',
  which_diet_want_to_follow_female: 'Quel régime souhaitez-vous suivre ?',
  which_diet_want_to_follow_male: 'Quel régime souhaitez-vous suivre ?',
  how_old_are_you_female: 'Quel âge avez-vous ?',
  how_old_are_you_male: 'Quel âge avez-vous ?',
  whats_your_height_female: 'Quelle est votre taille ?',
  whats_your_height_male: 'Quelle est votre taille ?',
  whats_your_weight_female: 'Quel est votre poids ?',
  whats_your_weight_male: 'Quel est votre poids ?',
  whats_your_target_goal_female: 'Quel est votre poids cible ?',
  whats_your_target_goal_male: 'Quel est votre poids cible ?',

  // Explanations: the key of the question
  explanation_had_exercise: 'Nous saurons ainsi avec quelle douceur commencer votre plan.',
  explanation_goal: 'Nous construirons votre plan autour de ce qui compte le plus pour vous.',
  explanation_running_surface:
    "Courir sur un sentier, sur le bitume ou sur un tapis, ce n'est pas pareil : votre réponse nous aide à adapter votre plan.",
  explanation_estimated_distance: 'Une estimation suffit : votre première course nous en dira plus.',
  explanation_preferred_time:
    "On tient plus facilement quand l'entraînement trouve sa place dans la journée.",
  explanation_weekday:
    'Nous prévoirons vos entraînements ces jours-là. Vous pourrez en changer à tout moment.',
  explanation_problems:
    "Cela nous aide à adapter votre plan. Si l'un de ces problèmes vous concerne, parlez-en à votre médecin avant de commencer.",
  explanation_emotional_state:
    'Bouger davantage peut améliorer le moral, alors dites-nous comment vous vous sentez en ce moment.',
  explanation_would_like_meal_plan:
    "Bien manger vous donne de l'énergie pour courir et vous aide à récupérer.",
  explanation_allergies: 'Sélectionnez tout ce qui ne doit pas figurer dans votre plan de repas.',
  explanation_no_vegetables: 'Sélectionnez tout ce qui ne doit pas figurer dans votre plan de repas.',
  explanation_no_carbs: 'Sélectionnez tout ce qui ne doit pas figurer dans votre plan de repas.',
  explanation_no_fruits: 'Sélectionnez tout ce qui ne doit pas figurer dans votre plan de repas.',
  explanation_no_other_ingredients: 'Sélectionnez tout ce qui ne doit pas figurer dans votre plan de repas.',
  explanation_diet: 'Nous choisirons vos repas selon votre façon de manger.',
  explanation_age: 'Votre âge nous aide à trouver la bonne intensité pour vos entraînements.',
  explanation_height: 'Votre taille nous sert à calculer votre IMC (indice de masse corporelle).',
  explanation_weight: 'Votre poids nous sert à calculer votre IMC (indice de masse corporelle).',
  explanation_desired_weight: 'Un objectif réaliste est plus facile à atteindre, et plus sain à garder.',

  // Gender and plan choice
  male: 'Homme',
  female: 'Femme',
  running_for_men: 'Running pour hommes',
  running_for_female: 'Running pour femmes',

  // Yes, no and the answers that exclude all others
  yes: 'Oui',
  no: 'Non',
  none: 'Aucun(e)',
  none_of_above: 'Rien de tout cela',
  i_eat_them_all: 'Je les mange tous',
  nonRestricted: 'Sans restrictions',

  // Goals
  goal_lose_weight: 'Perdre du poids',
  goal_stay_fit: 'Rester en forme',
  goal_improve_mental: 'Améliorer mon bien-être mental',
  goal_run: 'Courir une certaine distance',
  goal_pace: 'Améliorer mon rythme',
  start_walking: 'Me mettre à la marche',
  lose_weight: 'Perdre du poids',
  stay_fit: 'Rester en forme',
  sleep_well: 'Bien dormir',
  improve_mental_health: 'Améliorer mon bien-être mental',
  improve_pace: 'Améliorer mon rythme',
  run_a_distance: 'Courir une certaine distance',

  // Running surfaces
  trail: 'Sentiers',
  pavement: 'Route et trottoirs',
  treadmill: 'Tapis de course',
  forest_trails: 'Sentiers en forêt',

  // Distances
  up_to_1_km: "Jusqu'à 0,6 mile / 1 km",
  up_to_2_km: "Jusqu'à 2 km",
  up_to_3_km: "Jusqu'à 2 miles / 3 km",
  more_than_3_km: 'Plus de 3 km',
  up_to_5_km: "Jusqu'à 3 miles / 5 km",
  up_to_10_km: "Jusqu'à 6 miles / 10 km",
  up_to_21_km: "Jusqu'à 13 miles / 21 km",
  '42_km_or_more': '26 miles / 42 km ou plus',

  // Times of day
  morning: 'Le matin',
  mid_day: 'Le midi',
  afternoon: "L'après-midi",
  evening: 'Le soir',

  // Frequencies
  '2_times_aw': '2 fois par semaine',
  '3_times_aw': '3 fois par semaine',
  '4_times_aw': '4 fois par semaine',
  '2_workouts_pw': '2 entraînements par semaine',
  '3_workouts_pw': '3 entraînements par semaine',
  '4_workouts_pw': '4 entraînements par semaine',

  // Health
  back_pain: 'Mal de dos',
  joints_or_knee_pain: 'Douleurs aux articulations ou aux genoux',
  asthma_or_lung_diseases: 'Asthme ou maladie pulmonaire',
  diabetes_or_metabolic_diseases: 'Diabète ou maladie métabolique',
  running_related_injuries: 'Blessures liées à la course',
  heart_issues: 'Problèmes cardiaques',
  am_pregnant: 'Je suis enceinte',
  have_diabetes: "J'ai du diabète",
  have_heart_diseases: "J'ai une maladie cardiaque",
  have_asthma: "J'ai de l'asthme",
  have_joint_diseases: "J'ai une maladie articulaire",
  am_injured: 'Je suis blessé(e)',

  // Mood
  emotion_happy: 'Heureux/Heureuse',
  emotion_relaxed: 'Détendu(e)',
  emotion_excited: 'Enthousiaste',
  emotion_depressed: 'Déprimé(e)',
  emotion_stressed: 'Stressé(e)',
  emotion_anxious: 'Anxieux/Anxieuse',

  // Meal plan wish and expected change
  meal_plan_yes: 'Oui, je veux un plan de repas',
  meal_plan_no: 'Non, juste le plan de running',
  wouldnt_change: 'Ma vie ne changerait pas',
  bit_happier: 'Ma vie serait un peu plus heureuse',
  easier_n_happier: 'Ma vie serait plus facile et plus heureuse',
  completely_change: 'Ma vie changerait complètement',

  // Allergens
  lactose: 'Lactose',
  gluten: 'Gluten',
  eggs: 'Œufs',
  soy: 'Soja',
  fish: 'Poisson',
  shellfish: 'Crustacés et coquillages',
  nuts: 'Fruits à coque',

  // Vegetables. The server spells some foods and diets in two ways.
  carrots: 'Carottes',
  brocoli: 'Brocoli',
  broccoli: 'Brocoli',
  zucchini: 'Courgettes',
  potatoes: 'Pommes de terre',
  tomatoes: 'Tomates',
  mushrooms: 'Champignons',
  onions: 'Oignons',
  cauliflower: 'Chou-fleur',
  asparagus: 'Asperges',
  celery: 'Céleri',
  bell_peppers: 'Poivrons',
  bellpeppers: 'Poivrons',
  nightshades: 'Solanacées (tomates, poivrons…)',

  // Carbs
  pasta: 'Pâtes',
  sweet_potato: 'Patates douces',
  sweet_potatoes: 'Patates douces',
  couscous: 'Couscous',
  sorghum: 'Sorgho',

  // Fruits
  banana: 'Bananes',
  kiwi: 'Kiwis',
  oranges: 'Oranges',
  peaches: 'Pêches',
  melons: 'Melons',
  pears: 'Poires',

  // Other foods
  wheat_and_gluten: 'Blé et gluten',
  wheat: 'Blé',
  red_meat: 'Viande rouge',
  poultry: 'Volaille',
  dairy_products: 'Produits laitiers',
  dairy: 'Produits laitiers',
  seafood: 'Poisson et fruits de mer',

  // Diets
  balanced_diet: 'Régime équilibré',
  balance_diet: 'Régime équilibré',
  low_fat_diet: 'Régime pauvre en graisses',
  mediterranean_diet: 'Régime méditerranéen',
  vegan_diet: 'Régime végan',
  vegetarian_diet: 'Régime végétarien',
  vegeterian_diet: 'Régime végétarien',
  diabetes_diet: 'Régime pour diabétiques',
  gerd: 'Régime anti-reflux (RGO)',
  gluten_free_diet: 'Régime sans gluten',
  lacto_vegetarian: 'Régime lacto-végétarien',
  ovo_vegetarian: 'Régime ovo-végétarien',
  lacto_ovo_vegetarian: 'Régime ovo-lacto-végétarien',
  pescetarian: 'Régime pescétarien',

  // Further labels
  fit: 'En forme',
  fat: 'En surpoids',
  newbie: 'Débutant(e)',
  workout_hero: "As de l'entraînement",
  month_1: 'Mois 1',
  month_9: 'Mois 9',
};
