import { type SagaGenerator, select } from 'typed-redux-saga';
import { selectors } from '@/core/selectors';
import type { RescheduledWeek } from '@/records/plan';
import type { ServedPlan } from '@/records/servedPlan';

/** The weekdays of each week on which the person trains: those of the profile, unless they have moved them. */
export function* findTrainingDays({ id = 0, weeks }: ServedPlan): SagaGenerator<RescheduledWeek[]> {
  const { workout_days } = yield* select(selectors.user.getUserData);
  return weeks.map(({ rescheduled_days }) => ({ planId: id, days: rescheduled_days ?? workout_days }));
}
