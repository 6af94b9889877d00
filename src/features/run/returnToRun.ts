import { type SagaGenerator, select } from 'typed-redux-saga';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';

/**
 * Nothing may take the place of a run under way, or of one that isn't saved yet: it would be lost. Whoever starts another
 * one is led back to it, which can happen when a question about permissions is answered late. False when there is none.
 */
export function* returnToRun(): SagaGenerator<boolean> {
  const screen = yield* select(findScreen);
  if (screen) navigate(Routes.TrainingNavigator, { screen });
  return Boolean(screen);
}

function findScreen(state: RootState) {
  const { freeRun, run, workouts } = selectors;
  // A new run waits until the last one is gone, and there is nothing to return to.
  if (run.isRunClearing(state)) return undefined;
  if (freeRun.isStarted(state)) return Routes.FreeRun;
  if (run.needsSaving(state)) return Routes.RunSummary;
  // Between two sections a workout stands still. One that was interrupted has not been taken up again.
  const hasWorkout = workouts.getCurrentWorkout(state) && !workouts.isWorkoutEnded(state);
  return hasWorkout && run.getSuspendInterruptions(state) ? Routes.PlanTraining : undefined;
}
