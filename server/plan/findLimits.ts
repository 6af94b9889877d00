import type { Client } from '../session/clients';
import { type ExerciseKey, findWorkout, type WorkoutKey } from './workouts';

/** What makes a heart race, and what strains joints. */
const exhausting: readonly ExerciseKey[] = [
  'very_fast_walking',
  'climb_stairs',
  'uphill',
  'sp_uphill_run',
  'sp_fast_run',
  'sp_accelerating_run',
  'sprints',
];
const jolting: readonly ExerciseKey[] = [
  'climb_stairs',
  'uphill',
  'sp_uphill_run',
  'sp_accelerating_run',
  'sprints',
  'knee_circles',
  'squats',
  'lunges',
];

/** By answers of the questionnaire: a health problem, or where somebody runs. */
const unsuitable: Readonly<Partial<Record<string, readonly ExerciseKey[]>>> = {
  heart_issues: exhausting,
  asthma_or_lung_diseases: exhausting,
  joints_or_knee_pain: jolting,
  running_related_injuries: jolting,
  back_pain: ['sp_accelerating_run', 'sprints', 'crunches', 'superman'],
  // A belt changes its speed slowly, and roots trip who runs as fast as they can.
  treadmill: ['climb_stairs', 'sp_accelerating_run', 'sprints'],
  trail: ['sp_accelerating_run', 'sprints'],
};

export interface Limits {
  /** Somebody with a health problem does less, whatever it is. */
  needsCare: boolean;
  allows: (exercise: ExerciseKey) => boolean;
  allowsWorkout: (workout: WorkoutKey) => boolean;
}

export function findLimits({ answers = {} }: Pick<Client, 'answers'>): Limits {
  const problems = [answers.problems ?? []].flat().filter((problem) => problem !== 'none');
  const left = [...problems, answers.running_surface].flatMap((answer) => unsuitable[String(answer)] ?? []);
  const allows = (exercise: ExerciseKey) => !left.includes(exercise);
  return {
    needsCare: problems.length > 0,
    allows,
    allowsWorkout: (workout) => findWorkout(workout).steps?.every(([exercise]) => allows(exercise)) ?? true,
  };
}
