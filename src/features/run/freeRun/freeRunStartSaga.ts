import { call, put, type SagaGenerator, select, take, takeLatest, takeLeading } from 'typed-redux-saga';
import { COUNT_IN, FREE_RUN_SPRINT_ID } from '@/constants/run';
import { ActivityTypes, WorkoutSources } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { backgroundDelay } from '@/core/workflows/backgroundDelay';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import type { PlanDay } from '@/records/plan';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';
import { returnToRun } from '../returnToRun';

export function* freeRunStartSaga() {
  yield* takeLatest(actions.freeRun.checkIfFreeRunAvailable, handleCheckIfFreeRunAvailable);
  yield* takeLatest(actions.freeRun.start, untilSignedOut(beginning(handleStart)));
  yield* takeLeading(actions.freeRun.recover, untilSignedOut(beginning(handleRecover)));
}

/** The plan's next weeks depend on the assessment, so its day belongs to it until it is done. */
function* handleCheckIfFreeRunAvailable({
  payload: next,
}: ReturnType<typeof actions.freeRun.checkIfFreeRunAvailable>) {
  const { day, week } = yield* select(selectors.workoutsPlan.getCurrentDay);
  const workout = yield* select(selectors.workoutsPlan.getWorkoutFromDayWeek(day, week));
  if (workout?.activityType === ActivityTypes.ASSESSMENT_RUN && !isWorkoutDone(workout)) refuse(workout);
  else yield* put(next);
}

function refuse(assessment: PlanDay) {
  const params = { data: assessment, cameFrom: WorkoutSources.FREE_RUN_DENY };
  GlobalDialog.open({
    content: {
      titleKey: 'freeRun:todayAssesment',
      bodyKey: 'freeRun:completeItToAdjust',
      actionLabelKey: 'freeRun:openWorkout',
    },
    onPress: actions.ui.navigate(Routes.PlanNavigator, { screen: Routes.PlanWorkout, params }),
    closeOnPrimaryPress: true,
  });
}

/** What a new run and an interrupted one have in common. */
function beginning(prepare: () => SagaGenerator<void>) {
  return function* (): SagaGenerator<void> {
    if (yield* call(returnToRun)) return;
    yield* put(actions.ui.setOnSync.freeRun());
    try {
      if (yield* select(selectors.run.isRunClearing)) yield* take(actions.run.setIsRunClearing);
      // First of all: from here on the phone stays awake, even if it is locked during the count-in.
      yield* put(actions.run.prepareForARun());
      yield* call(prepare);
      navigate(Routes.TrainingNavigator, { screen: Routes.FreeRun });
      yield* call(backgroundDelay, COUNT_IN);
      yield* put(actions.freeRun.setStarted(true));
      yield* put(actions.location.startTrackable());
    } catch (error) {
      yield* put(actions.ui.handleError(error, 'freeRun:failedToStart'));
    } finally {
      yield* put(actions.ui.setOnSync.freeRun(false));
    }
  };
}

function* handleStart(): SagaGenerator<void> {
  yield* put(actions.location.clearTrackable(true));
  if (!(yield* select(selectors.user.getUseTreadmill))) {
    const units = yield* select(selectors.user.getUnitSystem);
    yield* put(actions.location.startTracking(units));
    yield* put(
      actions.location.tryCreateTrackable({ id: FREE_RUN_SPRINT_ID, coachable: false, startDistance: 0 }),
    );
  }
  yield* put(actions.workouts.handleActivityStartedEvent({ activityType: ActivityTypes.FREE_RUN }));
}

/** The run counts as interrupted until its count-in is over. If the app is killed before, it is offered once more. */
function* handleRecover(): SagaGenerator<void> {
  const run = yield* select(selectors.location.getTrackableRun);
  yield* put(actions.freeRun.handleBackgroundState(run?.lastUpdateDate));
  if (run) yield* put(actions.location.startTracking());
}
