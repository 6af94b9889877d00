import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';

interface BottomBar {
  height: number;
  heightBelow: number;
  /** False while another screen covers the one with this bar. */
  isInFront: () => boolean;
}

const bars = new Set<BottomBar>();
const listeners = new Set<() => void>();

/**
 * For buttons at the bottom of a screen. Returns the `onLayout` handler for the view around them. Alerts are shown
 * above that view, so that whoever reads what went wrong can press the button again at once.
 */
export function useBottomBar(heightBelow = 0) {
  const navigation = useContext(NavigationContext);
  const [bar] = useState<BottomBar>({
    height: 0,
    heightBelow,
    isInFront: () => navigation?.isFocused() ?? true,
  });
  useEffect(() => {
    bar.heightBelow = heightBelow;
    report();
  }, [bar, heightBelow]);
  useEffect(() => {
    bars.add(bar);
    const stops = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, report));
    return () => {
      for (const stop of stops) stop?.();
      bars.delete(bar);
      report();
    };
  }, [bar, navigation]);
  return ({ nativeEvent }: LayoutChangeEvent) => {
    bar.height = nativeEvent.layout.height;
    report();
  };
}

/** The height of the bottom bar that is in front now, or 0. */
export const useBottomBarHeight = () => useSyncExternalStore(subscribe, getHeight, getHeight);

const getHeight = () =>
  Math.max(
    0,
    ...[...bars].map(({ height, heightBelow, isInFront }) => (isInFront() ? height + heightBelow : 0)),
  );

function report() {
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
