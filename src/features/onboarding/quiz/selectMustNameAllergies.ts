import { QuizTypes } from '@/constants/quiz';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/**
 * Who has a meal plan has answered the questions about food before. What they have said can be unknown here, after a new
 * sign-in or for having been said on another phone: "None" must not be chosen for them.
 */
export const selectMustNameAllergies = (state: RootState) =>
  selectors.quiz.getQuizType(state) === QuizTypes.MEALS && selectors.user.getWantsMeals(state);
