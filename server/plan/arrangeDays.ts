import type { WorkoutStatus } from '@/constants/workout';
import { type Effort, findWorkout, type WorkoutKey, workoutsFor } from './workouts';

export const PLAN_DAYS = 14;

/** A day without a workout is for resting, with exercises for those who want some. */
export interface PlannedDay {
  workout?: WorkoutKey;
  status: WorkoutStatus;
}

export interface Arrangement {
  level: number;
  /** Whether the runner trains on this day of the plan, the first one being 0. */
  trainsOn: (day: number) => boolean;
  /** Days that stay as they are. */
  kept?: readonly (PlannedDay | undefined)[];
  /** The first week of a new runner is easy. */
  isNewcomer: boolean;
}

/** From here on, the runner gathers strength for the assessment. */
const LAST_HARD_DAY = 9;
/** In a week, the long workout among them. Who trains on few days has fewer. */
const MOST_HARD_DAYS = 3;

/** Two weeks that lead to an assessment on the last day of training. Two hard days never follow each other. */
export function arrangeDays({ level, trainsOn, kept = [], isNewcomer }: Arrangement): PlannedDay[] {
  const efforts = Array.from({ length: PLAN_DAYS }, (_, day): Effort | undefined => {
    const workout = kept[day]?.workout;
    if (workout) return findWorkout(workout).effort;
    return !kept[day] && trainsOn(day) ? 'easy' : undefined;
  });
  const isHard = (day: number) => !['easy', 'recovery', undefined].includes(efforts[day]);
  // The plan before this one may have ended with a hard day.
  const firstHardDay = isNewcomer ? 7 : 1;

  harden(lastDayOf(1), 'assessment');
  harden(lastDayOf(0), 'long');
  for (let day = 0; day <= LAST_HARD_DAY; day += 1) {
    const week = daysOfWeek(day);
    const limit = Math.min(MOST_HARD_DAYS, Math.ceil(week.filter((one) => efforts[one]).length / 2));
    if (week.filter(isHard).length < limit) harden(day, 'hard');
  }
  return efforts.map((effort, day) => {
    return kept[day] ?? { workout: effort && chooseWorkout(effort, day), status: 'pending' };
  });

  function harden(day: number, effort: Effort) {
    const isFree = !kept[day] && efforts[day] === 'easy' && day >= firstHardDay;
    if (isFree && !isHard(day - 1) && !isHard(day + 1)) efforts[day] = effort;
  }

  function lastDayOf(week: number) {
    return daysOfWeek(week * 7).findLast((day) => efforts[day]) ?? -1;
  }

  function chooseWorkout(effort: Effort, day: number) {
    const needsRecovery = effort === 'easy' && (isHard(day - 1) || day > LAST_HARD_DAY);
    const recovery = needsRecovery ? workoutsFor(level, 'recovery') : [];
    const choice = recovery.length ? recovery : workoutsFor(level, effort);
    return choice[(level + day) % choice.length];
  }
}

function daysOfWeek(day: number) {
  const first = day - (day % 7);
  return [0, 1, 2, 3, 4, 5, 6].map((place) => first + place);
}
