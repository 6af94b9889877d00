import { QuizTypes } from '@/constants/quiz';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/**
 * Who has a meal plan has answered the questions about food before. A phone that doesn't know what, after a new
 * sign-in, must not choose "None" for them.
 */
export const selectMustNameAllergies = (state: RootState) =>
  selectors.quiz.getQuizType(state) === QuizTypes.MEALS &&
  selectors.user.getWantsMeals(state) &&
  selectors.nutrition.getAllergies(state) === undefined;
