import { useDispatch, useSelector } from 'react-redux';
import { HOME_WRAPPER_SAFE_AREA, IconGenerate, IconGenerating, IconPlanEnded } from '@/components';
import { QuizTypes } from '@/constants/quiz';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { StateCard, type StateCardContent } from '../StateCard';
import { getPlanState, PlanStates } from './planState';

/** Takes the place of a meal plan. Its button leads to the questions about food. */
export function GetMealPlan() {
  const dispatch = useDispatch();
  const state = useSelector(getPlanState);
  const { loading } = useSelector(selectors.ui.getOnSync.quiz);
  return (
    <StateCard
      {...cards[state]}
      height={HOME_WRAPPER_SAFE_AREA}
      isLoading={loading}
      onPress={() => dispatch(actions.quiz.openQuiz(QuizTypes.MEALS))}
    />
  );
}

const missing: StateCardContent = {
  icon: IconGenerate,
  title: 'nutrition:getYourPersonalisedMealPlan',
  body: 'nutrition:getMealBasedOnPersonalPreferences',
  button: 'nutrition:getMealPlan',
};

const cards: Record<PlanStates, StateCardContent> = {
  [PlanStates.PREPARING]: {
    icon: IconGenerating,
    title: 'nutrition:yourMealPlanBeingPrepared',
    body: 'nutrition:pleaseBePatient',
  },
  [PlanStates.ENDED]: {
    icon: IconPlanEnded,
    title: 'nutrition:mealPlanEnded',
    body: 'nutrition:fillOutTheQuizAgain',
    button: 'nutrition:fillTheQuiz',
  },
  [PlanStates.MISSING]: missing,
  [PlanStates.SHOWN]: missing,
};
