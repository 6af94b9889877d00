import { describe, expect, it, vi } from 'vitest';
import type { PlanDay, WorkoutExercise } from '@/records/plan';
import { convertWorkoutToAWWorkout } from './convertWorkoutToAWWorkout';

const exercise = (changes: Partial<WorkoutExercise>): WorkoutExercise => ({
  id: 1,
  key: 'run',
  type: 'exercise',
  title: 'Run',
  ...changes,
});

const planDay = (changes: Partial<PlanDay> = {}): PlanDay => ({
  id: 212,
  key: 'long_run',
  name: 'Long run',
  type: 'workout',
  status: 'pending',
  activityType: 'planRun',
  week: 2,
  day: 3,
  workouts: {
    warm_up: { type: 'warm_up', exercises: [exercise({ measure: 'benchmark', reps: 10 })] },
    workout: {
      type: 'workout',
      exercises: [
        exercise({ measure: 'duration', duration: 600, hr_zone: 0, description: 'Easy', video: 'run.mp4' }),
      ],
    },
  },
  ...changes,
});

describe('a plan day on the watch', () => {
  it('has its date, its id and the sections that can be done there', () => {
    expect(convertWorkoutToAWWorkout(planDay(), '2024-03-04')).toEqual({
      day: '2024-03-13',
      id: 212,
      name: 'Long run',
      activityType: 'planRun',
      isCompleted: false,
      sections: [
        {
          name: 'Workout',
          exercises: [
            {
              name: 'Run',
              measure: 'duration',
              targetValue: 600,
              targetHZ: 0,
              description: 'Easy',
              videoUrl: 'run.mp4',
            },
          ],
        },
      ],
    });
  });

  it.each([
    ['the first run', planDay({ activityType: 'firstRun' }), '2024-03-04'],
    ['any day before there is a plan', planDay(), undefined],
  ])('has today’s date if it has no place in the plan: %s', (_, day, planStart) => {
    vi.useFakeTimers({ now: new Date('2024-05-01T23:30:00+02:00') });
    expect(convertWorkoutToAWWorkout(day, planStart)).toMatchObject({ day: '2024-05-01', id: 999 });
    vi.useRealTimers();
  });
});

it.each<[Partial<WorkoutExercise>, string | undefined, number?]>([
  [{ measure: 'paceWalking', duration: 60, distance: 200 }, 'duration', 60],
  [{ measure: 'paceWalking', distance: 200 }, 'distance', 200],
  [{ measure: 'benchmark', duration: 60, distance: 200 }, 'distance', 200],
  [{ measure: 'benchmark', duration: 60 }, 'duration', 60],
  [{ measure: 'benchmark', reps: 10 }, undefined],
  [{ measure: 'reps' }, 'reps', 0],
  [{ duration: 60 }, undefined],
])('the watch measures %j by: %s', (changes, measure, targetValue) => {
  const workouts = { cooldown: { type: 'cooldown' as const, exercises: [exercise(changes)] } };
  const { sections } = convertWorkoutToAWWorkout(planDay({ workouts }));
  expect(sections.flatMap(({ exercises }) => exercises)).toMatchObject(
    measure ? [{ measure, targetValue }] : [],
  );
});
