import { subWeeks } from 'date-fns';
import { MedalType, StreakActions, StreakStatus, TrophyTypes } from '@/constants/streaks';
import type { AchievementItem } from '@/records/streaks';
import type { BackendContext } from '../frame/context';
import { countDays, startOfWeek } from '../frame/days';
import { localDay } from '../frame/localDay';
import { nextId } from '../frame/nextId';
import type { Client } from '../session/clients';

/** Planned runs in a row. */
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
const LONGEST_LOWER_STREAK = 18;

export function streaksOf(context: Pick<BackendContext, 'store' | 'now'>) {
  const streaks = context.store.table<Streak>('streaks');
  const goals = context.store.table<Goal>('streakGoals');
  const turns = context.store.table<Turn>('streakTurns');
  const awards = context.store.table<AchievementItem & { workout_id: number }>('achievements');
  const latestOf = (client: Client) => streaks.all(client.code).at(-1);

  /** A streak survives missed days, but not a whole week without a planned run. */
  const goesOn = (client: Client, { last_day }: Streak, day: string) =>
    countDays(startOfWeek(last_day, client.week_start_day), startOfWeek(day, client.week_start_day)) <= 7;

  /**
   * Ends the streak by dating its last run back by three weeks. Somebody without a streak gets one of a single run, and
   * loses that.
   */
  function lose(client: Client) {
    const streak = latestOf(client) ?? { id: nextId(context), count: 1 };
    const last_day = localDay(subWeeks(context.now(), 3), client.timezone);
    streaks.set(`${client.code}/${streak.id}`, { ...streak, last_day });
    const goal = goals.get(client.code);
    if (goal) goals.set(client.code, { ...goal, day: last_day });
  }

  /** Gives an award, unless the client has one with this `name` already. */
  function award(client: Client, name: string, run: CountedRun, item: Omit<AchievementItem, 'date'>) {
    const key = `${client.code}/${name}`;
    if (!awards.get(key)) awards.set(key, { ...item, date: run.completion_date, workout_id: run.id });
  }

  function addRun(client: Client, run: CountedRun) {
    const day = localDay(new Date(run.completion_date), client.timezone);
    const old = latestOf(client);
    const streak =
      old && goesOn(client, old, day)
        ? { ...old, count: old.count + 1, last_day: countDays(old.last_day, day) > 0 ? day : old.last_day }
        : { id: nextId(context), count: 1, last_day: day };
    streaks.set(`${client.code}/${streak.id}`, streak);

    const goal = goals.get(client.code);
    if (old && old.id !== streak.id && goal && (!goal.day || goesOn(client, old, goal.day))) {
      // It was chosen for the lost streak. For the new one, it could stay out of reach for months.
      goals.delete(client.code);
      return;
    }
    if (!goal?.streak_goal || goal.is_reached || streak.count < goal.streak_goal) return;
    goals.set(client.code, { ...goal, is_reached: true });
    const isHigher = goal.streak_goal > LONGEST_LOWER_STREAK;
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

    latest: (client: Client) => {
      const streak = latestOf(client);
      const isLost = streak && !goesOn(client, streak, localDay(context.now(), client.timezone));
      return { id: streak?.id, count: streak?.count ?? 0, status: StreakStatus[isLost ? 'LOST' : 'ACTIVE'] };
    },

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

    getGoal: (client: Client) => goals.get(client.code)?.streak_goal ?? 0,
    setGoal: (client: Client, streak_goal: number) =>
      goals.set(client.code, {
        streak_goal,
        is_reached: false,
        day: localDay(context.now(), client.timezone),
      }),

    addRun,
  };
}
