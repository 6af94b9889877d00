import {
  call,
  delay,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeEvery,
  takeLatest,
} from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Api } from '@/api/Api';
import { takeUntilDone } from '@/api/offlineQueue';
import { FeedbackSources } from '@/constants/feedback';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { LevelChangeTrigger, PLAN_WEEKS } from '@/constants/plan';
import { StreakActions } from '@/constants/streaks';
import { ActivityTypes, PostAssessmentRunActions } from '@/constants/workout';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { Routes } from '@/navigation/routes';
import { BottomModal } from '@/overlays/BottomModal';
import { SystemAlert } from '@/overlays/SystemAlert';
import { storeReview } from '@/platform/storeReview';
import { handleApiError } from '@/utils/handleApiError';
import { getLevelChangeFromEffort } from './levelChanges';
import { getPostAssessmentRunBody, getPostAssessmentRunTitle } from './postAssessmentTexts';

const { afterAssessmentRun, handleWorkoutMetadata, sendAssessment, setPostAssessmentRunAction } =
  actions.workoutsPlan;
const { askUserReview, handleFirstRunMetadata } = actions.run;

/** As long as a request may take. */
const patience = 60_000;
/** The name of the assessment in the queue. */
const assessment = 'assessment';

/** What the plan makes of a run that has been saved. */
export function* postRunSaga() {
  yield* takeEvery(handleWorkoutMetadata, untilSignedOut(handleMetadata));
  yield* takeLatest(handleFirstRunMetadata, handleFirstRun);
  yield* takeUntilDone(sendAssessment, handleSendAssessment, {
    getUuid: () => assessment,
    failure: 'somethingWentWrong',
    isAwaited: true,
  });
  yield* takeLatest(afterAssessmentRun, untilSignedOut(handleAfterAssessmentRun));
  yield* takeLatest(actions.app.refreshHome, tellLateVerdict);
  yield* takeLatest(askUserReview, handleAskUserReview);
}

function* handleMetadata({ payload }: ReturnType<typeof handleWorkoutMetadata>): SagaGenerator<void> {
  const { metadata, activityType, leaveActions, runId } = payload;
  const { effort, notes } = metadata;
  if (activityType === ActivityTypes.FIRST_RUN) {
    // A run from the watch has no `leaveActions`: there are no screens on the phone that would lead on to the streak.
    const withStreaks = leaveActions !== undefined;
    yield* put(handleFirstRunMetadata(getLevelChangeFromEffort(effort), leaveActions, runId, withStreaks));
  }
  if (activityType !== ActivityTypes.ASSESSMENT_RUN) return;
  // A result that is still here was never shown, and belongs to an assessment of weeks ago.
  yield* put(actions.workoutsPlan.clearPostAssessmentRunAction());
  const score = yield* select(selectors.workoutsPlan.getCurrentLevel);
  const weight = yield* select(selectors.user.getWeight);
  if (effort === undefined || score === undefined) yield* put(setPostAssessmentRunAction({}));
  else yield* put(sendAssessment({ score, effort, weight_in_kg: weight, note: notes }));
}

/** Asks for a plan of the level that the first run has earned. The screens of the run stay until it has come. */
function* handleFirstRun({ payload }: ReturnType<typeof handleFirstRunMetadata>): SagaGenerator<void> {
  const { levelChange, leaveActions, withStreaks, runId } = payload;
  yield* put(actions.firstRun.setPendingFirstRunCompletion(true));
  const runningLevel = yield* select(selectors.user.getRunningLevel);
  const highest = (yield* select(selectors.app.getTrainingPlanMaxLevel)) ?? runningLevel;
  const level = Math.max(0, Math.min((runningLevel || 0) + levelChange, highest));
  const leave = () => {
    dispatch(actions.ui.setOnSync.workoutSave(false));
    dispatch(actions.appleWatch.createPendingWorkout());
    if (!withStreaks) return;
    const pending = { action: StreakActions.INCREASED, isInPostWorkoutFlow: true, isFirstRun: true };
    dispatch(actions.streaks.setPendingStreakAction({ ...pending, leaveActions }));
  };
  const trigger = LevelChangeTrigger.FIRST_RUN;
  yield* put(actions.workoutsPlan.changeLevel(level, trigger, leave, undefined, undefined, runId));
}

function* handleSendAssessment({ payload }: ReturnType<typeof sendAssessment>): SagaGenerator<void> {
  const { data } = yield* call(Api.postAssessmentBenchmark, payload);
  handleApiError(data, 'somethingWentWrong');
  const { level_status_change, new_score: newScore } = data;
  const action = Object.values(PostAssessmentRunActions).find((known) => known === level_status_change);
  yield* put(setPostAssessmentRunAction({ action, newScore }));
  yield* put(actions.workoutsPlan.getFuturePlan());
}

/** Says what the assessment has changed, once the server has judged it. */
function* handleAfterAssessmentRun({
  payload: asksReview,
}: ReturnType<typeof afterAssessmentRun>): SagaGenerator<void> {
  const { verdict } = yield* race({ verdict: call(waitForVerdict), isTooLate: delay(patience) });
  // Meanwhile somebody can have begun to run.
  if (!verdict || (yield* select(selectors.run.getSuspendInterruptions))) return;
  const { action, newScore = 0 } = verdict;
  const highest = yield* select(selectors.app.getTrainingPlanMaxLevel);
  const group = yield* select(selectors.user.getTrainingPlanGroup);
  const askReview = asksReview && askUserReview(FeedbackSources.ASSESSMENT);
  BottomModal.open({
    icon: 'IconCheckmark',
    title: getPostAssessmentRunTitle(action, newScore, highest),
    body: getPostAssessmentRunBody(action, newScore, highest, group),
    bodyArguments: { level: String(newScore + 1), weeks: String(PLAN_WEEKS) },
    buttonLabel: 'streaks:seeMyPlan',
    buttonActions: [
      askReview,
      actions.workoutsPlan.setSelectedWeek(PLAN_WEEKS),
      actions.ui.navigate(Routes.HomeNavigator, { screen: Routes.PlanTab }),
    ],
    secondaryButtonLabel: 'permissions:dismiss',
    cancelActions: [askReview],
  });
  yield* put(actions.workoutsPlan.clearPostAssessmentRunAction());
}

/**
 * Tells the result of an assessment later, if the app was closed before the server had answered, or if the answer took
 * too long.
 */
function* tellLateVerdict() {
  const verdict = yield* select(selectors.workoutsPlan.getPostAssessmentRunAction);
  const nextPlan = yield* select(selectors.workoutsPlan.getFuturePlan);
  const queue = yield* select(selectors.network.getCachedNetworkActions);
  const isDue = verdict ? nextPlan !== null : queue.some(({ uuid }) => uuid === assessment);
  // While somebody is still leaving the screens of a run, the result is told at the end of them.
  const isOnWay =
    (yield* select(selectors.run.getCurrentRunResult)) ||
    (yield* select(selectors.run.isRunClearing)) ||
    (yield* select(selectors.streaks.getPendingStreakAction));
  if (isDue && !isOnWay) yield* put(afterAssessmentRun(false));
}

function* waitForVerdict() {
  while (true) {
    const verdict = yield* select(selectors.workoutsPlan.getPostAssessmentRunAction);
    if (verdict) return verdict;
    yield* take(setPostAssessmentRunAction);
  }
}

/** Asks whether the person likes the app, once in each installation. */
function* handleAskUserReview({
  payload: reviewType,
}: ReturnType<typeof askUserReview>): SagaGenerator<void> {
  if (yield* select(selectors.ui.getIntroduced(IntroducedKeys.USER_REVIEW))) return;
  Analytics.maybeLogCustomEvent(AnalyticsEvents.DO_YOU_LIKE_TARVO, { reviewType });
  SystemAlert.ask({
    title: 'nps:doYouLikeTarvo',
    accept: { label: 'common:yes', onPress: () => void storeReview.request().catch(() => {}) },
    refuse: {
      label: 'common:no',
      onPress: () => Analytics.maybeLogCustomEvent(AnalyticsEvents.I_DO_NOT_LIKE_TARVO_SURVEY),
    },
  });
  yield* put(actions.ui.setIntroduced(IntroducedKeys.USER_REVIEW, true));
}
