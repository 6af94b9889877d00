import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

/** The value that the component passed the last time it was drawn. */
export function usePrevious<Value>(value: Value): Value | undefined {
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}

interface AnimationOptions {
  doAnimation: boolean;
  /** Milliseconds. */
  duration: number;
  useNativeDriver?: boolean;
}

/** A value that moves to 1 while `doAnimation` is true and back to 0 while it is not. */
export function useAnimation({ doAnimation, duration, useNativeDriver = false }: AnimationOptions) {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(value, { toValue: doAnimation ? 1 : 0, duration, useNativeDriver }).start();
  }, [value, doAnimation, duration, useNativeDriver]);
  return value;
}

/** Calls the latest callback every `delay` milliseconds. While the delay is null, it is not called. */
export function useInterval(callback: () => void, delay: number | null) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => {
    if (delay === null) return undefined;
    const timer = setInterval(() => latest.current(), delay);
    return () => clearInterval(timer);
  }, [delay]);
}
