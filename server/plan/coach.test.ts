import { expect, it, vi } from 'vitest';
import { configData } from '@/config/configData';
import { Genders, TrainingPlanGroup } from '@/constants/user';
import { WorkoutDayTypes, WorkoutStatus } from '@/constants/workout';
import { createAudioUrlsForExercise } from '@/device/audio/createAudioUrlsForExercise';
import { processWorkouts } from '@/features/plan/processWorkouts';
import { locale } from '@/locales';
import type { PlanDay, PlanWeek, WorkoutExercise } from '@/records/plan';
import { addDaysToTarvoDate } from '@/utils/dates';
import { openStore } from '../frame/openStore';
import { generalAnswersForm, toProfile } from '../onboarding/answers';
import { type Client, clientsOf, newClient } from '../session/clients';
import { usualAnswers } from '../testing/signUp';
import { arrangeDays, PLAN_DAYS, type PlannedDay } from './arrangeDays';
import { findLimits } from './findLimits';
import { findLevel } from './levels';
import { dayIdOf, type Plan, plansOf } from './plans';
import { servePlan } from './servePlan';
import { type Effort, findWorkout, workouts } from './workouts';

// What a running coach would refuse to sign, looked for in every plan that there is. On a busy machine that takes long.
vi.setConfig({ testTimeout: 180_000 });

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
}

function arrange({ group, level, weekdays, answers }: Person, isNewcomer = false, kept: PlannedDay[] = []) {
  const profile = toProfile(generalAnswersForm.parse({ ...usualAnswers, ...answers }));
  return arrangeDays({
    level: findLevel(group, level),
    limits: findLimits({ answers, profile }),
    trainsOn: (day) => weekdays.includes(day % 7),
    isNewcomer,
    kept,
  });
}

/** The weeks as the app shows and runs them. */
function getWeeks(person: Person): PlanWeek[] {
  const { group, level, answers } = person;
  const starts_on = '2026-03-02';
  const client = newClient(new Date(), { answers });
  return processServed({ id: 1, group, level, starts_on, days: arrange(person) }, client);
}

function processServed(plan: Plan, client: Client) {
  return processWorkouts(servePlan(plan, client, 'https://assets.example/'), Genders.FEMALE, plan.starts_on);
}

/**
 * The first `count` plans of somebody who passes each assessment. With `jumps`, they change to the highest level after
 * the first plan.
 */
function live({ group, level, weekdays, answers }: Person, count: number, jumps = false) {
  let day = '2026-03-02';
  const context = { store: openStore(undefined, () => {}), now: () => new Date(`${day}T12:00:00Z`) };
  const { add, updateProfile } = clientsOf(context);
  const { current, followAssessment, setStatus, start } = plansOf(context);
  const form = generalAnswersForm.parse({ ...usualAnswers, weekday: weekdays.map((one) => one + 1) });
  const profile = { ...toProfile(form), training_group: group, running_level: level };
  const highest = configData.training_plan_levels_per_group[group].max;
  let client = newClient(context.now(), { answers, profile, timezone: 'UTC' });
  add(client);

  return Array.from({ length: count }, (_, turn) => {
    if (jumps && turn === 1) {
      client = updateProfile(client.code, { running_level: highest });
      start(client);
    }
    const plan = current(client);
    const weeks = processServed(plan, client);
    const assessment = plan.days.findIndex(({ workout }) => workout === 'sp_assesment');
    setStatus(client, dayIdOf(plan, assessment), WorkoutStatus.COMPLETED);
    client = updateProfile(client.code, { running_level: Math.min(highest, plan.level + 1) });
    followAssessment(client);
    day = addDaysToTarvoDate(plan.starts_on, PLAN_DAYS);
    return weeks;
  });
}

const workoutsOf = (week: PlanWeek) =>
  week.flatMap((day) => (day?.type === WorkoutDayTypes.WORKOUT ? [day] : []));
const exercisesOf = ({ workouts }: PlanDay) => Object.values(workouts).flatMap(({ exercises }) => exercises);

/** Minutes on foot, the warm-up and the cool-down left out. */
function getMinutes({ workouts }: PlanDay) {
  const seconds = workouts.workout?.exercises.map((one) => one.duration ?? one.fallbackDuration ?? 0);
  return (seconds ?? []).reduce((sum, one) => sum + one, 0) / 60;
}
const getVolume = (week: PlanWeek) => workoutsOf(week).reduce((sum, day) => sum + getMinutes(day), 0);

const effortsByKey = new Map<string, Effort>(
  Object.entries(workouts).map(([key, { effort }]) => [key, effort]),
);
const effortOf = ({ key }: PlanDay) => effortsByKey.get(key);

it('no two hard days in a row, an easy one in each week, and rest before the assessment', () => {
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

it.each(
  ladders.flatMap((ladder) => usualWeeks.map((weekdays) => ({ ...ladder, weekdays, days: weekdays.length }))),
)(
  '$days workouts a week grow by small steps on the way through the $group plan',
  ({ group, levels, weekdays }) => {
    const volumes = live({ group, level: 0, weekdays }, levels).flat().map(getVolume);
    const isEasier = (week: number) => week % 4 === 0;
    volumes.forEach((volume, week) => {
      const before = volumes.slice(0, week);
      // From week to week, a tenth more is allowed. While the weeks are short, 15 minutes more are no burden either.
      const allowed = before.map((one, index) => Math.max(one * 1.1 ** (week - index), one + 15));
      expect(volume, `week ${week + 1}`).toBeLessThanOrEqual(Math.max(...allowed, volumes[0] ?? 0));
      // With one run a week, that is either the long one or the assessment, so the weeks can't be compared.
      if (!before.length || weekdays.length === 1) return;
      if (isEasier(week))
        expect(volume, `week ${week + 1}`).toBeLessThan(0.95 * Math.max(...before.slice(-3)));
      // Later weeks aren't much shorter than earlier ones, even where the training is about speed.
      else expect(volume, `week ${week + 1}`).toBeGreaterThan(0.8 * Math.max(...before));
    });
  },
);

it('each workout has a name, a picture and an explanation', () => {
  const days = plans.flatMap((plan) =>
    usualWeeks.flatMap((weekdays) => getWeeks({ ...plan, weekdays }).flatMap(workoutsOf)),
  );
  for (const { key, description, photo } of days) {
    expect(locale.exists(`workoutTitles:${key}`), key).toBe(true);
    expect(locale.exists(`workoutDescriptions:${description}`), key).toBe(true);
    expect(photo, key).toBeDefined();
  }
  // A workout that is in no level would reach nobody.
  expect([...new Set(days.map(({ key }) => key))].sort()).toEqual(Object.keys(workouts).sort());
});

it('each exercise is explained, measured, shown and announced', () => {
  const exercises = ladders.flatMap(({ group, levels }) =>
    usualWeeks.flatMap((weekdays) =>
      live({ group, level: 0, weekdays }, levels).flat().flatMap(workoutsOf).flatMap(exercisesOf),
    ),
  );
  // The app's texts promise these distances, for which nobody has recorded a cue.
  const unspoken = [5600, 6400, 7200].map((distance) => `sp_moderate_run of ${distance} is not announced`);
  expect([...new Set(exercises.flatMap(findFaults))].sort()).toEqual(unspoken);
});

it.each<[string, Person['answers'], (exercise: WorkoutExercise) => boolean]>([
  [
    'a weak heart is asked for moderate efforts',
    { problems: ['heart_issues'] },
    ({ perceived_exertion = 0 }) => perceived_exertion > 6,
  ],
  [
    'sore knees meet no stairs, hills and sprints, aren’t twisted and don’t kneel',
    { problems: ['joints_or_knee_pain'] },
    ({ key }) => /stair|hill|sprint|lunge|knee_circles|hip_flexor/.test(key),
  ],
  [
    'old people aren’t asked for their top speed',
    { age: 70 },
    ({ perceived_exertion = 0 }) => perceived_exertion > 7,
  ],
  ['nor are very heavy ones', { weight: 99 }, ({ perceived_exertion = 0 }) => perceived_exertion > 7],
  [
    'a treadmill has no stairs and doesn’t sprint',
    { running_surface: 'treadmill' },
    ({ key }) => /stair|sprint/.test(key),
  ],
])('%s', (_, answers, isUnsuitable) => {
  const weeks = plans.flatMap((plan) => getWeeks({ ...plan, weekdays: [0, 1, 3, 5, 6], answers }));
  expect(weeks.flatMap(workoutsOf).flatMap(exercisesOf).filter(isUnsuitable)).toEqual([]);
});

/** Each level that a plan can begin at, with two to six days of training in turn. */
const people = [TrainingPlanGroup.DEFAULT, TrainingPlanGroup.TEN_K, TrainingPlanGroup.TWENTY_ONE_K]
  .flatMap((group) => {
    const { min, max } = configData.training_plan_levels_per_group[group];
    return Array.from({ length: max - min + 1 }, (_, index) => ({ group, level: min + index }));
  })
  .map((start, index) => ({ ...start, weekdays: usualWeeks[1 + (index % 5)] ?? [] }));
const threeMonths = 6;

it.each<[string, Person['answers'], boolean?]>([
  ['healthy people', undefined],
  ['people with sore knees', { problems: ['joints_or_knee_pain'] }],
  ['people who change their level by hand', undefined, true],
])('in three months of %s no run is far longer than before, or most of its week', (_, answers, jumps) => {
  for (const person of people) {
    let last: number[] = [];
    live({ ...person, answers }, threeMonths, jumps).forEach((weeks, turn) => {
      const who = `${JSON.stringify(person)}, plan ${turn + 1}`;
      const before = [...last];
      last = [];
      for (const days of weeks.map(workoutsOf)) {
        for (const metres of days.flatMap(getMetresInOneGo)) {
          // Somebody who chooses a level by hand says that its long run is no problem for them.
          const isChosen = jumps && turn === 1 && last.length === 0;
          if (before.length && !isChosen) {
            expect(metres, who).toBeLessThanOrEqual(1.25 * Math.max(...before));
          }
          before.push(metres);
          last.push(metres);
        }
        const minutes = days.map(getMinutes);
        const longest = Math.max(...minutes);
        const share = longest / minutes.reduce((sum, one) => sum + one, 0);
        // Nobody runs much else in the week of an assessment of more than ten kilometres.
        if (longest <= 70) expect(share, who).toBeLessThan(days.length > 2 ? 0.6 : 0.75);
      }
    });
  }
});

it('for a health problem long runs are shorter, and nothing fast comes earlier', () => {
  const long = { usual: 0, limited: 0 };
  for (const person of people) {
    const healthy = live(person, threeMonths).flat().flatMap(workoutsOf);
    for (const problem of ['heart_issues', 'joints_or_knee_pain']) {
      const answers = { problems: [problem] };
      const limited = live({ ...person, answers }, threeMonths)
        .flat()
        .flatMap(workoutsOf);
      expect(limited).toHaveLength(healthy.length);
      for (const [index, usual] of healthy.entries()) {
        const day = limited[index] ?? usual;
        const who = `${JSON.stringify(person)}, ${problem}: ${day.key} instead of ${usual.key}`;
        if (effortOf(usual) === 'hard') {
          expect(day.key === usual.key || effortOf(day) === 'easy', who).toBe(true);
        } else if (effortOf(usual) === 'long') {
          long.usual += getMinutes(usual);
          long.limited += getMinutes(day);
        } else {
          expect(effortOf(day), who).toBe(effortOf(usual));
          // Strides come in rounds of six minutes.
          expect(Math.abs(getMinutes(day) - getMinutes(usual)), who).toBeLessThan(4);
        }
      }
    }
  }
  expect(long.limited).toBeLessThan(0.95 * long.usual);
});

it('somebody who joins at the end of a week has a long run and an easy one before the assessment', () => {
  const kept = Array.from({ length: 6 }, () => ({ status: WorkoutStatus.PENDING }));
  const days = arrange({ group: TrainingPlanGroup.TEN_K, level: 12, weekdays: [0, 2, 4] }, true, kept);
  expect(days.flatMap(({ workout }) => workout ?? [])).toEqual([
    'sp_long_run',
    'sp_recovery_run',
    'sp_assesment',
  ]);
});

/** The distance of a workout that is a single run without breaks. Empty if it is measured by time. */
function getMetresInOneGo({ workouts }: PlanDay) {
  const { exercises = [] } = workouts.workout ?? {};
  return exercises.length === 1 ? (exercises[0]?.distance ?? []) : [];
}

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
