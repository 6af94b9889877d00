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
  if (selectors.workouts.isUnderWay(state)) return Routes.PlanTraining;
  if (selectors.freeRun.isStarted(state)) return Routes.FreeRun;
  const isWaiting = selectors.run.needsSaving(state) && !selectors.run.isRunClearing(state);
  return isWaiting ? Routes.RunSummary : undefined;
}
