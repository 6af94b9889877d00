import { addMinutes } from 'date-fns';
import { call, put, type SagaGenerator, takeLatest } from 'typed-redux-saga';
import { PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import type { CalendarCallback } from '@/core/slices/appSlice';
import { calendar } from '@/platform/calendar';
import type { CalendarEvent, CalendarEventOptions } from '@/records/calendar';
import { parseDateOrISO } from '@/utils/dates';
import { ManualError } from '@/utils/ManualError';
import { getCalendarAccess } from './getCalendarAccess';
import { readEvent } from './getCalendarEvent';

/** Puts planned runs into the phone's calendar. Without access to it nothing happens. */
export function* calendarSaga() {
  yield* takeLatest(actions.app.addCalendarEvent, whileBusy(handleAdd));
  yield* takeLatest(actions.app.addCalendarEventWithDialog, whileBusy(handleAddWithDialog));
  yield* takeLatest(actions.app.editCalendarEvent, whileBusy(handleEdit));
}

const whileBusy = <Action>(worker: (action: Action) => SagaGenerator<void>) =>
  function* (action: Action) {
    yield* put(actions.ui.setOnSync.app(true, { type: 'calendar' }));
    try {
      yield* call(worker, action);
    } catch (error) {
      yield* put(actions.ui.handleError(error, 'unexpected_calendar'));
    } finally {
      yield* put(actions.ui.setOnSync.app(false));
    }
  };

function* handleAdd({ payload }: ReturnType<typeof actions.app.addCalendarEvent>) {
  const { options, callback } = payload;
  const access = yield* call(getCalendarAccess);
  if (access !== PermissionStatus.GRANTED && access !== PermissionStatus.LIMITED) return;
  const event = { ...options, ...getTimes(options.startDate) };
  if (access === PermissionStatus.LIMITED) yield* call(addWithDialog, event, callback);
  else {
    const id = yield* call(calendar.add, event);
    yield* put(callback(yield* call(readBack, event, id)));
  }
}

function* handleAddWithDialog({ payload }: ReturnType<typeof actions.app.addCalendarEventWithDialog>) {
  const { options, callback } = payload;
  const access = yield* call(getCalendarAccess, true);
  if (access !== PermissionStatus.GRANTED && access !== PermissionStatus.LIMITED) return;
  const times = options.startDate ? getTimes(options.startDate) : {};
  yield* call(addWithDialog, { ...options, ...times }, callback);
}

function* addWithDialog(options: CalendarEventOptions, callback?: CalendarCallback) {
  const saved = yield* call(calendar.addWithDialog, options);
  if (saved && callback) yield* put(callback(yield* call(readBack, { ...options }, saved.id)));
}

function* handleEdit({ payload }: ReturnType<typeof actions.app.editCalendarEvent>) {
  const { event, startDate, callback } = payload;
  if ((yield* call(getCalendarAccess)) !== PermissionStatus.GRANTED) return;
  const times = getTimes(startDate);
  let { id } = event;
  if (yield* call(readEvent, id)) yield* call(calendar.move, id, times.startDate, times.endDate);
  else {
    // The person has deleted the event.
    const { title = '', notes } = event;
    id = yield* call(calendar.add, { title, notes, ...times });
  }
  yield* put(callback(yield* call(readBack, { ...event, ...times }, id)));
}

/**
 * Reads the event as the person has saved it. If the app may not read the calendar, it keeps what was proposed: the
 * event is there, and must not be asked for again.
 */
async function readBack(proposed: Omit<CalendarEvent, 'id'>, id = ''): Promise<CalendarEvent> {
  return (await readEvent(id)) ?? { ...proposed, id, isReadable: false };
}

/** Time for a run, and to change before and after it. */
const eventMinutes = 90;

function getTimes(startDate?: string) {
  if (!startDate) throw new ManualError('No start date');
  const start = parseDateOrISO(startDate);
  return { startDate: start.toISOString(), endDate: addMinutes(start, eventMinutes).toISOString() };
}
