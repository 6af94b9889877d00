import { renderToStaticMarkup } from 'react-dom/server';
import type { GestureResponderEvent } from 'react-native';
import { expect, it, vi } from 'vitest';
import { withVibration } from './withVibration';

vi.mock('@/platform/haptics');

const at = (timeStamp: number, pageX = 0) => ({ timeStamp, nativeEvent: { pageX } }) as GestureResponderEvent;

it.each([
  ['is held by a finger that moves', 700, 20, 'held'],
  ['is pressed shortly while the phone is busy', 80, 0, 'pressed'],
  ['lies below a slow swipe', 700, 150, 'pressed'],
])('a control knows that it %s', (_, time, way, expected) => {
  vi.useFakeTimers();
  const heard: string[] = [];
  const Control = withVibration<object>(({ onPressIn, onPress }) => {
    const touch = at(1000);
    onPressIn?.(touch);
    // React Native does so when the finger has left the control and come back.
    Object.assign(touch, { timeStamp: null, nativeEvent: null });
    vi.advanceTimersByTime(700);
    // React Native passes the event on, too.
    Object(onPress)(at(1000 + time, way));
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
