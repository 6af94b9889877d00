import { QuizMealStage } from '@/constants/quiz';
import type { QuizStage } from '@/records/quiz';

interface Position {
  currentStep: number;
  stages: readonly QuizStage[];
  isGeneral: boolean;
  wantsMeals: boolean;
}

/**
 * Where the person is: question `n` of `m`. The welcome page of the general questionnaire doesn't count, nor do
 * its questions about food until somebody who wants a meal plan reaches them.
 */
export function countQuestions({ currentStep, stages, isGeneral, wantsMeals }: Position) {
  const meals = stages.find(({ name }) => name === QuizMealStage);
  const mealStart = meals?.start ?? Number.POSITIVE_INFINITY;
  const mealLength = meals && isGeneral ? meals.end - meals.start : 0;
  const lastEnd = Math.max(stages.at(-1)?.end ?? 0, 2);
  const welcomePages = isGeneral ? 1 : 0;

  const isPastMeals = currentStep >= mealStart;
  const position = wantsMeals || !isPastMeals ? currentStep : currentStep - mealLength;
  const total = wantsMeals && isPastMeals ? lastEnd : lastEnd - mealLength;
  return { n: position + 1 - welcomePages, m: total - welcomePages };
}
