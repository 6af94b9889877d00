import type { WorkoutStatus } from '@/constants/workout';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';
import type { Limits } from './findLimits';
import type { Level } from './levels';
import { type Effort, findWorkout, type WorkoutKey } from './workouts';

export const PLAN_DAYS = 14;

/** A day without a workout is for resting, with exercises for those who want some. */
export interface PlannedDay {
  workout?: WorkoutKey;
  /** An easy workout stands in for a hard one that the person's health forbids, and is as long. */
  stands_in_for?: 'hard';
  status: WorkoutStatus;
}

export interface Arrangement {
  level: Level;
  limits: Pick<Limits, 'isPossible' | 'isHealthy'>;
  /** Whether the runner trains on this day of the plan, the first one being 0. */
  trainsOn: (day: number) => boolean;
  /** Days that stay as they are. */
  kept?: readonly (PlannedDay | undefined)[];
  /** The first seven days of a new runner are easy. */
  isNewcomer: boolean;
}

/** The most hard days in a week, the long workout among them. People who train on few days have fewer. */
const mostHardDays = 3;
/** Days without a hard workout before an assessment, so that the runner is rested, and as many after it. */
const easyDayCount = 2;

/** Two weeks that lead to an assessment on the last day of training. Two hard days never follow each other. */
export function arrangeDays({ level, limits, trainsOn, kept = [], isNewcomer }: Arrangement): PlannedDay[] {
  // Which days are for training. Once the assessment is done, the rest of its week is for resting.
  const isAssessment = (day: number) => kept[day]?.workout === 'sp_assesment';
  const followsAssessment = (day: number) =>
    daysOfWeek(day).some((one) => one < day && isAssessment(one) && isWorkoutDone(kept[one]));
  const efforts = Array.from({ length: PLAN_DAYS }, (_, day): Effort | undefined => {
    if (kept[day]) return effortOf(kept[day]);
    return trainsOn(day) && !followsAssessment(day) ? 'easy' : undefined;
  });

  // How hard each of them is. The assessment comes first, then the long workout, then hard ones where there is room.
  const isHard = (day: number) => !['easy', 'recovery', undefined].includes(efforts[day]);
  /** The plan before this one may have ended with a hard day. */
  const followsHard = (day: number) => (day === 0 ? !isNewcomer && trainsOn(PLAN_DAYS - 1) : isHard(day - 1));
  const hardenIfFree = (day: number, effort: Effort) => {
    const isFree = !kept[day] && efforts[day] === 'easy' && !followsHard(day) && !isHard(day + 1);
    if (isFree) efforts[day] = effort;
  };

  const lastDayOf = (week: number) => daysOfWeek(week * 7).findLast((day) => efforts[day]) ?? -1;
  const assessmentDay = lastDayOf(1);
  const lastHardDay = assessmentDay - easyDayCount - 1;
  // If an assessment was missed, there is no second one: it can still be run on the last day of training.
  if (!daysOfWeek(assessmentDay).some(isAssessment)) hardenIfFree(assessmentDay, 'assessment');

  hardenIfFree(lastDayOf(0), 'long');
  // Somebody who joins too late for the long workout of the first week begins the second week with it.
  const isWithoutLong = !efforts.slice(0, 7).some((effort) => effort === 'long' || effort === 'assessment');
  const secondWeekStart = efforts.findIndex((effort, day) => effort && day >= 7);
  if (isWithoutLong && secondWeekStart <= lastHardDay) hardenIfFree(secondWeekStart, 'long');

  const hardWorkouts = level.hard.filter(limits.isPossible);
  const firstHardDay = isNewcomer ? efforts.findIndex(Boolean) + 7 : easyDayCount;
  for (let day = firstHardDay; hardWorkouts.length && day <= lastHardDay; day += 1) {
    const week = daysOfWeek(day);
    const limit = Math.min(mostHardDays, Math.ceil(week.filter((one) => efforts[one]).length / 2));
    if (week.filter(isHard).length < limit) hardenIfFree(day, 'hard');
  }

  // Which workout it gets. Those of the same effort take turns.
  const easyWorkouts = level.way.easy.filter((one) => limits.isPossible(one) && limits.isHealthy(one));
  const chooseWorkout = (effort: Effort | undefined, day: number): Omit<PlannedDay, 'status'> => {
    const { long, recovery } = level.way;
    if (!effort) return {};
    if (effort === 'assessment') return { workout: 'sp_assesment' };
    if (effort === 'long') return { workout: long };
    const turn = efforts.slice(0, day).filter((one) => one === effort).length;
    const easy = easyWorkouts[turn % easyWorkouts.length];
    if (effort === 'hard') {
      const workout = hardWorkouts[turn % hardWorkouts.length];
      // If the person's health forbids this workout, an easy one stands in for it, and not the next hard one: that
      // would come earlier than for healthy people.
      return workout && limits.isHealthy(workout) ? { workout } : { workout: easy, stands_in_for: 'hard' };
    }
    const needsRecovery = followsHard(day) || day >= assessmentDay - easyDayCount;
    return { workout: (needsRecovery && recovery) || easy };
  };
  return efforts.map((effort, day) => kept[day] ?? { ...chooseWorkout(effort, day), status: 'pending' });
}

/** What the day asks for; nothing on a day for resting. */
export function effortOf({ workout, stands_in_for }: Partial<PlannedDay> = {}): Effort | undefined {
  return stands_in_for ?? (workout && findWorkout(workout).effort);
}

function daysOfWeek(day: number) {
  const first = day - (day % 7);
  return [0, 1, 2, 3, 4, 5, 6].map((place) => first + place);
}
