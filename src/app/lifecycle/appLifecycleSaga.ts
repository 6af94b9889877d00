import { Platform } from 'react-native';
import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { setAuthorizationHeader } from '@/api/apiClient';
import { FirebaseApi } from '@/api/firebaseApi';
import { GrowthbookAttributes } from '@/constants/features';
import { actions } from '@/core/actions';
import { appStateActions } from '@/core/appStateActions';
import { selectors } from '@/core/selectors';
import { NotificationsService } from '@/device/notifications/NotificationsService';
import { loginFirebase } from '@/features/account/loginFirebase';
import { switchLanguage } from '@/features/account/switchLanguage';
import { handleWorkoutCleanUp } from '@/features/workout/handleWorkoutCleanUp';
import { locale } from '@/locales';
import { battery } from '@/platform/battery';
import { restartApp } from '@/platform/restartApp';
import { storage } from '@/platform/storage';
import { ManualError } from '@/utils/ManualError';

/** The launch, the first screen, and each return to the front. */
export function* appLifecycleSaga() {
  yield* takeLeading(actions.app.setLaunched, handleCleanUp);
  yield* takeLatest(appStateActions.active, handleComeToForeground);
  yield* takeLeading(actions.app.onMount, handleOnMount);
}

function* handleCleanUp() {
  try {
    const token = yield* select(selectors.session.getSessionToken);
    const code = yield* select(selectors.user.getUserId);
    const email = yield* select(selectors.user.getUserEmail);
    if (token) {
      setAuthorizationHeader(token);
      yield* put(actions.user.refreshUser());
      // Whoever was signed out by the server can still have a run here, and somebody else may answer the questions.
      if (code) Analytics.maybeSetUserId(code, email ?? '');
      else yield* put(actions.app.tryLogHandledCriticalError(new ManualError('No user code on clean up')));
    }
    if (Platform.OS === 'ios') {
      yield* put(actions.appleWatch.updateAppContext({ authenticated: Boolean(code) }));
    }
    // An interrupted run is offered before anybody can start the next one over it.
    if (token) yield* call(handleWorkoutCleanUp);
    if (code) yield* call(loginFirebase, email, code);
    // If the app was closed during a sign-out, the person may still be signed in to the identity service.
    else if (!token) FirebaseApi.signOut().catch(Analytics.maybeReportException);
  } catch (error) {
    yield* put(actions.ui.handleError(error));
  }
}

function* handleOnMount() {
  try {
    const language = yield* select(selectors.user.getLocale);
    yield* put(actions.experiments.addAttribute(GrowthbookAttributes.LANGUAGE, language));
    yield* put(actions.permissions.updateStatuses());
    if (!(yield* select(selectors.user.isFirstRunCompleted))) {
      Analytics.maybeLogCustomEvent(AnalyticsEvents.NEW_USER);
    }
    yield* put(actions.audioCues.cacheHealthCheck());
    yield* put(actions.location.prepareTracking());
    // The app has begun in English, because the texts of the person's language came too late. The texts that it has
    // stored since are in English, too, so all of them are fetched again.
    if (language !== locale.language) yield* call(switchLanguage, language);
  } catch {
    // The next return to the front reads the permissions again.
  }
}

/**
 * The permissions come first: somebody who has just changed them in the phone's settings can then start a run without
 * waiting for a download.
 */
function* handleComeToForeground() {
  const isRunning = yield* select(selectors.run.getSuspendInterruptions);
  if (storage.isTakenOver() && !isRunning) {
    // Another tab of the browser has taken over the storage. This one starts again with what that tab has stored, but
    // not in the middle of a run, which can still be saved from here.
    restartApp();
    return;
  }
  yield* put(actions.permissions.updateStatuses());
  NotificationsService.resetBadgeCount();
  try {
    if (Platform.OS === 'android') {
      const isOptimised = yield* call(battery.isAppOptimised);
      yield* put(actions.workouts.setIsBatteryOptimised(isOptimised));
    }
    yield* call(() => GrowthbookClient.refreshFeatures(true));
  } catch {
    // Everything stays as it was until the next return.
  }
}
