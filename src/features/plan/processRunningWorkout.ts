import type { Genders } from '@/constants/user';
import {
  type ActivityTypes,
  exercisesWithLocation,
  RunTypes,
  WorkoutDayTypes,
  WorkoutMeasureTypes,
  WorkoutStatus,
} from '@/constants/workout';
import { locale, t } from '@/locales';
import type { PlanDay, PlanDaySections, WorkoutExercise, WorkoutSection } from '@/records/plan';
import type { ServedExercise, ServedPlanDay } from '@/records/servedPlan';
import { roundTo } from '@/utils/numbers';
import { getWorkoutPhoto } from '@/utils/plan/getWorkoutPhoto';
import { repeat } from './repeat';

/** In the order in which they are done. */
const sectionKeys = ['warm_up', 'workout', 'cooldown'] as const satisfies (keyof PlanDaySections)[];

/** Turns a day of training, as the server sends it, into one that the app can show and run. */
export function processRunningWorkout(
  { workouts, exercises: _none, rounds: _once, ...day }: ServedPlanDay,
  gender: Genders,
  activityType: ActivityTypes,
): PlanDay {
  const sections: PlanDaySections = {};
  for (const key of sectionKeys) {
    const section = processSection(key, workouts?.[key], gender);
    if (section) sections[key] = section;
  }
  return {
    ...day,
    type: WorkoutDayTypes.WORKOUT,
    status: day.status ?? WorkoutStatus.PENDING,
    activityType,
    name: t.dynamic(`workoutTitles:${day.key}`),
    title: t('workoutsView:training'),
    photo: getWorkoutPhoto(day.key),
    photo_treadmill: getWorkoutPhoto(day.key, true),
    runType: RunTypes.RUN,
    needsLocation: Object.values(sections).some((section) =>
      section.exercises.some(({ needsLocation }) => needsLocation),
    ),
    workouts: sections,
  };
}

function processSection(
  type: keyof PlanDaySections,
  served: NonNullable<ServedPlanDay['workouts']>[keyof PlanDaySections],
  gender: Genders,
): WorkoutSection | undefined {
  if (!served || !Array.isArray(served.exercises) || served.exercises.length === 0) return undefined;
  const { exercises, attributes, ...section } = served;
  const doOnce = () =>
    exercises.flatMap((exercise) => repeat(exercise.rounds, () => processExercise(exercise, gender)));
  return {
    ...section,
    type,
    ...(attributes && !Array.isArray(attributes) && { attributes }),
    roundLength: doOnce().length,
    exercises: repeat(section.reps, doOnce).flat(),
  };
}

function processExercise(served: ServedExercise, gender: Genders): WorkoutExercise {
  const {
    measures,
    rounds: _spelledOut,
    needs_location,
    description: _key,
    short_description,
    ...exercise
  } = served;
  const { key, attributes, video, hr_zone } = served;
  const measured = readMeasures(measures);
  const titleKey = served.title.replace('_title', '');
  const isTracked =
    needs_location ||
    key === 'climb_stairs' ||
    key === 'stairs' ||
    (measured.measure !== undefined && exercisesWithLocation.includes(measured.measure));
  return {
    ...exercise,
    ...measured,
    titleKey,
    title: t.dynamic(`exerciseTitles:${titleKey}`),
    ...describe(short_description || key, attributes),
    video: typeof video === 'string' ? video : video?.[gender],
    ...(hr_zone && { hr_zone: hr_zone - 1 }),
    ...(isTracked && { needsLocation: true }),
  };
}

/** Some descriptions are numbered steps. */
function describe(name: string, values?: Record<string, unknown>) {
  const key = `exerciseDescriptions:${name}`;
  if (!locale.exists(key)) return {};
  const text = t.withSteps(key, values);
  return typeof text === 'string' ? { description: text } : { steps: Object.values(text) };
}

type Measured = Pick<WorkoutExercise, 'measure' | 'duration' | 'distance' | 'reps' | 'odometerTarget'>;

/** If one of the measures is a pace, the exercise is measured by that, else by the first measure. */
function readMeasures(measures: Record<string, number> = {}): Measured {
  const { duration, distance, reps } = measures;
  const measured: Measured = {
    ...(duration !== undefined && { duration }),
    ...(distance !== undefined && { distance }),
    ...(reps !== undefined && { reps }),
  };
  for (const [name, value] of Object.entries(measures)) {
    if (name.startsWith(WorkoutMeasureTypes.PACE)) {
      return { ...measured, measure: WorkoutMeasureTypes.PACE, odometerTarget: paceToSpeed(value) };
    }
    measured.measure ??= Object.values(WorkoutMeasureTypes).find((known) => known === name);
  }
  return measured;
}

/** The server's "paces" are speeds, multiplied by 600. */
const paceToSpeed = (value: number) => roundTo(value / 600, 1);
