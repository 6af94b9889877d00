import { useEffect } from 'react';
import { keepScreenOn } from '@/platform/keepScreenOn';

/** Keeps the phone from locking itself while `isNeeded` is true. */
export function useScreenOn(isNeeded: boolean) {
  useEffect(() => (isNeeded ? keepScreenOn() : undefined), [isNeeded]);
}
