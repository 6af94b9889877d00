import { useDispatch, useSelector } from 'react-redux';
import {
  HOME_WRAPPER_SAFE_AREA,
  IconGenerate,
  IconGenerating,
  IconPlanEnded,
  MissingCard,
  StateCard,
  type StateCardContent,
} from '@/components';
import { QuizTypes } from '@/constants/quiz';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { Routes } from '@/navigation/routes';
import { getPlanState, PlanStates } from './planState';

/** Takes the place of a meal plan. Its button leads to the questions about food. */
export function GetMealPlan() {
  const dispatch = useDispatch();
  const state = useSelector(getPlanState);
  const isPreparing = useSelector(selectors.nutrition.getIsPreparingMeals);
  const isFetching = useSelector(selectors.ui.getOnSync.nutrition).loading;
  // The profile knows whether there is a plan.
  const hasProfile = useSelector(selectors.user.getCode) !== undefined;
  const isProfileDue = useSelector(selectors.ui.getOnSync.userRefresh).loading;
  const { loading } = useSelector(selectors.ui.getOnSync.quiz);
  if (!hasProfile || state === PlanStates.SHOWN || (state === PlanStates.PREPARING && !isPreparing)) {
    return (
      <MissingCard
        text="unexpected_meals"
        height={HOME_WRAPPER_SAFE_AREA}
        isLoading={isFetching || isProfileDue}
        onRetry={() => dispatch(actions.app.refreshHome([Routes.EatTab]))}
      />
    );
  }
  return (
    <StateCard
      {...cards[state]}
      height={HOME_WRAPPER_SAFE_AREA}
      isLoading={loading}
      onPress={() => dispatch(actions.quiz.openQuiz(QuizTypes.MEALS))}
    />
  );
}

const cards: Record<Exclude<PlanStates, 'shown'>, StateCardContent> = {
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
  [PlanStates.MISSING]: {
    icon: IconGenerate,
    title: 'nutrition:getYourPersonalisedMealPlan',
    body: 'nutrition:getMealBasedOnPersonalPreferences',
    button: 'nutrition:getMealPlan',
  },
};
