import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { Api } from '@/api/Api';
import type { MeReply } from '@/api/replies';
import { TarvoAlertTypes } from '@/constants/alerts';
import { AnalyticsUserProperties } from '@/constants/analyticsProperties';
import { GrowthbookAttributes } from '@/constants/features';
import { ERROR_USER_NEEDS_QUIZ } from '@/constants/user';
import { actions } from '@/core/actions';
import { locale } from '@/locales';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { isManualError, ManualError } from '@/utils/ManualError';
import { toProfile } from '@/utils/toProfile';
import { askForAnswers } from './askForAnswers';
import { forgetOthers } from './cleanUserRelatedState';
import { introducePerson } from './introducePerson';
import { applyLanguage, hasTextsInTime } from './switchLanguage';
import { handleFirstRun } from './userFirstRunSaga';

/**
 * Makes the app ready for whoever the HTTP client's token belongs to. Never fails: what is missing comes later. Takes the
 * address with which they have signed in.
 */
export function* performLogin(address?: string): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.session());
  try {
    const client = yield* call(fetchClient, address);
    yield* put(actions.app.fetchConfigData());
    if (client?.locale && client.locale !== locale.language && locale.hasCatalogue(client.locale)) {
      if (yield* call(hasTextsInTime, client.locale)) yield* call(applyLanguage, client.locale);
      // Otherwise the sign-in doesn't wait: this action changes the language as soon as the texts have come.
      else yield* put(actions.user.refreshClientSettings(client));
      yield* put(actions.audioCues.requestDownload());
    }
    if (typeof client?.funnel === 'number') {
      yield* put(actions.experiments.addAttribute(GrowthbookAttributes.FUNNEL, client.funnel));
    }
    if (!client?.code || !client.email) {
      throw new ManualError(client?.error_message || 'No client code provided');
    }
    const { code, email, training_group, main_goal } = client;

    yield* put(actions.experiments.addAttribute(GrowthbookAttributes.SEGMENT, training_group));
    Analytics.maybeSetUserProperty(AnalyticsUserProperties.TRAINING_PLAN_GROUP, training_group);
    Analytics.maybeSetUserProperty(AnalyticsUserProperties.MAIN_GOAL, main_goal);
    yield* call(introducePerson, code, email);

    yield* put(actions.user.createUserSettings(client));
    yield* put(actions.user.updateUserProfileData(toProfile(client)));
    yield* put(actions.location.prepareTracking());
    yield* put(actions.user.fetchWeightEntries(false));

    // What the home screen shows depends on it.
    yield* call(handleFirstRun, code);
    yield* put(actions.app.refreshHome());
    yield* put(actions.user.setNeedsQuiz(false));
  } catch (error) {
    if (isManualError(error) && error.message === ERROR_USER_NEEDS_QUIZ) {
      yield* call(askForAnswers);
    } else {
      const critical = new CriticalHandledError(error);
      yield* put(actions.ui.handleError(critical, 'unexpected_info', TarvoAlertTypes.UNASKED));
    }
  } finally {
    yield* put(actions.ui.setOnSync.session(false));
  }
}

function* fetchClient(email?: string): SagaGenerator<MeReply | undefined> {
  try {
    const { data: client } = yield* call(Api.getMe);
    yield* call(forgetOthers, client);
    return client;
  } catch (error) {
    // Without a profile, only the address tells who this is. If they are the person whose unsaved run is still here,
    // they keep it. What they run before the profile comes is theirs, too.
    yield* call(forgetOthers, { email });
    yield* put(actions.user.manuallyUpdateUser({ email }));
    throw error;
  }
}
