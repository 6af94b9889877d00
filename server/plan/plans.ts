import type { TrainingPlanGroup } from '@/constants/user';
import type { WorkoutStatus } from '@/constants/workout';
import { addDaysToTarvoDate, getDayFromDate, parseTarvoDate } from '@/utils/dates';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';
import type { BackendContext } from '../frame/context';
import { countDays, startOfWeek } from '../frame/days';
import { localDay } from '../frame/localDay';
import { nextId } from '../frame/nextId';
import { Refusal } from '../frame/Refusal';
import { type Client, clientsOf } from '../session/clients';
import { arrangeDays, PLAN_DAYS, type PlannedDay } from './arrangeDays';
import { findLimits } from './findLimits';
import { findLevel, type Level } from './levels';
import { preparesFor } from './measureWeek';

/** Two weeks of training. What a day holds follows from its workout, the level and the group. */
export interface Plan {
  id: number;
  group: TrainingPlanGroup;
  level: number;
  /** The day on which the person's week begins. */
  starts_on: string;
  /** Its first week asks for less than usual. */
  begins_easily?: boolean;
  /** The last assessment was long enough for this plan's to follow, however short the runs between them are. */
  is_prepared?: boolean;
  /** In the order of the calendar. */
  days: PlannedDay[];
}

/** No other plan has the same, so that a run that is saved late still finds its day. */
export const dayIdOf = (plan: Plan, day: number) => plan.id * 100 + day;

export function plansOf(context: Pick<BackendContext, 'store' | 'now'>) {
  const table = context.store.table<Plan>('plans');

  return {
    current,
    next,
    followAssessment,
    forgetMissed,
    start,
    reschedule,
    changeTrainingDays,
    findDay,
    findToday,
    findWeek,
    setStatus,
    begun,
  };

  /** The plan of today. It follows the one before by itself. */
  function current(client: Client) {
    const plan = begun(client).at(-1);
    return plan && isInForce(client, plan, todayOf(client)) ? plan : start(client);
  }

  /** The two weeks after the current plan. */
  function next(client: Client) {
    const starts_on = addDaysToTarvoDate(current(client).starts_on, PLAN_DAYS);
    return (
      table.all(client.code).findLast((plan) => plan.starts_on === starts_on) ?? create(client, starts_on)
    );
  }

  /** The plan after an assessment is made of its result. It can have begun before anybody heard of that. */
  function followAssessment(client: Client) {
    const assessed = begun(client).findLast(isAssessed);
    const { id, level } = current(client);
    if (assessed && assessed.id !== id && level !== profileOf(client).running_level) start(client);
    else dropNext(client);
  }

  /** The training begins with the first run: a plan with workouts that were due before it is made anew. */
  function forgetMissed(client: Client) {
    for (const { id, starts_on, days } of begun(client)) {
      const past = days.slice(0, countDays(starts_on, todayOf(client)));
      if (past.some(({ workout }) => workout) && !days.some(isWorkoutDone)) {
        table.delete(`${client.code}/${id}`);
      }
    }
  }

  /** A new plan from this week on, made of what the profile says now. What was done this week stays done. */
  function start(client: Client) {
    const starts_on = startOfWeek(todayOf(client), client.week_start_day);
    const today = countDays(starts_on, todayOf(client));
    const old = begun(client).at(-1);
    const shift = old ? countDays(old.starts_on, starts_on) : 0;
    const kept = Array.from({ length: today + 1 }, (_, day): PlannedDay | undefined => {
      const before = old?.days[day + shift];
      if (isWorkoutDone(before)) return before;
      // Nobody starts with workouts missed.
      return day < today ? { status: 'pending' } : undefined;
    });
    dropNext(client);
    clientsOf(context).updateProfile(client.code, { workouts_generated: true });
    return create(client, starts_on, kept);
  }

  function create(client: Client, starts_on: string, kept: (PlannedDay | undefined)[] = []) {
    const { training_group: group, running_level: level, workout_days } = profileOf(client);
    const begins_easily = isEasierWeekDue(client, starts_on);
    const is_prepared = isPrepared(client, starts_on, findLevel(group, level));
    const plan = { id: nextId(context), group, level, starts_on, begins_easily, is_prepared };
    return save(client, { ...plan, days: arrange(client, plan, workout_days, kept) });
  }

  /** One week in four is: the first of every second plan. So is the first one of all, and one after a break. */
  function isEasierWeekDue(client: Client, starts_on: string) {
    const before = table.all(client.code).findLast((plan) => plan.starts_on <= starts_on);
    const wasEasier = before?.begins_easily === true;
    if (!before || countDays(before.starts_on, starts_on) > PLAN_DAYS) return true;
    // Made anew within its first week, it stays what it was.
    return countDays(before.starts_on, starts_on) < 7 ? wasEasier : !wasEasier;
  }

  /** By an assessment of the two weeks before. */
  function isPrepared(client: Client, starts_on: string, level: Level) {
    return table
      .all(client.code)
      .filter((plan) => countDays(plan.starts_on, starts_on) <= PLAN_DAYS && isAssessed(plan))
      .some((plan) => preparesFor(findLevel(plan.group, plan.level), level));
  }

  /** Moves the workouts of one week, from 0, to other weekdays. Those that are done stay where they are. */
  function reschedule(client: Client, planId: number, week: number, weekdays: number[]) {
    const plan = [current(client), next(client)].find(({ id }) => id === planId);
    if (!plan) throw new Refusal(404, 'This plan is over');
    return rearrange(client, plan, weekdays, (day) => Math.floor(day / 7) !== week);
  }

  /** From today on. */
  function changeTrainingDays(client: Client, weekdays: number[]) {
    const plan = current(client);
    const today = countDays(plan.starts_on, todayOf(client));
    dropNext(client);
    return rearrange(client, plan, weekdays, (day) => day < today);
  }

  function rearrange(client: Client, plan: Plan, weekdays: number[], isKept: (day: number) => boolean) {
    const kept = plan.days.map((one, day) => (isKept(day) || isWorkoutDone(one) ? one : undefined));
    return save(client, { ...plan, days: arrange(client, plan, weekdays, kept) });
  }

  function arrange(
    client: Client,
    { group, level, starts_on }: Pick<Plan, 'group' | 'level' | 'starts_on'>,
    weekdays: number[],
    kept: (PlannedDay | undefined)[],
  ) {
    const start = parseTarvoDate(starts_on);
    return arrangeDays({
      level: findLevel(group, level),
      limits: findLimits(client),
      kept,
      trainsOn: (day) => weekdays.includes(getDayFromDate(start, day) + 1),
      // The same week can have begun on another day, before the app told the person's first one.
      isNewcomer: table.all(client.code).every((plan) => countDays(plan.starts_on, starts_on) < 7),
    });
  }

  /** Of any plan that the client has had. */
  function findDay(client: Client, dayId: number) {
    const plan = table.get(`${client.code}/${Math.floor(dayId / 100)}`);
    const day = dayId % 100;
    const planned = plan?.days[day];
    if (!plan || !planned) throw new Refusal(404, 'There is no such day in any plan');
    return { plan, day, planned };
  }

  /** The id of today. */
  function findToday(client: Client) {
    const plan = current(client);
    return dayIdOf(plan, countDays(plan.starts_on, todayOf(client)));
  }

  /** The plan's week of seven days that holds this day. */
  function findWeek(client: Client, dayId: number) {
    const { plan, day } = findDay(client, dayId);
    const first = day - (day % 7);
    const workouts = plan.days.slice(first, first + 7).filter(({ workout }) => workout);
    return {
      starts_on: addDaysToTarvoDate(plan.starts_on, first),
      /** As many workouts as the person trains a week, and all of them done. */
      isPerfect: workouts.length >= profileOf(client).workouts_per_week && workouts.every(isWorkoutDone),
    };
  }

  function setStatus(client: Client, dayId: number, status: WorkoutStatus) {
    const { plan, day } = findDay(client, dayId);
    save(client, {
      ...plan,
      days: plan.days.map((one, index) => (index === day ? { ...one, status } : one)),
    });
  }

  function save(client: Client, plan: Plan) {
    table.set(`${client.code}/${plan.id}`, plan);
    return plan;
  }

  /** The next plan is made anew when it is asked for. One with workouts done has begun in another time zone. */
  function dropNext(client: Client) {
    for (const [key, { starts_on, days }] of table.entries(client.code)) {
      if (starts_on > todayOf(client) && !days.some(isWorkoutDone)) table.delete(key);
    }
  }

  /** All that have begun; the last of them is today's. */
  function begun(client: Client) {
    const today = todayOf(client);
    return table.all(client.code).filter(({ starts_on }) => starts_on <= today);
  }

  function todayOf(client: Client) {
    return localDay(context.now(), client.timezone);
  }
}

function isAssessed({ days }: Plan) {
  return days.some((day) => day.workout === 'sp_assesment' && isWorkoutDone(day));
}

function isInForce(client: Client, plan: Plan, today: string) {
  return (
    plan.group === client.profile?.training_group &&
    // The app tells the first day of the week some time after the sign-in.
    plan.starts_on === startOfWeek(plan.starts_on, client.week_start_day) &&
    countDays(plan.starts_on, today) < PLAN_DAYS
  );
}

function profileOf({ profile }: Client) {
  if (!profile) throw new Refusal(404, 'There is no plan before the questionnaire has been answered');
  return profile;
}
