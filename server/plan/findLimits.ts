import { RISKY_AGE, RISKY_BMI } from '@/constants/health';
import { calculateBMI } from '@/utils/calculateBMI';
import type { Client } from '../session/clients';
import { type ExerciseKey, exhausting, fastest, findWorkout, jolting, type WorkoutKey } from './workouts';

/** The exercises that don't suit people who gave this answer in the questionnaire. */
const unsuitable: Readonly<Partial<Record<string, readonly ExerciseKey[]>>> = {
  heart_issues: exhausting,
  asthma_or_lung_diseases: exhausting,
  joints_or_knee_pain: jolting,
  running_related_injuries: jolting,
  back_pain: ['sp_accelerating_run', 'sprints', 'crunches', 'superman'],
  // A treadmill changes its speed too slowly for a sprint, and on a trail, sprinters would trip over roots.
  treadmill: ['climb_stairs', 'sp_accelerating_run', 'sprints'],
  trail: ['sp_accelerating_run', 'sprints'],
};

export interface Limits {
  /** True for any health problem. Long runs are shorter then. */
  needsCare: boolean;
  allows: (exercise: ExerciseKey) => boolean;
  /** Whether it can be done where the person runs. */
  isPossible: (workout: WorkoutKey) => boolean;
  /** Whether the person's health allows it. */
  isHealthy: (workout: WorkoutKey) => boolean;
}

export function findLimits({ answers = {}, profile }: Pick<Client, 'answers' | 'profile'>): Limits {
  const problems = [answers.problems ?? []].flat().filter((problem) => problem !== 'none');
  const unhealthy = problems.flatMap((problem) => unsuitable[String(problem)] ?? []);
  const bmi = calculateBMI(profile?.weight, profile?.height);
  if (profile && (profile.age >= RISKY_AGE || bmi >= RISKY_BMI)) unhealthy.push(...fastest);
  const impossible = unsuitable[String(answers.running_surface)] ?? [];
  const isWithout = (left: readonly ExerciseKey[]) => (workout: WorkoutKey) =>
    findWorkout(workout).steps?.every(([exercise]) => !left.includes(exercise)) ?? true;
  return {
    needsCare: problems.length > 0,
    allows: (exercise) => !unhealthy.includes(exercise) && !impossible.includes(exercise),
    isPossible: isWithout(impossible),
    isHealthy: isWithout(unhealthy),
  };
}
