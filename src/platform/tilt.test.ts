import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import type { SharedValue } from 'react-native-reanimated';
import { expect, it, vi } from 'vitest';
import { findPlacement } from '@/features/assessment/placement/findPlacement';

/** A phone that leans against a wall. Its sensor reports angles in radians. */
const leaning = { pitch: 1.15, roll: 0.02, yaw: -2.4 };

vi.mock('expo-sensors', () => ({}));
vi.mock('react-native-reanimated', () => ({
  SensorType: {},
  useAnimatedSensor: () => ({ sensor: { value: leaning } }),
  useAnimatedReaction: (read: () => number, react: (value: number) => void) => react(read()),
}));

it('a phone that leans against a wall counts as well placed', async () => {
  // Without the ".js", the module for browsers would be loaded in its place.
  const { tilt } = await import('./tilt.js');
  const pitch = { value: 0 } as SharedValue<number>;
  renderToStaticMarkup(createElement(tilt.Sensor, { pitch }));
  expect(findPlacement(pitch.value)).toBe('valid');
});
