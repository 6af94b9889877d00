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
