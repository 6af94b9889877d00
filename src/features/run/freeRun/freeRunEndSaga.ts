import {
  call,
  delay,
  put,
  race,
  type SagaGenerator,
  select,
  take,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { DAYS_IN_WEEK } from '@/constants/plan';
import { FREE_RUN_COMPLETION_THRESHOLD, FREE_RUN_MINIMUM_COMPLETION_THRESHOLD } from '@/constants/workout';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import { createDayTag, dayDifferenceFromNowInFormat } from '@/utils/dates';
import { formatWithLocale } from '@/utils/dateTexts';
import { getLocationMode } from '@/utils/run/getLocationMode';

const { afterSavedRun, setStarted, tryStop } = actions.freeRun;

/** Milliseconds. If there is no result by then, making it has failed. */
const patience = 1000;

export function* freeRunEndSaga() {
  yield* takeLeading(tryStop, handleTryStop);
  yield* takeLatest(afterSavedRun, handleAfterSavedRun);
}

/**
 * If Stop is pressed twice, the second press must do nothing: by then the clock stands at 0, and the finished run would
 * be dropped as too short.
 */
function* handleTryStop() {
  if (!(yield* select(selectors.freeRun.isStarted))) return;
  try {
    const time = yield* select(selectors.freeRun.getTime);
    yield* call(time >= FREE_RUN_MINIMUM_COMPLETION_THRESHOLD ? finish : drop);
    yield* put(actions.location.stopTracking());
    const useTreadmill = yield* select(selectors.user.getUseTreadmill);
    Analytics.maybeLogCustomEvent(AnalyticsEvents.FREE_RUN_STOPPED, { mode: getLocationMode(useTreadmill) });
  } catch (error) {
    // The run is still there, and can go on or be stopped again.
    yield* put(actions.ui.handleError(error, 'unexpected_save_run'));
  }
}

function* finish(): SagaGenerator<void> {
  yield* put(actions.run.handleFreeRunResults());
  const { hasFailed } = yield* race({
    isThere: take(actions.run.setCurrentRunResults),
    hasFailed: delay(patience),
  });
  if (hasFailed) throw new Error('The run has no result');
  yield* put(setStarted(false));
  navigate(Routes.TrainingNavigator, { screen: Routes.RunSummary });
}

/** The screen is still there for a moment. Until it has gone, nobody may resume the run or stop it again. */
function* drop(): SagaGenerator<void> {
  yield* put(setStarted(false));
  yield* put(actions.run.leavePostRun());
}

/**
 * The saved run can stand for the workout of its day. That can be an earlier one, if people forget to press Stop. After
 * a week, it would help no streak any more.
 */
function* handleAfterSavedRun({ payload }: ReturnType<typeof afterSavedRun>) {
  const { totalTime, convertWorkoutId, day = createDayTag() } = payload;
  const isLongEnough = totalTime >= FREE_RUN_COMPLETION_THRESHOLD;
  const isOfToday = day === createDayTag();
  const isOld = dayDifferenceFromNowInFormat(day) >= DAYS_IN_WEEK;
  const isWorkoutOpen = isOfToday
    ? yield* select(selectors.freeRun.canCompleteTodaysWorkout)
    : yield* select(selectors.freeRun.canCompleteWorkoutOf(day));
  if (!isLongEnough || isOld || !isWorkoutOpen) return;
  GlobalDialog.open({
    content: {
      titleKey: 'freeRun:goodJob',
      bodyKey: isOfToday ? 'freeRun:wouldYouLike' : 'freeRun:wouldYouLikeEarlier',
      bodyArguments: { date: formatWithLocale(day, 'MMM d, yyyy') },
      actionLabelKey: 'common:yes',
      closeLabelKey: 'common:no',
    },
    closeOnPrimaryPress: true,
    waitsForOthers: true,
    onPress() {
      dispatch(actions.workoutsPlan.completeToday(convertWorkoutId, day));
      Analytics.maybeLogCustomEvent(AnalyticsEvents.FREERUN_VS_PLANNED);
    },
  });
}
