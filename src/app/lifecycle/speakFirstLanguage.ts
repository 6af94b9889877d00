import { call, delay, put, race, select } from 'typed-redux-saga';
import { languages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { applyLanguage } from '@/features/account/switchLanguage';
import { locale } from '@/locales';
import { deviceLocale } from '@/platform/deviceLocale';
import { isFirstStart } from './isFirstStart';

/** In a browser the texts of a language are a download, and nobody waits longer than this for it. */
const LONGEST_WAIT = 3000;

/** Comes before all workflows and screens: what they write into the state stays in the language of that moment. */
export function* speakFirstLanguage() {
  if (yield* call(isFirstStart)) yield* call(takeOverPhonesLanguage);
  const language = yield* select(selectors.user.getLocale);
  if (language !== locale.language) yield* race([call(applyLanguage, language), delay(LONGEST_WAIT)]);
}

function* takeOverPhonesLanguage() {
  const [code] = deviceLocale.getLanguageTags()[0]?.split('-') ?? [];
  const spoken = Object.values(languages).find(({ id }) => id === code);
  if (!spoken || spoken.id === locale.language) return;
  yield* put(actions.user.updateUserSettings({ locale: spoken.id, unit: spoken.units }));
}
