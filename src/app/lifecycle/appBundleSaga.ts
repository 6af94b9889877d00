import { call, fork, put, select, takeLatest } from 'typed-redux-saga';
import { changeBaseUrl } from '@/api/apiClient';
import { config, modifyConfig } from '@/config/config';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { migrate } from '../migrations/migrate';
import { isFirstStart } from './isFirstStart';

/** Does what is due after an update of the app, and applies the configuration that comes from outside. */
export function* appBundleSaga() {
  yield* takeLatest(actions.app.handleRemoteConfig, handleRemoteConfig);
  yield* fork(handleSetBundleVersion);
}

function* handleRemoteConfig({ payload }: ReturnType<typeof actions.app.handleRemoteConfig>) {
  try {
    if (!payload) return;
    // If one of its addresses is null, the settings page can't open.
    modifyConfig(Object.fromEntries(Object.entries(payload).filter(([, value]) => value !== null)));
    const { BASE_URL } = payload;
    if (typeof BASE_URL === 'string' && BASE_URL) changeBaseUrl(BASE_URL);
  } catch (error) {
    yield* put(actions.ui.handleError(error));
  }
}

function* handleSetBundleVersion() {
  const { BUNDLE_VERSION, APP_VERSION, ENV } = config;
  const storedVersion = yield* select(selectors.app.getBundleVersion);
  if (storedVersion !== BUNDLE_VERSION && !(yield* call(isFirstStart))) {
    const isSignedIn = Boolean(yield* select(selectors.session.getSessionToken));
    if (isSignedIn) yield* put(actions.workoutsPlan.refreshDay(true));
    yield* call(migrate, storedVersion);
  }
  yield* put(
    actions.app.setNewBundleData({ bundleVersion: BUNDLE_VERSION, appVersion: APP_VERSION, env: ENV }),
  );
}
