import { useEffect, useRef } from 'react';

/** Tells a late callback or the end of an animation whether the screen is still there. */
export function useMountedRef() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
