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
 * Whether the texts are there while somebody waits for them. Ask before `applyLanguage`: if that were given up halfway,
 * it would still bring the texts, and leave all else in the old language.
 */
export const hasTextsInTime = (language: TarvoLanguages): Promise<boolean> =>
  withTimeLimit(locale.loadCatalogue(language), longestWait).then(
    () => true,
    () => false,
  );

/** Whatever speaks to the person changes its language at once: texts, server, coach and reports. */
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

/** The same for a new language, in which the server's texts and the coach's cues have to come again. */
export function* switchLanguage(language: TarvoLanguages): SagaGenerator<void> {
  yield* call(applyLanguage, language);
  if (!(yield* select(selectors.session.getSessionToken))) return;
  queryClient.invalidateQueries();
  yield* put(actions.app.refreshHome(undefined, true));
  yield* put(actions.audioCues.requestDownload());
}
