import { renderToStaticMarkup } from 'react-dom/server';
import type { GestureResponderEvent } from 'react-native';
import { expect, it, vi } from 'vitest';
import { withVibration } from './withVibration';

vi.mock('@/platform/haptics');

const at = (timeStamp: number, pageX?: number) =>
  ({ timeStamp, nativeEvent: { pageX } }) as GestureResponderEvent;

it.each([
  ['is held by a finger that moves', 700, 10, 30, 'held'],
  ['is pressed shortly while the phone is busy', 80, 10, 10, 'pressed'],
  ['lies below a slow swipe', 700, 10, 160, 'pressed'],
  ['is pressed by a screen reader after a swipe over it', 60_000, 10, undefined, 'pressed'],
  ['is held by a key', 700, undefined, undefined, 'held'],
])('a control knows that it %s', (_, time, from, to, expected) => {
  vi.useFakeTimers();
  const heard: string[] = [];
  const Control = withVibration<object>(({ onPressIn, onPress }) => {
    const touch = at(1000, from);
    onPressIn?.(touch);
    // React Native does so when the finger has left the control and come back.
    Object.assign(touch, { timeStamp: null, nativeEvent: null });
    vi.advanceTimersByTime(700);
    // React Native passes the event on, too.
    Object(onPress)(to === undefined ? { timeStamp: 1000 + time } : at(1000 + time, to));
    return null;
  });
  renderToStaticMarkup(
    <Control
      aria-label="Lock"
      onPress={() => heard.push('pressed')}
      onLongPress={() => heard.push('held')}
    />,
  );
  expect(heard).toEqual([expected]);
  vi.useRealTimers();
});
