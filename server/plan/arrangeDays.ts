import type { WorkoutStatus } from '@/constants/workout';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';
import type { Limits } from './findLimits';
import type { Level } from './levels';
import { type Effort, findWorkout, type WorkoutKey } from './workouts';

export const PLAN_DAYS = 14;

/** A day without a workout is for resting, with exercises for those who want some. */
export interface PlannedDay {
  workout?: WorkoutKey;
  status: WorkoutStatus;
}

export interface Arrangement {
  level: Level;
  limits: Pick<Limits, 'allowsWorkout'>;
  /** Whether the runner trains on this day of the plan, the first one being 0. */
  trainsOn: (day: number) => boolean;
  /** Days that stay as they are. */
  kept?: readonly (PlannedDay | undefined)[];
  /** The first week of a new runner is easy. */
  isNewcomer: boolean;
}

/** In a week, the long workout among them. Who trains on few days has fewer. */
const MOST_HARD_DAYS = 3;
/** Before the assessment, for the runner to arrive rested. */
const EASY_DAYS = 2;

/** Two weeks that lead to an assessment on the last day of training. Two hard days never follow each other. */
export function arrangeDays({ level, limits, trainsOn, kept = [], isNewcomer }: Arrangement): PlannedDay[] {
  const efforts = Array.from({ length: PLAN_DAYS }, (_, day): Effort | undefined => {
    const workout = kept[day]?.workout;
    if (workout) return findWorkout(workout).effort;
    return !kept[day] && trainsOn(day) && !followsAssessment(day) ? 'easy' : undefined;
  });
  const isHard = (day: number) => !['easy', 'recovery', undefined].includes(efforts[day]);
  const hardWorkouts = level.hard.filter(limits.allowsWorkout);
  const easyWorkouts = level.way.easy.filter(limits.allowsWorkout);
  const assessmentDay = lastDayOf(1);

  // One that was missed can still be run on the last day of training.
  if (!daysOfWeek(assessmentDay).some(isAssessment)) harden(assessmentDay, 'assessment');
  harden(lastDayOf(0), 'long');
  for (let day = isNewcomer ? 7 : 0; hardWorkouts.length && day < assessmentDay - EASY_DAYS; day += 1) {
    const week = daysOfWeek(day);
    const limit = Math.min(MOST_HARD_DAYS, Math.ceil(week.filter((one) => efforts[one]).length / 2));
    if (week.filter(isHard).length < limit) harden(day, 'hard');
  }
  return efforts.map((effort, day) => {
    return kept[day] ?? { workout: effort && chooseWorkout(effort, day), status: 'pending' };
  });

  function isAssessment(day: number) {
    return kept[day]?.workout === 'sp_assesment';
  }

  /** What is left of its week is for resting. */
  function followsAssessment(day: number) {
    return daysOfWeek(day).some((one) => one < day && isAssessment(one) && isWorkoutDone(kept[one]));
  }

  function harden(day: number, effort: Effort) {
    // The plan before this one may have ended with a hard day.
    const isFree = !kept[day] && efforts[day] === 'easy' && day > 0;
    if (isFree && !isHard(day - 1) && !isHard(day + 1)) efforts[day] = effort;
  }

  function lastDayOf(week: number) {
    return daysOfWeek(week * 7).findLast((day) => efforts[day]) ?? -1;
  }

  function chooseWorkout(effort: Effort, day: number): WorkoutKey | undefined {
    const { long, recovery } = level.way;
    if (effort === 'assessment') return 'sp_assesment';
    if (effort === 'long') return long;
    const needsRecovery = isHard(day - 1) || day >= assessmentDay - EASY_DAYS;
    if (effort === 'easy' && needsRecovery && recovery) return recovery;
    const choice = effort === 'hard' ? hardWorkouts : easyWorkouts;
    const earlier = efforts.slice(0, day).filter((one) => one === effort).length;
    return choice[earlier % choice.length];
  }
}

function daysOfWeek(day: number) {
  const first = day - (day % 7);
  return [0, 1, 2, 3, 4, 5, 6].map((place) => first + place);
}
