import { call, put, select } from 'typed-redux-saga';
import { languages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { applyLanguage, hasTextsInTime } from '@/features/account/switchLanguage';
import { locale } from '@/locales';
import { deviceLocale } from '@/platform/deviceLocale';
import { isFirstStart } from './isFirstStart';

/** Comes before all workflows and screens: what they write into the state stays in the language of that moment. */
export function* speakFirstLanguage() {
  if (yield* call(isFirstStart)) yield* call(takeOverPhonesLanguage);
  const language = yield* select(selectors.user.getLocale);
  if (language === locale.language) deviceLocale.setPageLanguage(language);
  else if (yield* call(hasTextsInTime, language)) yield* call(applyLanguage, language);
}

function* takeOverPhonesLanguage() {
  const [code] = deviceLocale.getLanguageTags()[0]?.split('-') ?? [];
  const spoken = Object.values(languages).find(({ id }) => id === code);
  if (!spoken || spoken.id === locale.language) return;
  yield* put(actions.user.updateUserSettings({ locale: spoken.id, unit: spoken.units }));
}
