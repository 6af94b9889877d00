import { call, delay, put, type SagaGenerator, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { ActivityTypes, WorkoutSources } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import { getCalendarEvent } from '@/device/calendar/getCalendarEvent';
import { markFirstRun } from '@/features/account/userFirstRunSaga';
import { createPostSaveActions } from '@/features/run/createPostSaveActions';
import { Routes } from '@/navigation/routes';
import { BottomModal } from '@/overlays/BottomModal';
import { createDayTag, parseDateOrISO, toTarvoDate } from '@/utils/dates';
import { getLevelChangeFromStepsPerMin } from './levelChanges';

const { checkScheduledFirstRun, markFirstRunCompleted, markMLAssessmentCompleted, updateDuration } =
  actions.firstRun;

/** The first run is chosen, opened and completed. */
export function* miscFirstRunSaga() {
  yield* takeLatest(updateDuration, handleUpdateDuration);
  yield* takeLatest(checkScheduledFirstRun, endingFailures(handleCheckScheduledFirstRun));
  yield* takeLeading(markFirstRunCompleted, handleMarkFirstRunCompleted);
  yield* takeLatest(markMLAssessmentCompleted, handleMarkMLAssessmentCompleted);
}

/** The sheet in which the duration was chosen slides away first. */
function* handleUpdateDuration() {
  BottomModal.close();
  yield* delay(200);
  const data = yield* select(selectors.firstRun.getFirstRun);
  if (!data) return;
  const params = { data, cameFrom: WorkoutSources.TODAY };
  yield* put(actions.ui.navigate(Routes.PlanNavigator, { screen: Routes.PlanWorkout, params }));
  yield* put(actions.workouts.handleActivityOpenedEvent({ activityType: ActivityTypes.FIRST_RUN }));
}

/** The person can have moved the run in their calendar. */
function* handleCheckScheduledFirstRun(): SagaGenerator<void> {
  const { loading, metadata } = yield* select(selectors.ui.getOnSync.app);
  const scheduled = yield* select(selectors.firstRun.getScheduledFirstRun);
  if (!scheduled || (loading && metadata.type === 'calendar')) return;
  const event = yield* call(getCalendarEvent, scheduled.id);
  if (event && event.startDate !== scheduled.startDate) {
    yield* put(actions.firstRun.setScheduledFirstRun(event));
  }
}

/**
 * The first run counts for the day on which it ended, even if it is saved later. Actions that an earlier version has
 * stored lack that day.
 */
function* handleMarkFirstRunCompleted({
  meta,
}: Partial<ReturnType<typeof markFirstRunCompleted>>): SagaGenerator<void> {
  const day = meta?.endDate ? toTarvoDate(parseDateOrISO(meta.endDate)) : createDayTag();
  yield* put(actions.workoutsPlan.setFirstRunCompletedDate(day));
  yield* put(actions.user.setFirstRunCompleted(true));
  yield* call(markFirstRun);
}

/**
 * An assessment in front of the camera counts as the first run. It has result pages of its own, which lead on to the
 * streak by themselves.
 */
function* handleMarkMLAssessmentCompleted({
  payload: stepsPerMinute,
}: ReturnType<typeof markMLAssessmentCompleted>): SagaGenerator<void> {
  const levelChange = getLevelChangeFromStepsPerMin(stepsPerMinute);
  const leaveActions = yield* call(createPostSaveActions, ActivityTypes.FIRST_RUN);
  yield* put(markFirstRunCompleted('ml_assessment'));
  yield* put(actions.run.handleFirstRunMetadata(levelChange, leaveActions, undefined, false));
}
