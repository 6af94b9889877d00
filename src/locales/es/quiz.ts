export const quiz = {
  welcomeToTheTarvo: '¡Bienvenido/a a la familia Tarvo!',
  completeOurQuiz: 'Completa nuestro cuestionario y crearemos un plan para correr personalizado a medida.',
  nOfM: '{{n}} de {{m}}',
  choose2To4:
    'Elige de 2 a 4 días. De lo contrario, no te acostumbrarás al entrenamiento o no te recuperarás después de hacer ejercicio.',
  selectUpTo3: 'Selecciona hasta 3 opciones',
  selectAllThatApply: 'Selecciona todas las opciones que apliquen',
  pick2To4:
    'Elige de 2 a 4 días para tus carreras. Ajustaremos tu plan para un entrenamiento y recuperación óptimos.',

  // Question titles: the name of the question and the gender that has been answered, "female" until then
  gender_question_female: 'En primer lugar, por favor, selecciona tu plan:',
  gender_question_male: 'En primer lugar, por favor, selecciona tu plan:',
  any_exercise_in_the_last_6_months_female: '¿Has corrido en los últimos 6 meses?',
  any_exercise_in_the_last_6_months_male: '¿Has corrido en los últimos 6 meses?',
  question_how_far_female: 'En tu opinión, ¿cuánta distancia crees que podrías correr en este momento?',
  question_how_far_male: 'En tu opinión, ¿cuánta distancia crees que podrías correr en este momento?',
  question_where_run_female: 'La mayoría de las veces, ¿dónde tienes pensado ir a correr?',
  question_where_run_male: 'La mayoría de las veces, ¿dónde tienes pensado ir a correr?',
  question_time_of_day_female: '¿A qué hora del día prefieres hacer ejercicio?',
  question_time_of_day_male: '¿A qué hora del día prefieres hacer ejercicio?',
  question_training_days_female: '¿Cuándo te gustaría entrenar?',
  question_training_days_male: '¿Cuándo te gustaría entrenar?',
  choose_your_preferred_female: 'Elige tus días de entrenamiento preferidos',
  choose_your_preferred_male: 'Elige tus días de entrenamiento preferidos',
  question_goal_female: '¿Cuál es tu principal objetivo?',
  question_goal_male: '¿Cuál es tu principal objetivo?',
  question_emotion_female: 'En la última semana, ¿cómo te has sentido la mayor parte de las veces?',
  question_emotion_male: 'En la última semana, ¿cómo te has sentido la mayor parte de las veces?',
  question_injuries_female: '¿Tienes algún problema de salud?',
  question_injuries_male: '¿Tienes algún problema de salud?',
  would_you_like_to_get_meal_plan_female:
    '¿Te gustaría obtener y seguir un <span>plan de alimentación</span> junto con tu plan de running?',
  would_you_like_to_get_meal_plan_male:
    '¿Te gustaría obtener y seguir un <span>plan de alimentación</span> junto con tu plan de running?',
  what_kind_of_allergies_female: '¿Tienes alergia a algún alimento?',
  what_kind_of_allergies_male: '¿Tienes alergia a algún alimento?',
  what_kind_of_veggies_you_dont_eat_female: '¿Qué verduras no comes?',
  what_kind_of_veggies_you_dont_eat_male: '¿Qué verduras no comes?',
  what_kind_of_carbs_you_dont_eat_female: '¿Qué tipo de carbohidratos y alimentos con almidón no consumes?',
  what_kind_of_carbs_you_dont_eat_male: '¿Qué tipo de carbohidratos y alimentos con almidón no consumes?',
  what_kind_of_fruits_you_dont_eat_female: '¿Qué frutas no comes?',
  what_kind_of_fruits_you_dont_eat_male: '¿Qué frutas no comes?',
  here_are_some_common_nonos_female: 'Selecciona los alimentos que no comes nunca',
  here_are_some_common_nonos_male: 'Selecciona los alimentos que no comes nunca',
  which_diet_want_to_follow_female: '¿Qué dieta deseas seguir?',
  which_diet_want_to_follow_male: '¿Qué dieta deseas seguir?',
  how_old_are_you_female: '¿Cuántos años tienes?',
  how_old_are_you_male: '¿Cuántos años tienes?',
  whats_your_height_female: '¿Cuál es tu altura?',
  whats_your_height_male: '¿Cuál es tu altura?',
  whats_your_weight_female: '¿Cuánto pesas?',
  whats_your_weight_male: '¿Cuánto pesas?',
  whats_your_target_goal_female: '¿Cuál es tu peso objetivo?',
  whats_your_target_goal_male: '¿Cuál es tu peso objetivo?',

  // Explanations: the key of the question
  explanation_had_exercise: 'Así sabremos con cuánta suavidad debe empezar tu plan.',
  explanation_goal: 'Crearemos tu plan en torno a lo que más te importa.',
  explanation_running_surface:
    'No es lo mismo correr por senderos, por asfalto o en cinta, así que esto nos ayuda a adaptar tu plan.',
  explanation_estimated_distance: 'Basta con un cálculo aproximado: tu primera carrera nos dirá más.',
  explanation_preferred_time: 'Es más fácil seguir adelante cuando los entrenamientos encajan en tu día.',
  explanation_weekday:
    'Planificaremos tus entrenamientos para estos días y podrás cambiarlos cuando quieras.',
  explanation_problems:
    'Esto nos ayuda a adaptar tu plan, pero si tienes alguno de estos problemas, habla con tu médico antes de empezar.',
  explanation_emotional_state:
    'Moverte más puede mejorar tu ánimo, así que nos ayuda saber cómo te sientes ahora.',
  explanation_would_like_meal_plan: 'Comer bien te da energía para correr y te ayuda a recuperarte.',
  explanation_allergies: 'Selecciona todo lo que deba quedar fuera de tu plan de alimentación.',
  explanation_no_vegetables: 'Selecciona todo lo que deba quedar fuera de tu plan de alimentación.',
  explanation_no_carbs: 'Selecciona todo lo que deba quedar fuera de tu plan de alimentación.',
  explanation_no_fruits: 'Selecciona todo lo que deba quedar fuera de tu plan de alimentación.',
  explanation_no_other_ingredients: 'Selecciona todo lo que deba quedar fuera de tu plan de alimentación.',
  explanation_diet: 'Elegiremos comidas que encajen con tu forma de comer.',
  explanation_age: 'Tu edad nos ayuda a encontrar la intensidad adecuada para tus entrenamientos.',
  explanation_height: 'Usamos tu altura para calcular tu IMC (índice de masa corporal).',
  explanation_weight: 'Usamos tu peso para calcular tu IMC (índice de masa corporal).',
  explanation_desired_weight: 'Un objetivo realista es más fácil de alcanzar y más sano de mantener.',

  // Gender and plan choice
  male: 'Masculino',
  female: 'Femenino',
  running_for_men: 'Running para hombres',
  running_for_female: 'Running para mujeres',

  // Yes, no and the answers that exclude all others
  yes: 'Sí',
  no: 'No',
  none: 'Ninguno/a',
  none_of_above: 'Ninguna de las anteriores',
  i_eat_them_all: 'Como de todo',
  nonRestricted: 'Sin restricciones',

  // Goals
  goal_lose_weight: 'Perder peso',
  goal_stay_fit: 'Mantenerme en forma',
  goal_improve_mental: 'Mejorar mi salud mental',
  goal_run: 'Correr una distancia concreta',
  goal_pace: 'Mejorar mi ritmo',
  start_walking: 'Empezar a caminar',
  lose_weight: 'Perder peso',
  stay_fit: 'Mantenerme en forma',
  sleep_well: 'Dormir bien',
  improve_mental_health: 'Mejorar mi salud mental',
  improve_pace: 'Mejorar mi ritmo',
  run_a_distance: 'Correr una distancia concreta',

  // Running surfaces
  trail: 'Por senderos',
  pavement: 'Por asfalto',
  treadmill: 'En cinta de correr',
  forest_trails: 'Por senderos de bosque',

  // Distances
  up_to_1_km: 'Hasta 0,6 millas / 1 km',
  up_to_2_km: 'Hasta 2 km',
  up_to_3_km: 'Hasta 1,9 millas / 3 km',
  more_than_3_km: 'Más de 3 km',
  up_to_5_km: 'Hasta 3 millas / 5 km',
  up_to_10_km: 'Hasta 6,2 millas / 10 km',
  up_to_21_km: 'Hasta 13,1 millas / 21 km',
  '42_km_or_more': '26,2 millas / 42 km o más',

  // Times of day
  morning: 'Por la mañana',
  mid_day: 'Al mediodía',
  afternoon: 'Por la tarde',
  evening: 'Por la noche',

  // Frequencies
  '2_times_aw': '2 veces por semana',
  '3_times_aw': '3 veces por semana',
  '4_times_aw': '4 veces por semana',
  '2_workouts_pw': '2 entrenamientos por semana',
  '3_workouts_pw': '3 entrenamientos por semana',
  '4_workouts_pw': '4 entrenamientos por semana',

  // Health
  back_pain: 'Dolor de espalda',
  joints_or_knee_pain: 'Dolor de articulaciones o rodillas',
  asthma_or_lung_diseases: 'Asma o enfermedades pulmonares',
  diabetes_or_metabolic_diseases: 'Diabetes o enfermedades metabólicas',
  running_related_injuries: 'Lesiones por correr',
  heart_issues: 'Problemas del corazón',
  am_pregnant: 'Estoy embarazada',
  have_diabetes: 'Tengo diabetes',
  have_heart_diseases: 'Tengo una enfermedad del corazón',
  have_asthma: 'Tengo asma',
  have_joint_diseases: 'Tengo una enfermedad articular',
  am_injured: 'Tengo una lesión',

  // Mood
  emotion_happy: 'Feliz',
  emotion_relaxed: 'Relajado/a',
  emotion_excited: 'Ilusionado/a',
  emotion_depressed: 'Deprimido/a',
  emotion_stressed: 'Estresado/a',
  emotion_anxious: 'Ansioso/a',

  // Meal plan wish and expected change
  meal_plan_yes: 'Sí, quiero un plan de alimentación',
  meal_plan_no: 'No, solo el plan de running',
  wouldnt_change: 'Mi vida no cambiaría',
  bit_happier: 'Sería un poco más feliz',
  easier_n_happier: 'Mi vida sería más fácil y más feliz',
  completely_change: 'Mi vida cambiaría por completo',

  // Allergens
  lactose: 'Lactosa',
  gluten: 'Gluten',
  eggs: 'Huevos',
  soy: 'Soja',
  fish: 'Pescado',
  shellfish: 'Marisco',
  nuts: 'Frutos secos',

  // Vegetables. The server spells some foods and diets in two ways.
  carrots: 'Zanahorias',
  brocoli: 'Brócoli',
  broccoli: 'Brócoli',
  zucchini: 'Calabacín',
  potatoes: 'Patatas',
  tomatoes: 'Tomates',
  mushrooms: 'Champiñones',
  onions: 'Cebollas',
  cauliflower: 'Coliflor',
  asparagus: 'Espárragos',
  celery: 'Apio',
  bell_peppers: 'Pimientos',
  bellpeppers: 'Pimientos',
  nightshades: 'Solanáceas (tomate, patata...)',

  // Carbs
  pasta: 'Pasta',
  sweet_potato: 'Boniatos',
  sweet_potatoes: 'Boniatos',
  couscous: 'Cuscús',
  sorghum: 'Sorgo',

  // Fruits
  banana: 'Plátanos',
  kiwi: 'Kiwi',
  oranges: 'Naranjas',
  peaches: 'Melocotones',
  melons: 'Melones',
  pears: 'Peras',

  // Other foods
  wheat_and_gluten: 'Trigo y gluten',
  wheat: 'Trigo',
  red_meat: 'Carne roja',
  poultry: 'Carne de ave',
  dairy_products: 'Productos lácteos',
  dairy: 'Productos lácteos',
  seafood: 'Pescado y marisco',

  // Diets
  balanced_diet: 'Dieta equilibrada',
  balance_diet: 'Dieta equilibrada',
  low_fat_diet: 'Dieta baja en grasas',
  mediterranean_diet: 'Dieta mediterránea',
  vegan_diet: 'Dieta vegana',
  vegetarian_diet: 'Dieta vegetariana',
  vegeterian_diet: 'Dieta vegetariana',
  diabetes_diet: 'Dieta para la diabetes',
  gerd: 'ERGE (reflujo)',
  gluten_free_diet: 'Dieta sin gluten',
  lacto_vegetarian: 'Dieta lactovegetariana',
  ovo_vegetarian: 'Dieta ovovegetariana',
  lacto_ovo_vegetarian: 'Dieta ovolactovegetariana',
  pescetarian: 'Dieta pescetariana',

  // Further labels
  fit: 'En forma',
  fat: 'Con sobrepeso',
  newbie: 'Principiante',
  workout_hero: 'Héroe del entrenamiento',
  month_1: 'Mes 1',
  month_9: 'Mes 9',
};
