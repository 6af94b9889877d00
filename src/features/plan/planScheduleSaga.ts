import { call, delay, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { mayPassLater } from '@/api/mayPassLater';
import { takeUntilDone } from '@/api/offlineQueue';
import { BEActivityTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { getBEActivityType } from '@/utils/run/getBEActivityType';

const { refreshScheduledWorkouts, scheduleWorkout } = actions.workoutsPlan;

/** The coach takes a moment to write down what was agreed in the chat. */
const coachDelay = 2500;

/**
 * Keeps the date of the first run the same here and at the server, where the coach can set it. A failure is told to
 * nobody.
 */
export function* planScheduleSaga() {
  yield* takeLatest(refreshScheduledWorkouts, untilSignedOut(handleRefreshScheduledWorkouts));
  yield* takeUntilDone(scheduleWorkout, handleScheduleWorkout, {
    getUuid: ({ payload }) => `date of ${payload.type}`,
    isAwaited: true,
  });
}

function* handleRefreshScheduledWorkouts({
  payload: isDelayed,
}: ReturnType<typeof refreshScheduledWorkouts>): SagaGenerator<void> {
  if (yield* select(selectors.user.isFirstRunCompleted)) return;
  if (isDelayed) yield* delay(coachDelay);
  const known = yield* select(selectors.firstRun.getScheduledBEFirstRunDate);
  try {
    const { data: schedule } = yield* call(Api.getScheduledWorkouts);
    if (!Array.isArray(schedule)) return;
    // The person has chosen a date meanwhile, so what the server has sent is older.
    const isOnItsWay = (yield* select(selectors.network.getUnsent(scheduleWorkout.match))).length > 0;
    if (isOnItsWay || known !== (yield* select(selectors.firstRun.getScheduledBEFirstRunDate))) return;
    const firstRun = schedule.find(({ type }) => type === BEActivityTypes.FIRST_RUN);
    if (firstRun) yield* put(actions.firstRun.tryRescheduleRunFromBE(firstRun.scheduled_at));
  } catch {}
}

function* handleScheduleWorkout({ payload }: ReturnType<typeof scheduleWorkout>): SagaGenerator<void> {
  const type = getBEActivityType(payload.type);
  if (!type) return;
  try {
    const { data } = yield* call(Api.scheduleWorkout, { type, scheduled_at: payload.date });
    // Otherwise this date would be taken for a new one of the coach when the server sends it back.
    if (data?.success) yield* put(actions.firstRun.setScheduledBEFirstRunDate(payload.date));
  } catch (error) {
    if (mayPassLater(error)) throw error;
  }
}
