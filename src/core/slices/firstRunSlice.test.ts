import { expect, it } from 'vitest';
import type { PermissionStatus } from '@/constants/permissions';
import type { PlanDay } from '@/records/plan';
import { FirstRunSlice, firstRunSelectors } from './firstRunSlice';
import { PermissionsSlice } from './permissionsSlice';

const { setFirstRun, setScheduledBEFirstRunDate, setScheduledFirstRun, updateDuration, updateRunType } =
  FirstRunSlice.actions;
type FirstRunAction = Parameters<typeof FirstRunSlice.reducer>[1];
const stateAfter = (...actions: FirstRunAction[]) => ({
  firstRun: actions.reduce(FirstRunSlice.reducer, FirstRunSlice.getInitialState()),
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

it.each<[PermissionStatus, string | undefined, string]>([
  ['denied', '2024-05-02', '2024-05-01T08:00:00.000Z'],
  ['blocked', '2024-05-02', '2024-05-02'],
  ['unavailable', '2024-05-02', '2024-05-02'],
  ['blocked', undefined, '2024-05-01T08:00:00.000Z'],
])(
  'if access to the calendar is %s and the server’s date is %s, the first run is on %s',
  (status, served, expected) => {
    const state = stateAfter(
      setScheduledFirstRun({ id: 'e1', startDate: '2024-05-01T08:00:00.000Z' }),
      setScheduledBEFirstRunDate(served),
    );
    const permissions = PermissionsSlice.reducer(
      undefined,
      PermissionsSlice.actions.setPermissionStatus('calendar', status),
    );
    expect(firstRunSelectors.getScheduledFirstRunDate({ ...state, permissions })).toBe(expected);
  },
);
