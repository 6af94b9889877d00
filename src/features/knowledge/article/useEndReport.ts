import { useRef } from 'react';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { ArticleSources } from '@/constants/knowledge';
import { height } from '@/theme/screen';

/** Reports once that an article of a rest day was scrolled to its end. Returns a handler for `onContentSizeChange`. */
export function useEndReport(source: ArticleSources | undefined, scrollValue: SharedValue<number>) {
  const end = useSharedValue(Number.POSITIVE_INFINITY);
  const isReported = useRef(false);
  const report = () => {
    if (isReported.current || source !== ArticleSources.RESTDAY) return;
    isReported.current = true;
    Analytics.maybeLogCustomEvent(AnalyticsEvents.RP_ARTICLE_SCROLLED);
  };
  useAnimatedReaction(
    // A scroll may stop a fraction of a point before its end.
    () => scrollValue.value > 0 && scrollValue.value >= end.value - 1,
    (isAtEnd, wasAtEnd) => {
      if (isAtEnd && !wasAtEnd) scheduleOnRN(report);
    },
  );
  return (_width: number, contentHeight: number) => {
    end.value = contentHeight - height;
  };
}
