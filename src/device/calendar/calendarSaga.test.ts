import { beforeEach, expect, it, vi } from 'vitest';
import type { PermissionStatus } from '@/constants/permissions';
import { actions } from '@/core/actions';
import { permissions } from '@/platform/permissions';
import type { CalendarEvent } from '@/records/calendar';
import { phoneApp } from '../../../test/phone/appState';
import { phoneCalendar } from '../../../test/phone/calendar';
import { phonePermissions } from '../../../test/phone/permissions';
import { startStore } from '../../../test/startStore';
import { calendarSaga } from './calendarSaga';

const { addCalendarEvent, addCalendarEventWithDialog, editCalendarEvent } = actions.app;
const { setScheduledFirstRun } = actions.firstRun;

const startDate = '2024-05-01T08:00:00.000Z';
const endDate = '2024-05-01T09:30:00.000Z';
const run = { title: 'My first run', notes: 'Take it easy' };

beforeEach(() => {
  phonePermissions.reset();
  phoneCalendar.reset();
});

function start(calendar: PermissionStatus) {
  phonePermissions.statuses = { calendar };
  phoneCalendar.isReadable = calendar !== 'limited';
  const store = startStore(calendarSaga, { permissions: { statuses: { calendar } } });
  const whenIdle = () => vi.waitFor(() => expect(store.getState().ui.onSync.app.loading).toBe(false));
  const answers = () => store.dispatchedOf(setScheduledFirstRun).map((action) => Object(action).payload);
  return { ...store, whenIdle, answers };
}

it('adds a run of an hour and a half, and returns the event', async () => {
  const store = start('granted');
  store.dispatch(addCalendarEvent({ ...run, startDate }, setScheduledFirstRun));
  expect(store.getState().ui.onSync.app).toEqual({ loading: true, metadata: { type: 'calendar' } });
  await store.whenIdle();
  expect(phoneCalendar.events).toEqual([{ ...run, id: 'event-1', startDate, endDate }]);
  expect(store.answers()).toEqual(phoneCalendar.events);
});

it.each([
  ['granted', 1],
  ['blocked', 0],
] as const)('asks first, and adds the event only if that is granted: %s', async (answer, events) => {
  const store = start('denied');
  phonePermissions.answers = { calendar: answer };
  store.dispatch(addCalendarEvent({ ...run, startDate }, setScheduledFirstRun));
  await store.whenIdle();
  expect(phonePermissions.asked).toEqual(['calendar']);
  expect(phoneCalendar.events).toHaveLength(events);
  expect(store.answers()).toHaveLength(events);
});

it.each([
  ['a press on a button leads', addCalendarEventWithDialog, 1],
  ['a date of the coach doesn’t lead', addCalendarEvent, 0],
])('if the calendar was refused before, %s to the phone’s settings', async (_name, add, expected) => {
  const store = start('blocked');
  const opened = vi.spyOn(permissions, 'openSettings').mockImplementation(async () => {
    phonePermissions.statuses.calendar = 'granted';
    phoneApp.goTo('background');
    phoneApp.goTo('active');
    return true;
  });
  store.dispatch(add({ ...run, startDate }, setScheduledFirstRun));
  await store.whenIdle();
  expect(opened).toHaveBeenCalledTimes(expected);
  expect(phoneCalendar.events).toHaveLength(expected);
  opened.mockRestore();
});

it('goes on waiting while another permission is granted', async () => {
  const store = start('denied');
  store.dispatch(addCalendarEvent({ ...run, startDate }, setScheduledFirstRun));
  await vi.waitFor(() => expect(phonePermissions.asked).toEqual(['calendar']));
  store.dispatch(actions.permissions.setPermissionStatus('motion', 'granted'));
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(store.getState().ui.onSync.app.loading).toBe(true);
  store.kill();
});

it.each([
  ['with a date', addCalendarEvent, { startDate }, { startDate, endDate }],
  [
    'in the dialog',
    addCalendarEventWithDialog,
    { startDate: '2024-05-01T10:00:00+02:00' },
    { startDate, endDate },
  ],
  ['in the dialog, without a date', addCalendarEventWithDialog, {}, {}],
])(
  'reports the event as saved even if it may not read the calendar: %s',
  async (_name, add, date, times: Partial<CalendarEvent>) => {
    const store = start('limited');
    store.dispatch(add({ ...run, ...date }, setScheduledFirstRun));
    await store.whenIdle();
    expect(phoneCalendar.proposed).toEqual([{ ...run, ...times }]);
    expect(store.answers()).toEqual([{ ...run, ...times, id: '', isReadable: false }]);
  },
);

it('takes over what the person has changed in the dialog, and nothing if they save no event', async () => {
  const store = start('granted');
  store.dispatch(addCalendarEventWithDialog(run, setScheduledFirstRun));
  await store.whenIdle();
  phoneCalendar.saves = false;
  store.dispatch(addCalendarEventWithDialog(run, setScheduledFirstRun));
  await store.whenIdle();
  expect(store.answers()).toEqual([expect.objectContaining({ startDate: '2024-05-02T17:00:00.000Z' })]);
});

it.each<[PermissionStatus, string]>([
  ['granted', startDate],
  ['limited', '2024-04-30T08:00:00.000Z'],
])('moves an event with full access only: %s', async (access, expected) => {
  const store = start(access);
  const event = { ...run, id: 'event-1', startDate: '2024-04-30T08:00:00.000Z', endDate: '' };
  phoneCalendar.events = [{ ...event }];
  store.dispatch(editCalendarEvent(event, startDate, setScheduledFirstRun));
  await store.whenIdle();
  expect(phoneCalendar.events[0]?.startDate).toBe(expected);
  expect(store.answers()).toHaveLength(access === 'granted' ? 1 : 0);
});

it('adds an event again that the person has deleted, when it gets another date', async () => {
  const store = start('granted');
  const deleted = { ...run, id: 'event-7', startDate: '2024-04-30T08:00:00.000Z', endDate: '' };
  store.dispatch(editCalendarEvent(deleted, startDate, setScheduledFirstRun));
  await store.whenIdle();
  expect(phoneCalendar.events).toEqual([{ ...run, id: 'event-1', startDate, endDate }]);
  expect(store.answers()).toEqual(phoneCalendar.events);
});

it.each([
  ['the calendar fails', { ...run, startDate }, true, 'full'],
  ['there is no date', run, false, 'No start date'],
])('shows an error when %s', async (_name, options, isBroken, message) => {
  const store = start('granted');
  phoneCalendar.isBroken = isBroken;
  store.dispatch(addCalendarEvent(options, setScheduledFirstRun));
  await store.whenIdle();
  const [error] = store.dispatchedOf(actions.ui.handleError).map((action) => Object(action).payload);
  expect(error).toMatchObject({ fallback_message: 'unexpected_calendar' });
  expect(error.error.message).toContain(message);
  expect(phoneCalendar.events).toEqual([]);
});
