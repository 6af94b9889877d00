import type { Genders } from '@/constants/user';
import { ActivityTypes, ExerciseTypes, WorkoutDayTypes, WorkoutMeasureTypes } from '@/constants/workout';
import { t } from '@/locales';
import type { PlanDay, PlanWeek, WorkoutExercise } from '@/records/plan';
import type { ServedPlan, ServedPlanDay } from '@/records/servedPlan';
import { getDayFromDate, parseTarvoDate } from '@/utils/dates';
import { calculateWorkoutDurationSeconds } from '@/utils/plan/calculateWorkoutDurationSeconds';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';
import { processRunningWorkout } from './processRunningWorkout';
import { processUpsellWorkout } from './processUpsellWorkout';

/**
 * Turns the weeks of a plan, as the server sends them, into weeks that the app can show and run. Each begins on the
 * weekday of the plan's start day.
 */
export function processWorkouts(
  { weeks }: Pick<ServedPlan, 'weeks'>,
  gender: Genders,
  startDay: string,
): PlanWeek[] {
  const start = parseTarvoDate(startDay);
  const process = (day: ServedPlanDay) =>
    day.type === WorkoutDayTypes.REST
      ? processUpsellWorkout(day)
      : processRunningWorkout(day, gender, ActivityTypes.PLAN_RUN);

  const inOrder = weeks.map(({ days }, week) => {
    const fromStart = days.map((_, position) => days[getDayFromDate(start, position)]);
    const processed = fromStart.map((day) => (day ? process(day) : null));
    return putAssessmentLast(processed).map(
      (day, position) =>
        day && {
          ...day,
          week: week + 1,
          day: position + 1,
          duration: calculateWorkoutDurationSeconds(day),
        },
    );
  });
  const benchmark = findBenchmark(inOrder);
  return inOrder.map((week) => week.map((day) => (day && day === benchmark ? toBenchmark(day) : day)));
}

/** The server uses both spellings. */
const isAssessment = (day: PlanDay | null) => day?.key === 'sp_assesment' || day?.key === 'sp_assessment';
const isWorkout = (day: PlanDay | null) => day?.type === WorkoutDayTypes.WORKOUT;

/** Exchanges the assessment with the last workout of its week. */
function putAssessmentLast(week: PlanWeek): PlanWeek {
  const assessment = week.findIndex(isAssessment);
  const last = week.findLastIndex(isWorkout);
  if (assessment < 0 || last < 0) return week;
  return week.map((day, position) => {
    if (position === assessment) return week[last] ?? null;
    return position === last ? (week[assessment] ?? null) : day;
  });
}

/**
 * Finds the run by which the level is judged: the assessment, or the last workout if the plan has none. An assessment
 * that is still to come goes before one that is done, which may belong to the plan before: a new plan keeps what was
 * done this week.
 */
function findBenchmark(weeks: PlanWeek[]) {
  const days = weeks.flat();
  const assessments = days.filter(isAssessment);
  return assessments.find((day) => !isWorkoutDone(day)) ?? assessments[0] ?? days.findLast(isWorkout);
}

function toBenchmark(day: PlanDay): PlanDay {
  const { workout } = day.workouts;
  const isStandIn = !isAssessment(day);
  const track = (exercise: WorkoutExercise): WorkoutExercise => ({
    ...exercise,
    needsLocation: true,
    ...(isStandIn && exercise.type !== ExerciseTypes.REST && { measure: WorkoutMeasureTypes.BENCHMARK }),
  });
  return {
    ...day,
    activityType: ActivityTypes.ASSESSMENT_RUN,
    isBenchmark: true,
    needsLocation: true,
    title: t('workoutsView:assessment'),
    workouts: {
      ...day.workouts,
      ...(workout && { workout: { ...workout, exercises: workout.exercises.map(track) } }),
    },
  };
}
