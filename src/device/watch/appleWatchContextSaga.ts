import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsUserProperties } from '@/constants/analyticsProperties';
import { DialogGraphics } from '@/constants/dialogs';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { WorkoutDayTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { endingFailures } from '@/core/workflows/endingFailures';
import { Routes } from '@/navigation/routes';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import { watchLink } from '@/platform/watchLink';
import { convertWorkoutToAWWorkout } from './convertWorkoutToAWWorkout';

/** Tells the watch about the person and today's workout, and opens the dialog that leads to the watch's set-up. */
export function* appleWatchContextSaga() {
  yield* takeLatest(actions.appleWatch.updateAppContext, endingFailures(handleUpdateAppContext));
  yield* takeLatest(actions.appleWatch.createPendingWorkout, endingFailures(handleCreatePendingWorkout));
  yield* takeLatest(actions.appleWatch.checkForSetupDialog, handleCheckForSetupDialog);
}

/** Each message has everything that the watch should know. So if one can't be sent, the next one makes up for it. */
function* handleUpdateAppContext(): SagaGenerator<void> {
  const context = yield* select(selectors.appleWatch.getAppContext);
  Analytics.maybeSetUserProperty(AnalyticsUserProperties.AW_SETUP_COMPLETED, String(context.setupCompleted));
  if (!(yield* select(selectors.appleWatch.isReadyToSendInBackground))) return;
  const payload = JSON.stringify(context);
  yield* call(async () => watchLink?.setApplicationContext({ payload }).catch(() => {}));
}

function* handleCreatePendingWorkout(): SagaGenerator<void> {
  const today = yield* select(selectors.workoutsPlan.getTodaysWorkout);
  const planStartDay = yield* select(selectors.workoutsPlan.getFetchDate);
  const pendingWorkout =
    today?.type === WorkoutDayTypes.WORKOUT ? convertWorkoutToAWWorkout(today, planStartDay) : null;
  yield* put(actions.appleWatch.updateAppContext({ pendingWorkout }));
}

function* handleCheckForSetupDialog({
  payload: isForced,
}: ReturnType<typeof actions.appleWatch.checkForSetupDialog>) {
  if (!(yield* select(selectors.session.getSessionToken))) return;
  if (isForced || (yield* select(selectors.appleWatch.showSetupAWDialog))) openSetupDialog();
  else yield* put(actions.app.setInDialogSetup(false));
}

const openSetupDialog = () =>
  GlobalDialog.open({
    content: {
      titleKey: 'devices:connectApple',
      titleType: 'title_L',
      bodyKey: 'devices:setupAWToYourPreferences',
      actionLabelKey: 'devices:getStarted',
      closeLabelKey: 'devices:setupLater',
      dialogGraphic: DialogGraphics.APPLE_WATCH,
    },
    onPress: actions.ui.navigate(Routes.SettingsNavigator, { screen: Routes.DevicesNavigator }),
    onHidden: [actions.app.setInDialogSetup(false), actions.ui.setIntroduced(IntroducedKeys.AW_SETUP, true)],
    closeOnPrimaryPress: true,
    waitsForOthers: true,
  });
