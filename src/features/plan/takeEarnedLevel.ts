import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { mayPassLater } from '@/api/mayPassLater';
import { LevelChangeTrigger } from '@/constants/plan';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { fetchPlanUnsafe } from './handleFetchPlan';
import { inTurn } from './inTurn';
import { resetPlan } from './resetPlan';

/**
 * Gets the plan of the level that the first run has earned. Until the server has made it, no other plan is taken over,
 * and each refresh tries again.
 */
export function* takeEarnedLevel(): SagaGenerator<boolean> {
  yield* put(actions.ui.setOnSync.workouts());
  try {
    yield* inTurn(sendEarnedLevel);
    return true;
  } catch (error) {
    yield* put(actions.ui.handleError(new CriticalHandledError(error), 'unexpected_rp'));
    return false;
  } finally {
    yield* put(actions.ui.setOnSync.workouts(false));
  }
}

function* sendEarnedLevel(): SagaGenerator<void> {
  const level = yield* select(selectors.firstRun.getEarnedLevel);
  if (level === undefined) return;
  // The stored plan was made before the first run, so it isn't shown any more.
  yield* put(actions.workoutsPlan.setPreparingPlan(true));
  const isUnsaved = yield* select(selectors.firstRun.isAssessmentUnsaved);
  try {
    // A plan that was held before the first run can be weeks old.
    if (!isUnsaved && (yield* call(isHeld, level))) yield* call(fetchPlanUnsafe);
    if (isUnsaved || !(yield* call(isHeld, level)))
      yield* call(resetPlan, level, LevelChangeTrigger.FIRST_RUN);
  } catch (error) {
    if (mayPassLater(error)) throw error;
    // The server has no such level for this person.
    yield* call(fetchPlanUnsafe);
  }
  if (isUnsaved) yield* put(actions.streaks.refreshStreaks());
  yield* put(actions.firstRun.setEarnedLevel(undefined));
}

function* isHeld(level: number): SagaGenerator<boolean> {
  return level === (yield* select(selectors.workoutsPlan.getCurrentLevel));
}
