export const quiz = {
  welcomeToTheTarvo: 'Willkommen in der Tarvo-Familie!',
  completeOurQuiz:
    'Beantworte unser Quiz, sodass wir dir einen personalisierten Laufplan erstellen können, der auf dich abgestimmt ist.',
  nOfM: '{{n}} von {{m}}',
  choose2To4:
    'Wähle 2 bis 4 Tage. Sonst kannst du dich nicht an die neue Trainingsroutine gewöhnen oder dich nach dem Training nicht genug erholen.',
  selectUpTo3: 'Wähle bis zu 3 Optionen aus',
  selectAllThatApply: 'Wähle alles Zutreffende aus',
  pick2To4:
    'Wähle 2–4 Tage für deine Läufe. Wir passen deinen Plan so an, dass du gut trainierst und dich gut erholst.',

  // Question titles: the name of the question and the gender that has been answered, "female" until then
  gender_question_female: 'Das Wichtigste zuerst – wähle den Plan, der zu dir passt:',
  gender_question_male: 'Das Wichtigste zuerst – wähle den Plan, der zu dir passt:',
  any_exercise_in_the_last_6_months_female: 'Warst du in den letzten 6 Monaten joggen?',
  any_exercise_in_the_last_6_months_male: 'Warst du in den letzten 6 Monaten joggen?',
  question_how_far_female: 'Wie weit könntest du im Moment joggen?',
  question_how_far_male: 'Wie weit könntest du im Moment joggen?',
  question_where_run_female: 'Wo möchtest du meistens laufen?',
  question_where_run_male: 'Wo möchtest du meistens laufen?',
  question_time_of_day_female: 'Zu welcher Tageszeit trainierst du am liebsten?',
  question_time_of_day_male: 'Zu welcher Tageszeit trainierst du am liebsten?',
  question_training_days_female: 'An welchen Tagen möchtest du trainieren?',
  question_training_days_male: 'An welchen Tagen möchtest du trainieren?',
  choose_your_preferred_female: 'Wähle deine liebsten Trainingstage aus.',
  choose_your_preferred_male: 'Wähle deine liebsten Trainingstage aus.',
  question_goal_female: 'Was ist dein Hauptziel?',
  question_goal_male: 'Was ist dein Hauptziel?',
  question_emotion_female: 'Wie hast du dich in der letzten Woche meistens gefühlt?',
  question_emotion_male: 'Wie hast du dich in der letzten Woche meistens gefühlt?',
  question_injuries_female: 'Hast du gesundheitliche Probleme?',
  question_injuries_male: 'Hast du gesundheitliche Probleme?',
  would_you_like_to_get_meal_plan_female:
    'Möchtest du zu deinem Laufplan auch einen <span>Essensplan</span>?',
  would_you_like_to_get_meal_plan_male: 'Möchtest du zu deinem Laufplan auch einen <span>Essensplan</span>?',
  what_kind_of_allergies_female: 'Hast du Lebensmittelallergien?',
  what_kind_of_allergies_male: 'Hast du Lebensmittelallergien?',
  what_kind_of_veggies_you_dont_eat_female: 'Welches Gemüse isst du nicht?',
  what_kind_of_veggies_you_dont_eat_male: 'Welches Gemüse isst du nicht?',
  what_kind_of_carbs_you_dont_eat_female:
    'Welche kohlenhydrat- und stärkehaltigen Lebensmittel isst du nicht?',
  what_kind_of_carbs_you_dont_eat_male: 'Welche kohlenhydrat- und stärkehaltigen Lebensmittel isst du nicht?',
  what_kind_of_fruits_you_dont_eat_female: 'Welches Obst isst du nicht?',
  what_kind_of_fruits_you_dont_eat_male: 'Welches Obst isst du nicht?',
  here_are_some_common_nonos_female: 'Welche dieser Lebensmittel isst du nie?',
  here_are_some_common_nonos_male: 'Welche dieser Lebensmittel isst du nie?',
  which_diet_want_to_follow_female: 'Welche Ernährungsweise möchtest du einhalten?',
  which_diet_want_to_follow_male: 'Welche Ernährungsweise möchtest du einhalten?',
  how_old_are_you_female: 'Wie alt bist du?',
  how_old_are_you_male: 'Wie alt bist du?',
  whats_your_height_female: 'Wie groß bist du?',
  whats_your_height_male: 'Wie groß bist du?',
  whats_your_weight_female: 'Wie viel wiegst du?',
  whats_your_weight_male: 'Wie viel wiegst du?',
  whats_your_target_goal_female: 'Wie viel möchtest du wiegen?',
  whats_your_target_goal_male: 'Wie viel möchtest du wiegen?',

  // Explanations: the key of the question
  explanation_had_exercise: 'So wissen wir, wie sanft dein Plan beginnen sollte.',
  explanation_goal: 'Wir richten deinen Plan danach aus, was dir am wichtigsten ist.',
  explanation_running_surface:
    'Waldweg, Asphalt und Laufband fühlen sich unterschiedlich an. Deine Antwort hilft uns, den Plan auf dich abzustimmen.',
  explanation_estimated_distance: 'Eine grobe Schätzung reicht: Bei deinem ersten Lauf sehen wir mehr.',
  explanation_preferred_time: 'Es ist leichter, dranzubleiben, wenn das Training in deinen Alltag passt.',
  explanation_weekday: 'Wir planen dein Training für diese Tage ein. Du kannst sie jederzeit ändern.',
  explanation_problems:
    'So können wir deinen Plan anpassen. Wenn etwas davon auf dich zutrifft, sprich aber bitte mit deinem Arzt, bevor du anfängst.',
  explanation_emotional_state:
    'Bewegung kann deine Stimmung heben. Deshalb hilft es uns zu wissen, wie es dir gerade geht.',
  explanation_would_like_meal_plan:
    'Gutes Essen gibt dir Energie für deine Läufe und hilft dir bei der Erholung.',
  explanation_allergies:
    'Wähle alles aus, was auf dich zutrifft. Diese Lebensmittel lassen wir in deinem Essensplan weg.',
  explanation_no_vegetables:
    'Wähle alles aus, was auf dich zutrifft. Diese Lebensmittel lassen wir in deinem Essensplan weg.',
  explanation_no_carbs:
    'Wähle alles aus, was auf dich zutrifft. Diese Lebensmittel lassen wir in deinem Essensplan weg.',
  explanation_no_fruits:
    'Wähle alles aus, was auf dich zutrifft. Diese Lebensmittel lassen wir in deinem Essensplan weg.',
  explanation_no_other_ingredients:
    'Wähle alles aus, was auf dich zutrifft. Diese Lebensmittel lassen wir in deinem Essensplan weg.',
  explanation_diet: 'Wir wählen deine Mahlzeiten so aus, dass sie zu deiner Ernährung passen.',
  explanation_age: 'Dein Alter hilft uns, die richtige Intensität für dein Training zu finden.',
  explanation_height: 'Mit deiner Größe berechnen wir deinen BMI (Body-Mass-Index).',
  explanation_weight: 'Mit deinem Gewicht berechnen wir deinen BMI (Body-Mass-Index).',
  explanation_desired_weight: 'Ein realistisches Ziel ist leichter zu erreichen und gesünder zu halten.',

  // Gender and plan choice
  male: 'Männlich',
  female: 'Weiblich',
  running_for_men: 'Laufen für Männer',
  running_for_female: 'Laufen für Frauen',

  // Yes, no and the answers that exclude all others
  yes: 'Ja',
  no: 'Nein',
  none: 'Keine',
  none_of_above: 'Nichts davon',
  i_eat_them_all: 'Ich esse alles davon',
  nonRestricted: 'Keine Einschränkungen',

  // Goals
  goal_lose_weight: 'Abnehmen',
  goal_stay_fit: 'Fit bleiben',
  goal_improve_mental: 'Meine mentale Gesundheit verbessern',
  goal_run: 'Eine bestimmte Strecke laufen',
  goal_pace: 'Mein Tempo verbessern',
  start_walking: 'Mit dem Gehen anfangen',
  lose_weight: 'Abnehmen',
  stay_fit: 'Fit bleiben',
  sleep_well: 'Gut schlafen',
  improve_mental_health: 'Meine mentale Gesundheit verbessern',
  improve_pace: 'Mein Tempo verbessern',
  run_a_distance: 'Eine bestimmte Strecke laufen',

  // Running surfaces
  trail: 'Naturwege',
  pavement: 'Asphalt',
  treadmill: 'Laufband',
  forest_trails: 'Waldwege',

  // Distances
  up_to_1_km: 'Bis zu 0,6 Meilen / 1 km',
  up_to_2_km: 'Bis zu 1,2 Meilen / 2 km',
  up_to_3_km: 'Bis zu 1,9 Meilen / 3 km',
  more_than_3_km: 'Mehr als 1,9 Meilen / 3 km',
  up_to_5_km: 'Bis zu 3,1 Meilen / 5 km',
  up_to_10_km: 'Bis zu 6,2 Meilen / 10 km',
  up_to_21_km: 'Bis zu 13,1 Meilen / 21 km',
  '42_km_or_more': '26,2 Meilen / 42 km oder mehr',

  // Times of day
  morning: 'Morgens',
  mid_day: 'Mittags',
  afternoon: 'Nachmittags',
  evening: 'Abends',

  // Frequencies
  '2_times_aw': '2 Mal pro Woche',
  '3_times_aw': '3 Mal pro Woche',
  '4_times_aw': '4 Mal pro Woche',
  '2_workouts_pw': '2 Workouts/Woche',
  '3_workouts_pw': '3 Workouts/Woche',
  '4_workouts_pw': '4 Workouts/Woche',

  // Health
  back_pain: 'Rückenschmerzen',
  joints_or_knee_pain: 'Gelenk- oder Knieschmerzen',
  asthma_or_lung_diseases: 'Asthma oder Lungenerkrankung',
  diabetes_or_metabolic_diseases: 'Diabetes oder Stoffwechselstörung',
  running_related_injuries: 'Laufverletzungen',
  heart_issues: 'Herzprobleme',
  am_pregnant: 'Ich bin schwanger',
  have_diabetes: 'Ich habe Diabetes',
  have_heart_diseases: 'Ich habe eine Herzerkrankung',
  have_asthma: 'Ich habe Asthma',
  have_joint_diseases: 'Ich habe eine Gelenkerkrankung',
  am_injured: 'Ich bin verletzt',

  // Mood
  emotion_happy: 'Glücklich',
  emotion_relaxed: 'Entspannt',
  emotion_excited: 'Voller Vorfreude',
  emotion_depressed: 'Niedergeschlagen',
  emotion_stressed: 'Gestresst',
  emotion_anxious: 'Ängstlich',

  // Meal plan wish and expected change
  meal_plan_yes: 'Ja, ich möchte einen Essensplan',
  meal_plan_no: 'Nein, nur den Laufplan',
  wouldnt_change: 'Mein Leben würde sich nicht ändern',
  bit_happier: 'Ich wäre etwas glücklicher',
  easier_n_happier: 'Mein Leben wäre leichter und glücklicher',
  completely_change: 'Mein Leben würde sich völlig ändern',

  // Allergens
  lactose: 'Laktose',
  gluten: 'Gluten',
  eggs: 'Eier',
  soy: 'Soja',
  fish: 'Fisch',
  shellfish: 'Schalentiere',
  nuts: 'Nüsse',

  // Vegetables. The server spells some foods and diets in two ways.
  carrots: 'Karotten',
  brocoli: 'Brokkoli',
  broccoli: 'Brokkoli',
  zucchini: 'Zucchini',
  potatoes: 'Kartoffeln',
  tomatoes: 'Tomaten',
  mushrooms: 'Pilze',
  onions: 'Zwiebeln',
  cauliflower: 'Blumenkohl',
  asparagus: 'Spargel',
  celery: 'Sellerie',
  bell_peppers: 'Paprika',
  bellpeppers: 'Paprika',
  nightshades: 'Nachtschatten-Gewächse',

  // Carbs
  pasta: 'Nudeln',
  sweet_potato: 'Süßkartoffeln',
  sweet_potatoes: 'Süßkartoffeln',
  couscous: 'Couscous',
  sorghum: 'Sorghumhirse',

  // Fruits
  banana: 'Bananen',
  kiwi: 'Kiwi',
  oranges: 'Orangen',
  peaches: 'Pfirsiche',
  melons: 'Melonen',
  pears: 'Birnen',

  // Other foods
  wheat_and_gluten: 'Weizen und Gluten',
  wheat: 'Weizen',
  red_meat: 'Rotes Fleisch',
  poultry: 'Geflügel',
  dairy_products: 'Milchprodukte',
  dairy: 'Milchprodukte',
  seafood: 'Fisch und Meeresfrüchte',

  // Diets
  balanced_diet: 'Ausgewogene Ernährung',
  balance_diet: 'Ausgewogene Ernährung',
  low_fat_diet: 'Fettarme Ernährung',
  mediterranean_diet: 'Mediterrane Ernährung',
  vegan_diet: 'Vegane Ernährung',
  vegetarian_diet: 'Vegetarische Ernährung',
  vegeterian_diet: 'Vegetarische Ernährung',
  diabetes_diet: 'Ernährung bei Diabetes',
  gerd: 'Reflux',
  gluten_free_diet: 'Glutenfreie Ernährung',
  lacto_vegetarian: 'Lacto-vegetarisch',
  ovo_vegetarian: 'Ovo-vegetarisch',
  lacto_ovo_vegetarian: 'Ovo-lacto-vegetarisch',
  pescetarian: 'Pescetarisch',

  // Further labels
  fit: 'Fit',
  fat: 'Fett',
  newbie: 'Neuling',
  workout_hero: 'Sportskanone',
  month_1: '1. Monat',
  month_9: '9. Monat',
};
