import type { Length, Level } from './levels';
import type { Effort } from './workouts';

/** How much of a usual week an easier one has, and how much of a long run is left for people with a health problem. */
const easierPart = 0.75;
const carefulPart = 0.8;
/**
 * People must have run this much of a distance before they are asked for all of it. So no run is longer than the ones
 * before by more than a quarter.
 */
const preparingPart = 0.8;

/** What the voice can announce. */
const minutesToSay = [10, 12, 15, 18, 20, 25, 30, 35, 40, 45, 50];
const kilometresToSay = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 14, 15, 16, 18, 21];

interface Week {
  level: Level;
  /** Of each workout of the week. */
  efforts: readonly Effort[];
  isEasier: boolean;
  needsCare: boolean;
  /** Whether the last assessment was long enough to prepare for the next one. If not, the long run has to do that. */
  isPrepared: boolean;
}

/**
 * How long the main part of each kind of workout is. With more training days, the week gets longer and the workouts get
 * shorter. The more time the long workout takes, the less is left for the easy ones. A health problem only shortens the
 * long workout, and not in an easier week, in which it is short anyway.
 */
export function measureWeek({
  level,
  efforts,
  isEasier,
  needsCare,
  isPrepared,
}: Week): Record<Effort, Length> {
  const count = (effort: Effort) => efforts.filter((one) => one === effort).length;
  const part = isEasier ? easierPart : 1;
  const usual = level.week * part;
  const total = (usual * (efforts.length + 2)) / 5;

  const { goal } = level;
  const findLong = (share: number) => shorten(level.long, share, isPrepared ? undefined : goal);
  const long = findLong(part);
  // A fifth of a week with three workouts, in steps of five minutes. More days add easy minutes, not hard ones.
  const hard = Math.min(30, Math.max(10, 5 * Math.floor(usual / 25)));
  const taken = count('long') * long.minutes + count('assessment') * goal.minutes + count('hard') * hard;
  const left = (total - taken) / Math.max(1, count('easy') + count('recovery'));
  const longest = count('assessment') ? goal : long;
  // No run is to be most of the week.
  const easy = findClosest(minutesToSay, Math.max(longest.minutes / 2, Math.min(left, 0.75 * long.minutes)));
  return {
    long: needsCare && !isEasier ? findLong(carefulPart) : long,
    assessment: goal,
    hard: { minutes: hard },
    easy: { minutes: easy },
    recovery: { minutes: Math.min(easy, 30) },
  };
}

/** Whether somebody who has passed the assessment of one level can run that of another. */
export function preparesFor(before: Level, next: Level) {
  return before.way === next.way && amountOf(before.goal) >= preparingPart * amountOf(next.goal);
}

const amountOf = ({ minutes, kilometres = minutes }: Length) => kilometres;

/** This part of the given length, but at least enough to prepare for `next`. */
function shorten({ minutes, kilometres }: Length, part: number, next?: Length): Length {
  const least = next ? preparingPart * amountOf(next) : 0;
  if (!kilometres) return { minutes: findClosest(minutesToSay, Math.max(part * minutes, least)) };
  const enough = kilometresToSay.filter((one) => one >= least);
  const fewer = findClosest(enough, part * kilometres);
  return { kilometres: fewer, minutes: Math.round((minutes * fewer) / kilometres) };
}

function findClosest(choice: readonly number[], wanted: number) {
  return choice.reduce((best, one) => (Math.abs(one - wanted) < Math.abs(best - wanted) ? one : best));
}
