import { MedalType, StreakActions, StreakStatus, TrophyTypes } from '@/constants/streaks';
import type { AchievementItem } from '@/records/streaks';
import { addDaysToTarvoDate } from '@/utils/dates';
import type { BackendContext } from '../frame/context';
import { countDays, startOfWeek } from '../frame/days';
import { localDay } from '../frame/localDay';
import { nextId } from '../frame/nextId';
import type { Client } from '../session/clients';

/**
 * Planned runs in a row. Each run is stored as a streak of one, and `findStreaks` joins them. In older data files, a
 * whole streak is stored as one.
 */
interface Streak {
  id: number;
  count: number;
  /** The day of the latest one. */
  last_day: string;
}

interface Goal {
  streak_goal: number;
  is_reached: boolean;
  /** The day on which it was chosen. */
  day?: string;
}

/** What a developer has chosen that the next run does to the streak. */
interface Turn {
  action: StreakActions;
  /** The run to which this was applied. If the app posts that run again, it gets the same answer. */
  run_id?: number;
}

/** A run that makes a streak longer, or earns an award. */
export interface CountedRun {
  id: number;
  completion_date: string;
}

/** Reaching a goal of up to this many runs earns the smaller trophy. */
const highestLowerGoal = 18;

export function streaksOf(context: Pick<BackendContext, 'store' | 'now'>) {
  const streaks = context.store.table<Streak>('streaks');
  const goals = context.store.table<Goal>('streakGoals');
  const turns = context.store.table<Turn>('streakTurns');
  const awards = context.store.table<AchievementItem & { workout_id: number }>('achievements');

  /** A streak survives missed days, but not a whole week without a planned run. */
  const goesOn = (client: Client, last_day: string, day: string) =>
    countDays(startOfWeek(last_day, client.week_start_day), startOfWeek(day, client.week_start_day)) <= 7;
  const isLost = (client: Client, last_day: string) =>
    !goesOn(client, last_day, localDay(context.now(), client.timezone));

  /**
   * The latest one comes first. They are counted by day, because a run that had to wait on the phone can arrive after
   * later ones, and then join two streaks.
   */
  function findStreaks(client: Client) {
    const found: Streak[] = [];
    for (const run of streaks.all(client.code).sort((a, b) => a.last_day.localeCompare(b.last_day))) {
      const [last] = found;
      if (last && goesOn(client, last.last_day, run.last_day)) {
        found[0] = { ...run, count: last.count + run.count };
      } else found.unshift(run);
    }
    return found;
  }

  function latest(client: Client) {
    const [streak] = findStreaks(client);
    const status = StreakStatus[streak && isLost(client, streak.last_day) ? 'LOST' : 'ACTIVE'];
    return { id: streak?.id, count: streak?.count ?? 0, status };
  }

  /** A goal goes when its streak is lost and the next one begins: for that one, it could stay out of reach for months. */
  function findGoal(client: Client) {
    const goal = goals.get(client.code);
    const [, lost] = findStreaks(client);
    return goal?.day && lost && goesOn(client, lost.last_day, goal.day) ? undefined : goal;
  }

  /** Ends the streak by dating everything back by three weeks. Somebody without a streak gets one, and loses that. */
  function lose(client: Client) {
    const completion_date = context.now().toISOString();
    if (!latest(client).count) addRun(client, { id: nextId(context), completion_date });
    for (const [key, run] of streaks.entries(client.code)) {
      streaks.set(key, { ...run, last_day: addDaysToTarvoDate(run.last_day, -21) });
    }
    const goal = goals.get(client.code);
    if (goal?.day) goals.set(client.code, { ...goal, day: addDaysToTarvoDate(goal.day, -21) });
  }

  /** Gives an award, unless the client has one with this `name` already. */
  function award(client: Client, name: string, run: CountedRun, item: Omit<AchievementItem, 'date'>) {
    const key = `${client.code}/${name}`;
    if (!awards.get(key)) awards.set(key, { ...item, date: run.completion_date, workout_id: run.id });
  }

  function addRun(client: Client, run: CountedRun) {
    const day = localDay(new Date(run.completion_date), client.timezone);
    const [old] = findStreaks(client);
    // The app tells of each loss once, and knows it by the streak's id. A streak that a late run brings back can be lost
    // again, so it gets another id.
    const isBack = old && isLost(client, old.last_day) && !isLost(client, day);
    const id = old && !isBack && goesOn(client, old.last_day, day) ? old.id : nextId(context);
    streaks.set(`${client.code}/${run.id}`, { id, count: 1, last_day: day });

    const chosen = goals.get(client.code);
    // Older data files don't say when a goal was chosen, but it was for the streak of that time.
    if (old && chosen && !chosen.day) goals.set(client.code, { ...chosen, day: old.last_day });
    const goal = findGoal(client);
    if (!goal || goal.is_reached || latest(client).count < goal.streak_goal) return;
    goals.set(client.code, { ...goal, is_reached: true });
    const isHigher = goal.streak_goal > highestLowerGoal;
    award(client, `streak/${run.id}`, run, {
      key: isHigher ? TrophyTypes.STREAK_HIGHER : TrophyTypes.STREAK_LOWER,
      achievement_type: MedalType.STREAK,
      metadata: { streak_goal: goal.streak_goal },
    });
  }

  return {
    award,

    /** The client's awards, or only those that one run has earned. The newest one comes first. */
    findAwards: (client: Client, run?: CountedRun): AchievementItem[] =>
      awards
        .all(client.code)
        .filter(({ workout_id }) => !run || workout_id === run.id)
        .sort((a, b) => b.date.localeCompare(a.date))
        .map(({ workout_id, ...item }) => item),

    /** True as soon as a first run was saved, or done on the spot in front of the camera. */
    hasFirstRun: (client: Client) => awards.get(`${client.code}/${TrophyTypes.FIRST_RUN}`) !== undefined,

    latest,

    setTurn: (client: Client, action: StreakActions) => turns.set(client.code, { action }),

    findTurn: (client: Client, run: CountedRun & { has_counted: boolean }) => {
      const turn = turns.get(client.code);
      if (!turn || (turn.run_id ?? run.id) !== run.id) return undefined;
      if (!turn.run_id) {
        if (turn.action === StreakActions.LOST) lose(client);
        if (turn.action === StreakActions.INCREASED && !run.has_counted) addRun(client, run);
      }
      turns.set(client.code, { ...turn, run_id: run.id });
      return turn.action;
    },

    getGoal: (client: Client) => findGoal(client)?.streak_goal ?? 0,
    setGoal: (client: Client, streak_goal: number) =>
      goals.set(client.code, {
        streak_goal,
        is_reached: false,
        day: localDay(context.now(), client.timezone),
      }),

    addRun,
  };
}
