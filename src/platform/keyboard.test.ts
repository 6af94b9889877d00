import { expect, it, vi } from 'vitest';

type Listener = (event: { endCoordinates: { height: number } }) => void;

const phone = vi.hoisted(() => ({ system: { OS: '' }, listeners: new Map<string, Listener>() }));

vi.mock('react-native', () => ({
  Platform: phone.system,
  Keyboard: {
    metrics: () => undefined,
    addListener: (event: string, listener: Listener) => void phone.listeners.set(event, listener),
  },
}));

it.each([
  ['an iPhone', 'ios', ['keyboardWillShow', 'keyboardDidShow'], ['keyboardWillHide', 'keyboardDidHide']],
  // It doesn't tell before the keyboard moves.
  ['an Android phone', 'android', ['keyboardDidShow'], ['keyboardDidHide']],
])('what people type into stays above the keyboard of %s', async (_, OS, opening, closing) => {
  phone.system.OS = OS;
  phone.listeners.clear();
  vi.resetModules();
  // Without the ".js", the module for browsers would be loaded in its place.
  const { keyboard } = await import('./keyboard.js');
  let covered = 0;
  keyboard.onHeightChange((height) => {
    covered = height;
  });
  const tell = (events: string[], height: number) => {
    for (const event of events) phone.listeners.get(event)?.({ endCoordinates: { height } });
    return covered;
  };
  expect(tell(opening, 300)).toBe(300);
  expect(tell(closing, 0)).toBe(0);
  // A keyboard that floats over the app.
  expect(tell(opening, -24)).toBe(0);
});
