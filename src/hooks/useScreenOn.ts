import { useEffect } from 'react';
import { keepScreenOn } from '@/platform/keepScreenOn';

/** Keeps the phone from locking itself while that is needed. */
export function useScreenOn(isNeeded: boolean) {
  useEffect(() => (isNeeded ? keepScreenOn() : undefined), [isNeeded]);
}
