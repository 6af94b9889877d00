import { put, type SagaGenerator } from 'typed-redux-saga';
import type { TarvoLanguages } from '@/constants/languages';
import { actions } from '@/core/actions';
import type { PlanWeek, RescheduledWeek } from '@/records/plan';
import { createDayTag } from '@/utils/dates';
import { getDayWeekTotalIndex, getTodaysWeekIndex } from '@/utils/planPosition';

interface CurrentPlan {
  id: number;
  level: number;
  /** "yyyy-MM-dd" */
  startDay: string;
  language: TarvoLanguages;
  weeks: PlanWeek[];
  /** Of its own weeks, then of those of the next plan. */
  trainingDays: (RescheduledWeek | null)[];
}

/** Puts a plan into the current one's place, and today into its place in that. */
export function* storeCurrentPlan(plan: CurrentPlan): SagaGenerator<void> {
  const { id, level, startDay, language, weeks, trainingDays } = plan;
  const place = getTodaysWeekIndex(startDay);
  yield* put(actions.workoutsPlan.setRescheduledWeeks(trainingDays));
  yield* put(actions.workoutsPlan.setWorkouts(weeks, id, level, language));
  yield* put(actions.workoutsPlan.setFirstDayIndex(getDayWeekTotalIndex(place)));
  yield* put(actions.workoutsPlan.setWorkoutsFetchDate(startDay));
  yield* put(actions.workoutsPlan.setCurrentDay({ ...place, dateTag: createDayTag() }));
}
