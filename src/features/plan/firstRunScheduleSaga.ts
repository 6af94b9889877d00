import { put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { ActivityTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { t } from '@/locales';
import { isBeforeToday, toTimestamp } from '@/utils/dates';

const { setScheduledBEFirstRunDate, setScheduledFirstRun, tryRescheduleRunFromBE } = actions.firstRun;

/** The first run has the same date in the phone's calendar and at the server. */
export function* firstRunScheduleSaga() {
  yield* takeLatest(setScheduledFirstRun, handleSetScheduledFirstRun);
  yield* takeLatest(tryRescheduleRunFromBE, handleTryRescheduleRunFromBE);
}

function* handleSetScheduledFirstRun({ payload: event }: ReturnType<typeof setScheduledFirstRun>) {
  if (event?.startDate) {
    yield* put(actions.workoutsPlan.scheduleWorkout(ActivityTypes.FIRST_RUN, event.startDate));
  }
  yield* put(actions.ui.setOnSync.firstRun(false));
}

/**
 * Puts a date that the coach has set into the phone's calendar, but each date only once. Some calendars show a dialog
 * for it, which would otherwise open at each return to the app.
 */
function* handleTryRescheduleRunFromBE({
  payload: date,
}: ReturnType<typeof tryRescheduleRunFromBE>): SagaGenerator<void> {
  const known = yield* select(selectors.firstRun.getScheduledBEFirstRunDate);
  // The server may write the same moment in another way. A date that can't be read equals no moment, only its own text.
  if (date === known || (known && toTimestamp(date) === toTimestamp(known))) return;
  yield* put(setScheduledBEFirstRunDate(date));
  if (isBeforeToday(date)) return;
  const event = yield* select(selectors.firstRun.getScheduledFirstRun);
  if (!event || (event.startDate && isBeforeToday(event.startDate))) {
    const title = t('planView:myFirstRun');
    const notes = t('planView:toCreateATrulyPersonalizedPlan');
    yield* put(actions.app.addCalendarEvent({ title, notes, startDate: date }, setScheduledFirstRun));
  } else if (known && (!event.startDate || toTimestamp(event.startDate) !== toTimestamp(date))) {
    yield* put(actions.app.editCalendarEvent(event, date, setScheduledFirstRun));
  }
}
