import { call, put, takeLatest } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { TarvoAlertTypes } from '@/constants/alerts';
import { actions } from '@/core/actions';

/** Fetches what the server tells all apps, for example the levels of the training plans. */
export function* appConfigSaga() {
  yield* takeLatest(actions.app.fetchConfigData, handleFetchConfig);
}

function* handleFetchConfig() {
  try {
    const { data: body } = yield* call(Api.getConfig);
    yield* put(actions.app.setConfigData(body.data));
  } catch (error) {
    yield* put(actions.ui.handleError(error, 'unexpected_info', TarvoAlertTypes.UNASKED));
  }
}
