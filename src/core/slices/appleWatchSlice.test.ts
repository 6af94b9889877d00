import { Platform } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import type { AWWorkout } from '@/records/watch';
import { AppleWatchSlice, appleWatchSelectors } from './appleWatchSlice';
import { UiSlice } from './uiSlice';

const { clear, setInstalled, setPaired, setReachable, updateAppContext } = AppleWatchSlice.actions;
type WatchAction = Parameters<typeof AppleWatchSlice.reducer>[1];
const after = (...actions: WatchAction[]) =>
  actions.reduce(AppleWatchSlice.reducer, AppleWatchSlice.getInitialState());

afterEach(() => {
  vi.restoreAllMocks();
});

const workout: AWWorkout = {
  day: '2024-05-01',
  name: 'Long run',
  activityType: 'planRun',
  isCompleted: false,
  id: 4,
  sections: [
    { name: 'Warm-up', exercises: [{ name: 'Walk', measure: 'duration', targetValue: 300, targetHZ: 1 }] },
    { name: 'Workout', exercises: [] },
  ],
};

it('puts a new workout in the place of the old one and keeps the rest of the context', () => {
  const next: AWWorkout = { ...workout, id: 5, sections: [{ name: 'Workout', exercises: [] }] };
  const { appContext } = after(
    updateAppContext({ pendingWorkout: workout, authenticated: true }),
    updateAppContext({ pendingWorkout: next }),
    updateAppContext(),
    updateAppContext({ authenticated: false }),
  );
  expect(appContext).toEqual({
    ...AppleWatchSlice.getInitialState().appContext,
    authenticated: false,
    pendingWorkout: next,
  });
  expect(after(updateAppContext({ pendingWorkout: null })).appContext.pendingWorkout).toBeNull();
});

it('still knows its watch and the permissions of the phone after signing out', () => {
  const { appContext } = AppleWatchSlice.getInitialState();
  expect(
    after(
      setPaired(true),
      setInstalled(true),
      setReachable(true),
      updateAppContext({ pendingWorkout: workout, setupCompleted: true, hrZones: [103, 140, 155, 170, 185] }),
      clear(),
    ),
  ).toEqual({
    paired: true,
    installed: true,
    reachable: true,
    appContext: { ...appContext, setupCompleted: true },
  });
});

it.each([
  ['ios', true, true],
  ['ios', false, false],
  ['android', true, false],
] as const)('offers to set up the watch on %s with a watch paired (%s): %s', (os, paired, expected) => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue(os as typeof Platform.OS);
  const ui = UiSlice.getInitialState();
  expect(appleWatchSelectors.showSetupAWDialog({ appleWatch: after(setPaired(paired)), ui })).toBe(expected);
});
