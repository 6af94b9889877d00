import { configureStore } from '@reduxjs/toolkit';
import { beforeEach, describe, expect, it } from 'vitest';
import { actions } from '@/core/actions';
import { reducers } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import type { WorkoutExercise } from '@/records/plan';
import type { CurrentWorkout } from '@/records/workout';

const createStore = () => configureStore({ reducer: reducers });
let store: ReturnType<typeof createStore>;
beforeEach(() => {
  store = createStore();
});
const select = <Result>(selector: (state: ReturnType<typeof store.getState>) => Result) =>
  selector(store.getState());

const createExercise = (id: number, more?: Partial<WorkoutExercise>): WorkoutExercise => ({
  id,
  key: `exercise_${id}`,
  type: 'exercise',
  title: `Exercise ${id}`,
  ...more,
});
const run = { needsLocation: true };

const createWorkout = (warmUp: WorkoutExercise[], main: WorkoutExercise[]): CurrentWorkout => ({
  workout: [
    { type: 'warm_up', stageName: 'warm_up', index: 0, data: warmUp },
    { type: 'workout', stageName: 'workout', index: 1, data: main },
  ],
  attributes: { name: 'Long run', device: 'app', mode: 'outdoor' },
  status: 'pending',
  activityType: 'planRun',
  runType: 'run',
  length: warmUp.length + main.length,
  isCompleted: false,
});

describe('an additional run', () => {
  it.each([
    ['after the last run of the workout', [], [createExercise(1, run), createExercise(2)], [1, 0]],
    ['after the last repetition of that run', [], [1, 2, 1].map((id) => createExercise(id, run)), [1, 2]],
    [
      'after the last measured run, even if endless runs and videos follow',
      [],
      [
        createExercise(1, run),
        createExercise(2, { ...run, unlimited: true }),
        createExercise(3, { ...run, video: 'v' }),
      ],
      [1, 0],
    ],
    ['in the warm-up when only that has a run', [createExercise(1, run)], [createExercise(2)], [0, 0]],
    ['nowhere without a run', [createExercise(1)], [createExercise(2)], [-1, -1]],
  ])('belongs %s', (_where, warmUp, main, [section, index]) => {
    store.dispatch(actions.workouts.setCurrentWorkout(createWorkout(warmUp, main)));
    expect(select(selectors.workouts.getLastRunExercise)).toEqual({ section, index });
  });

  it('is added at the given place, and left out if the workout has no such section', () => {
    store.dispatch(
      actions.workouts.setCurrentWorkout(createWorkout([], [createExercise(1), createExercise(2)])),
    );
    const { insertExerciseToWorkout, setWorkoutStage } = actions.workouts;
    store.dispatch(insertExerciseToWorkout({ section: 1, index: 1, excersise: createExercise(9) }));
    store.dispatch(insertExerciseToWorkout({ section: 5, index: 0, excersise: createExercise(8) }));
    const ids = [0, 1, 2, 3].map((index) => {
      store.dispatch(setWorkoutStage(index, 1));
      return select(selectors.workouts.getCurrentExercise)?.id;
    });
    expect(ids).toEqual([1, 9, 2, undefined]);
  });
});

it.each([
  [
    'is there in low power mode, even if the hint was dismissed',
    { power: true, dismissed: true, ignored: true },
    true,
  ],
  ['is there with battery optimisation', { battery: true }, true],
  ['is gone once the hint is dismissed', { battery: true, dismissed: true }, false],
  ['isn’t there if the check is switched off', { battery: true, ignored: true }, false],
  ['isn’t there on a phone that doesn’t save power', {}, false],
])('the restriction of a workout %s', (_when, flags: Partial<Record<string, boolean>>, expected) => {
  const { power = false, battery = false, dismissed = false, ignored = false } = flags;
  store.dispatch(actions.workouts.setIsLowPowerMode(power));
  store.dispatch(actions.workouts.setIsBatteryOptimised(battery));
  store.dispatch(actions.ui.setIntroduced('battery_dismissed', dismissed));
  store.dispatch(
    actions.experiments.setFeatures({
      ...select(selectors.experiments.getFeatures),
      disabled_battery_optimisation: ignored,
    }),
  );
  expect(select(selectors.workouts.isWorkoutRestricted)).toBe(expected);
});

it('runs its clock only between a start and a pause', () => {
  const steps = [
    actions.workouts.startWorkout(),
    actions.workouts.setTransitioning(false),
    actions.workouts.setPaused(true),
    actions.workouts.setPaused(false),
    actions.workouts.setStarted(false),
  ];
  const stopped = steps.map((step) => {
    store.dispatch(step);
    return select(selectors.workouts.getWorkoutStatus).stopped;
  });
  expect(stopped).toEqual([true, false, true, false, true]);
});

it('ends the break before an exercise when the workout is paused', () => {
  store.dispatch(actions.workouts.startWorkout());
  store.dispatch(actions.workouts.setPaused(true));
  store.dispatch(actions.workouts.setPaused(false));
  expect(select(selectors.workouts.getWorkoutStatus)).toMatchObject({ transitioning: false, stopped: false });
});

it('forgets everything after a workout, except that the phone is saving power', () => {
  const fresh = select(({ workouts }) => workouts);
  store.dispatch(actions.workouts.setIsLowPowerMode(true));
  store.dispatch(actions.workouts.setCurrentWorkout(createWorkout([], [])));
  store.dispatch(actions.workouts.incrementTimer());
  store.dispatch(actions.workouts.finishWorkout());
  store.dispatch(actions.workouts.clearWorkoutsState());
  expect(select(({ workouts }) => workouts)).toEqual({
    ...fresh,
    restrictions: { isLowPowerMode: true, isBatteryOptimised: false },
  });
});
