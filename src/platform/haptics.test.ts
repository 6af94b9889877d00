import { Platform } from 'react-native';
import { beforeEach, expect, it, vi } from 'vitest';
import type { HapticKind } from './haptics.types';

/** Somebody has switched off Android's touch feedback. That doesn't stop an app from vibrating by itself. */
const phone = vi.hoisted(() => ({ felt: [] as string[] }));

vi.mock('expo-haptics', () => {
  const feel = async (kind = 'selection') => void phone.felt.push(kind);
  return {
    AndroidHaptics: {},
    ImpactFeedbackStyle: {},
    NotificationFeedbackType: { Success: 'success' },
    selectionAsync: feel,
    impactAsync: feel,
    notificationAsync: feel,
    performAndroidHapticsAsync: async () => {},
  };
});

beforeEach(() => {
  phone.felt = [];
});

it.each<[typeof Platform.OS, HapticKind, string[]]>([
  ['android', 'selection', []],
  ['android', 'effectTick', []],
  ['android', 'notificationSuccess', ['success']],
  ['ios', 'selection', ['selection']],
])('without Android’s touch feedback, %s lets a "%s" be felt as %o', async (system, kind, felt) => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue(system);
  // Without the ".js", the module for browsers would be loaded in its place.
  const { vibrate } = await import('./haptics.js');
  vibrate(kind);
  expect(phone.felt).toEqual(felt);
});
