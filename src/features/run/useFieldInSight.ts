import { type RefObject, useEffect, useRef } from 'react';
import type { FocusEvent, ScrollView } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** Milliseconds in which the keyboard has come up, and the buttons have risen above it. */
const rise = 600;
/** Between the field and what covered it. */
const gap = 16;

/**
 * Scrolls a field that takes the focus above the keyboard, which iPhones don't do by themselves. Returns the `onFocus`
 * handler for the view around the fields. `offset` says how far the scroll view is scrolled.
 */
export function useFieldInSight(scrollView: RefObject<ScrollView | null>, offset: SharedValue<number>) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ target }: FocusEvent) => {
    const show = () =>
      scrollView.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) => {
        target.measureInWindow((_fieldX, fieldTop, _fieldWidth, fieldHeight) => {
          const hidden = fieldTop + fieldHeight - (top + height);
          if (hidden > 0) scrollView.current?.scrollTo({ y: offset.value + hidden + gap });
        });
      });
    clearTimeout(timer.current);
    timer.current = setTimeout(show, rise);
  };
}
