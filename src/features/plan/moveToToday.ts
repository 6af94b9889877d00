import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { DAYS_IN_WEEK, PLAN_WEEKS } from '@/constants/plan';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { createDayTag, dayDifferenceFromNowInFormatNotAbsolute } from '@/utils/dates';
import { getTodaysWeekIndex } from '@/utils/plan/planPosition';
import { storeCurrentPlan } from './storeCurrentPlan';

/** On a new day, moves today's place in the plan. That can be beyond its end, if the phone has no next one. */
export function* moveToToday(): SagaGenerator<void> {
  const startDay = yield* select(selectors.workoutsPlan.getFetchDate);
  const { dateTag } = yield* select(selectors.workoutsPlan.getCurrentDay);
  const today = createDayTag();
  if (!startDay || dateTag === today) return;
  const place = getTodaysWeekIndex(startDay);
  if (!(yield* call(beginNextPlan))) {
    yield* put(actions.workoutsPlan.setCurrentDay({ ...place, dateTag: today }));
    yield* put(actions.workoutsPlan.setSelectedWeek(place.week));
  }
  yield* put(actions.appleWatch.createPendingWorkout());
}

/** On its day the next plan becomes the current one, with or without internet. */
function* beginNextPlan(): SagaGenerator<boolean> {
  const id = yield* select(selectors.workoutsPlan.getFuturePlanId);
  const held = yield* select(selectors.workoutsPlan.getFuturePlan);
  const facts = yield* select(selectors.workoutsPlan.getFuturePlanFacts);
  const age = dayDifferenceFromNowInFormatNotAbsolute(facts?.startDay);
  if (!id || !held || !facts || age < 0 || age >= held.length * DAYS_IN_WEEK) return false;
  const weeks = held.map((days) => days.map((day) => day && { ...day, week: (day.week ?? 0) - PLAN_WEEKS }));
  const trainingDays = (yield* select(selectors.workoutsPlan.getRescheduledWeeks)).slice(PLAN_WEEKS);
  const { next: isOutdated } = yield* select(selectors.workoutsPlan.getOutdated);
  yield* call(storeCurrentPlan, { id, ...facts, weeks, trainingDays });
  yield* put(actions.workoutsPlan.setFuturePlan({}));
  if (isOutdated) yield* put(actions.workoutsPlan.markOutdated('current'));
  return true;
}
