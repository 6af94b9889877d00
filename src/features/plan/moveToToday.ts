import { put, type SagaGenerator, select } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { createDayTag } from '@/utils/dates';
import { getTodaysWeekIndex } from '@/utils/planPosition';

/** On a new day, moves today's place in the plan. That can be beyond its end. */
export function* moveToToday(): SagaGenerator<void> {
  const startDay = yield* select(selectors.workoutsPlan.getFetchDate);
  const { dateTag } = yield* select(selectors.workoutsPlan.getCurrentDay);
  const today = createDayTag();
  if (!startDay || dateTag === today) return;
  const place = getTodaysWeekIndex(startDay);
  yield* put(actions.workoutsPlan.setCurrentDay({ ...place, dateTag: today }));
  yield* put(actions.workoutsPlan.setSelectedWeek(place.week));
  yield* put(actions.appleWatch.createPendingWorkout());
}
