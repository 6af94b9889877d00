import { call, put, type SagaGenerator, select, takeLatest } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { Api } from '@/api/Api';
import type { ApiReply } from '@/api/apiClient';
import { TarvoAlertTypes } from '@/constants/alerts';
import { AnalyticsUserProperties } from '@/constants/analyticsProperties';
import { GrowthbookAttributes } from '@/constants/features';
import type { TarvoLanguages } from '@/constants/languages';
import { ERROR_USER_NEEDS_QUIZ } from '@/constants/user';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { askUntilCurrent } from '@/core/workflows/askUntilCurrent';
import { endingFailures } from '@/core/workflows/endingFailures';
import { withOutcome } from '@/core/workflows/outcomeOf';
import { untilSignedOut } from '@/core/workflows/untilSignedOut';
import { locale } from '@/locales';
import { deviceLocale } from '@/platform/deviceLocale';
import type { ApiResponseBody } from '@/records/api';
import type { ClientSettings, MeResponse } from '@/records/user';
import { findWeekStart } from '@/utils/calendarLocale';
import { toTimestamp } from '@/utils/dates';
import { handleApiError } from '@/utils/handleApiError';
import { isManualError } from '@/utils/ManualError';
import { getHeartRateZones } from '@/utils/run/getHeartRateZones';
import { toProfile } from '@/utils/toProfile';
import { askForAnswers } from './askForAnswers';
import { forgetOthers } from './cleanUserRelatedState';
import { introducePerson } from './introducePerson';
import { switchLanguage } from './switchLanguage';
import { switchUnits } from './switchUnits';
import { handleFirstRun } from './userFirstRunSaga';

/**
 * Keeps the profile in step with the server. `refreshUser` fetches the whole record, and hands it to the three actions
 * for its parts. If one of those is dispatched without a record, it fetches and stores its part by itself.
 */
export function* refreshUserSaga() {
  yield* takeLatest(actions.user.refreshUser, untilSignedOut(handleRefreshUser));
  yield* takeLatest(actions.user.refreshClientDetails, untilSignedOut(handleRefreshClientDetails));
  yield* takeLatest(
    actions.user.refreshClientSettings,
    untilSignedOut(withOutcome(handleRefreshClientSettings)),
  );
  yield* takeLatest(actions.user.refreshLeadDetails, untilSignedOut(handleRefreshLeadDetails));
  yield* takeLatest(actions.user.updateUserProfileData, handleUpdateUserProfileData);
  // Since the last visit to the home screen, the person may have travelled to another time zone.
  yield* takeLatest(actions.app.refreshHome, endingFailures(tellMissingSettings));
  yield* takeLatest(actions.user.setHRZones, handleSetHRZones);
}

function* handleRefreshUser({
  payload: isSilent,
}: ReturnType<typeof actions.user.refreshUser>): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.userRefresh());
  try {
    const isSignedIn = yield* select(selectors.session.getSessionToken);
    const isRunning = yield* select(selectors.run.getSuspendInterruptions);
    if (!isSignedIn || isRunning) return;

    const { data: client } = yield* askUntilCurrent(Api.getMe, findWhatMatters);
    yield* put(actions.app.fetchConfigData());
    handleApiError(client, 'unexpected_info');
    const heldCode = yield* select(selectors.user.getCode);
    const { code, email } = client;
    // If the profile couldn't be read when somebody came back, the experiment service doesn't know them yet.
    const { id: introducedCode } = yield* select(selectors.experiments.getAttributes);
    if (code && (code !== heldCode || code !== introducedCode)) {
      yield* call(forgetOthers, client);
      yield* call(introducePerson, code, email ?? '');
      yield* put(actions.user.createUserSettings(client));
    }
    yield* put(actions.user.refreshClientDetails(client));
    yield* put(actions.user.refreshClientSettings(client));
    yield* put(actions.user.refreshLeadDetails(client));
    yield* put(actions.user.updateUserProfileData(toProfile(client)));
    yield* put(actions.user.fetchWeightEntries(false));
    yield* call(handleFirstRun, code);
    // What the home screen has shown until now was somebody else's.
    if (heldCode && code && heldCode !== code) yield* put(actions.app.refreshHome(undefined, true));
  } catch (error) {
    if (isManualError(error) && error.message === ERROR_USER_NEEDS_QUIZ) {
      // The sign-in has asked already, unless it could not read the profile.
      if (!(yield* select(selectors.user.getNeedsQuiz))) yield* call(askForAnswers);
    } else if (!isSilent) {
      yield* put(actions.ui.handleError(error, 'unexpected_info', TarvoAlertTypes.UNASKED));
    }
  } finally {
    yield* put(actions.ui.setOnSync.userRefresh(false));
  }
}

/**
 * What a person can change on the phone. If they do so while the record is on its way, it is fetched again: otherwise
 * it would undo the change.
 */
const findWhatMatters = (state: RootState) => [
  selectors.user.getUserData(state),
  selectors.user.getLocale(state),
  selectors.user.getUnitSystem(state),
];

function* handleRefreshClientDetails({
  payload,
}: ReturnType<typeof actions.user.refreshClientDetails>): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.clientDetailsRefresh());
  try {
    const client = payload ?? (yield* call(fetchRecord, Api.getClientDetails));
    const { created_at, funnel, code } = client;
    if (typeof created_at === 'string') {
      const timestamp = toTimestamp(created_at);
      yield* put(actions.experiments.addAttribute(GrowthbookAttributes.CLIENT_CREATION_TIMESTAMP, timestamp));
    }
    if (typeof funnel === 'number') {
      yield* put(actions.experiments.addAttribute(GrowthbookAttributes.FUNNEL, funnel));
    }
    if (payload) return;
    yield* put(actions.user.updateUserProfileData(toProfile(client)));
    yield* call(handleFirstRun, code);
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_info'));
  } finally {
    yield* put(actions.ui.setOnSync.clientDetailsRefresh(false));
  }
}

function* handleRefreshClientSettings({
  payload,
}: ReturnType<typeof actions.user.refreshClientSettings>): SagaGenerator<boolean> {
  yield* put(actions.ui.setOnSync.clientSettingsRefresh());
  try {
    const settings = payload ?? (yield* call(fetchRecord, Api.getClientSettings));
    // Units and language may have been changed on another phone.
    yield* call(switchUnits, settings.unit);
    yield* call(followLanguage, settings.locale);
    if (!payload) yield* put(actions.user.updateUserProfileData(toProfile(settings)));
    return true;
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_info'));
    return false;
  } finally {
    yield* put(actions.ui.setOnSync.clientSettingsRefresh(false));
  }
}

function* followLanguage(language: TarvoLanguages | undefined) {
  if (!language || !locale.hasCatalogue(language)) return;
  Analytics.maybeSetUserProperty(AnalyticsUserProperties.LOCALE, language);
  // The language on the screen differs from the stored one while the texts of that are still loading.
  const stored = yield* select(selectors.user.getLocale);
  if (language !== locale.language || language !== stored) yield* call(switchLanguage, language);
}

function* handleRefreshLeadDetails({
  payload,
}: ReturnType<typeof actions.user.refreshLeadDetails>): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.leadRefresh());
  try {
    const lead = payload ?? (yield* call(fetchRecord, Api.getLeadDetails));
    const { main_goal, training_group } = lead;
    if (main_goal) Analytics.maybeSetUserProperty(AnalyticsUserProperties.MAIN_GOAL, main_goal);
    yield* put(actions.experiments.addAttribute(GrowthbookAttributes.SEGMENT, training_group));
    Analytics.maybeSetUserProperty(AnalyticsUserProperties.TRAINING_PLAN_GROUP, training_group);
    if (payload) return;
    yield* put(actions.user.fetchWeightEntries());
    yield* put(actions.user.updateUserProfileData(toProfile(lead)));
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_info'));
  } finally {
    yield* put(actions.ui.setOnSync.leadRefresh(false));
  }
}

type ClientReply = ApiReply<ApiResponseBody & MeResponse>;

function* fetchRecord(fetch: () => Promise<ClientReply>): SagaGenerator<ClientReply['data']> {
  const { data } = yield* askUntilCurrent(fetch, findWhatMatters);
  handleApiError(data, 'unexpected_info');
  return data;
}

/**
 * Runs after each change of the profile, and updates what depends on it: the heart rate zones, and what the server
 * still has to be told.
 */
function* handleUpdateUserProfileData({ payload }: ReturnType<typeof actions.user.updateUserProfileData>) {
  try {
    const isOfAnother = payload.code && payload.code !== (yield* select(selectors.user.getCode));
    if (isOfAnother) {
      yield* put(actions.user.refreshUser(true));
      return;
    }
    if (payload.age) yield* put(actions.user.setHRZones(getHeartRateZones(payload.age)));
    yield* call(tellMissingSettings);
  } catch {
    // The next record fills in what is missing.
  }
}

/**
 * Called twice at a start, by the new profile and by the home screen, so it sends nothing while the settings are
 * already being sent.
 */
function* tellMissingSettings(): SagaGenerator<void> {
  const { code } = yield* select(selectors.user.getUserData);
  const isOffline = (yield* select(selectors.network.getNetworkStatus)) === false;
  if (!code || isOffline) return;
  const missing = yield* call(findMissingSettings);
  const isSending = (yield* select(selectors.ui.getOnSync.settings)).loading;
  if (Object.keys(missing).length > 0 && !isSending) yield* put(actions.user.updateUserBESettings(missing));
}

/** What only the phone can tell the server. */
function* findMissingSettings(): SagaGenerator<ClientSettings> {
  const { timezone, week_start_day } = yield* select(selectors.user.getUserData);
  const zone = deviceLocale.getTimeZone();
  const missing: ClientSettings = {};
  if (timezone !== zone) missing.timezone = zone;
  if (!week_start_day) missing.week_start_day = yield* call(findWeekStart);
  return missing;
}

function* handleSetHRZones({ payload: hrZones }: ReturnType<typeof actions.user.setHRZones>) {
  if (hrZones) yield* put(actions.appleWatch.updateAppContext({ hrZones }));
}
