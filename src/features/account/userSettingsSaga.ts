import { call, put, takeLatest } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { actions } from '@/core/actions';
import { locale } from '@/locales';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { handleApiError } from '@/utils/handleApiError';
import { switchUnits } from './switchUnits';

/** Carries the person's settings to where they take effect: the phone and the server. */
export function* userSettingsSaga() {
  yield* takeLatest(actions.user.createUserSettings, handleCreateUserSettings);
  yield* takeLatest(actions.user.updateUserBESettings, handleUpdateUserBESettings);
}

function* handleCreateUserSettings({ payload }: ReturnType<typeof actions.user.createUserSettings>) {
  const { locale: language } = payload;
  if (language && locale.hasCatalogue(language)) {
    yield* put(actions.user.updateUserSettings({ locale: language }));
  }
  yield* call(switchUnits, payload.unit);
}

function* handleUpdateUserBESettings({ payload }: ReturnType<typeof actions.user.updateUserBESettings>) {
  yield* put(actions.ui.setOnSync.settings());
  try {
    const { data } = yield* call(Api.updateClientSettings, payload);
    handleApiError(data);
    // Not `updateUserProfileData`: that would fill in what is missing here, and the saving would never end.
    yield* put(actions.user.manuallyUpdateUser(payload));
  } catch (error) {
    // Nobody is told, because the app sends these settings by itself.
    yield* put(actions.app.tryLogHandledCriticalError(new CriticalHandledError(error)));
  } finally {
    yield* put(actions.ui.setOnSync.settings(false));
  }
}
