import { Platform } from 'react-native';
import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { Api } from '@/api/Api';
import { AnalyticsUserProperties } from '@/constants/analyticsProperties';
import { GrowthbookAttributes } from '@/constants/features';
import { languages } from '@/constants/languages';
import { QuizTypes } from '@/constants/quiz';
import { ERROR_USER_NEEDS_QUIZ } from '@/constants/user';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { locale } from '@/locales';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { isManualError, ManualError } from '@/utils/ManualError';
import { toProfile } from '@/utils/toProfile';
import { forgetPerson } from './cleanUserRelatedState';
import { applyLanguage } from './switchLanguage';
import { handleFirstRun } from './userFirstRunSaga';

/** Makes the app ready for whoever the HTTP client's token belongs to. Never fails: what is missing comes later. */
export function* performLogin(): SagaGenerator<void> {
  yield* put(actions.ui.setOnSync.session());
  try {
    const { data: client } = yield* call(Api.getMe);
    yield* put(actions.app.fetchConfigData());
    if (client?.locale && client.locale !== locale.language && Object.hasOwn(languages, client.locale)) {
      yield* call(applyLanguage, client.locale);
      yield* put(actions.audioCues.requestDownload());
    }
    if (typeof client?.funnel === 'number') {
      yield* put(actions.experiments.addAttribute(GrowthbookAttributes.FUNNEL, client.funnel));
    }
    const { code, email, training_group, main_goal } = client ?? {};
    if (!code || !email) throw new ManualError(client?.error_message || 'No client code provided');

    // A phone can hold a person without a session: the app was killed in mid-sign-in, or its safe was lost.
    const heldCode = yield* select(selectors.user.getCode);
    if (heldCode && heldCode !== code) yield* call(forgetPerson);
    yield* put(actions.user.clearLead());
    Analytics.maybeSetUserId(code, email);
    yield* put(actions.experiments.addAttribute(GrowthbookAttributes.SEGMENT, training_group));
    Analytics.maybeSetUserProperty(AnalyticsUserProperties.TRAINING_PLAN_GROUP, training_group);
    Analytics.maybeSetUserProperty(AnalyticsUserProperties.MAIN_GOAL, main_goal);
    GrowthbookClient.login(email, code);

    yield* put(actions.user.createUserSettings(client));
    yield* put(actions.user.updateUserProfileData(toProfile(client)));
    if (Platform.OS === 'ios') yield* put(actions.appleWatch.updateAppContext({ authenticated: true }));
    yield* put(actions.location.prepareTracking());
    yield* put(actions.user.fetchWeightEntries());

    // What the home screen shows depends on it.
    yield* call(handleFirstRun, code);
    yield* put(actions.app.refreshHome());
    yield* put(actions.user.setNeedsQuiz(false));
  } catch (error) {
    if (isManualError(error) && error.message === ERROR_USER_NEEDS_QUIZ) {
      yield* put(actions.user.setNeedsQuiz(true));
      yield* put(actions.quiz.openQuiz(QuizTypes.GENERAL));
    } else {
      yield* put(actions.ui.handleError(new CriticalHandledError(error), 'unexpected_info'));
    }
  } finally {
    yield* put(actions.ui.setOnSync.session(false));
  }
}
