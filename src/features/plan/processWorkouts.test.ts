import { describe, expect, it } from 'vitest';
import type { PlanWeek } from '@/records/plan';
import type { ServedExercise, ServedPlanDay } from '@/records/servedPlan';
import { processWorkouts } from './processWorkouts';

const exercise = (more: Partial<ServedExercise> = {}): ServedExercise => ({
  id: 1,
  key: 'sp_slow_run',
  type: 'exercise',
  title: 'sp_slow_run_title',
  measures: { duration: 600 },
  ...more,
});

const workout = (exercises = [exercise()], reps = 1): ServedPlanDay['workouts'] => ({
  workout: { reps, exercises },
});

/**
 * A week from Monday on: "w" is a workout, "a" an assessment, "d" an assessment that is done, and a dot a day of rest.
 * The ids of the days are 1 to 7.
 */
const createWeek = (days: string) => ({
  days: [...days].map((kind, index): ServedPlanDay => {
    const id = index + 1;
    if (kind === '.') return { id, key: 'core_back', type: 'rest', title: 'Core', exercises: [] };
    const key = kind === 'w' ? 'sp_slow_run' : 'sp_assesment';
    const status = kind === 'd' ? 'completed' : 'pending';
    return { id, key, status, type: 'workout', workouts: workout() };
  }),
});

const prepare = (weeks: { days: ServedPlanDay[] }[], startDay = '2026-03-02') =>
  processWorkouts({ weeks }, 'female', startDay);

/** The exercises of this day, when it is the first one of a plan that ends with an assessment. */
function prepareDay(day: Partial<ServedPlanDay>) {
  const days = [{ key: 'sp_slow_run', type: 'workout', ...day }];
  const [[first] = []] = prepare([{ days }, createWeek('a')]);
  return first?.workouts.workout?.exercises ?? [];
}

const idsOf = (weeks: PlanWeek[]) => weeks.map((week) => week.map((day) => day?.id ?? '-').join(''));

describe('the days of a week', () => {
  it.each([
    ['a Monday', '2026-03-02', ['w.w.w..'], ['1234567']],
    ['a Wednesday', '2026-03-04', ['w.w.w..', 'w.w.w..'], ['3456712', '3456712']],
    ['a Sunday, when the clocks go forward', '2026-03-29', ['w.w.w..'], ['7123456']],
    ['a Monday, with an assessment in its middle', '2026-03-02', ['.a.w.w.'], ['1634527']],
    ['a Wednesday, where the assessment is last already', '2026-03-04', ['wa.w...'], ['3456712']],
    ['a Saturday, with days left out by the server', '2026-03-07', ['w.w.w'], ['--123']],
  ])('are in the order of the calendar from %s on', (_start, startDay, weeks, expected) => {
    const prepared = prepare(weeks.map(createWeek), startDay);
    expect(idsOf(prepared)).toEqual(expected);
    for (const [week, days] of prepared.entries()) {
      for (const [day, one] of days.entries())
        if (one) expect(one).toMatchObject({ week: week + 1, day: day + 1 });
    }
  });

  it.each([
    ['the first assessment', ['w.w.a..', 'w.w.a..'], 5, 'duration'],
    ['its own assessment, not that of the plan before', ['....d..', 'w.w.a..'], 12, 'duration'],
    ['the last workout where there is none', ['w.w.w..', 'w.w....'], 10, 'benchmark'],
  ])('hold one run by which the level is judged: %s', (_which, weeks, position, measure) => {
    const days = prepare(weeks.map(createWeek)).flat();
    const benchmarks = days.filter((day) => day?.activityType === 'assessmentRun');
    expect(benchmarks).toEqual([days[position - 1]]);
    expect(benchmarks).toMatchObject([
      { isBenchmark: true, title: 'Assessment', workouts: { workout: { exercises: [{ measure }] } } },
    ]);
  });
});

describe('the exercises of a workout', () => {
  it('are repeated as often as the server says, and each is an object of its own', () => {
    const workouts = workout([exercise({ id: 1, rounds: 3 }), exercise({ id: 2 })], 2);
    const exercises = prepareDay({ workouts });
    expect(exercises.map(({ id }) => id)).toEqual([1, 1, 1, 2, 1, 1, 1, 2]);
    expect(new Set(exercises).size).toBe(8);
  });

  it.each<[string, Partial<ServedExercise>, object]>([
    ['its first measure', { measures: { distance: 400, reps: 2 } }, { measure: 'distance', distance: 400 }],
    [
      'a pace, wherever that stands',
      { measures: { duration: 300, paceWalking100: 1000 } },
      { measure: 'paceWalking', duration: 300, odometerTarget: 1.7, needsLocation: true },
    ],
    ['a heart-rate zone from 0', { hr_zone: 3 }, { hr_zone: 2 }],
    ['no zone', { hr_zone: 0 }, { hr_zone: 0 }],
    ['the stairs, which are tracked', { key: 'stairs', measures: { reps: 9 } }, { needsLocation: true }],
    ['the film for the person', { video: { male: 'm', female: 'f' } }, { video: 'f' }],
    [
      'steps',
      { key: 'neck_rolls' },
      { steps: expect.arrayContaining([expect.stringMatching(/^Stand tall/)]) },
    ],
    [
      'a text with figures',
      { short_description: 'walk_run_no_rest', attributes: { exercise_duration: '8 min' } },
      { description: expect.stringContaining('for 8 min,') },
    ],
  ])('have %s', (_what, served, expected) => {
    expect(prepareDay({ workouts: workout([exercise(served)]) })).toMatchObject([expected]);
  });

  it('on a day of rest lose the numbers of their steps, but no other numbers', () => {
    const description = '1. Rest 1.5 minutes.\\r\\n\\r\\n 2. Stretch\r\n10. 2.5 kg are enough';
    const exercises = [exercise({ description, rounds: 2 })];
    const prepared = prepareDay({ type: 'rest', exercises, rounds: 2 });
    expect(prepared).toHaveLength(4);
    expect(prepared[0]?.steps).toEqual(['Rest 1.5 minutes.', 'Stretch', '2.5 kg are enough']);
  });
});
