import { type SagaGenerator, select } from 'typed-redux-saga';
import { selectors } from '@/core/selectors';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';

/**
 * Nothing may take the place of a run under way: it would be lost. Whoever starts another one is led back to it, which
 * can happen when a question about permissions is answered late. False when there is none.
 */
export function* returnToRun(): SagaGenerator<boolean> {
  const isWorkout = yield* select(selectors.workouts.isUnderWay);
  if (!isWorkout && !(yield* select(selectors.freeRun.isStarted))) return false;
  navigate(Routes.TrainingNavigator, { screen: isWorkout ? Routes.PlanTraining : Routes.FreeRun });
  return true;
}
