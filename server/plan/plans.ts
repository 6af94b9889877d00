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
  /**
   * The last assessment was long enough to prepare for the one in this plan, even if the runs between them are short.
   */
  is_prepared?: boolean;
  /** If it begins after a break, how many weeks of that have cost a part of the level. */
  weeks_lost?: number;
  /** In the order of the calendar. */
  days: PlannedDay[];
}

/** The whole weeks without a run that cost nothing, and what each further one leaves of the level. */
const holidayWeeks = 2;
const leftAfterWeek = 0.9;

/** The days of different plans have different ids, so a run that is saved late still finds its day. */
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
    endBreak,
    begun,
  };

  /**
   * Today's plan. When a plan is over, the next one takes its place by itself. During a break, each further week that
   * costs a part of the level also ends the plan.
   */
  function current(client: Client) {
    const plan = begun(client).at(-1);
    const today = todayOf(client);
    const holds = plan && countLostWeeks(client, today) <= (plan.weeks_lost ?? 0);
    return holds && isInForce(client, plan, today) ? plan : start(client);
  }

  /** The two weeks after the current plan. */
  function next(client: Client) {
    const starts_on = addDaysToTarvoDate(current(client).starts_on, PLAN_DAYS);
    return (
      table.all(client.code).findLast((plan) => plan.starts_on === starts_on) ?? create(client, starts_on)
    );
  }

  /**
   * Makes the plan after an assessment anew, according to the result. That plan may have begun before the result came.
   */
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
    // The first week after a break stays easy, even if its plan is made anew after a run.
    const weeks_lost = countLostWeeks(client, todayOf(client)) || (shift < 7 ? old?.weeks_lost : 0);
    return create(client, starts_on, kept, weeks_lost);
  }

  function create(client: Client, starts_on: string, kept: (PlannedDay | undefined)[] = [], weeks_lost = 0) {
    const { training_group: group, running_level, workout_days } = profileOf(client);
    const level = levelAfter(running_level, countLostWeeks(client, todayOf(client)));
    const begins_easily = weeks_lost > 0 || isEasierWeekDue(client, starts_on);
    const is_prepared = isPrepared(client, starts_on, findLevel(group, level));
    const plan = { id: nextId(context), group, level, starts_on, begins_easily, is_prepared, weeks_lost };
    return save(client, { ...plan, days: arrange(client, plan, workout_days, kept) });
  }

  /**
   * Every fourth week is easier: the first one of every second plan. So are the very first week, and the first one
   * after a break.
   */
  function isEasierWeekDue(client: Client, starts_on: string) {
    const before = table.all(client.code).findLast((plan) => plan.starts_on <= starts_on);
    const wasEasier = before?.begins_easily === true;
    if (!before || countDays(before.starts_on, starts_on) > PLAN_DAYS) return true;
    // If a plan is made anew within its first week, that week stays as hard as it was.
    return countDays(before.starts_on, starts_on) < 7 ? wasEasier : !wasEasier;
  }

  /** Whether an assessment of the two weeks before was long enough to prepare for the one of this level. */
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
    { group, level, starts_on, weeks_lost }: Omit<Plan, 'days'>,
    weekdays: number[],
    kept: (PlannedDay | undefined)[],
  ) {
    const start = parseTarvoDate(starts_on);
    return arrangeDays({
      level: findLevel(group, level),
      limits: findLimits(client),
      kept,
      trainsOn: (day) => weekdays.includes(getDayFromDate(start, day) + 1),
      // No plan has begun a week or more before this one. There may be one for the same week, from before the app told
      // on which day the person's weeks begin.
      isNewcomer:
        table.all(client.code).every((plan) => countDays(plan.starts_on, starts_on) < 7) ||
        Boolean(weeks_lost),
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

  /**
   * With the first run after a break, or another goal, the level that is left becomes the person's own. If the app hasn't
   * asked for a plan since the break, that is made first.
   */
  function endBreak(client: Client, moment: string) {
    const lost = countLostWeeks(client, localDay(new Date(moment), client.timezone));
    if (!client.profile || !lost) return;
    const { level } = current(client);
    // The run may have waited on the phone for a week that has cost this plan more.
    const running_level = Math.max(level, levelAfter(client.profile.running_level, lost));
    clientsOf(context).update(client.code, { level_chosen_at: moment });
    const changed = clientsOf(context).updateProfile(client.code, { running_level });
    if (running_level > level) start(changed);
  }

  /** How many weeks of a break have cost a part of the level by this day. A level chosen by hand ends the break, too. */
  function countLostWeeks(client: Client, day: string) {
    const runs = context.store.table<{ completion_date: string }>('workouts').all(client.code);
    const moments = runs.map((run) => run.completion_date).concat(client.level_chosen_at ?? []);
    if (!moments.length) return 0;
    const last = localDay(new Date(Math.max(...moments.map(Date.parse))), client.timezone);
    const daysOff = countDays(last, startOfWeek(day, client.week_start_day)) - 1;
    return Math.max(0, Math.floor(daysOff / 7) - holidayWeeks);
  }

  function save(client: Client, plan: Plan) {
    table.set(`${client.code}/${plan.id}`, plan);
    return plan;
  }

  /**
   * Deletes the next plan, which is made anew when somebody asks for it. If some of its workouts are done, it stays: it
   * has begun in another time zone.
   */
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

const levelAfter = (level: number, weeksLost: number) => Math.round(level * leftAfterWeek ** weeksLost);

function isAssessed({ days }: Plan) {
  return days.some((day) => day.workout === 'sp_assesment' && isWorkoutDone(day));
}

function isInForce(client: Client, plan: Plan, today: string) {
  return (
    plan.group === client.profile?.training_group &&
    // If not, the plan is from before the app told on which day the person's weeks begin.
    plan.starts_on === startOfWeek(plan.starts_on, client.week_start_day) &&
    countDays(plan.starts_on, today) < PLAN_DAYS
  );
}

function profileOf({ profile }: Client) {
  if (!profile) throw new Refusal(404, 'There is no plan before the questionnaire has been answered');
  return profile;
}
