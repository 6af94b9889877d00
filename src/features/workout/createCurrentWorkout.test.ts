import { expect, it } from 'vitest';
import type { PlanDay, WorkoutExercise } from '@/records/plan';
import { createCurrentWorkout } from './createCurrentWorkout';

const walk: WorkoutExercise = {
  id: 1,
  key: 'walking',
  type: 'exercise',
  title: 'Walk',
  measure: 'duration',
  duration: 600,
};
const sprint: WorkoutExercise = {
  ...walk,
  key: 'sprint',
  measure: 'distance',
  duration: undefined,
  distance: 400,
  fallbackDuration: 90,
};
const day: PlanDay = {
  key: '',
  type: 'workout',
  status: 'pending',
  activityType: 'planRun',
  name: 'Intervals',
  workouts: {
    cooldown: { type: 'cooldown', exercises: [walk] },
    workout: { type: 'workout', exercises: [sprint, sprint] },
    warm_up: { type: 'warm_up', exercises: [walk] },
  },
};
const plain = { useTreadmill: false, hasLocation: true, locale: 'en', voice: 'norvale' } as const;
const wantsAll = { ...plain, wantsWarmup: true, wantsCooldown: true };

it.each([
  ['whole', wantsAll, ['warm_up', 'workout', 'cooldown'], 4],
  ['without what the runner declined', { ...plain, wantsCooldown: true }, ['workout', 'cooldown'], 3],
])('a workout of the plan is run %s, in order', (_how, choices, stages, length) => {
  const { workout, length: total, attributes } = createCurrentWorkout(day, choices);
  expect(workout.map(({ stageName, index }) => [stageName, index])).toEqual(
    stages.map((stage, index) => [stage, index]),
  );
  expect(total).toBe(length);
  expect(attributes).toMatchObject({ name: 'Intervals', week: undefined, day: undefined });
});

const getMain = (planned: PlanDay, choices: Parameters<typeof createCurrentWorkout>[1]) => {
  const [exercise] = createCurrentWorkout(planned, choices).workout[0]?.data ?? [];
  const cues = exercise?.audioUrls?.map((url) => url.replace(/.*_|\.mp3/g, ''));
  return { ...exercise, cues };
};

it.each([
  ['outdoors', plain, { measure: 'distance', distance: 400, cues: ['sprint', '400'] }],
  [
    'on a treadmill',
    { ...plain, useTreadmill: true },
    { measure: 'duration', duration: 90, distance: undefined, cues: ['sprint', '90'] },
  ],
  [
    'outdoors by somebody who keeps their location to themselves',
    { ...plain, hasLocation: false },
    { measure: 'duration', duration: 90, distance: undefined, cues: ['sprint', '90'] },
  ],
  ['in German', { ...plain, locale: 'de' as const }, { cues: ['400', 'sprint'] }],
])('measures and announces the exercises of a workout %s', (_where, choices, expected) => {
  expect(getMain(day, choices)).toMatchObject(expected);
});

it.each([
  ['a walk in English', 'en', 600, 7],
  ['a walk of a length that no guide has', 'en', 700, undefined],
  ['a walk in French', 'fr', 600, undefined],
] as const)('has a voice guide in the first run, if there is one: %s', (_what, locale, duration, talks) => {
  const workouts = { workout: { type: 'workout' as const, exercises: [{ ...walk, duration }] } };
  const firstRun = { ...day, activityType: 'firstRun' as const, pickedRunType: 'walk' as const, workouts };
  const { specialAudioGuide, cues } = getMain(firstRun, { ...plain, locale });
  expect(specialAudioGuide?.triggers.length).toBe(talks);
  expect(cues === undefined).toBe(talks !== undefined);
});
