import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useLatestCallback } from '@/hooks/useLatestCallback';

interface Snapping {
  /** The item that is shown in the middle. -1 if none is chosen: then the first one is shown. */
  index: number;
  /** The distance from one item to the next, in points. */
  itemSize: number;
  horizontal?: boolean;
  /** Called when a finger, a wheel or a key has brought another item to the middle, never on the way there. */
  onSettled: (index: number) => void;
}

/**
 * Milliseconds. Browsers don't report that a movement has ended, so it has when there was no scrolling for this long.
 */
const pause = 100;

/** The props of a scroll view that always stops at one of its items. Each item needs the style `snappingItem`. */
export function useSnapping({ index, itemSize, horizontal = false, onSettled }: Snapping) {
  const scrollView = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The item at which the view has stopped, or to which it is scrolling by itself. */
  const place = useRef<number>(undefined);
  /** The view's width if it scrolls sideways, else its height. */
  const extent = useRef(0);
  const [firstOffset] = useState(Math.max(index, 0) * itemSize);
  const isStill = useReducedMotion();

  const scrollTo = useLatestCallback((newPlace: number, animated: boolean) => {
    clearTimeout(timer.current);
    place.current = newPlace;
    scrollView.current?.scrollTo({ [horizontal ? 'x' : 'y']: Math.max(newPlace, 0) * itemSize, animated });
  });
  // A layout effect, so that the chosen item is in the middle from the first drawing on. Later it follows a new
  // `index`.
  useLayoutEffect(() => {
    if (place.current !== index) scrollTo(index, place.current !== undefined && !isStill);
  }, [index, isStill, scrollTo]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const settle = (offset: number) => {
    clearTimeout(timer.current);
    // Without a size it is hidden, and a browser takes it to be scrolled to its start.
    if (extent.current === 0) return;
    const nearest = Math.max(Math.round(offset / itemSize), 0);
    const isBetween = Math.abs(offset - nearest * itemSize) > itemSize / 10;
    if (isBetween || nearest === place.current) return;
    place.current = nearest;
    onSettled(nearest);
  };
  const readOffset = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    nativeEvent.contentOffset[horizontal ? 'x' : 'y'];

  return {
    ref: scrollView,
    horizontal,
    contentOffset: { x: 0, y: 0, [horizontal ? 'x' : 'y']: firstOffset },
    snapToInterval: itemSize,
    decelerationRate: 'fast',
    scrollEventThrottle: 16,
    showsHorizontalScrollIndicator: false,
    showsVerticalScrollIndicator: false,
    onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
      const offset = readOffset(event);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => settle(offset), pause);
    },
    onMomentumScrollEnd: (event: NativeSyntheticEvent<NativeScrollEvent>) => settle(readOffset(event)),
    // A browser forgets how far a hidden view was scrolled. When the view has a size again, it is moved back to its
    // item.
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      const newExtent = nativeEvent.layout[horizontal ? 'width' : 'height'];
      if (newExtent > 0 && extent.current === 0) scrollTo(place.current ?? index, false);
      extent.current = newExtent;
    },
    style: horizontal ? snapping.x : snapping.y,
  } as const;
}

/** Browsers need these styles to stop at an item. Phones use `snapToInterval`. */
const snapping: { readonly [axis in 'x' | 'y']: object } = {
  x: { scrollSnapType: 'x mandatory' },
  y: { scrollSnapType: 'y mandatory' },
};
export const snappingItem: object = { scrollSnapAlign: 'center' };
