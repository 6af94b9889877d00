import { QuizTypes } from '@/constants/quiz';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/**
 * Whether "None" and "I eat them all" must not be chosen in advance. People with a meal plan have named their allergies,
 * and what they don't eat, before, but this phone may not know them: they may have done so on another phone, or before
 * they signed in again.
 */
export const selectMustNameFoods = (state: RootState) =>
  selectors.quiz.getQuizType(state) === QuizTypes.MEALS && selectors.user.getWantsMeals(state);
