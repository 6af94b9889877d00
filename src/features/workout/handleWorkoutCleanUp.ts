import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put, type SagaGenerator, select, take } from 'typed-redux-saga';
import {
  ActivityTypes,
  FREE_RUN_MINIMUM_COMPLETION_THRESHOLD,
  WorkoutSavingTypes,
} from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { NotificationsService } from '@/device/notifications/NotificationsService';
import { askToDeleteRun } from '@/features/run/summary/askToDeleteRun';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { ActionList } from '@/overlays/callbackOrActions';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import type { CurrentWorkout } from '@/records/workout';
import { getClockAt, getLastSeen } from './timeAway';

/** Brings a person back to what they were doing when the app was killed, or lets them drop it. */
export function* handleWorkoutCleanUp(): SagaGenerator<void> {
  try {
    const workout = yield* select(selectors.workouts.getCurrentWorkout);
    const result = yield* select(selectors.run.getCurrentRunResult);
    const isFreeRunOpen = yield* select(selectors.freeRun.needsRecovery);
    if (result?.isSaved) {
      // The app was closed between the save and the home screen.
      yield* put(actions.run.clearRun());
      yield* resumeStreakPages();
      return;
    }
    if (!workout && !result && !isFreeRunOpen) {
      yield* resumeStreakPages();
      return;
    }

    // Nobody has measured the way since the last point, so the way from there to the next one doesn't count.
    yield* put(actions.location.updateTrackableRun({ started: false, offsetLastLocation: true }));
    if (result?.savingType === WorkoutSavingTypes.WORKOUT) {
      yield* openSummary(result.pathId);
    } else if (result?.savingType === WorkoutSavingTypes.MANUAL) {
      yield* put(actions.run.discardRun());
    } else {
      if (workout) NotificationsService.cancelAllScheduled();
      if (isFreeRunOpen) yield* call(offerFreeRun);
      else if (workout) yield* call(offerWorkout, workout);
    }
  } catch (error) {
    yield* put(actions.ui.handleError(error));
  }
}

/** The finished run still waits for its rating and its save. */
function* openSummary(pathId = '') {
  yield* put(actions.run.reopenSummary());
  yield* put(actions.run.updateProcessedRun(pathId, { isProcessingElevation: false }));
  yield* put(actions.run.processPath(pathId));
  const isReady = yield* select(selectors.navigation.isNavReady);
  if (!isReady) yield* take(actions.navigation.setNavigationReady);
  navigate(Routes.TrainingNavigator, { screen: Routes.RunSummary });
}

function* resumeStreakPages() {
  const pending = yield* select(selectors.streaks.getPendingStreakAction);
  if (!pending) return;
  // Without `isInPostWorkoutFlow`, because the screens of the run from which these pages came are gone.
  const { action, leaveActions, achievements } = pending;
  yield* put(actions.streaks.setPendingStreakAction({ action, leaveActions, achievements }));
}

function* offerFreeRun(): SagaGenerator<void> {
  const run = yield* select(selectors.location.getTrackableRun);
  // A run on a treadmill has no points that tell until when it went on. Its clock stays as it was last read.
  if (run) yield* put(actions.freeRun.handleBackgroundState(run.lastUpdateDate));
  offer({
    activityType: ActivityTypes.FREE_RUN,
    time: yield* select(selectors.freeRun.getTime),
    resume: actions.freeRun.recover(),
    finish: [actions.run.handleFreeRunResults(), actions.freeRun.setStarted(false)],
    drop: [actions.location.clearTrackable(true), actions.freeRun.clear()],
  });
}

function* offerWorkout({ activityType }: CurrentWorkout): SagaGenerator<void> {
  const run = yield* select(selectors.location.getTrackableRun);
  const snapshot = yield* select(selectors.workouts.getBackgroundState);
  const lastSeen = getLastSeen(run, snapshot);
  const time = yield* select(selectors.workouts.getCurrentWorkoutTime);
  offer({
    activityType,
    time: snapshot && lastSeen ? getClockAt(snapshot, lastSeen) : time,
    isForgotten: yield* select(selectors.workouts.isForgotten),
    resume: actions.workouts.recover(),
    finish: [lastSeen && actions.workouts.handleBackgroundState(lastSeen), actions.workouts.finishWorkout()],
    drop: [actions.workouts.finishWorkout(true, false)],
  });
}

interface Interrupted {
  activityType: ActivityTypes;
  /** Seconds on its clock when it was last seen going on. */
  time: number;
  /** If nobody has ticked off its exercise, more may count than its clock shows. */
  isForgotten?: boolean;
  resume: UnknownAction;
  /** Makes its result. */
  finish: ActionList;
  drop: ActionList;
}

function offer({ activityType, time, isForgotten, resume, finish, drop }: Interrupted) {
  const askFirst = () =>
    askToDeleteRun(activityType, {
      buttonActions: [
        ...finish,
        actions.run.reopenSummary(),
        actions.ui.navigate(Routes.TrainingNavigator, { screen: Routes.RunSummary }),
      ],
      secondaryButtonCallbackOrActions: drop,
      // Closed without an answer, the sheet leads back to the first question.
      cancelActions: [actions.workouts.resumeUnfinished()],
    });
  // An add-on workout has no summary.
  const isWorthSaving =
    (isForgotten || time >= FREE_RUN_MINIMUM_COMPLETION_THRESHOLD) &&
    activityType !== ActivityTypes.WORKOUT_UPSELL;
  GlobalDialog.open({
    content: {
      titleKey: 'workoutsView:yourWorkoutWasInterrupted',
      bodyKey: 'workoutsView:wouldYouLikeToResumeIt',
      actionLabelKey: 'workoutsView:resumeWorkout',
      closeLabelKey: 'workoutsView:dismissWorkout',
    },
    onPress: resume,
    onCancel: isWorthSaving ? askFirst : drop,
    closeOnPrimaryPress: true,
  });
}
