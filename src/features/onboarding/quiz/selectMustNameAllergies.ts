import { QuizTypes } from '@/constants/quiz';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/**
 * Whether "None" must not be chosen in advance. People with a meal plan have named their allergies before, but this
 * phone may not know them: they may have done so on another phone, or before they signed in again.
 */
export const selectMustNameAllergies = (state: RootState) =>
  selectors.quiz.getQuizType(state) === QuizTypes.MEALS && selectors.user.getWantsMeals(state);
