import { useEffect } from 'react';
import { keepScreenOn } from '@/platform/keepScreenOn';

/** Nobody touches the phone that watches them, and with the screen its camera would go off. */
export function useScreenOn(isInFront: boolean) {
  useEffect(() => (isInFront ? keepScreenOn() : undefined), [isInFront]);
}
