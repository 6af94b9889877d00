// @vitest-environment happy-dom
import { View } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import { expect, it, vi } from 'vitest';
import type { WorkoutExercise } from '@/records/plan';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { WORKOUT_DISPLAY_HEIGHT } from './playerLayout';
import { WorkoutDisplay } from './WorkoutDisplay';

vi.mock('@/components', async () => (await import('../../../../test/plainKit')).plainKit());
vi.mock('react-native-reanimated', () => ({
  default: { View },
  makeMutable: (value: number) => ({ value }),
  useAnimatedStyle: (style: () => object) => style(),
}));
vi.mock('./TransitionLayer', () => ({ TransitionLayer: () => null }));
vi.mock('./WorkoutVideo', () => ({ WorkoutVideo: () => null }));

it.each<[string, Partial<WorkoutExercise>, string]>([
  ['a run', { key: 'sp_slow_run', duration: 300 }, '10:44Pace1.24 miDistance00:04:00Time'],
  ['stairs', { key: 'stairs', duration: 300 }, '00:04:00Time66 ftElevation208Steps / min'],
  [
    'an assessment',
    { key: 'sp_moderate_run', measure: 'benchmark' },
    '1.24 miDistance10:44Current pace min/mi00:01:00Time',
  ],
  [
    'a walk at a given pace',
    { measure: 'paceWalking', odometerTarget: 2 },
    '10:44PaceMaintain a pace of 8:20 min/km',
  ],
  ['a rest', { key: 'rest', type: 'rest', title: 'Rest', duration: 300 }, '00:04:00Rest'],
])('shows the runner the figures of %s', async (_what, exercise, text) => {
  const store = startStore(function* () {}, {
    user: { settings: { unit: 'imperial' }, userInfo: { height: 180 } },
    workouts: {
      currentWorkout: { workout: [{ data: [exercise] }] },
      currentWorkoutTime: 100,
      currentExerciseStartTime: 40,
      currentExerciseEndTime: 340,
    },
    location: {
      trackableRun: { distance: 2500, elevationGain: 30, activePace: { paceMS: 2.5 } },
      currentTrackable: { startDistance: 500, startElevationGain: 10 },
    },
  });
  const { page } = await drawScreen(
    store,
    <WorkoutDisplay displaySize={WORKOUT_DISPLAY_HEIGHT} pause={makeMutable(0)} onLeave={() => {}} />,
  );
  expect(page.textContent).toBe(text);
});
