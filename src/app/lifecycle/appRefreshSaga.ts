import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { isPlanOfUse } from '@/features/plan/refreshDaySaga';
import { Routes } from '@/navigation/routes';

/** Brings the home tabs up to date. The work itself is done by the features whose data they show. */
export function* appRefreshSaga() {
  yield* takeEvery(actions.app.refreshHome, handleRefreshHome);
  yield* takeEvery(actions.network.setConnected, fetchMissing);
}

/**
 * When the internet is back, somebody may be looking at a page on which something is still missing. The meals see to
 * that themselves, because they also wait for the profile.
 */
function* fetchMissing({ payload: isConnected }: ReturnType<typeof actions.network.setConnected>) {
  if (!isConnected) return;
  const hasWorkouts = yield* select(selectors.history.isFresh);
  const hasWeights = (yield* select(selectors.user.getWeightEntries)).length > 0;
  // Articles in a language that the person has left are missing, too.
  const hasArticles = (yield* select(selectors.knowledge.getLastFetchDate)) !== undefined;
  const tabs = [
    !(yield* call(isPlanOfUse)) && Routes.PlanTab,
    !hasArticles && Routes.LearnTab,
    !(hasWorkouts && hasWeights) && Routes.MeTab,
  ].filter((tab) => tab !== false);
  if (tabs.length > 0) yield* put(actions.app.refreshHome(tabs));
}

function* handleRefreshHome({ payload }: ReturnType<typeof actions.app.refreshHome>) {
  const isSignedIn = yield* select(selectors.session.getSessionToken);
  const isRunning = yield* select(selectors.run.getSuspendInterruptions);
  const isLaunched = yield* select(selectors.app.getLaunched);
  const needsUpdate = yield* select(selectors.app.getNeedToUpdate);
  if (!isSignedIn || isRunning || !isLaunched || needsUpdate) return;

  // False if the profile couldn't be read at the sign-in.
  const isKnown = (yield* select(selectors.experiments.getAttributes)).id !== undefined;
  if (!isKnown) yield* put(actions.user.refreshUser(true));
  yield* put(actions.appleWatch.updateAppContext());
  const { force } = payload;
  const firstRunCompleted = yield* select(selectors.user.isFirstRunCompleted);
  if (!firstRunCompleted) yield* put(actions.firstRun.tryCreateFirstRun(force));

  const futurePlan = yield* select(selectors.workoutsPlan.getFuturePlan);
  /** In the order of the tabs; the coach has nothing to fetch. */
  const refreshments: Partial<Record<string, (UnknownAction | false)[]>> = {
    [Routes.PlanTab]: [
      firstRunCompleted && actions.streaks.refreshStreaks(),
      actions.workoutsPlan.refreshDay(force),
      force && Boolean(futurePlan?.length) && actions.workoutsPlan.getFuturePlan(),
    ],
    [Routes.EatTab]: [actions.nutrition.refreshDay(force)],
    [Routes.RunningTab]: [
      firstRunCompleted && actions.streaks.refreshStreaks(),
      !firstRunCompleted && actions.workoutsPlan.refreshScheduledWorkouts(),
      actions.workoutsPlan.refreshDay(force),
    ],
    [Routes.LearnTab]: [actions.knowledge.fetchCategories(force)],
    [Routes.MeTab]: [actions.history.refreshHistoryRuns(), isKnown && actions.user.fetchWeightEntries(true)],
  };
  const { tabs = Object.keys(refreshments) } = payload;
  const due = tabs.flatMap((tab) => refreshments[tab] ?? []).filter((action) => action !== false);
  // Two tabs may need the same action. It is dispatched once.
  for (const action of new Map(due.map((one) => [one.type, one])).values()) yield* put(action);
}
