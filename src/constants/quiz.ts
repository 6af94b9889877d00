import type { QuizOption, QuizQuestion } from '@/records/quiz';
import {
  type BodyUnit,
  heightUnits,
  heightUnitsByType,
  type UnitSystems,
  weightUnits,
  weightUnitsByType,
} from './units';

export const QuizTypes = {
  GENERAL: 'general',
  MEALS: 'meals',
  WORKOUT_DAYS: 'workout_days',
} as const;
export type QuizTypes = (typeof QuizTypes)[keyof typeof QuizTypes];

/** The type of a question selects its input. */
export const QuizQuestionTypes = {
  SingleChoice: 'single-choice',
  GraphicSingleChoice: 'graphic-single-choice',
  MultipleAnswers: 'multiple-choice',
  MultipleOrAll: 'multiple-or-all',
  MultipleOrNone: 'multiple-or-none',
  NumberInput: 'number-input',
  WeightTarget: 'target-weight',
  WorkoutDays: 'workout-days',
} as const;
export type QuizQuestionTypes = (typeof QuizQuestionTypes)[keyof typeof QuizQuestionTypes];

/** The server may still send it; such a question is shown as a single choice. */
export const DEPRECATED_YES_NO_QUIZ_TYPE = 'yes-no';

export const SpecialAnswerKey = {
  NONE: 'none',
  ALL: 'i_eat_them_all',
  NONE_OF_ABOVE: 'none_of_above',
} as const;
export type SpecialAnswerKey = (typeof SpecialAnswerKey)[keyof typeof SpecialAnswerKey];

/** If one of these is chosen, no other answer can be. */
export const SpecialAnswers: readonly QuizOption['key'][] = [
  SpecialAnswerKey.ALL,
  SpecialAnswerKey.NONE,
  SpecialAnswerKey.NONE_OF_ABOVE,
];

export const QuizWantMealsQuestion = 'would_like_meal_plan';
export const QuizMealStage = 'meal_plan';
export const QuizMealAnswerYes = 'meal_plan_yes';

export const HAD_RUNNING_EXCERCISE_QUESTION = 'had_exercise';
export const MAIN_GOAL_QUESTION = 'goal';
export const WHERE_TO_RUN_QUESTION = 'running_surface';
export const RUNNING_DISTANCE_QUESTION = 'estimated_distance';
export const PREFERRED_TIME_QUESTION = 'preferred_time';
export const WORKOUT_DAYS_QUESTION = 'weekday';
export const HEALTH_PROBLEMS_QUESTION = 'problems';
export const EMOTIONAL_STATE_QUESTION = 'emotional_state';
export const MEAL_PLAN_QUESTION = 'would_like_meal_plan';
export const FOOD_ALLERGIES_QUESTION = 'allergies';
export const VEGGIES_QUESTION = 'no_vegetables';
export const CARBS_QUESTION = 'no_carbs';
export const FRUITS_QUESTION = 'no_fruits';
export const NEVER_EAT_FOODS_QUESTION = 'no_other_ingredients';
export const DIET_QUESTION = 'diet';
export const AGE_INPUT_QUESTION = 'age';
export const HEIGHT_INPUT_QUESTION = 'height';
export const WEIGHT_INPUT_QUESTION = 'weight';
export const TARGET_WEIGHT_INPUT_QUESTION = 'desired_weight';

export const quizQuestionsWithNumberInput: readonly string[] = [
  WEIGHT_INPUT_QUESTION,
  HEIGHT_INPUT_QUESTION,
  AGE_INPUT_QUESTION,
  TARGET_WEIGHT_INPUT_QUESTION,
];

/** The units a person can switch between while answering. */
export const unitsByQuestion: Readonly<Record<string, readonly BodyUnit[]>> = {
  [HEIGHT_INPUT_QUESTION]: heightUnits,
  [WEIGHT_INPUT_QUESTION]: weightUnits,
  [TARGET_WEIGHT_INPUT_QUESTION]: weightUnits,
};

export const unitsByQuestionAndType: Readonly<Record<string, Readonly<Record<UnitSystems, BodyUnit>>>> = {
  [HEIGHT_INPUT_QUESTION]: heightUnitsByType,
  [WEIGHT_INPUT_QUESTION]: weightUnitsByType,
  [TARGET_WEIGHT_INPUT_QUESTION]: weightUnitsByType,
};

/** Questions whose type is fixed here, whatever type the server sends. */
export const quizKeysReplaceType: Readonly<Record<string, QuizQuestionTypes>> = {
  [HEALTH_PROBLEMS_QUESTION]: QuizQuestionTypes.MultipleAnswers,
  [PREFERRED_TIME_QUESTION]: QuizQuestionTypes.MultipleAnswers,
  [DIET_QUESTION]: QuizQuestionTypes.GraphicSingleChoice,
  [FOOD_ALLERGIES_QUESTION]: QuizQuestionTypes.MultipleOrNone,
  [VEGGIES_QUESTION]: QuizQuestionTypes.MultipleOrNone,
  [CARBS_QUESTION]: QuizQuestionTypes.MultipleOrNone,
  [FRUITS_QUESTION]: QuizQuestionTypes.MultipleOrNone,
  [NEVER_EAT_FOODS_QUESTION]: QuizQuestionTypes.MultipleOrNone,
};

/** Hints under a question's title, as keys of the "quiz" texts. */
export const quizKeysToSelectionLabel: Readonly<Record<string, string>> = {
  [WORKOUT_DAYS_QUESTION]: 'choose2To4',
  [PREFERRED_TIME_QUESTION]: 'selectUpTo3',
  [HEALTH_PROBLEMS_QUESTION]: 'selectAllThatApply',
};

/** Questions with an answer such as "none". It stands first, and can't be chosen together with others. */
export const allOrNothingQuestions: readonly string[] = [
  HEALTH_PROBLEMS_QUESTION,
  FOOD_ALLERGIES_QUESTION,
  VEGGIES_QUESTION,
  CARBS_QUESTION,
  FRUITS_QUESTION,
  NEVER_EAT_FOODS_QUESTION,
];

/** Questions without a button to go on: a press on an answer leads to the next question. */
export const quizTypesWithoutButton: readonly string[] = [
  QuizQuestionTypes.SingleChoice,
  QuizQuestionTypes.GraphicSingleChoice,
];

/**
 * The question with which people change their training days. It is built in, but has the form of a server reply.
 * Weekday 0 is Monday.
 */
export const WORKOUT_EDIT_QUIZ: { data: { questions: QuizQuestion[] } } = {
  data: {
    questions: [
      {
        key: WORKOUT_DAYS_QUESTION,
        category: 'editingRunningPlan',
        question: 'choose_your_preferred',
        type: QuizQuestionTypes.WorkoutDays,
        options_text: [0, 1, 2, 3, 4, 5, 6].map((day) => ({ key: day, text: String(day) })),
      },
    ],
  },
};
