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

/** Nobody stands before a saved run for longer, only to see the newest figures. */
const patience = 8000;

/** The way out of a saved run: over the pages of the streak, or straight home. */
export function* streakActionsSaga() {
  // A later record takes the place of the one before, also while that one waits.
  yield* takeLatest(setPendingStreakAction, untilSignedOut(handleSetPendingStreakAction));
  yield* takeLatest(openLostStreaksSheet, handleOpenLostStreaksSheet);
}

/** The record is cleared last: that ends the work on it. */
function* handleSetPendingStreakAction({
  payload: pending,
}: ReturnType<typeof setPendingStreakAction>): SagaGenerator<void> {
  if (pending?.action === StreakActions.INCREASED) {
    // It stays until the person has left the pages, and brings them back after a restart.
    yield* call(showPages, pending);
  } else if (pending) {
    yield* call(pending.action === StreakActions.LOST ? leaveWithLoss : leave, pending);
    yield* put(setPendingStreakAction());
  }
}

function* showPages(pending: PendingStreakAction): SagaGenerator<void> {
  const { isInPostWorkoutFlow, isFirstRun, achievements } = pending;
  if (isInPostWorkoutFlow) yield* put(actions.ui.setOnSync.workoutSave());
  const { isFresh } = yield* race({ isFresh: call(outcomeOf, refreshStreaks()), isTooLate: delay(patience) });
  const hasRun = Boolean(yield* select(selectors.run.getCurrentRunResult));
  if (!isFresh && isFirstRun && !hasRun) {
    // In front of the camera nothing was recorded that the pages could tell of.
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
  }
  const screen = achievements?.length ? Routes.Achievements : Routes.Streak;
  navigate(Routes.StreaksNavigator, { screen, params: pending });
}

/** Nothing is asked of somebody who hears of a loss. */
function* leaveWithLoss({ isInPostWorkoutFlow }: PendingStreakAction): SagaGenerator<void> {
  const runs = yield* select(selectors.streaks.getCurrentStreak);
  if (isInPostWorkoutFlow) yield* put(actions.run.leavePostRun());
  try {
    yield* call(tellOfLostStreak, runs || 1);
  } catch {
    // The next refresh will find it.
  }
}

function* leave({ isInPostWorkoutFlow, isFirstRun, leaveActions }: PendingStreakAction): SagaGenerator<void> {
  // The first run's screens wait for the plan, which leads on with a record of its own.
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
