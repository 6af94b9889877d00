import { type RefObject, useContext, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useBottomBarHeight } from '@/components';
import { height } from '@/theme/screen';
import { AlertReach } from './AlertReach';

/** An alert would lie on the end of a page. Gives the ref of what ends there, and the room that it has to leave. */
export function useRoomForAlert(scrollView: RefObject<{ scrollToEnd: () => void } | null>) {
  const alertReach = useContext(AlertReach);
  const barHeight = useBottomBarHeight();
  const end = useRef<View>(null);
  // Under an alert that is there already, a page opens at its top like any other.
  const hadAlert = useRef(alertReach > 0);
  useEffect(() => {
    const isNew = alertReach > 0 && !hadAlert.current;
    hadAlert.current = alertReach > 0;
    if (!isNew) return;
    end.current?.measureInWindow((_x, top, _width, endHeight) => {
      const belowScreen = top + endHeight - height;
      // Who reads the figures further up stays there.
      if (belowScreen < alertReach) scrollView.current?.scrollToEnd();
    });
  }, [alertReach, scrollView]);
  return [end, alertReach && alertReach - barHeight] as const;
}
