import { beforeEach, expect, it, vi } from 'vitest';
import { Analytics } from '@/analytics/Analytics';
import { actions } from '@/core/actions';
import type { PlanDay } from '@/records/plan';
import { startStore } from '../../../test/startStore';
import { workoutEventsSaga } from './workoutEventsSaga';

const log = vi.spyOn(Analytics, 'maybeLogCustomEvent').mockReturnValue();
const setProperty = vi.spyOn(Analytics, 'maybeSetUserProperty').mockReturnValue();

beforeEach(() => void vi.clearAllMocks());

const day: PlanDay = {
  key: '',
  type: 'workout',
  status: 'pending',
  activityType: 'planRun',
  week: 2,
  day: 3,
  workouts: {},
};
const firstRun: PlanDay = {
  ...day,
  week: undefined,
  day: undefined,
  activityType: 'firstRun',
  runType: 'run',
  pickedRunType: 'walk',
  workouts: {
    workout: {
      type: 'workout',
      exercises: [{ id: 1, key: 'first_run', type: 'exercise', title: '', duration: 1200 }],
    },
  },
};

it.each([
  [14, 'YES'],
  [15, 'NO'],
])('counts a person as a newcomer %i days after they signed up: %s', (days, isNew) => {
  const created_at = new Date(Date.now() - days * 86_400_000).toISOString();
  const store = startStore(workoutEventsSaga, { user: { userInfo: { created_at } } });
  store.dispatch(actions.workouts.handleActivityOpenedEvent({ activityType: 'planRun' }));
  expect(setProperty).toHaveBeenCalledWith('days_less_than_14', isNew);
  expect(log).toHaveBeenCalledWith('Activity_Opened', { activityType: 'planRun', audio: 'unmuted' });
});

it.each([
  [
    'a workout of next week, without a warm-up',
    { activityType: 'planRun' as const, workout: day, wantsWarmup: false, wantsCooldown: true },
    { shift: 7, warmup: false, cooldown: 'true', dayType: 'workout', run_type: undefined },
  ],
  [
    'a first walk',
    { activityType: 'firstRun' as const, workout: firstRun },
    { shift: undefined, run_type: 'walk', run_duration: 1200 },
  ],
  [
    'a free run',
    { activityType: 'freeRun' as const },
    { shift: undefined, dayType: undefined, run_type: undefined, warmup: undefined },
  ],
])('reports the start of %s', (_what, activity, expected) => {
  const store = startStore(workoutEventsSaga, { workoutsPlan: { currentDay: { week: 0, day: 2 } } });
  store.dispatch(actions.workouts.handleActivityStartedEvent(activity));
  expect(log).toHaveBeenCalledWith(
    'Activity_Started',
    expect.objectContaining({ mode: 'outdoor', ...expected }),
  );
});

const earlier = { totalTime: 900, effort: 3, raw: { distance: 3000 } };

it.each([
  ['Activity_Saved' as const, undefined, { totalTime: 700, effort: 6, distance: 2000 }],
  ['Activity_Saved' as const, earlier, { totalTime: 900, effort: 3, distance: 3000 }],
  ['Activity_Cancelled' as const, undefined, { totalTime: 650, effort: undefined, distance: 2000 }],
])(
  'reports the end of a run: %s, with the figures of an earlier one if it was sent later: %o',
  (eventType, result, expected) => {
    const store = startStore(workoutEventsSaga, {
      run: { currentRunResults: { totalTime: 700, effort: 6, raw: { distance: 2000 } } },
      workouts: { currentWorkoutTime: 650 },
    });
    store.dispatch(
      actions.workouts.handleActivityFinishedEvent({ eventType, activityType: 'planRun', runId: 5, result }),
    );
    const event = { device: 'app', runId: 5, ...expected };
    expect(log).toHaveBeenCalledWith(eventType, expect.objectContaining(event));
  },
);
