import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { DAYS_IN_WEEK } from '@/constants/plan';
import { width } from '@/theme/screen';
import { DayIndicator } from './DayIndicator';

/**
 * The screen's width without the left margin (16), the gap to the next week (16), and the part of that week which can
 * be seen (32).
 */
export const WEEK_INDICATOR_WIDTH = width - 64;

interface WeekIndicatorProps {
  weekIndex: number;
  selectedIndex: number;
  onSelectIndex: (dayIndex: number) => void;
}

/** Seven days to choose from. */
export const WeekIndicator = memo(function WeekIndicator({
  weekIndex,
  selectedIndex,
  onSelectIndex,
}: WeekIndicatorProps) {
  return (
    <View role="tablist" style={styles.week}>
      {Array.from({ length: DAYS_IN_WEEK }, (_, day) => weekIndex * DAYS_IN_WEEK + day).map((dayIndex) => (
        <DayIndicator
          key={dayIndex}
          dayIndex={dayIndex}
          isSelected={dayIndex === selectedIndex}
          onSelectIndex={onSelectIndex}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ week: { flexDirection: 'row', width: WEEK_INDICATOR_WIDTH } });
