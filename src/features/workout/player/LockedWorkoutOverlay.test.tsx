// @vitest-environment happy-dom
import { act } from 'react';
import { Platform, View } from 'react-native';
import { expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { drawScreen } from '../../../../test/drawScreen';
import { phoneApp } from '../../../../test/phone/appState';
import { startStore } from '../../../../test/startStore';
import { LockedWorkoutOverlay } from './LockedWorkoutOverlay';

vi.mock('@/components', async () => {
  const { plainKit } = await import('../../../../test/plainKit');
  const IconButton = ({ label, onLongPress }: { label: string; onLongPress: () => void }) => (
    <button type="button" title={label} onClick={onLongPress} />
  );
  return plainKit({ IconButton });
});
vi.mock('react-native-reanimated', () => ({
  default: { View },
  css: { create: (styles: object) => styles },
}));
vi.mock('expo-blur', () => ({ BlurView: () => 'blurred' }));
vi.mock('@/platform/haptics');
vi.mock('@/theme/screen', async (load) => ({
  ...(await load<object>()),
  get isIOS() {
    return Platform.OS === 'ios';
  },
}));

/** Under the notification shade, an Android app only loses the focus, and an iPhone's app is no longer active. */
const cover = {
  android: (isCovered: boolean) => phoneApp.setWindowFocus(!isCovered),
  ios: (isCovered: boolean) => phoneApp.goTo(isCovered ? 'inactive' : 'active'),
};

it.each([
  ['android', 'locked', 'locked'],
  ['ios', 'blurred', 'free'],
] as const)(
  'on %s, a running workout is %s when the phone is put away, and %s after the return',
  async (system, away, later) => {
    vi.spyOn(Platform, 'OS', 'get').mockReturnValue(system);
    vi.useFakeTimers();
    const store = startStore(function* () {});
    store.dispatch(actions.workouts.setStarted(true));
    const { page, find, press } = await drawScreen(store, <LockedWorkoutOverlay displaySize={232} />);
    const read = () => {
      if (find('Tap & hold to unlock run screen')) return 'locked';
      return page.textContent || 'free';
    };
    const seen = [read()];
    for (const isCovered of [true, false]) {
      await act(async () => cover[system](isCovered));
      seen.push(read());
    }
    await act(() => vi.advanceTimersByTimeAsync(1000));
    seen.push(read());
    expect(seen).toEqual(['free', away, away, later]);
    // In a pocket, a workout may be paused because its runner has forgotten it.
    for (const isPaused of [true, false]) {
      await act(async () => void store.dispatch(actions.workouts.setPaused(isPaused)));
    }
    expect(read()).toBe(later);

    await press('Tap & hold to unlock run screen');
    expect(read()).toBe('free');
    await act(async () => void store.dispatch(actions.workouts.setPaused(true)));
    await act(async () => cover[system](true));
    expect(read()).toBe('free');
    vi.useRealTimers();
  },
);
