import { CommonActions, StackActions } from '@react-navigation/native';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { changeBaseUrl, setAuthorizationHeader } from '@/api/apiClient';
import { modifyConfig } from '@/config/config';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { reducers } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { navigationRef } from '@/navigation/navigationRef';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { ManualError } from '@/utils/ManualError';
import { readField } from '@/utils/readField';
import { signUp } from '../../server/testing/signUp';
import { startBackend } from '../../server/testing/startBackend';
import { startStore } from '../../test/startStore';
import { uiSaga } from './uiSaga';

function start(isConnected: boolean | null = true) {
  const saga = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers(reducers),
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }).concat(saga),
  });
  saga.run(uiSaga);
  store.dispatch(actions.network.setConnected(isConnected));
  return store;
}

type Thrown = Parameters<typeof actions.ui.handleError>;

function alertsAfter(isConnected: boolean | null, ...errors: Thrown[]) {
  const store = start(isConnected);
  for (const error of errors) store.dispatch(actions.ui.handleError(...error));
  return selectors.ui.getAlerts(store.getState()).map(({ type, title, body }) => ({ type, title, body }));
}

const own = (message: string, details: Partial<ManualError> = {}, isSilent = false) =>
  Object.assign(new ManualError(message, isSilent), details);
const failedRequest = (message: string, details: Partial<ManualError> = {}) =>
  own(message, { overrideMessageWithFallback: true, ...details });
const foreignRequest = (status: number) => Object.assign(new Error('Not found'), { request: { status } });

const history = 'Oops, something went wrong while getting your workout history';
const unexpected = 'Unexpected error has occurred';

describe('what people are told of an error', () => {
  it.each<[string, Thrown, string | undefined]>([
    [
      'an error that the app has made shows its own message',
      [own('AUTH_INIT_FAILED'), 'unexpected'],
      'Failed to authenticate',
    ],
    ['an error without a message says which work has failed', [own(''), 'unexpected_history'], history],
    ['an error that says nothing is "unexpected"', [own('')], unexpected],
    [
      'a failed request says which work has failed',
      [failedRequest('Request failed with status code 500', { responseStatus: 500 }), 'unexpected_history'],
      history,
    ],
    [
      'a failed request of unnamed work shows what the server has said',
      [failedRequest('Try again at 10:45')],
      'Try again at 10:45',
    ],
    [
      'a failed request of unnamed work is "unexpected" if the server has said nothing',
      [failedRequest('Request failed with status code 503')],
      unexpected,
    ],
    [
      'a request that took too long counts as a lost connection',
      [failedRequest('timeout of 30000ms exceeded')],
      'No Internet connection',
    ],
    [
      'a message of the server is not translated, even if it looks like a key',
      [failedRequest('history: closed until 9:00')],
      'history: closed until 9:00',
    ],
    ['a message that is already translated stays as it is', [own(history)], history],
    ['a key with the namespace "exceptions" is translated', [own('exceptions:unexpected')], unexpected],
    [
      'a key with another namespace is translated',
      [new Error('x'), 'freeRun:failedToStart'],
      'Failed to start your run',
    ],
    ['a text instead of an error is taken for a key', ['unexpected_history'], history],
    [
      'an unknown error says which work has failed',
      [new TypeError('x is undefined'), 'unexpected_history'],
      history,
    ],
    ['no unknown error of unnamed work', [new TypeError('x is undefined')], undefined],
    ['no undefined error', [undefined], undefined],
    ['no silent error', [own('unexpected', {}, true), 'unexpected'], undefined],
    ['no cancelled request', [failedRequest('canceled', { isCancel: true }), 'unexpected'], undefined],
    ['no work that was given up', [new DOMException('Aborted', 'AbortError'), 'unexpected'], undefined],
    ['no session that has run out', [failedRequest('No', { responseStatus: 401 }), 'unexpected'], undefined],
    [
      'a request of another client says which work has failed',
      [foreignRequest(404), 'unexpected_history'],
      history,
    ],
    ['a request of another client for unnamed work shows its message', [foreignRequest(404)], 'Not found'],
    ['no unanswered request of another client', [foreignRequest(0), 'unexpected'], undefined],
  ])('%s', (_rule, thrown, title) => {
    expect(alertsAfter(true, thrown)).toEqual(title ? [{ type: 'default', title, body: undefined }] : []);
  });

  it('goes with the work that it is about', () => {
    const store = start();
    store.dispatch(actions.ui.handleError(own('runNotOnlineYet'), undefined, undefined, 'run'));
    expect(selectors.ui.getAlerts(store.getState())).toMatchObject([{ type: 'default', queuedIds: ['run'] }]);
  });

  it('has a type, by which its screen finds it', () => {
    expect(alertsAfter(true, [own('AUTH_INIT_FAILED'), undefined, 'login'])).toMatchObject([
      { type: 'login' },
    ]);
  });

  it('says only once that there is no internet, and again when that alert has been removed', () => {
    const store = start(false);
    const fail = () => {
      store.dispatch(actions.ui.handleError(failedRequest('Network Error'), 'unexpected_history'));
      store.dispatch(actions.ui.handleError(foreignRequest(0)));
    };
    const getTitles = () => selectors.ui.getAlerts(store.getState()).map(({ title }) => title);
    fail();
    fail();
    expect(getTitles()).toEqual(['No Internet connection']);
    store.dispatch(actions.ui.removeAlertWithType('network'));
    expect(getTitles()).toEqual([]);
    fail();
    expect(getTitles()).toEqual(['No Internet connection']);
  });

  it('shows one failure of what the app has fetched by itself, and every failure of what somebody asked for', () => {
    const refused = failedRequest('Request failed with status code 500', { responseStatus: 500 });
    const unasked: Thrown = [refused, 'unexpected_history', 'unasked'];
    expect(alertsAfter(true, unasked, [refused, 'unexpected_rp', 'unasked'])).toMatchObject([
      { title: history },
    ]);
    expect(alertsAfter(true, unasked, [refused, 'unexpected_rp'])).toHaveLength(2);
  });

  it('shows the error itself while the phone does not know whether it has internet', () => {
    expect(alertsAfter(null, [own('unexpected_history')])).toMatchObject([{ title: history }]);
  });

  const fault = new TypeError('x is undefined');
  const silent = own('unexpected', {}, true);

  it.each<[string, unknown, unknown[], number]>([
    ['a fault of the app', fault, [fault], 1],
    ['a critical error once', new CriticalHandledError(fault), [fault], 1],
    [
      'a critical error, but does not show it if its cause is silent',
      new CriticalHandledError(silent),
      [silent],
      0,
    ],
    ['no message of the app', own('unexpected'), [], 1],
    ['no refusal', foreignRequest(500), [], 1],
    ['nothing that was given up on purpose', new DOMException('Aborted', 'AbortError'), [], 0],
  ])('reports %s', (_, error, reported, shown) => {
    const store = startStore(uiSaga, {});
    store.dispatch(actions.ui.handleError(error, 'unexpected_history'));
    const reports = store.dispatchedOf(actions.app.tryLogHandledCriticalError);
    expect(reports.map(({ payload }) => readField(payload, 'cause'))).toEqual(reported);
    expect(selectors.ui.getAlerts(store.getState())).toHaveLength(shown);
  });

  it('shows the status of the answer to testers', () => {
    modifyConfig({ ENV: 'STAGING' });
    const named = failedRequest('No', { responseStatus: 404 });
    expect(alertsAfter(true, [named, 'unexpected'], [foreignRequest(404), undefined, 'login'])).toEqual([
      { type: 'default', title: unexpected, body: 'status: 404' },
      { type: 'default', title: 'Not found [status: 404]', body: undefined },
    ]);
    modifyConfig({ ENV: 'PRODUCTION' });
  });
});

describe('the alert about a failed request', () => {
  const name = { name: 'Ada' };
  const height = { height: 171 };
  type Details = typeof name | typeof height;

  it.each<[string, Details[], Details[], number]>([
    ['goes when that works', [name], [name], 0],
    ['goes when it works after a correction', [name], [{ name: 'Ada L.' }], 0],
    ['stays when only something else works', [name], [height], 1],
    ['stays until all works that has failed with its words', [name, height], [name, name], 1],
    ['goes when all works that has failed with its words', [name, height], [height, name], 0],
  ])('%s', async (_, refused, taken, left) => {
    const { url, context, close } = await startBackend();
    changeBaseUrl(url);
    setAuthorizationHeader((await signUp(url, 'ada@example.com')).idToken);
    const { dispatch, getState } = dispatchService.register(start());
    const send = (details: Details) =>
      Api.postUserPersonalData(details).catch((error) =>
        dispatch(actions.ui.handleError(error, 'unexpected_personal')),
      );
    context.faults.add({ path: '/api/client/personal-data', status: 503, times: refused.length });
    for (const details of refused) await send(details);
    expect(selectors.ui.getAlerts(getState())).toHaveLength(1);
    for (const details of taken) await send(details);
    expect(selectors.ui.getAlerts(getState())).toHaveLength(left);
    await close();
  });

  it('stays when only the session is renewed, for which two requests have waited in vain', async () => {
    const { url, context, call, close } = await startBackend();
    changeBaseUrl(url);
    const { dispatch, getState } = dispatchService.register(start());
    const email = 'ada@example.com';
    const { idToken, refreshToken } = await signUp(url, email);
    setAuthorizationHeader(idToken);
    dispatch(actions.session.setSessionToken(idToken, refreshToken));
    await call('POST', '/dev/sessions/expire', { email });
    context.faults.add({ path: '/api/auth/refresh', status: 503, times: 1 });
    const tell = (error: unknown) => dispatch(actions.ui.handleError(error, 'unexpected_personal'));
    await Promise.all([name, height].map((details) => Api.postUserPersonalData(details).catch(tell)));
    const counts: number[] = [];
    for (const send of [
      Api.getMe,
      ...[name, height].map((details) => () => Api.postUserPersonalData(details)),
    ]) {
      await send();
      counts.push(selectors.ui.getAlerts(getState()).length);
    }
    expect(counts).toEqual([1, 1, 0]);
    await close();
  });

  it('goes when that works, even if the queue has put the refusal into words of its own', () => {
    const store = start();
    const cause = failedRequest('No', { request: 'post /api/tick' });
    store.dispatch(actions.ui.handleError(new ManualError('unexpected', false, { cause })));
    store.dispatch(actions.ui.settleRequest('post /api/tick'));
    expect(selectors.ui.getAlerts(store.getState())).toEqual([]);
  });

  it('stays if something else than a request has failed with its words, too', () => {
    const store = start();
    const fail = (request?: string) => store.dispatch(actions.ui.handleError(own('unexpected', { request })));
    fail('post /api/plan');
    fail();
    store.dispatch(actions.ui.settleRequest('post /api/plan'));
    expect(selectors.ui.getAlerts(store.getState())).toHaveLength(1);
  });
});

describe('an action that opens a screen', () => {
  afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  it('is ignored if the same action came less than half a second before', async () => {
    vi.useFakeTimers();
    vi.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    const navigated = vi.spyOn(navigationRef, 'dispatch').mockReturnValue();
    const { dispatch } = start();
    const open = () => {
      dispatch(actions.ui.navigate('Plan', { screen: 'PlanWorkout' }));
      dispatch(actions.ui.push('Article', { articleId: 7 }));
    };
    open();
    await vi.advanceTimersByTimeAsync(100);
    open();
    expect(navigated.mock.calls).toEqual([
      [CommonActions.navigate('Plan', { screen: 'PlanWorkout', pop: true }, { pop: true })],
      [StackActions.push('Article', { articleId: 7 })],
    ]);
    await vi.advanceTimersByTimeAsync(500);
    open();
    expect(navigated).toHaveBeenCalledTimes(4);
  });
});
