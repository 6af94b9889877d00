import { call, delay, put, race, select } from 'typed-redux-saga';
import { languages, type TarvoLanguages } from '@/constants/languages';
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
  if (language === locale.language) return;
  // A change that is given up halfway would still bring the texts, and leave all else in English.
  const { isThere } = yield* race({ isThere: call(fetchTexts, language), isLate: delay(LONGEST_WAIT) });
  if (isThere) yield* call(applyLanguage, language);
}

const fetchTexts = (language: TarvoLanguages) =>
  locale.loadCatalogue(language).then(
    () => true,
    () => false,
  );

function* takeOverPhonesLanguage() {
  const [code] = deviceLocale.getLanguageTags()[0]?.split('-') ?? [];
  const spoken = Object.values(languages).find(({ id }) => id === code);
  if (!spoken || spoken.id === locale.language) return;
  yield* put(actions.user.updateUserSettings({ locale: spoken.id, unit: spoken.units }));
}
