import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Analytics } from '@/analytics/Analytics';
import { setLanguageHeader } from '@/api/apiClient';
import { queryClient } from '@/api/queryClient';
import { AnalyticsUserProperties } from '@/constants/analyticsProperties';
import { GrowthbookAttributes } from '@/constants/features';
import type { TarvoLanguages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { NotificationsService } from '@/device/notifications/NotificationsService';
import { locale } from '@/locales';
import { deviceLocale } from '@/platform/deviceLocale';
import { withTimeLimit } from '@/platform/withTimeLimit';

/** In a browser the texts of a language are a download, and nobody waits longer than this for it. */
const longestWait = 3000;

/**
 * Loads the texts of a language. Resolves to false if that takes too long for somebody who waits. Call it before
 * `applyLanguage`, which can't be given up halfway: the texts would still change, but nothing else.
 */
export const hasTextsInTime = (language: TarvoLanguages): Promise<boolean> =>
  withTimeLimit(locale.loadCatalogue(language), longestWait).then(
    () => true,
    () => false,
  );

/** Changes the language everywhere at once: in the texts, at the server, in the notifications and in the reports. */
export function* applyLanguage(language: TarvoLanguages): SagaGenerator<void> {
  yield* call(locale.changeLanguage, language);
  // While the texts were loading, another language may have been chosen.
  if (locale.language !== language) return;
  deviceLocale.setPageLanguage(language);
  setLanguageHeader(language);
  NotificationsService.setDefaultChannels();
  Analytics.maybeSetAppLanguage(language);
  Analytics.maybeSetUserProperty(AnalyticsUserProperties.LOCALE, language);
  yield* put(actions.experiments.addAttribute(GrowthbookAttributes.LANGUAGE, language));
  yield* put(actions.user.updateUserSettings({ locale: language }));
}

/**
 * Does the same and, if somebody is signed in, fetches the server's texts and the coach's cues again in the new
 * language.
 */
export function* switchLanguage(language: TarvoLanguages): SagaGenerator<void> {
  yield* call(applyLanguage, language);
  if (!(yield* select(selectors.session.getSessionToken))) return;
  queryClient.invalidateQueries();
  yield* put(actions.app.refreshHome(undefined, true));
  yield* put(actions.audioCues.requestDownload());
}
