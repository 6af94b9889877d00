import { CommonActions, StackActions } from '@react-navigation/native';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { modifyConfig } from '@/config/config';
import { actions } from '@/core/actions';
import { reducers } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { navigationRef } from '@/navigation/navigationRef';
import { CriticalHandledError } from '@/utils/CriticalHandledError';
import { ManualError } from '@/utils/ManualError';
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
      "an error of the app's own names itself",
      [own('AUTH_INIT_FAILED'), 'unexpected'],
      'Failed to authenticate',
    ],
    ['without a message it is called by the work', [own(''), 'unexpected_history'], history],
    ['without either it is unexpected', [own('')], unexpected],
    [
      'a failed request is called by the work',
      [failedRequest('Request failed with status code 500', { responseStatus: 500 }), 'unexpected_history'],
      history,
    ],
    ['else by what the server said', [failedRequest('Try again at 10:45')], 'Try again at 10:45'],
    ['which may be nothing', [failedRequest('Request failed with status code 503')], unexpected],
    ['or not arrive', [failedRequest('timeout of 30000ms exceeded')], 'No Internet connection'],
    [
      'also where that looks like a key',
      [failedRequest('history: closed until 9:00')],
      'history: closed until 9:00',
    ],
    ['a text that is already translated stays', [own(history)], history],
    ['a key may name its namespace', [own('exceptions:unexpected')], unexpected],
    ['and gets no other', [new Error('x'), 'freeRun:failedToStart'], 'Failed to start your run'],
    ['a text is taken for a key', ['unexpected_history'], history],
    [
      'an unknown error with a name for the work',
      [new TypeError('x is undefined'), 'unexpected_history'],
      history,
    ],
    ['an unknown error without', [new TypeError('x is undefined')], undefined],
    ['nothing at all', [undefined], undefined],
    ['a silent error', [own('unexpected', {}, true), 'unexpected'], undefined],
    ['a cancelled request', [failedRequest('canceled', { isCancel: true }), 'unexpected'], undefined],
    ['work that was given up', [new DOMException('Aborted', 'AbortError'), 'unexpected'], undefined],
    ['a session that has run out', [failedRequest('No', { responseStatus: 401 }), 'unexpected'], undefined],
    ['a request past the client, named', [foreignRequest(404), 'unexpected_history'], history],
    ['a request past the client', [foreignRequest(404)], 'Not found'],
    ['a request past the client without an answer', [foreignRequest(0), 'unexpected'], undefined],
  ])('%s', (_rule, thrown, title) => {
    expect(alertsAfter(true, thrown)).toEqual(title ? [{ type: 'default', title, body: undefined }] : []);
  });

  it('reaches the screen that owns the type', () => {
    expect(alertsAfter(true, [own('AUTH_INIT_FAILED'), undefined, 'login'])).toMatchObject([
      { type: 'login' },
    ]);
  });

  it('tells once that there is no internet, whatever fails, and again after it came back', () => {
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

  it('tells one of the things that the app has fetched by itself in vain, and all that somebody asked for', () => {
    const refused = failedRequest('Request failed with status code 500', { responseStatus: 500 });
    const unasked: Thrown = [refused, 'unexpected_history', 'unasked'];
    expect(alertsAfter(true, unasked, [refused, 'unexpected_rp', 'unasked'])).toMatchObject([
      { title: history },
    ]);
    expect(alertsAfter(true, unasked, [refused, 'unexpected_rp'])).toHaveLength(2);
  });

  it('takes only a reported loss for one', () => {
    expect(alertsAfter(null, [own('unexpected_history')])).toMatchObject([{ title: history }]);
  });

  it('has a critical error reported, and judges what is behind it', () => {
    const store = start();
    const dispatched: unknown[] = [];
    store.replaceReducer((state, action) => {
      dispatched.push(action);
      return combineReducers(reducers)(state, action);
    });
    const critical = new CriticalHandledError(own('unexpected', {}, true));
    store.dispatch(actions.ui.handleError(critical));
    expect(dispatched).toContainEqual(actions.app.tryLogHandledCriticalError(critical));
    expect(selectors.ui.getAlerts(store.getState())).toEqual([]);
  });

  it('tells testers the status', () => {
    modifyConfig({ ENV: 'STAGING' });
    const named = failedRequest('No', { responseStatus: 404 });
    expect(alertsAfter(true, [named, 'unexpected'], [foreignRequest(404), undefined, 'login'])).toEqual([
      { type: 'default', title: unexpected, body: 'status: 404' },
      { type: 'default', title: 'Not found [status: 404]', body: undefined },
    ]);
    modifyConfig({ ENV: 'PRODUCTION' });
  });
});

describe('navigation by plain data', () => {
  afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  it('opens a screen once for two quick commands, each kind for itself', async () => {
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
