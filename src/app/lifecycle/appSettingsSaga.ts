import { call, put, select, takeLatest } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { switchLanguage } from '@/features/account/switchLanguage';
import { switchUnits } from '@/features/account/switchUnits';
import { locale } from '@/locales';
import { withTimeLimit } from '@/platform/withTimeLimit';
import { handleApiError } from '@/utils/handleApiError';

/** Language and units change on the phone once the account has them. */
export function* appSettingsSaga() {
  yield* takeLatest(actions.app.changeLanguage, handleChangeLanguage);
  yield* takeLatest(actions.app.changeUnits, handleChangeUnits);
}

function* handleChangeLanguage({ payload }: ReturnType<typeof actions.app.changeLanguage>) {
  const { language, withUnits } = payload;
  try {
    // The app speaks another language than the stored one if the texts of that one couldn't be loaded.
    const stored = yield* select(selectors.user.getLocale);
    if (language.id === locale.language && language.id === stored) return;
    yield* put(actions.ui.setOnSync.app(true, { type: 'language', id: language.id }));
    // The account must not get a language whose texts the phone can't have.
    yield* call(withTimeLimit, locale.loadCatalogue(language.id));
    if (yield* select(selectors.session.getSessionToken)) {
      const { data } = yield* call(Api.updateLanguage, language.id);
      handleApiError(data, 'unexpected_language');
      if (withUnits) yield* call(saveUnits, language.units);
    }
    if (withUnits) yield* call(switchUnits, language.units);
    yield* call(switchLanguage, language.id);
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_language'));
  } finally {
    yield* put(actions.ui.setOnSync.app(false));
  }
}

function* handleChangeUnits({ payload: unit }: ReturnType<typeof actions.app.changeUnits>) {
  yield* put(actions.ui.setOnSync.app(true, { type: 'units', id: unit }));
  try {
    yield* call(saveUnits, unit);
    yield* call(switchUnits, unit);
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_units'));
  } finally {
    yield* put(actions.ui.setOnSync.app(false));
  }
}

function* saveUnits(unit: string) {
  const { data } = yield* call(Api.updateUnits, unit);
  handleApiError(data, 'unexpected_units');
}
