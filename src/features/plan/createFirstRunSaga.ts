import { put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { GrowthbookAttributes } from '@/constants/features';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { withOutcome } from '@/core/workflows/outcomeOf';
import { Routes } from '@/navigation/routes';
import { createFirstRun } from './createFirstRun';

const { checkScheduledFirstRun, setFirstRun, tryCreateFirstRun } = actions.firstRun;

/** Makes the first run for people who haven't done one yet, and removes it when it is done. */
export function* createFirstRunSaga() {
  yield* takeLatest(tryCreateFirstRun, withOutcome(handleTryCreateFirstRun));
  yield* takeLatest(actions.user.setFirstRunCompleted, handleSetFirstRunCompleted);
  yield* takeLatest(setFirstRun, handleSetFirstRun);
}

function* handleTryCreateFirstRun({
  payload: isForced,
}: ReturnType<typeof tryCreateFirstRun>): SagaGenerator<boolean> {
  const held = yield* select(selectors.firstRun.getFirstRun);
  if (held) yield* put(checkScheduledFirstRun());
  if (held && !isForced) return true;
  yield* put(actions.ui.setOnSync.firstRun());
  try {
    yield* put(setFirstRun(createFirstRun(yield* select(selectors.user.getGender), held)));
    yield* put(actions.appleWatch.createPendingWorkout());
    return true;
  } catch (error) {
    yield* put(actions.ui.handleError(error));
    return false;
  } finally {
    yield* put(actions.ui.setOnSync.firstRun(false));
  }
}

function* handleSetFirstRunCompleted({
  payload: isCompleted,
}: ReturnType<typeof actions.user.setFirstRunCompleted>): SagaGenerator<void> {
  yield* put(actions.experiments.addAttribute(GrowthbookAttributes.FIRST_RUN_COMPLETED, isCompleted));
  if (!isCompleted) {
    yield* put(tryCreateFirstRun());
    return;
  }
  const wasOpen = Boolean(yield* select(selectors.firstRun.getFirstRun));
  yield* put(setFirstRun(undefined));
  const isDoneHere = yield* select(selectors.workoutsPlan.getFirstRunCompletedDate);
  // The first run was done on another phone. After a run on this one, the plan and the streak are fetched anyway.
  if (wasOpen && !isDoneHere) yield* put(actions.app.refreshHome([Routes.PlanTab]));
}

function* handleSetFirstRun({ payload: firstRun }: ReturnType<typeof setFirstRun>) {
  if (firstRun) yield* put(actions.audioCues.requestDownload());
}
