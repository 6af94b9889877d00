export const quiz = {
  welcomeToTheTarvo: 'Benvenuto nella famiglia Tarvo!',
  completeOurQuiz: 'Completa il nostro quiz e creeremo un piano di corsa personalizzato su misura per te.',
  nOfM: '{{n}} di {{m}}',
  choose2To4:
    "Scegli da 2 a 4 giorni. Con meno il corpo non si abitua all'allenamento, con di più non recupera.",
  selectUpTo3: 'Seleziona fino a 3 opzioni',
  selectAllThatApply: 'Seleziona tutte le risposte pertinenti',
  pick2To4:
    'Scegli 2-4 giorni per le tue corse. Adatteremo il piano perché tu possa allenarti e recuperare al meglio.',

  // Question titles: the name of the question and the gender that has been answered, "female" until then
  gender_question_female: 'Cominciamo: quale piano fa per te?',
  gender_question_male: 'Cominciamo: quale piano fa per te?',
  any_exercise_in_the_last_6_months_female: 'Hai corso negli ultimi 6 mesi?',
  any_exercise_in_the_last_6_months_male: 'Hai corso negli ultimi 6 mesi?',
  question_how_far_female: 'Quanta strada riusciresti a correre adesso?',
  question_how_far_male: 'Quanta strada riusciresti a correre adesso?',
  question_where_run_female: 'Dove pensi di correre più spesso?',
  question_where_run_male: 'Dove pensi di correre più spesso?',
  question_time_of_day_female: 'In quale momento della giornata preferisci allenarti?',
  question_time_of_day_male: 'In quale momento della giornata preferisci allenarti?',
  question_training_days_female: 'In quali giorni vuoi allenarti?',
  question_training_days_male: 'In quali giorni vuoi allenarti?',
  choose_your_preferred_female: 'Quali giorni di allenamento preferisci?',
  choose_your_preferred_male: 'Quali giorni di allenamento preferisci?',
  question_goal_female: 'Qual è il tuo obiettivo principale?',
  question_goal_male: 'Qual è il tuo obiettivo principale?',
  question_emotion_female: "Come ti sei sentita per la maggior parte dell'ultima settimana?",
  question_emotion_male: "Come ti sei sentito per la maggior parte dell'ultima settimana?",
  question_injuries_female: 'Hai problemi di salute?',
  question_injuries_male: 'Hai problemi di salute?',
  would_you_like_to_get_meal_plan_female:
    'Vuoi anche un <span>piano alimentare</span> da abbinare al piano di corsa?',
  would_you_like_to_get_meal_plan_male:
    'Vuoi anche un <span>piano alimentare</span> da abbinare al piano di corsa?',
  what_kind_of_allergies_female: 'Hai allergie alimentari?',
  what_kind_of_allergies_male: 'Hai allergie alimentari?',
  what_kind_of_veggies_you_dont_eat_female: 'Quali verdure non mangi?',
  what_kind_of_veggies_you_dont_eat_male: 'Quali verdure non mangi?',
  what_kind_of_carbs_you_dont_eat_female: 'Quali cereali e carboidrati non mangi?',
  what_kind_of_carbs_you_dont_eat_male: 'Quali cereali e carboidrati non mangi?',
  what_kind_of_fruits_you_dont_eat_female: 'Quale frutta non mangi?',
  what_kind_of_fruits_you_dont_eat_male: 'Quale frutta non mangi?',
  here_are_some_common_nonos_female: 'Quali di questi alimenti non mangi mai?',
  here_are_some_common_nonos_male: 'Quali di questi alimenti non mangi mai?',
  which_diet_want_to_follow_female: 'Quale dieta vuoi seguire?',
  which_diet_want_to_follow_male: 'Quale dieta vuoi seguire?',
  how_old_are_you_female: 'Quanti anni hai?',
  how_old_are_you_male: 'Quanti anni hai?',
  whats_your_height_female: 'Quanto sei alta?',
  whats_your_height_male: 'Quanto sei alto?',
  whats_your_weight_female: 'Quanto pesi?',
  whats_your_weight_male: 'Quanto pesi?',
  whats_your_target_goal_female: 'Qual è il tuo obiettivo di peso?',
  whats_your_target_goal_male: 'Qual è il tuo obiettivo di peso?',

  // Explanations: the key of the question
  explanation_had_exercise: 'Così sappiamo con quanta gradualità far partire il tuo piano.',
  explanation_goal: 'Costruiremo il piano intorno a quello che conta di più per te.',
  explanation_running_surface:
    'Sentieri, asfalto e tapis roulant sono molto diversi tra loro: saperlo ci aiuta ad adattare il piano.',
  explanation_estimated_distance: 'Basta una stima: la tua prima corsa ci dirà di più.',
  explanation_preferred_time:
    "È più facile essere costanti se l'allenamento si incastra bene nella giornata.",
  explanation_weekday: 'Programmeremo gli allenamenti in questi giorni. Puoi cambiarli quando vuoi.',
  explanation_problems:
    'Questo ci aiuta ad adattare il piano. Se però hai uno di questi problemi, parla con il tuo medico prima di iniziare.',
  explanation_emotional_state:
    "Muoversi di più può migliorare l'umore, quindi ci aiuta sapere come ti senti adesso.",
  explanation_would_like_meal_plan: 'Mangiare bene ti dà energia per correre e ti aiuta a recuperare.',
  explanation_allergies: 'Seleziona tutto quello che non deve comparire nel tuo piano alimentare.',
  explanation_no_vegetables: 'Seleziona tutto quello che non deve comparire nel tuo piano alimentare.',
  explanation_no_carbs: 'Seleziona tutto quello che non deve comparire nel tuo piano alimentare.',
  explanation_no_fruits: 'Seleziona tutto quello che non deve comparire nel tuo piano alimentare.',
  explanation_no_other_ingredients: 'Seleziona tutto quello che non deve comparire nel tuo piano alimentare.',
  explanation_diet: 'Sceglieremo i pasti in base al tuo modo di mangiare.',
  explanation_age: "La tua età ci aiuta a trovare l'intensità giusta per i tuoi allenamenti.",
  explanation_height: "L'altezza ci serve per calcolare il tuo IMC (indice di massa corporea).",
  explanation_weight: 'Il peso ci serve per calcolare il tuo IMC (indice di massa corporea).',
  explanation_desired_weight: 'Un obiettivo realistico è più facile da raggiungere e più sano da mantenere.',

  // Gender and plan choice
  male: 'Uomo',
  female: 'Donna',
  running_for_men: 'Corsa per uomini',
  running_for_female: 'Corsa per donne',

  // Yes, no and the answers that exclude all others
  yes: 'Sì',
  no: 'No',
  none: 'Nessuna di queste opzioni',
  none_of_above: 'Nessuna di queste opzioni',
  i_eat_them_all: 'Mangio tutto',
  nonRestricted: 'Nessuna restrizione',

  // Goals
  goal_lose_weight: 'Perdere peso',
  goal_stay_fit: 'Restare in forma',
  goal_improve_mental: 'Migliorare il mio benessere mentale',
  goal_run: 'Correre una certa distanza',
  goal_pace: 'Migliorare il mio ritmo',
  start_walking: 'Iniziare a camminare',
  lose_weight: 'Perdere peso',
  stay_fit: 'Restare in forma',
  sleep_well: 'Dormire bene',
  improve_mental_health: 'Migliorare il mio benessere mentale',
  improve_pace: 'Migliorare il mio ritmo',
  run_a_distance: 'Correre una certa distanza',

  // Running surfaces
  trail: 'Sentiero',
  pavement: 'Asfalto',
  treadmill: 'Tapis roulant',
  forest_trails: 'Sentieri nel bosco',

  // Distances
  up_to_1_km: 'Fino a 1 km (0,6 miglia)',
  up_to_2_km: 'Fino a 2 km (1,2 miglia)',
  up_to_3_km: 'Fino a 3 km (1,9 miglia)',
  more_than_3_km: 'Più di 3 km (1,9 miglia)',
  up_to_5_km: 'Fino a 5 km (3,1 miglia)',
  up_to_10_km: 'Fino a 10 km (6,2 miglia)',
  up_to_21_km: 'Fino a 21 km (13,1 miglia)',
  '42_km_or_more': '42 km (26,2 miglia) o più',

  // Times of day
  morning: 'Mattina',
  mid_day: 'Mezzogiorno',
  afternoon: 'Pomeriggio',
  evening: 'Sera',

  // Frequencies
  '2_times_aw': '2 volte a settimana',
  '3_times_aw': '3 volte a settimana',
  '4_times_aw': '4 volte a settimana',
  '2_workouts_pw': '2 allenamenti a settimana',
  '3_workouts_pw': '3 allenamenti a settimana',
  '4_workouts_pw': '4 allenamenti a settimana',

  // Health
  back_pain: 'Mal di schiena',
  joints_or_knee_pain: 'Dolori articolari o alle ginocchia',
  asthma_or_lung_diseases: 'Asma o malattie polmonari',
  diabetes_or_metabolic_diseases: 'Diabete o malattie metaboliche',
  running_related_injuries: 'Infortuni da corsa',
  heart_issues: 'Problemi cardiaci',
  am_pregnant: 'Sono incinta',
  have_diabetes: 'Ho il diabete',
  have_heart_diseases: 'Ho una malattia cardiaca',
  have_asthma: "Ho l'asma",
  have_joint_diseases: 'Ho una malattia articolare',
  am_injured: 'Ho un infortunio',

  // Mood
  emotion_happy: 'Felice',
  emotion_relaxed: 'Senza tensioni',
  emotion_excited: 'Entusiasta',
  emotion_depressed: 'Giù di morale',
  emotion_stressed: 'Sotto stress',
  emotion_anxious: 'In ansia',

  // Meal plan wish and expected change
  meal_plan_yes: 'Sì, voglio un piano alimentare',
  meal_plan_no: 'No, solo il piano di corsa',
  wouldnt_change: 'La mia vita non cambierebbe',
  bit_happier: "Sarei un po' più felice",
  easier_n_happier: 'La mia vita sarebbe più facile e felice',
  completely_change: 'La mia vita cambierebbe completamente',

  // Allergens
  lactose: 'Lattosio',
  gluten: 'Glutine',
  eggs: 'Uova',
  soy: 'Soia',
  fish: 'Pesce',
  shellfish: 'Crostacei e molluschi',
  nuts: 'Frutta a guscio',

  // Vegetables. The server spells some foods and diets in two ways.
  carrots: 'Carote',
  brocoli: 'Broccoli',
  broccoli: 'Broccoli',
  zucchini: 'Zucchine',
  potatoes: 'Patate',
  tomatoes: 'Pomodori',
  mushrooms: 'Funghi',
  onions: 'Cipolle',
  cauliflower: 'Cavolfiore',
  asparagus: 'Asparagi',
  celery: 'Sedano',
  bell_peppers: 'Peperoni',
  bellpeppers: 'Peperoni',
  nightshades: 'Solanacee',

  // Carbs
  pasta: 'Pasta',
  sweet_potato: 'Patate dolci',
  sweet_potatoes: 'Patate dolci',
  couscous: 'Couscous',
  sorghum: 'Sorgo',

  // Fruits
  banana: 'Banane',
  kiwi: 'Kiwi',
  oranges: 'Arance',
  peaches: 'Pesche',
  melons: 'Meloni',
  pears: 'Pere',

  // Other foods
  wheat_and_gluten: 'Grano e glutine',
  wheat: 'Grano',
  red_meat: 'Carne rossa',
  poultry: 'Pollame',
  dairy_products: 'Latticini',
  dairy: 'Latticini',
  seafood: 'Pesce e frutti di mare',

  // Diets
  balanced_diet: 'Dieta equilibrata',
  balance_diet: 'Dieta equilibrata',
  low_fat_diet: 'Dieta a basso contenuto di grassi',
  mediterranean_diet: 'Dieta mediterranea',
  vegan_diet: 'Dieta vegana',
  vegetarian_diet: 'Dieta vegetariana',
  vegeterian_diet: 'Dieta vegetariana',
  diabetes_diet: 'Dieta per il diabete',
  gerd: 'Dieta per il reflusso',
  gluten_free_diet: 'Dieta senza glutine',
  lacto_vegetarian: 'Latto-vegetariana',
  ovo_vegetarian: 'Ovo-vegetariana',
  lacto_ovo_vegetarian: 'Latto-ovo-vegetariana',
  pescetarian: 'Pescetariana',

  // Further labels
  fit: 'In forma',
  fat: 'Grassi',
  newbie: 'Principiante',
  workout_hero: "Eroe dell'allenamento",
  month_1: 'Mese 1',
  month_9: 'Mese 9',
};
