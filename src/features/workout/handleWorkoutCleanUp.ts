import type { UnknownAction } from '@reduxjs/toolkit';
import { put, type SagaGenerator, select, take } from 'typed-redux-saga';
import { WorkoutSavingTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { NotificationsService } from '@/device/notifications/NotificationsService';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { GlobalDialog } from '@/overlays/GlobalDialog';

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

    // Nobody has measured the way since the last point.
    yield* put(actions.location.updateTrackableRun({ started: false, offsetLastLocation: true }));
    if (result?.savingType === WorkoutSavingTypes.WORKOUT) {
      yield* openSummary(result.pathId);
    } else if (result?.savingType === WorkoutSavingTypes.MANUAL) {
      yield* put(actions.run.discardRun());
    } else {
      if (workout) NotificationsService.cancelAllScheduled();
      if (isFreeRunOpen) offerFreeRun();
      else if (workout) offerWorkout();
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
  // Not the whole record: the screens of the run that it came from are gone.
  const { action, leaveActions, achievements } = pending;
  yield* put(actions.streaks.setPendingStreakAction({ action, leaveActions, achievements }));
}

const offerFreeRun = () =>
  callRecoveryDialog(actions.freeRun.recover(), [
    actions.location.clearTrackable(true),
    actions.freeRun.clear(),
  ]);

const offerWorkout = () =>
  callRecoveryDialog(actions.workouts.recover(), [actions.workouts.finishWorkout(true, false)]);

function callRecoveryDialog(resume: UnknownAction, dismiss: UnknownAction[]) {
  GlobalDialog.open({
    content: {
      titleKey: 'workoutsView:yourWorkoutWasInterrupted',
      bodyKey: 'workoutsView:wouldYouLikeToResumeIt',
      actionLabelKey: 'workoutsView:resumeWorkout',
      closeLabelKey: 'workoutsView:dismissWorkout',
    },
    onPress: resume,
    onCancel: dismiss,
  });
}
