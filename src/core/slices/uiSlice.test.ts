import { describe, expect, it } from 'vitest';
import { OnSyncs } from '@/constants/onSyncs';
import { UiSlice, uiActions, uiSelectors } from './uiSlice';

type UiAction = Parameters<typeof UiSlice.reducer>[1];
const stateAfter = (...actions: UiAction[]) => ({
  ui: actions.reduce(UiSlice.reducer, UiSlice.getInitialState()),
});

describe('loading flags', () => {
  it('hold the metadata of the operation under way, and no more once it has ended', () => {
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
      'stays locked when the next screen locks before the last lets go',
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

  it('are not queued again while they stand there, by their id or in the same words', () => {
    const again = uiActions.addAlert({ title: 'Something went wrong' });
    const other = uiActions.addAlert({ title: 'Something went wrong', body: 'status: 404' });
    const dismiss = uiActions.removeAlert(failed.payload.id);
    const getQueue = (...actions: UiAction[]) => uiSelectors.getAlerts(stateAfter(...actions));
    expect(getQueue(failed, again, failed, other)).toEqual([failed.payload, other.payload]);
    expect(getQueue(failed, dismiss, again)).toEqual([again.payload]);
  });

  it('are found by type, and those of a single screen are left to it', () => {
    const state = stateAfter(code, offline, failed);
    expect(uiSelectors.getAlertByType('OTP')(state)?.title).toBe('Wrong code');
    expect(uiSelectors.getNotSilentAlerts(state)).toEqual([offline.payload, failed.payload]);
    expect(uiSelectors.getNotSilentAlerts(state)).toBe(uiSelectors.getNotSilentAlerts(state));
  });

  it.each([
    ['type', uiActions.removeAlertWithType('network')],
    ['id', uiActions.removeAlert(offline.payload.id)],
  ])('leave the queue by %s, the others in their order', (_by, removal) => {
    expect(uiSelectors.getAlerts(stateAfter(code, offline, failed, removal))).toEqual([
      code.payload,
      failed.payload,
    ]);
  });

  it('stay the same queue when one is removed that is not in it', () => {
    const state = stateAfter(failed);
    const removals = [uiActions.removeAlertWithType('login'), uiActions.removeAlert('alert-0')];
    expect(removals.reduce(UiSlice.reducer, state.ui)).toBe(state.ui);
  });
});
