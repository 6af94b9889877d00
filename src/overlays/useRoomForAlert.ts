import { type RefObject, useContext, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useBottomBarHeight } from '@/components';
import { height } from '@/theme/screen';
import { AlertReach } from './AlertReach';

/**
 * Keeps the end of a page visible when an error alert appears. Returns the ref for the last view of the page, and how
 * many points the page has to leave free below it.
 */
export function useRoomForAlert(scrollView: RefObject<{ scrollToEnd: () => void } | null>) {
  const alertReach = useContext(AlertReach);
  const barHeight = useBottomBarHeight();
  const end = useRef<View>(null);
  // If the alert was there before the page, the page opens at its top as usual.
  const hadAlert = useRef(alertReach > 0);
  useEffect(() => {
    const isNew = alertReach > 0 && !hadAlert.current;
    hadAlert.current = alertReach > 0;
    if (!isNew) return;
    end.current?.measureInWindow((_x, top, _width, endHeight) => {
      const belowScreen = top + endHeight - height;
      // Somebody who reads further up stays there.
      if (belowScreen < alertReach) scrollView.current?.scrollToEnd();
    });
  }, [alertReach, scrollView]);
  return [end, alertReach && alertReach - barHeight] as const;
}
