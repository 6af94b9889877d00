import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useLatestCallback } from '@/hooks/useLatestCallback';

interface Snapping {
  /** The item in the middle; -1 for none, which shows the first. */
  index: number;
  /** How far it is from one item to the next. */
  itemSize: number;
  horizontal?: boolean;
  /** Called when a finger, a wheel or a key has brought another item to the middle, never on the way there. */
  onSettled: (index: number) => void;
}

/** Browsers report neither the end of a drag nor that of the movement after it, only scrolling. */
const pause = 100;

/** What makes a scroll view rest on one of its items. The items themselves take `snappingItem` as a style. */
export function useSnapping({ index, itemSize, horizontal = false, onSettled }: Snapping) {
  const scrollView = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Where it rests, or where it is going by itself. */
  const place = useRef<number>(undefined);
  /** Of the view, along its movement. */
  const extent = useRef(0);
  const [firstOffset] = useState(Math.max(index, 0) * itemSize);
  const isStill = useReducedMotion();

  const scrollTo = useLatestCallback((newPlace: number, animated: boolean) => {
    clearTimeout(timer.current);
    place.current = newPlace;
    scrollView.current?.scrollTo({ [horizontal ? 'x' : 'y']: Math.max(newPlace, 0) * itemSize, animated });
  });
  // Before the first drawing is seen, and whenever somebody else chooses another item.
  useLayoutEffect(() => {
    if (place.current !== index) scrollTo(index, place.current !== undefined && !isStill);
  }, [index, isStill, scrollTo]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const settle = (offset: number) => {
    clearTimeout(timer.current);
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
    // A browser forgets the place of what it has hidden for a while.
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      const newExtent = nativeEvent.layout[horizontal ? 'width' : 'height'];
      if (newExtent > 0 && extent.current === 0) scrollTo(place.current ?? index, false);
      extent.current = newExtent;
    },
    style: horizontal ? snapping.x : snapping.y,
  } as const;
}

/** Phones snap by the distance, browsers by these. */
const snapping: { readonly [axis in 'x' | 'y']: object } = {
  x: { scrollSnapType: 'x mandatory' },
  y: { scrollSnapType: 'y mandatory' },
};
export const snappingItem: object = { scrollSnapAlign: 'center' };
