import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';

interface BottomBar {
  height: number;
  /** Screens stay drawn under the one that covers them. */
  isInFront: () => boolean;
}

const bars = new Set<BottomBar>();
const listeners = new Set<() => void>();

/**
 * For what is to be pressed at the bottom of the screen: gives the layout handler of the view that holds it. An
 * alert that says what went wrong rests above it, so that it can be tried again at once.
 */
export function useBottomBar(heightBelow = 0) {
  const navigation = useContext(NavigationContext);
  const [bar] = useState<BottomBar>({ height: 0, isInFront: () => navigation?.isFocused() ?? true });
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
    bar.height = nativeEvent.layout.height + heightBelow;
    report();
  };
}

/** How high the bars reach that are in front now. */
export const useBottomBarHeight = () => useSyncExternalStore(subscribe, getHeight, getHeight);

const getHeight = () => Math.max(0, ...[...bars].map(({ height, isInFront }) => (isInFront() ? height : 0)));

function report() {
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
