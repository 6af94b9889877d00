import type { UnitSystems } from '@/constants/units';
import { t } from '@/locales';
import type { WorkoutExercise } from '@/records/plan';
import { getTimeFromSeconds } from '@/utils/durations';
import { formatMetersDistance } from '@/utils/run/distances';

/** How often, how long or how far an exercise is to be done: "12 Reps", "01:30", "400 m". */
export function getExerciseDisplayValue(
  exercise: WorkoutExercise | undefined,
  unitSystem: UnitSystems | undefined,
): string | undefined {
  const { reps, duration, distance } = exercise ?? {};
  if (reps) return `${reps} ${t('workoutsView:reps')}`;
  if (duration) return getTimeFromSeconds(duration);
  return distance ? formatMetersDistance(distance, unitSystem) : undefined;
}
