import { describe, expect, it } from 'vitest';
import { storageNotice } from '@/constants/alerts';
import { OnSyncs } from '@/constants/onSyncs';
import { NetworkSlice } from './networkSlice';
import { UiSlice, uiActions, uiSelectors } from './uiSlice';

type UiAction = Parameters<typeof UiSlice.reducer>[1];
const stateAfter = (...actions: UiAction[]) => ({
  ui: actions.reduce(UiSlice.reducer, UiSlice.getInitialState()),
});

describe('loading flags', () => {
  it('hold the metadata of an operation until it has ended', () => {
    const { setOnSync } = uiActions;
    const loading = stateAfter(setOnSync.app(true, { type: 'language', id: 'de' }), setOnSync.quiz());
    expect(uiSelectors.getOnSync.app(loading)).toEqual({
      loading: true,
      metadata: { type: 'language', id: 'de' },
    });
    expect(uiSelectors.getOnSync.quiz(loading)).toEqual({ loading: true, metadata: {} });
    const idle = { ui: UiSlice.reducer(loading.ui, setOnSync.app(false)) };
    expect(uiSelectors.getOnSync.app(idle)).toEqual({ loading: false, metadata: {} });
    expect(Object.keys(setOnSync)).toEqual(Object.values(OnSyncs));
  });
});

describe('the back swipe', () => {
  const lock = (route: string) => uiActions.setGestureEnabled(false, route);
  const release = (route: string) => uiActions.setGestureEnabled(true, route);

  it.each([
    ['is allowed at the start', [], true],
    ['is released by the screen that locked it', [lock('Player'), release('Player')], true],
    ['is not released by another screen', [lock('Player'), release('Quiz')], false],
    [
      'stays locked when the next screen locks it before the last one releases it',
      [lock('Quiz'), lock('Player'), release('Quiz')],
      false,
    ],
    ['can be locked after any screen has released it', [release('Quiz'), lock('Player')], false],
  ])('%s', (_rule, actions, expected) => {
    expect(uiSelectors.isGestureEnabled(stateAfter(...actions))).toBe(expected);
  });
});

describe('alerts', () => {
  const code = uiActions.addAlert({ title: 'Wrong code', type: 'OTP' });
  const offline = uiActions.addAlert({ title: 'No internet' }, 'network');
  const failed = uiActions.addAlert({ title: 'Something went wrong' });

  it('are not added again while one with the same id or the same words is there', () => {
    const again = uiActions.addAlert({ title: 'Something went wrong' });
    const other = uiActions.addAlert({ title: 'Something went wrong', body: 'status: 404' });
    const dismiss = uiActions.removeAlert(failed.payload.id);
    const getQueue = (...actions: UiAction[]) => uiSelectors.getAlerts(stateAfter(...actions));
    expect(getQueue(failed, again, failed, other)).toEqual([failed.payload, other.payload]);
    expect(getQueue(failed, dismiss, again)).toEqual([again.payload]);
  });

  it('are found by type, and are left out if only one screen shows them', () => {
    const state = stateAfter(code, offline, failed);
    expect(uiSelectors.getAlertByType('OTP')(state)?.title).toBe('Wrong code');
    expect(uiSelectors.getNotSilentAlerts(state)).toEqual([offline.payload, failed.payload]);
    expect(uiSelectors.getNotSilentAlerts(state)).toBe(uiSelectors.getNotSilentAlerts(state));
  });

  it.each([
    ['type', uiActions.removeAlertWithType('network')],
    ['id', uiActions.removeAlert(offline.payload.id)],
  ])('can be removed by %s, and the others keep their order', (_by, removal) => {
    expect(uiSelectors.getAlerts(stateAfter(code, offline, failed, removal))).toEqual([
      code.payload,
      failed.payload,
    ]);
  });

  it.each([
    ['the person', uiActions.clearAlerts()],
    ['their type', uiActions.removeAlertWithType('default')],
  ])('go with %s, but for the one that the phone can’t store anything', (_, removal) => {
    const full = uiActions.addAlert({ id: storageNotice, title: 'Your phone can’t store anything' });
    expect(uiSelectors.getAlerts(stateAfter(failed, full, removal))).toEqual([full.payload]);
  });

  it('about work in the queue go with all of that work, and with nothing else but the person', () => {
    const about = (queuedId: string) => uiActions.addAlert({ title: 'Not saved', queuedIds: [queuedId] });
    const getTitles = (...actions: UiAction[]) =>
      uiSelectors.getAlerts(stateAfter(about('1'), about('2'), failed, ...actions)).map(({ title }) => title);
    const { removeCachedItem } = NetworkSlice.actions;
    for (const sent of ['2', '1'])
      expect(getTitles(removeCachedItem(sent))).toEqual(['Not saved', 'Something went wrong']);
    expect(getTitles(removeCachedItem('1'), removeCachedItem('2'))).toEqual(['Something went wrong']);
    expect(getTitles(uiActions.removeAlertWithType('default'))).toEqual(['Not saved']);
    expect(getTitles(uiActions.clearAlerts())).toEqual([]);
  });
});
