import { Platform } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import type { PermissionStatus } from '@/constants/permissions';
import type { PlanDay } from '@/records/plan';
import { FirstRunSlice, firstRunSelectors } from './firstRunSlice';
import { PermissionsSlice } from './permissionsSlice';

const { setFirstRun, setScheduledBEFirstRunDate, setScheduledFirstRun, updateDuration, updateRunType } =
  FirstRunSlice.actions;
const { setDeniedPermission, setPermissionStatus } = PermissionsSlice.actions;
type FirstRunAction = Parameters<typeof FirstRunSlice.reducer>[1];
const stateAfter = (...actions: FirstRunAction[]) => ({
  firstRun: actions.reduce(FirstRunSlice.reducer, FirstRunSlice.getInitialState()),
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const workout: PlanDay = {
  key: 'first_run',
  type: 'workout',
  status: 'pending',
  activityType: 'firstRun',
  workouts: {
    workout: {
      type: 'workout',
      exercises: [{ id: 1, key: 'run', type: 'run', title: 'Run', duration: 600 }],
    },
  },
};

it('takes the length and the kind that the runner picks, and doesn’t change the original workout', () => {
  const state = stateAfter(setFirstRun(workout), updateDuration(900), updateRunType('walk'));
  expect(firstRunSelectors.getFirstRunDuration(state)).toBe(900);
  expect(firstRunSelectors.getFirstRun(state)).toMatchObject({ pickedRunType: 'walk' });
  expect(workout.workouts.workout?.exercises[0]?.duration).toBe(600);
});

it.each([
  ['no first run', [updateDuration(900), updateRunType('walk')]],
  ['a first run without exercises', [setFirstRun({ ...workout, workouts: {} }), updateDuration(900)]],
])('has a length of 0 seconds with %s', (_kind, actions) => {
  expect(firstRunSelectors.getFirstRunDuration(stateAfter(...actions))).toBe(0);
});

it.each<[PermissionStatus, string | undefined, string, string | undefined]>([
  ['denied', '2024-05-02', '2024-04-30', '2024-05-01T08:00:00.000Z'],
  ['blocked', '2024-05-02', '2024-04-30', '2024-05-02'],
  ['unavailable', '2024-05-02', '2024-04-30', '2024-05-02'],
  ['blocked', undefined, '2024-04-30', '2024-05-01T08:00:00.000Z'],
  ['granted', undefined, '2024-05-01', '2024-05-01T08:00:00.000Z'],
  ['granted', undefined, '2024-05-02', undefined],
  ['unavailable', '2024-05-02', '2024-05-03', undefined],
])(
  'if access to the calendar is %s and the server’s date is %s, on %s the first run is on %s',
  (status, served, today, expected) => {
    vi.useFakeTimers({ now: new Date(`${today}T20:00`) });
    const state = stateAfter(
      setScheduledFirstRun({ id: 'e1', startDate: '2024-05-01T08:00:00.000Z' }),
      setScheduledBEFirstRunDate(served),
    );
    const permissions = PermissionsSlice.reducer(undefined, setPermissionStatus('calendar', status));
    expect(firstRunSelectors.getScheduledFirstRunDate({ ...state, permissions })).toBe(expected);
  },
);

it('is on the server’s date if the calendar was refused on Android, which goes on calling it "denied"', () => {
  vi.useFakeTimers({ now: new Date('2024-04-30T20:00') });
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('android');
  const permissions = PermissionsSlice.reducer(undefined, setDeniedPermission('calendar'));
  const state = { ...stateAfter(setScheduledBEFirstRunDate('2024-05-02')), permissions };
  expect(firstRunSelectors.getScheduledFirstRunDate(state)).toBe('2024-05-02');
});
