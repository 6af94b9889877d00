import { call, fork, put, select, takeLatest } from 'typed-redux-saga';
import { changeBaseUrl } from '@/api/apiClient';
import { config, modifyConfig } from '@/config/config';
import { languages } from '@/constants/languages';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { deviceLocale } from '@/platform/deviceLocale';
import { migrate } from '../migrations/migrate';

/** What depends on the version that runs, and on the configuration that it was given since. */
export function* appBundleSaga() {
  yield* takeLatest(actions.app.handleRemoteConfig, handleRemoteConfig);
  yield* fork(handleSetBundleVersion);
}

function* handleRemoteConfig({ payload }: ReturnType<typeof actions.app.handleRemoteConfig>) {
  try {
    if (!payload) return;
    modifyConfig(payload);
    const { BASE_URL } = payload;
    if (typeof BASE_URL === 'string' && BASE_URL) changeBaseUrl(BASE_URL);
  } catch (error) {
    yield* put(actions.ui.handleError(error));
  }
}

function* handleSetBundleVersion() {
  const { BUNDLE_VERSION, APP_VERSION, ENV } = config;
  const storedVersion = yield* select(selectors.app.getBundleVersion);
  const isSignedIn = Boolean(yield* select(selectors.session.getSessionToken));
  // Who is signed in has chosen a language, even if the record of earlier starts is lost.
  if (!isSignedIn && (yield* select(selectors.app.getIsNewInstall))) {
    const [language] = deviceLocale.getLanguageTags()[0]?.split('-') ?? [];
    const spoken = Object.values(languages).find(({ id }) => id === language);
    if (spoken) yield* put(actions.app.changeLanguage(spoken));
  } else if (storedVersion !== BUNDLE_VERSION) {
    if (isSignedIn) yield* put(actions.workoutsPlan.refreshDay(true));
    yield* call(migrate, storedVersion);
  }
  yield* put(
    actions.app.setNewBundleData({ bundleVersion: BUNDLE_VERSION, appVersion: APP_VERSION, env: ENV }),
  );
}
