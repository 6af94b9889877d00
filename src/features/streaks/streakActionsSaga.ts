import { call, delay, put, race, type SagaGenerator, select, take, takeLatest } from 'typed-redux-saga';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { StreakActions } from '@/constants/streaks';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { outcomeOf } from '@/core/workflows/outcomeOf';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { BottomModal } from '@/overlays/BottomModal';
import type { PendingStreakAction } from '@/records/streaks';
import { tellOfLostStreak } from './tellOfLostStreak';
import { untilNoRun } from './untilNoRun';

const { openLostStreaksSheet, refreshStreaks, setPendingStreakAction } = actions.streaks;

/** Milliseconds. After a run, nobody waits longer than this for the newest figures of the streak. */
const patience = 8000;

/** Leads on after a run has been saved: to the pages of the streak, or straight home. */
export function* streakActionsSaga() {
  // `takeLatest`: the last run counts, even if the app still waits for something that follows from the run before.
  yield* takeLatest(setPendingStreakAction, untilSignedOut(handleSetPendingStreakAction));
  yield* takeLatest(openLostStreaksSheet, handleOpenLostStreaksSheet);
}

/** Clears the pending action at the very end. That dispatches the same action again, so it also ends this worker. */
function* handleSetPendingStreakAction({
  payload: pending,
}: ReturnType<typeof setPendingStreakAction>): SagaGenerator<void> {
  if (pending?.action === StreakActions.INCREASED) {
    // This pending action stays until the person has left the pages. If the app is restarted before, it opens them
    // again.
    yield* call(showPages, pending);
  } else if (pending) {
    yield* call(pending.action === StreakActions.LOST ? leaveWithLoss : leave, pending);
    yield* put(setPendingStreakAction());
  }
}

function* showPages(pending: PendingStreakAction): SagaGenerator<void> {
  const { isInPostWorkoutFlow, isFirstRun, achievements, leaveActions } = pending;
  if (isInPostWorkoutFlow) yield* put(actions.ui.setOnSync.workoutSave());
  const { isFresh } = yield* race({ isFresh: call(outcomeOf, refreshStreaks()), isTooLate: delay(patience) });
  const hasRun = Boolean(yield* select(selectors.run.getCurrentRunResult));
  if (!isFresh && isFirstRun && !hasRun) {
    // The body assessment in front of the camera records no run. Without an answer of the server, the pages would have
    // nothing to show.
    yield* put(actions.streaks.leaveStreaksFlow(pending));
    return;
  }
  if (isInPostWorkoutFlow) {
    // Without a reply the pages show what the phone knows.
    yield* put(actions.run.clearRun());
    yield* put(actions.ui.setOnSync.workoutSave(false));
  } else {
    // Somebody who opens the app without reception wants to run. The pages can wait for another start.
    if (!isFresh) return;
    yield* call(untilNoRun);
    if (!(yield* select(selectors.navigation.isNavReady))) yield* take(actions.navigation.setNavigationReady);
    if (!(yield* select(selectors.streaks.getCurrentStreak))) {
      // The streak was lost since, or there was none.
      if (leaveActions?.postTransitionAction) yield* put({ ...leaveActions.postTransitionAction });
      yield* put(setPendingStreakAction());
      return;
    }
  }
  const screen = achievements?.length ? Routes.Achievements : Routes.Streak;
  navigate(Routes.StreaksNavigator, { screen, params: pending });
}

/** Leaves out the `leaveActions`: what they open would take the place of the sheet about the loss. */
function* leaveWithLoss({ isInPostWorkoutFlow }: PendingStreakAction): SagaGenerator<void> {
  const runs = yield* select(selectors.streaks.getCurrentStreak);
  if (isInPostWorkoutFlow) yield* put(actions.run.leavePostRun());
  try {
    yield* call(tellOfLostStreak, runs || 1);
  } catch {
    // The server can't be asked now. The next refresh will tell of the loss.
  }
}

function* leave({ isInPostWorkoutFlow, isFirstRun, leaveActions }: PendingStreakAction): SagaGenerator<void> {
  // After a first run, its screens wait for the plan of the new level. When that has come, it sets a pending action
  // that leads on.
  if (isInPostWorkoutFlow && !isFirstRun) yield* put(actions.run.leavePostRun(leaveActions));
}

function handleOpenLostStreaksSheet({ payload: runs }: ReturnType<typeof openLostStreaksSheet>) {
  BottomModal.open({
    icon: 'IconWarning',
    iconColor: 'primary75',
    title: 'streaks:nRunStreakLost',
    titleArguments: { count: runs },
    body: 'streaks:someEndingsLead',
    buttonLabel: 'common:gotIt',
    buttonEvent: AnalyticsEvents.STREAK_LOST,
  });
}
