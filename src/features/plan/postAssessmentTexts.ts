import { TrainingPlanGroup } from '@/constants/user';
import { PostAssessmentRunActions } from '@/constants/workout';
import type { TextKey } from '@/locales';

const { LEVELLED_UP, LEVELLED_DOWN, NONE } = PostAssessmentRunActions;

const lastLevelMessages: Partial<Record<TrainingPlanGroup, TextKey>> = {
  [TrainingPlanGroup.FIVE_K]: 'workoutsView:fromFirstStepsTo5k',
  [TrainingPlanGroup.TEN_K]: 'workoutsView:fromFirstStepsTo10k',
  [TrainingPlanGroup.TWENTY_ONE_K]: 'workoutsView:fromFirstStepsTo21k',
};

/** Whoever stays at the highest level has reached the goal of the plan. */
const hasReachedGoal = (action?: PostAssessmentRunActions, newScore?: number, maxLevel?: number) =>
  action === NONE && newScore === maxLevel;

/** The title after an assessment run. It depends on whether the server has changed the level. */
export function getPostAssessmentRunTitle(
  action?: PostAssessmentRunActions,
  newScore?: number,
  maxLevel?: number,
): TextKey {
  if (action === LEVELLED_UP) return 'workoutsView:youLeveledUp';
  if (action === LEVELLED_DOWN) return 'workoutsView:takeItSlow';
  return hasReachedGoal(action, newScore, maxLevel) ? 'workoutsView:congrats' : 'workoutsView:gettingThere';
}

export function getPostAssessmentRunBody(
  action?: PostAssessmentRunActions,
  newScore?: number,
  maxLevel?: number,
  trainingPlanGroup?: TrainingPlanGroup,
): TextKey {
  if (action === LEVELLED_UP) return 'workoutsView:youDidGreatAndReached';
  if (action === LEVELLED_DOWN) return 'workoutsView:toEnsureYouCanTrain';
  if (!hasReachedGoal(action, newScore, maxLevel)) return 'workoutsView:basedOnYourStats';
  return (
    (trainingPlanGroup && lastLevelMessages[trainingPlanGroup]) || 'workoutsView:fromFirstStepsWeightLoss'
  );
}
