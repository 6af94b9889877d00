import type { Length, Level } from './levels';
import type { Effort } from './workouts';

/** Part of a usual week that an easier one asks for, and that a health problem leaves. */
const EASIER = 0.75;
const WITH_CARE = 0.85;
/** Minutes that the voice can announce. */
const announced = [10, 12, 15, 18, 20, 25, 30, 35, 40, 45, 50] as const;

interface Week {
  level: Level;
  /** Of each workout of the week. */
  efforts: readonly Effort[];
  isEasier: boolean;
  needsCare: boolean;
}

/**
 * How long the main part of each kind of workout is. More days make a longer week of shorter workouts; what the
 * long one takes of it, the easy ones give.
 */
export function measureWeek({ level, efforts, isEasier, needsCare }: Week): Record<Effort, Length> {
  const count = (effort: Effort) => efforts.filter((one) => one === effort).length;
  const usual = level.week * (isEasier ? EASIER : 1) * (needsCare ? WITH_CARE : 1);
  const total = (usual * (efforts.length + 2)) / 5;

  const { goal } = level;
  const long = isEasier ? shorten(level.long) : level.long;
  // A fifth of a week with three workouts, in steps of five minutes. More days add easy minutes, not hard ones.
  const hard = Math.min(30, Math.max(10, 5 * Math.floor(usual / 25)));
  const taken = count('long') * long.minutes + count('assessment') * goal.minutes + count('hard') * hard;
  const left = (total - taken) / Math.max(1, count('easy') + count('recovery'));
  const easy = findAnnounced(Math.min(left, 0.8 * long.minutes));
  return {
    long,
    assessment: goal,
    hard: { minutes: hard },
    easy: { minutes: easy },
    recovery: { minutes: Math.min(easy, 30) },
  };
}

function shorten({ minutes, kilometres }: Length): Length {
  if (!kilometres) return { minutes: findAnnounced(minutes * EASIER) };
  const fewer = Math.floor(kilometres * EASIER);
  return { kilometres: fewer, minutes: Math.round((minutes * fewer) / kilometres) };
}

function findAnnounced(minutes: number) {
  return announced.reduce((best, one) => (Math.abs(one - minutes) < Math.abs(best - minutes) ? one : best));
}
