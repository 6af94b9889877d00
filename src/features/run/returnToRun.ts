import { type SagaGenerator, select } from 'typed-redux-saga';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';

/**
 * Somebody may start a run while another one is under way or not saved yet, for example when they answer a question
 * about permissions late. The new run would replace the other one, so the screen of that one is opened instead. Returns
 * false if there is none.
 */
export function* returnToRun(): SagaGenerator<boolean> {
  const screen = yield* select(findScreen);
  if (screen) navigate(Routes.TrainingNavigator, { screen });
  return Boolean(screen);
}

function findScreen(state: RootState) {
  const { freeRun, run, workouts } = selectors;
  // The last run is just being cleared away. The new one waits for that, so there is nothing to return to.
  if (run.isRunClearing(state)) return undefined;
  if (freeRun.isStarted(state)) return Routes.FreeRun;
  if (run.needsSaving(state)) return Routes.RunSummary;
  // `getSuspendInterruptions` is also true in the break between two sections, when the workout isn't running. It is
  // false for a workout that was interrupted and not taken up again.
  const hasWorkout = workouts.getCurrentWorkout(state) && !workouts.isWorkoutEnded(state);
  return hasWorkout && run.getSuspendInterruptions(state) ? Routes.PlanTraining : undefined;
}
