import { configureStore } from '@reduxjs/toolkit';
import { beforeEach, describe, expect, it } from 'vitest';
import type { ActivityTypes, WorkoutStatus } from '@/constants/workout';
import { actions } from '@/core/actions';
import { reducers } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import type { PlanDay, PlanWeek } from '@/records/plan';

const createStore = () => configureStore({ reducer: reducers });
let store: ReturnType<typeof createStore>;
beforeEach(() => {
  store = createStore();
});

const createDay = (activityType: ActivityTypes, status: WorkoutStatus = 'pending'): PlanDay => ({
  key: activityType,
  type: activityType === 'workoutUpsell' ? 'upsell' : 'workout',
  status,
  activityType,
  workouts: {},
});

/**
 * "r" is a run, "a" the assessment run, a dot an add-on day, a dash one of rest. A capital letter means that it is
 * done.
 */
const createWeek = (days: string, done: WorkoutStatus = 'completed'): PlanWeek =>
  [...days].map((day) => {
    if (day === '-') return { ...createDay('workoutUpsell'), type: 'rest' };
    const activityTypes: Record<string, ActivityTypes> = {
      r: 'planRun',
      a: 'assessmentRun',
      '.': 'workoutUpsell',
    };
    return createDay(activityTypes[day.toLowerCase()]!, day === day.toLowerCase() ? 'pending' : done);
  });

const plan = [createWeek('r.r.r..'), createWeek('r.r...a')];
const storePlan = (weeks = plan) => store.dispatch(actions.workoutsPlan.setWorkouts(weeks, 7, 3));
const select = <Result>(selector: (state: ReturnType<typeof store.getState>) => Result) =>
  selector(store.getState());

describe('today’s workout', () => {
  const firstRun = createDay('firstRun');

  it.each([
    ['the first run until that is done, whatever the plan', false, false, { week: 0, day: 2 }, firstRun],
    ['the first run even while the plan is being prepared', false, true, { week: 0, day: 2 }, firstRun],
    ['the plan’s day', true, false, { week: 1, day: 6 }, plan[1]![6]],
    ['none while the plan is being prepared', true, true, { week: 1, day: 6 }, undefined],
    ['none after the plan’s last day', true, false, { week: 2, day: 0 }, undefined],
  ])('is %s', (_what, firstRunCompleted, isPreparing, today, expected) => {
    storePlan();
    store.dispatch(actions.firstRun.setFirstRun(firstRun));
    store.dispatch(actions.user.setFirstRunCompleted(firstRunCompleted));
    store.dispatch(actions.workoutsPlan.setPreparingPlan(isPreparing));
    store.dispatch(actions.workoutsPlan.setCurrentDay(today));
    expect(select(selectors.workoutsPlan.getTodaysWorkout)).toEqual(expected);
  });

  it('is back as soon as the new plan is stored', () => {
    store.dispatch(actions.workoutsPlan.setPreparingPlan(true));
    storePlan();
    expect(select(selectors.workoutsPlan.getTodaysWorkout)).toEqual(plan[0]![0]);
  });

  it.each<[WorkoutStatus, boolean]>([
    ['pending', false],
    ['completed', true],
    ['free_run', true],
    ['first_run', true],
  ])('that is "%s" counts as done: %s', (status, isDone) => {
    storePlan([[createDay('planRun', status)]]);
    expect(select(selectors.workoutsPlan.isTodayCompleted)).toBe(isDone);
    expect(select(selectors.freeRun.canCompleteTodaysWorkout)).toBe(!isDone);
  });

  it('can’t be done by a free run if it is an add-on', () => {
    storePlan([[createDay('workoutUpsell')]]);
    expect(select(selectors.freeRun.canCompleteTodaysWorkout)).toBe(false);
  });
});

describe('the reminder of the week’s runs', () => {
  interface Circumstances {
    /** A day, such as "2024-05-01". */
    reminded?: string;
    isPreparing?: boolean;
  }

  it.each<[string, string, number, Circumstances, number | false]>([
    ['comes when only just enough days are left', 'r.r.r..', 4, {}, 4],
    ['leads to the missed run on a day of rest', 'r.rr-..', 4, {}, 0],
    ['waits while more days are left', 'r.r.r..', 3, {}, false],
    ['doesn’t come when too few days are left', 'r.r.r..', 5, {}, false],
    ['counts the assessment run', '..r...a', 5, {}, 5],
    ['stays away once a run is done', 'R.r.r..', 5, {}, false],
    ['waits until a run was missed', '.....rr', 5, {}, false],
    ['doesn’t come on the first of seven days of running', 'rrrrrrr', 0, {}, false],
    ['comes once a day', 'r.r.r..', 4, { reminded: '2024-05-01' }, false],
    ['comes again on another day', 'r.r.r..', 4, { reminded: '2024-04-30' }, 4],
    ['stays away while the next plan is being prepared', 'r.r.r..', 4, { isPreparing: true }, false],
  ])('%s', (_what, week, day, circumstances, opened) => {
    const { reminded, isPreparing = false } = circumstances;
    storePlan([createWeek(week, 'free_run')]);
    store.dispatch(actions.workoutsPlan.setPreparingPlan(isPreparing));
    store.dispatch(actions.workoutsPlan.setCurrentDay({ week: 0, day, dateTag: '2024-05-01' }));
    if (reminded) store.dispatch(actions.workoutsPlan.setSkippedWorkoutReminderDate(reminded));
    const reminder = select(selectors.workoutsPlan.getShouldShowWorkoutReminderPrompt);
    expect(reminder.showWorkoutReminderModal).toBe(opened !== false);
    const days = select(selectors.workoutsPlan.getWorkouts)![0]!;
    if (opened !== false) expect(reminder.nextWorkout).toBe(days[opened]);
  });
});

it.each([
  ['comes on the last day', 1, 6, 'r.r...a', true],
  ['doesn’t come the day before', 1, 5, 'r.r...a', false],
  ['doesn’t come in the first week', 0, 6, 'r.r...a', false],
  ['doesn’t come when that run is done', 1, 6, 'r.r...A', false],
  ['doesn’t come when there is no such run', 1, 6, 'r.r....', false],
])('the reminder of the assessment run %s', (_when, week, day, days, expected) => {
  storePlan([createWeek(days), createWeek(days)]);
  store.dispatch(actions.workoutsPlan.setCurrentDay({ week, day, dateTag: '2024-05-01' }));
  const reminder = select(selectors.workoutsPlan.getShouldShowAssessmentReminderPrompt);
  expect(reminder.showAssessmentReminderModal).toBe(expected);
});

describe('the selected week', () => {
  const { setCurrentDay, setFuturePlan, setRescheduledWeeks, setSelectedWeek } = actions.workoutsPlan;
  const getSelected = () => [
    select(selectors.workoutsPlan.getSelectedWeek),
    select(selectors.workoutsPlan.getRescheduledDaysByWeek),
  ];

  it('is this week until the runner picks another one, and always a week of the two plans', () => {
    store.dispatch(actions.user.updateUserProfileData({ workout_days: [2, 4] }));
    store.dispatch(setCurrentDay({ week: 1, day: 0 }));
    storePlan();
    store.dispatch(setFuturePlan({ futurePlan: plan, futurePlanId: 8 }));
    store.dispatch(setRescheduledWeeks([1, 1, 3, 5].map((day, week) => ({ planId: week, days: [day] }))));
    expect(getSelected()).toEqual([1, [1]]);
    store.dispatch(setSelectedWeek(3));
    expect(getSelected()).toEqual([3, [5]]);
    store.dispatch(setSelectedWeek(4));
    expect(getSelected()).toEqual([1, [1]]);

    store.dispatch(setFuturePlan({}));
    expect(getSelected()).toEqual([1, [1]]);
    expect(select(selectors.workoutsPlan.getRescheduledWeeks)).toHaveLength(2);
    store.dispatch(setCurrentDay({ week: 2, day: 0 }));
    store.dispatch(setRescheduledWeeks([]));
    store.dispatch(setFuturePlan({}));
    expect(getSelected()).toEqual([1, [2, 4]]);
  });
});

it('changes one day of the plan, and no other', () => {
  storePlan();
  const before = select(selectors.workoutsPlan.getWorkouts)!;
  store.dispatch(actions.workoutsPlan.updateWorkout(2, 7, { status: 'completed' }));
  expect(select(selectors.workoutsPlan.getWorkouts)).toBe(before);
  store.dispatch(actions.workoutsPlan.updateWorkout(2, 1, { status: 'completed' }));
  expect(select(selectors.workoutsPlan.getWorkoutFromDayWeek(2, 1))).toEqual({
    ...plan[1]![2],
    status: 'completed',
  });
  expect(select(selectors.workoutsPlan.getWorkouts)![0]).toBe(before[0]);
});
