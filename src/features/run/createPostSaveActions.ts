import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { FeedbackSources } from '@/constants/feedback';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { ActivityTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { LeaveActions } from '@/records/run';

const runsBeforeReview = 3;

/** What happens when the screens of a saved run have closed, such as asking for a review. */
export function* createPostSaveActions(activityType: ActivityTypes): SagaGenerator<LeaveActions | undefined> {
  if (activityType === ActivityTypes.ASSESSMENT_RUN) {
    const wasShown = yield* select(selectors.ui.getIntroduced(IntroducedKeys.ASSESSMENT_RUN));
    if (!wasShown) yield* put(actions.ui.setIntroduced(IntroducedKeys.ASSESSMENT_RUN, true));
    return { postTransitionAction: actions.workoutsPlan.afterAssessmentRun(!wasShown) };
  }
  const runsCompleted = yield* select(selectors.workoutsPlan.getCompletedWorkoutsCount);
  const isFirstRun = activityType === ActivityTypes.FIRST_RUN;
  if (!isFirstRun && runsCompleted !== runsBeforeReview) return undefined;
  const source = isFirstRun ? FeedbackSources.FIRST_RUN : FeedbackSources.THIRD_RUN;
  return { postTransitionAction: actions.run.askUserReview(source) };
}
