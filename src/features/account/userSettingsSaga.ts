import { call, put, takeLatest } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { actions } from '@/core/actions';
import { TarvoAudio } from '@/device/audio/TarvoAudio';
import { handleApiError } from '@/utils/handleApiError';

/** Carries the person's settings to where they take effect: the coach's voice, the phone, the server. */
export function* userSettingsSaga() {
  yield* takeLatest(actions.user.updateUserSettings, handleUpdateSettings);
  yield* takeLatest(actions.user.createUserSettings, handleCreateUserSettings);
  yield* takeLatest(actions.user.updateUserBESettings, handleUpdateUserBESettings);
}

function handleUpdateSettings({ payload }: ReturnType<typeof actions.user.updateUserSettings>) {
  if (payload.audioGuidesEnabled !== undefined) TarvoAudio.enabled = payload.audioGuidesEnabled;
}

function* handleCreateUserSettings({ payload }: ReturnType<typeof actions.user.createUserSettings>) {
  const { unit, locale } = payload;
  yield* put(actions.user.updateUserSettings({ unit, locale }));
}

function* handleUpdateUserBESettings({ payload }: ReturnType<typeof actions.user.updateUserBESettings>) {
  yield* put(actions.ui.setOnSync.settings());
  try {
    const { data } = yield* call(Api.updateClientSettings, payload);
    handleApiError(data);
    // Not `updateUserProfileData`: that would fill in what is missing here, and the saving would never end.
    yield* put(actions.user.manuallyUpdateUser(payload));
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_settings'));
  } finally {
    yield* put(actions.ui.setOnSync.settings(false));
  }
}
