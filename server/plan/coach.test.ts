import { expect, test } from 'vitest';
import { TrainingPlanGroup } from '@/constants/user';
import { WorkoutDayTypes } from '@/constants/workout';
import { createAudioUrlsForExercise } from '@/device/audio/createAudioUrlsForExercise';
import { locale } from '@/locales';
import type { PlanDay, PlanWeek, WorkoutExercise } from '@/records/plan';
import { processWorkouts } from '@/utils/plan/processWorkouts';
import { newClient } from '../session/clients';
import { arrangeDays } from './arrangeDays';
import { findLimits } from './findLimits';
import { findLevel } from './levels';
import { servePlan } from './servePlan';
import { findWorkout } from './workouts';

// What a running coach would refuse to sign, looked for in every plan that there is.

/** The plans for 5 and 10 km are the first part of the one for 21 km. */
const ladders = [
  { group: TrainingPlanGroup.TWENTY_ONE_K, levels: 26 },
  { group: TrainingPlanGroup.DEFAULT, levels: 14 },
];
const plans = ladders.flatMap(({ group, levels }) =>
  Array.from({ length: levels }, (_, level) => ({ group, level })),
);

/** Every choice of weekdays, from 0, Monday. */
const everyWeek = Array.from({ length: 127 }, (_, bits) =>
  [0, 1, 2, 3, 4, 5, 6].filter((day) => (bits + 1) & (1 << day)),
);
const usualWeeks = [
  [2],
  [1, 3],
  [0, 2, 4],
  [0, 2, 4, 6],
  [0, 1, 3, 4, 6],
  [0, 1, 2, 4, 5, 6],
  [0, 1, 2, 3, 4, 5, 6],
];

interface Person {
  group: TrainingPlanGroup;
  level: number;
  weekdays: number[];
  answers?: Record<string, unknown>;
  begins_easily?: boolean;
}

function arrange({ group, level, weekdays, answers }: Person, isNewcomer = false) {
  return arrangeDays({
    level: findLevel(group, level),
    limits: findLimits({ answers }),
    trainsOn: (day) => weekdays.includes(day % 7),
    isNewcomer,
  });
}

/** The weeks as the app shows and runs them. */
function getWeeks(person: Person): PlanWeek[] {
  const { group, level, answers, begins_easily } = person;
  const starts_on = '2026-03-02';
  const plan = { id: 1, group, level, starts_on, begins_easily, days: arrange(person) };
  const client = newClient(new Date(), { answers });
  return processWorkouts(servePlan(plan, client, 'https://assets.example/'), 'female', starts_on);
}

const workoutsOf = (week: PlanWeek) =>
  week.flatMap((day) => (day?.type === WorkoutDayTypes.WORKOUT ? [day] : []));
const exercisesOf = ({ workouts }: PlanDay) => Object.values(workouts).flatMap(({ exercises }) => exercises);

/** Minutes on foot, warm-ups and cool-downs left out. */
function getVolume(week: PlanWeek) {
  const exercises = workoutsOf(week).flatMap(({ workouts }) => workouts.workout?.exercises ?? []);
  const seconds = exercises.map(({ duration, fallbackDuration }) => duration ?? fallbackDuration ?? 0);
  return seconds.reduce((sum, one) => sum + one, 0) / 60;
}

test('no two hard days in a row, an easy one in each week, and rest before the assessment', () => {
  const getEffort = ({ workout }: ReturnType<typeof arrange>[number]) =>
    workout && findWorkout(workout).effort;
  const isEasy = (effort?: string) => effort === 'easy' || effort === 'recovery';
  for (const plan of plans) {
    for (const weekdays of everyWeek) {
      const efforts = arrange({ ...plan, weekdays }).map(getEffort);
      const trains = efforts.map((_, day) => weekdays.includes(day % 7));
      expect(efforts.map(Boolean)).toEqual(trains);

      // The next plan begins right after this one.
      const isHard = [...efforts, efforts[0]].map((effort) => effort !== undefined && !isEasy(effort));
      expect(isHard.some((one, day) => one && isHard[day + 1])).toBe(false);
      const last = trains.lastIndexOf(true);
      expect(efforts[last]).toBe('assessment');
      expect(isHard.slice(Math.max(0, last - 2), last)).not.toContain(true);
      if (weekdays.length > 1) {
        for (const week of [efforts.slice(0, 7), efforts.slice(7)]) expect(week.some(isEasy)).toBe(true);
      }
      const firstWeek = arrange({ ...plan, weekdays }, true).slice(0, 7);
      expect(firstWeek.map(getEffort)).not.toContain('hard');
    }
  }
});

test.each(
  ladders.flatMap((ladder) => usualWeeks.map((weekdays) => ({ ...ladder, weekdays, days: weekdays.length }))),
)(
  '$days workouts a week grow by small steps on the way through the $group plan',
  ({ group, levels, weekdays }) => {
    const volumes = Array.from({ length: levels }, (_, level) =>
      getWeeks({ group, level, weekdays, begins_easily: level % 2 === 0 }).map(getVolume),
    ).flat();
    const isEasier = (week: number) => week % 4 === 0;
    volumes.forEach((volume, week) => {
      const before = volumes.slice(0, week);
      // A tenth more a week than the longest so far. While it is little, a quarter of an hour is no burden.
      const allowed = before.map((one, index) => Math.max(one * 1.1 ** (week - index), one + 15));
      expect(volume, `week ${week + 1}`).toBeLessThanOrEqual(Math.max(...allowed, volumes[0] ?? 0));
      // One run a week is either the long one or the assessment.
      if (!before.length || weekdays.length === 1) return;
      if (isEasier(week))
        expect(volume, `week ${week + 1}`).toBeLessThan(0.95 * Math.max(...before.slice(-3)));
      // Who has come further does no less, but where it is speed that counts.
      else expect(volume, `week ${week + 1}`).toBeGreaterThan(0.8 * Math.max(...before));
    });
  },
);

test('each workout has a name, a picture and an explanation', () => {
  const days = plans.flatMap((plan) =>
    usualWeeks.flatMap((weekdays) => getWeeks({ ...plan, weekdays }).flatMap(workoutsOf)),
  );
  for (const { key, description, photo } of days) {
    expect(locale.exists(`workoutTitles:${key}`), key).toBe(true);
    expect(locale.exists(`workoutDescriptions:${description}`), key).toBe(true);
    expect(photo, key).toBeDefined();
  }
});

test('each exercise is explained, measured, shown and announced', () => {
  const exercises = plans.flatMap((plan) =>
    usualWeeks.flatMap((weekdays) =>
      getWeeks({ ...plan, weekdays })
        .flatMap(workoutsOf)
        .flatMap(exercisesOf),
    ),
  );
  // The app's texts promise these distances, for which nobody has recorded a cue.
  const unspoken = [5600, 6400, 7200].map((distance) => `sp_moderate_run of ${distance} is not announced`);
  expect([...new Set(exercises.flatMap(findFaults))].sort()).toEqual(unspoken);
});

test.each<[string, Person['answers'], (exercise: WorkoutExercise) => boolean]>([
  [
    'a weak heart is asked for moderate efforts',
    { problems: ['heart_issues'] },
    ({ perceived_exertion = 0 }) => perceived_exertion > 6,
  ],
  [
    'sore knees meet no stairs, hills and sprints, and aren’t twisted',
    { problems: ['joints_or_knee_pain'] },
    ({ key }) => /stair|hill|sprint|lunge|knee_circles/.test(key),
  ],
  [
    'a treadmill has no stairs and doesn’t sprint',
    { running_surface: 'treadmill' },
    ({ key }) => /stair|sprint/.test(key),
  ],
])('%s', (_, answers, isUnsuitable) => {
  const weeks = plans.flatMap((plan) => getWeeks({ ...plan, weekdays: [0, 1, 3, 5, 6], answers }));
  expect(weeks.flatMap(workoutsOf).flatMap(exercisesOf).filter(isUnsuitable)).toEqual([]);
});

test('who has a health problem does less', () => {
  const addUp = (answers?: Person['answers']) =>
    plans
      .flatMap((plan) => getWeeks({ ...plan, weekdays: [0, 2, 4], answers }))
      .reduce((sum, week) => sum + getVolume(week), 0);
  expect(addUp({ problems: ['diabetes_or_metabolic_diseases'] })).toBeLessThan(0.95 * addUp());
});

function findFaults(exercise: WorkoutExercise): string[] {
  const { key, titleKey, description, steps, duration, distance, reps, needsLocation, hr_zone, video } =
    exercise;
  const text = description ?? steps?.join() ?? '';
  const measured = duration ?? distance ?? reps ?? 0;
  const faults = {
    'has no name': !locale.exists(`exerciseTitles:${titleKey}`),
    'is not explained': !text || text.includes('{{'),
    'is not measured': !(measured > 0) || !exercise.measure,
    'is counted, yet without a video': reps && !video,
    'has no zone': needsLocation && hr_zone === undefined,
    'is not announced': createAudioUrlsForExercise(exercise, 'en', 'female')?.length !== 2,
  };
  return Object.entries(faults).flatMap(([fault, isThere]) =>
    isThere ? [`${key} of ${measured} ${fault}`] : [],
  );
}
