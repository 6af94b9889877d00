import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { FocusableView } from '@/components';
import { outOfReach } from '@/components/scroll/outOfReach';
import { snappingItem, useSnapping } from '@/components/scroll/useSnapping';
import { selectors } from '@/core/selectors';
import type { PlanDay, PlanWeek } from '@/records/plan';
import { WeekPage } from './WeekPage';

interface WeekPagerProps {
  weeks: readonly PlanWeek[];
  selectedWeek: number;
  onSelectWeek: (week: number) => void;
  onOpenWorkout: (day: PlanDay) => void;
  /** Called once the pager is as high as the selected week. */
  onLaidOut: () => void;
}

/** The weeks side by side. Only the selected one can be reached. */
export function WeekPager({ weeks, selectedWeek, onSelectWeek, onOpenWorkout, onLaidOut }: WeekPagerProps) {
  const { width } = useWindowDimensions();
  const [height, setHeight] = useState(600);
  const { loading: isFirstRunBusy } = useSelector(selectors.ui.getOnSync.firstRun);
  const { style, ...snapping } = useSnapping({
    index: selectedWeek,
    itemSize: width,
    horizontal: true,
    onSettled: onSelectWeek,
  });
  return (
    <ScrollView
      {...snapping}
      disableIntervalMomentum
      bounces={false}
      overScrollMode="never"
      style={[{ height }, style]}
    >
      {weeks.map((days, week) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a week is known by its place in the plan
          key={week}
          collapsable={false}
          {...(week !== selectedWeek && outOfReach)}
          style={[{ width }, snappingItem]}
        >
          <FocusableView
            isFocused={week === selectedWeek}
            onFocus={(pageHeight) => {
              setHeight(pageHeight);
              onLaidOut();
            }}
          >
            <WeekPage week={week} days={days} onOpenWorkout={isFirstRunBusy ? undefined : onOpenWorkout} />
          </FocusableView>
        </View>
      ))}
    </ScrollView>
  );
}
