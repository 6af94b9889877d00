import {
  AGE_INPUT_QUESTION,
  CARBS_QUESTION,
  DIET_QUESTION,
  EMOTIONAL_STATE_QUESTION,
  FOOD_ALLERGIES_QUESTION,
  FRUITS_QUESTION,
  HAD_RUNNING_EXCERCISE_QUESTION,
  HEALTH_PROBLEMS_QUESTION,
  HEIGHT_INPUT_QUESTION,
  MAIN_GOAL_QUESTION,
  MEAL_PLAN_QUESTION,
  NEVER_EAT_FOODS_QUESTION,
  PREFERRED_TIME_QUESTION,
  QuizMealAnswerYes,
  QuizMealStage,
  QuizQuestionTypes,
  RUNNING_DISTANCE_QUESTION,
  SpecialAnswerKey,
  TARGET_WEIGHT_INPUT_QUESTION,
  VEGGIES_QUESTION,
  WEIGHT_INPUT_QUESTION,
  WHERE_TO_RUN_QUESTION,
  WORKOUT_DAYS_QUESTION,
} from '@/constants/quiz';
import { Genders } from '@/constants/user';

/**
 * Nothing depends on this number yet: whoever has begun to answer goes on with the old questions. So an option that is
 * removed here must still be taken as an answer (`answers.ts`), or these people can't sign up.
 */
export const QUIZ_VERSION = 1;

const { NONE, ALL } = SpecialAnswerKey;

const aboutRunning = inStage('general_info', [
  {
    // The first page welcomes the person instead of asking, so these two have to speak for themselves.
    ...question('gender', 'gender_question', QuizQuestionTypes.GraphicSingleChoice, []),
    options_text: [
      { key: Genders.FEMALE, text: 'running_for_female' },
      { key: Genders.MALE, text: 'running_for_men' },
    ],
  },
  question(
    HAD_RUNNING_EXCERCISE_QUESTION,
    'any_exercise_in_the_last_6_months',
    QuizQuestionTypes.SingleChoice,
    ['yes', 'no'],
  ),
  question(MAIN_GOAL_QUESTION, 'question_goal', QuizQuestionTypes.SingleChoice, [
    'goal_lose_weight',
    'goal_stay_fit',
    'goal_improve_mental',
    'goal_run',
    'goal_pace',
  ]),
  question(WHERE_TO_RUN_QUESTION, 'question_where_run', QuizQuestionTypes.SingleChoice, [
    'trail',
    'pavement',
    'treadmill',
  ]),
  question(RUNNING_DISTANCE_QUESTION, 'question_how_far', QuizQuestionTypes.SingleChoice, [
    'up_to_1_km',
    'up_to_3_km',
    'up_to_5_km',
    'up_to_10_km',
    'up_to_21_km',
    '42_km_or_more',
  ]),
  question(PREFERRED_TIME_QUESTION, 'question_time_of_day', QuizQuestionTypes.MultipleAnswers, [
    'morning',
    'mid_day',
    'afternoon',
    'evening',
  ]),
  {
    ...question(WORKOUT_DAYS_QUESTION, 'question_training_days', QuizQuestionTypes.WorkoutDays, []),
    options_text: [0, 1, 2, 3, 4, 5, 6].map((day) => ({ key: day, text: String(day) })),
  },
  question(HEALTH_PROBLEMS_QUESTION, 'question_injuries', QuizQuestionTypes.MultipleAnswers, [
    NONE,
    'back_pain',
    'joints_or_knee_pain',
    'running_related_injuries',
    'heart_issues',
    'asthma_or_lung_diseases',
    'diabetes_or_metabolic_diseases',
  ]),
  question(EMOTIONAL_STATE_QUESTION, 'question_emotion', QuizQuestionTypes.SingleChoice, [
    'emotion_happy',
    'emotion_relaxed',
    'emotion_excited',
    'emotion_stressed',
    'emotion_anxious',
    'emotion_depressed',
  ]),
  question(MEAL_PLAN_QUESTION, 'would_you_like_to_get_meal_plan', QuizQuestionTypes.SingleChoice, [
    QuizMealAnswerYes,
    'meal_plan_no',
  ]),
]);

const aboutFood = inStage(QuizMealStage, [
  question(FOOD_ALLERGIES_QUESTION, 'what_kind_of_allergies', QuizQuestionTypes.MultipleOrNone, [
    NONE,
    'lactose',
    'gluten',
    'eggs',
    'soy',
    'fish',
    'shellfish',
    'nuts',
  ]),
  question(VEGGIES_QUESTION, 'what_kind_of_veggies_you_dont_eat', QuizQuestionTypes.MultipleOrAll, [
    ALL,
    'carrots',
    'broccoli',
    'zucchini',
    'potatoes',
    'tomatoes',
    'bell_peppers',
    'mushrooms',
    'onions',
    'cauliflower',
    'asparagus',
    'celery',
  ]),
  question(CARBS_QUESTION, 'what_kind_of_carbs_you_dont_eat', QuizQuestionTypes.MultipleOrAll, [
    ALL,
    'pasta',
    'sweet_potatoes',
    'couscous',
    'sorghum',
    'wheat',
  ]),
  question(FRUITS_QUESTION, 'what_kind_of_fruits_you_dont_eat', QuizQuestionTypes.MultipleOrAll, [
    ALL,
    'banana',
    'kiwi',
    'oranges',
    'peaches',
    'melons',
    'pears',
  ]),
  question(NEVER_EAT_FOODS_QUESTION, 'here_are_some_common_nonos', QuizQuestionTypes.MultipleOrAll, [
    ALL,
    'red_meat',
    'poultry',
    'seafood',
    'dairy',
    'nightshades',
  ]),
  question(DIET_QUESTION, 'which_diet_want_to_follow', QuizQuestionTypes.GraphicSingleChoice, [
    NONE,
    'mediterranean_diet',
    'low_fat_diet',
    'pescetarian',
    'vegetarian_diet',
    'vegan_diet',
    'gluten_free_diet',
    'diabetes_diet',
    'gerd',
  ]),
]);

const aboutBody = inStage('personal_data', [
  question(AGE_INPUT_QUESTION, 'how_old_are_you', QuizQuestionTypes.NumberInput, []),
  question(HEIGHT_INPUT_QUESTION, 'whats_your_height', QuizQuestionTypes.NumberInput, []),
  question(WEIGHT_INPUT_QUESTION, 'whats_your_weight', QuizQuestionTypes.NumberInput, []),
  question(TARGET_WEIGHT_INPUT_QUESTION, 'whats_your_target_goal', QuizQuestionTypes.WeightTarget, []),
]);

/** What a new runner is asked. The app leaves out the questions about food if the person wants no meal plan. */
export const generalQuestions = [...aboutRunning, ...aboutFood, ...aboutBody];

export const nutritionQuestions = aboutFood.map((one) => ({ ...one, is_nutrition: true }));

function question(key: string, name: string, type: QuizQuestionTypes, answers: readonly string[]) {
  return {
    key,
    question: name,
    type,
    options_text: answers.map((answer) => ({ key: answer, text: answer })),
  };
}

function inStage<Question>(category: string, questions: Question[]) {
  return questions.map((one) => ({ ...one, category }));
}
