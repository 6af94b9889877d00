/** The five meals of a day. Each value is also the key of its label among the "nutrition" texts. */
export const MealTypes = {
  MORNING_SNACK: 'morning_snack',
  EVENING_SNACK: 'evening_snack',
  DINNER: 'dinner',
  BREAKFAST: 'breakfast',
  LUNCH: 'lunch',
} as const;
export type MealTypes = (typeof MealTypes)[keyof typeof MealTypes];

export const NutritionStatus = {
  PENDING: 'pending',
  SKIP: 'skipped',
  DONE: 'consumed',
  /** No real status: it opens the screen on which a meal is exchanged. The server never gets it. */
  CHANGE: 'change',
  SIMILAR: 'similar',
} as const;
export type NutritionStatus = (typeof NutritionStatus)[keyof typeof NutritionStatus];

export const nutritionPlanStatus = {
  /** The meals questionnaire has not been answered. */
  NEED_QUIZ: null,
  PREPARING: 'requested',
  GENERATED: 'generated',
  FAILED: 'failed',
} as const;
export type nutritionPlanStatus = (typeof nutritionPlanStatus)[keyof typeof nutritionPlanStatus];

export const MEALS_PER_DAY = 5;

/** How long a meal plan lasts. After that, the person has to ask for a new one. */
export const MEAL_PLAN_WEEKS = 4;
