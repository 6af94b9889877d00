import { call, put, type SagaGenerator } from 'typed-redux-saga';
import type { TarvoLanguages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { tickWaitingRuns } from '@/features/run/tickWaitingRuns';
import type { PlanWeek, RescheduledWeek } from '@/records/plan';
import { createDayTag } from '@/utils/dates';
import { getDayWeekTotalIndex, getTodaysWeekIndex } from '@/utils/plan/planPosition';

interface CurrentPlan {
  id: number;
  level: number;
  /** "yyyy-MM-dd" */
  startDay: string;
  language: TarvoLanguages;
  weeks: PlanWeek[];
  /** Those of this plan's weeks, followed by those of the next plan's. */
  trainingDays: (RescheduledWeek | null)[];
}

/** Stores a plan as the current one, and finds the place of today in it. */
export function* storeCurrentPlan(plan: CurrentPlan): SagaGenerator<void> {
  const { id, level, startDay, language, weeks, trainingDays } = plan;
  const place = getTodaysWeekIndex(startDay);
  yield* put(actions.workoutsPlan.setRescheduledWeeks(trainingDays));
  yield* put(actions.workoutsPlan.setWorkouts(weeks, id, level, language));
  yield* call(tickWaitingRuns);
  yield* put(actions.workoutsPlan.setFirstDayIndex(getDayWeekTotalIndex(place)));
  yield* put(actions.workoutsPlan.setWorkoutsFetchDate(startDay));
  yield* put(actions.workoutsPlan.setCurrentDay({ ...place, dateTag: createDayTag() }));
}
