import {
  call,
  delay,
  put,
  type SagaGenerator,
  select,
  spawn,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { Api } from '@/api/Api';
import { cancelAllRequests, removeAuthorizationHeader, setAuthorizationHeader } from '@/api/apiClient';
import { isConnectionLost, mayPassLater } from '@/api/mayPassLater';
import { config, Environments } from '@/config/config';
import { TarvoAlertTypes } from '@/constants/alerts';
import { QuizTypes } from '@/constants/quiz';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { t } from '@/locales';
import { navigate, reset } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { getMessage } from '@/overlays/errorTexts';
import { FullScreenTransition } from '@/overlays/FullScreenTransition';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import { handleApiError } from '@/utils/handleApiError';
import { isSameAddress } from '@/utils/isSameAddress';
import { ManualError } from '@/utils/ManualError';
import { cleanUserRelatedState, forgetLead, readdressLead, reportNobody } from './cleanUserRelatedState';
import { isCodeUnderWay, isUnknownEmail, orderCode } from './orderCode';
import { performLogin } from './performLogin';
import { isFirstRunUntold } from './userFirstRunSaga';

const { savePreparedWorkout, saveRunningPoints } = actions.run;

/** Signing in with an e-mail address and a one-time code, and signing out. */
export function* sessionSaga() {
  yield* takeLatest(actions.session.initAuth, handleInitAuth);
  yield* takeLatest(actions.session.loginUser, untilSignedOut(handleLogin));
  yield* takeLatest(actions.session.loginFakeUser, untilSignedOut(handleFakeLogin));
  yield* takeLatest(actions.session.initFastAuth, handleInitFastAuth);
  yield* takeLatest(actions.session.logOut, handleLogout);
  yield* takeLeading(actions.session.expire, handleExpiry);
}

/**
 * The id of the alert that says that a new code was sent, or that an unsaved run waits for its owner. The next step of
 * the sign-in removes the alert.
 */
const signInNotice = 'sign-in';

type SignIn = ReturnType<typeof actions.session.initAuth>;

function* handleInitAuth(signIn: SignIn) {
  const { email, successMessage, withReset } = signIn.payload;
  yield* put(actions.ui.setOnSync.session());
  yield* put(actions.ui.removeAlertWithType(TarvoAlertTypes.LOGIN));
  yield* put(actions.ui.removeAlert(signInNotice));
  yield* put(actions.user.updateLead({ email }));
  try {
    // With a new code, the one that was sent before would no longer work.
    if (successMessage || !(yield* call(isCodeUnderWay, email))) yield* call(orderCode, email);
    Analytics.maybeLogCustomEvent(AnalyticsEvents.SIGN_IN_EMAIL_SUBMIT, { isRegistering: false });
    if (successMessage) {
      // They have asked for another code on the code screen, so that needn't be opened. And if they have gone back
      // since, to correct their address, they should stay there.
      yield* put(actions.ui.addAlert({ id: signInNotice, title: successMessage }));
      return;
    }
    const isRegistering = signIn.payload.isRegistering ?? (yield* call(hasJustAnswered, email));
    if (isRegistering) yield* put(actions.quiz.setCourse('underWay'));
    openCodeScreen({ email, isRegistering }, withReset);
  } catch (error) {
    if (isUnknownEmail(error)) yield* call(startRegistration, signIn);
    else {
      const failure = isConnectionLost(error) ? 'networkError' : 'unexpected';
      yield* put(actions.ui.handleError(error, failure, TarvoAlertTypes.LOGIN));
    }
  } finally {
    yield* put(actions.ui.setOnSync.session(false));
    if (withReset) FullScreenTransition.close();
  }
}

function* hasJustAnswered(email: string): SagaGenerator<boolean> {
  const { surveySummary } = yield* select(selectors.user.getLead);
  return Boolean(surveySummary) && isSameAddress(yield* select(selectors.quiz.getEmail), email);
}

function openCodeScreen(params: { email: string; isRegistering?: boolean }, withReset: boolean) {
  const screen = { screen: Routes.OTP, params };
  if (!withReset) navigate(Routes.OTP, params);
  else
    reset(Routes.LeadNavigator, screen, [{ name: Routes.LeadNavigator, params: { screen: Routes.Landing } }]);
}

/** A new person answers the questionnaire first. */
function* startRegistration(signIn: SignIn, isFast = false) {
  const { email } = signIn.payload;
  // If somebody is still signed in who left the questionnaire unanswered, they would get the new person's answers.
  if (yield* select(selectors.session.getSessionToken)) yield* call(handleLogout);
  const answering = yield* select(selectors.quiz.getAnswering);
  if (answering && !isSameAddress(answering, email)) {
    yield* spawn(askWhoseAnswers, answering, signIn);
    return;
  }
  Analytics.maybeLogCustomEvent(AnalyticsEvents.SIGN_IN_EMAIL_SUBMIT, { isRegistering: true });
  yield* put(actions.user.updateLead({ email }));
  yield* put(actions.quiz.openQuiz(QuizTypes.GENERAL, isFast));
}

/**
 * Has somebody corrected a typing error in their address, or does another person begin? The addresses can't tell. The
 * sign-in has ended while this waits, and starts again with the answer.
 */
function* askWhoseAnswers(answering: string, signIn: SignIn) {
  const areTheirs = yield* call(
    () =>
      new Promise<boolean>((resolve) => {
        GlobalDialog.open({
          content: {
            bodyKey: 'landing:areAnswersYours',
            actionLabelKey: 'landing:useThisAddress',
            closeLabelKey: 'landing:imSomebodyElse',
          },
          onPress: () => resolve(true),
          onCancel: () => resolve(false),
          closeOnPrimaryPress: true,
        });
      }),
  );
  yield* call(areTheirs ? readdressLead : forgetLead, answering, signIn.payload);
  yield* put(signIn);
}

function* handleLogin({ payload: { otp, email } }: ReturnType<typeof actions.session.loginUser>) {
  yield* put(actions.ui.setOnSync.session());
  yield* put(actions.ui.removeAlertWithType(TarvoAlertTypes.OTP));
  // Whoever types in a code has got one, so these alerts about getting a code are out of date.
  yield* put(actions.ui.removeAlertWithType(TarvoAlertTypes.LOGIN));
  yield* put(actions.ui.removeAlert(signInNotice));
  try {
    const { data } = yield* call(Api.getSessionToken, otp, email);
    if (!data?.id_token || !data.refresh_token) throw new ManualError(data?.error_message);
    yield* call(enter, data.id_token, data.refresh_token, email);
  } catch (error) {
    yield* call(handleFailedLogin, error);
  } finally {
    yield* put(actions.ui.setOnSync.session(false));
  }
}

function* handleFakeLogin({ payload: token }: ReturnType<typeof actions.session.loginFakeUser>) {
  try {
    yield* call(enter, token, '');
  } catch (error) {
    yield* call(handleFailedLogin, error);
  }
}

/** The home screen follows the stored token, so that comes last. */
function* enter(token: string, refreshToken: string, email?: string) {
  // Somebody else may still be signed in: a client who has not answered the questionnaire.
  cancelAllRequests();
  setAuthorizationHeader(token);
  yield* call(performLogin, email);
  yield* put(actions.session.setSessionToken(token, refreshToken));
  yield* spawn(settleIn);
}

/**
 * Removes what only the sign-in needed. This waits a moment, so that the tokens are stored and the screens drawn first.
 */
function* settleIn() {
  yield* delay(0);
  // The server has the answers. The phone had to keep them until now: if the app is closed during the sign-in, they
  // lead back to the code screen.
  if (!(yield* select(selectors.user.getNeedsQuiz))) {
    yield* put(actions.quiz.clearQuizState());
    yield* put(actions.user.clearLead());
  }
  yield* put(actions.workouts.resumeUnfinished());
}

function* handleFailedLogin(error: unknown) {
  removeAuthorizationHeader();
  yield* put(actions.ui.handleError(error, nameFailure(error), TarvoAlertTypes.OTP));
}

/**
 * The message under the code field. What the server says only counts if it is about the code, not if the server itself
 * is at fault.
 */
function nameFailure(error: unknown): string {
  if (isConnectionLost(error)) return 'networkError';
  return (!mayPassLater(error) && getMessage(error)) || 'unexpected';
}

function* handleInitFastAuth({ payload: email }: ReturnType<typeof actions.session.initFastAuth>) {
  if (config.ENV === Environments.PRODUCTION) return;
  yield* put(actions.ui.setOnSync.session());
  try {
    const { data } = yield* call(Api.initAuth, email);
    handleApiError(data);
    yield* put(actions.session.loginUser(config.FAST_SIGN_IN_CODE, email, false));
  } catch (error) {
    yield* put(actions.ui.setOnSync.session(false));
    if (isUnknownEmail(error)) yield* call(startRegistration, actions.session.initAuth(email), true);
  }
}

function* handleLogout() {
  cancelAllRequests();
  yield* put(actions.ui.setOnSync.session());
  try {
    GlobalDialog.close(true);
    yield* call(cleanUserRelatedState);
  } catch (error) {
    yield* put(actions.ui.handleError(error));
  } finally {
    yield* put(actions.ui.setOnSync.session(false));
  }
}

function* handleExpiry() {
  const isOver = Boolean(yield* select(selectors.run.getCurrentRunResult));
  // A run needs no server until it is saved, so it goes on. The next request that is refused dispatches `expire` again.
  if (!isOver && (yield* call(isRunOpen))) return;
  const queue = yield* select(selectors.network.getCachedNetworkActions);
  const isUnsaved =
    (yield* select(selectors.run.needsSaving)) ||
    queue.some(({ action }) => savePreparedWorkout.match(action) || saveRunningPoints.match(action));
  const isWorkWaiting = queue.length > 0 || (yield* select(isFirstRunUntold));
  if (!isUnsaved && !isWorkWaiting) {
    yield* call(handleLogout);
    return;
  }
  // The phone keeps what is theirs until they are back, or somebody else signs in.
  cancelAllRequests();
  GlobalDialog.close(true);
  removeAuthorizationHeader();
  yield* put(actions.session.resetSession());
  yield* call(reportNobody);
  yield* put(actions.ui.clearAlerts());
  if (isUnsaved) {
    yield* put(actions.ui.addAlert({ id: signInNotice, title: t('exceptions:signInToSaveRun') }));
  }
}

/**
 * Whether a run is under way (also on a treadmill, or still in its count-in), or was interrupted and will be offered
 * again.
 */
function* isRunOpen() {
  const isUnderWay = yield* select(selectors.run.getSuspendInterruptions);
  const workout = yield* select(selectors.workouts.getCurrentWorkout);
  return isUnderWay || Boolean(workout) || (yield* select(selectors.freeRun.needsRecovery));
}
