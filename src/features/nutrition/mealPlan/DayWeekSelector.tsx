import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { WeekNavigationHeader } from '@/components';
import { outOfReach } from '@/components/scroll/outOfReach';
import { useSnapping } from '@/components/scroll/useSnapping';
import { MEAL_PLAN_WEEKS } from '@/constants/nutrition';
import { DAYS_IN_WEEK } from '@/constants/plan';
import { selectors } from '@/core/selectors';
import { theme } from '@/theme/theme';
import { addAlpha } from '@/utils/colors';
import { WEEK_INDICATOR_WIDTH, WeekIndicator } from './WeekIndicator';

interface DayWeekSelectorProps {
  /** Counted from the plan's first day. */
  selectedIndex: number;
  onSelectIndex: (dayIndex: number) => void;
}

const margin = 16;
/** Points at the right edge in which the next week can be seen. */
const peek = 2 * margin;
const shadowRoom = 24;

/** The days of the plan's four weeks, one week at a time. */
export function DayWeekSelector({ selectedIndex, onSelectIndex }: DayWeekSelectorProps) {
  const fetchDate = useSelector(selectors.nutrition.getFetchDate);
  const selectedWeek = Math.floor(selectedIndex / DAYS_IN_WEEK);
  const selectWeek = (week: number) => onSelectIndex(week * DAYS_IN_WEEK);
  const { style, ...snapping } = useSnapping({
    index: selectedWeek,
    itemSize: WEEK_INDICATOR_WIDTH + margin,
    horizontal: true,
    onSettled: selectWeek,
  });
  return (
    <View style={styles.selector}>
      <WeekNavigationHeader
        selectedWeek={selectedWeek}
        weekCount={MEAL_PLAN_WEEKS}
        onSelectWeek={selectWeek}
        fetchDate={fetchDate}
        // The plan's weeks begin on Monday, even if the person's own weeks don't.
        weekStart="monday"
      />
      <View>
        <ScrollView
          {...snapping}
          style={[style, snappingView, styles.scroll]}
          contentContainerStyle={styles.weeks}
        >
          {Array.from({ length: MEAL_PLAN_WEEKS }, (_, week) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a week is known by its place in the plan
            <View key={week} {...(week !== selectedWeek && outOfReach)} style={snappingWeek}>
              <WeekIndicator weekIndex={week} selectedIndex={selectedIndex} onSelectIndex={onSelectIndex} />
            </View>
          ))}
        </ScrollView>
        <LinearGradient colors={fade} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.fade} />
      </View>
    </View>
  );
}

const { nbackground } = theme.colors;
const fade = [addAlpha(nbackground, 0), nbackground] as const;

/** Browsers need these styles to stop at the beginning of a week. Phones get by with the size of a week. */
const snappingView: object = { scrollPaddingLeft: margin };
const snappingWeek: object = { scrollSnapAlign: 'start' };

const styles = StyleSheet.create({
  selector: { gap: 16 },
  /** Leaves room for the shadow of the chosen day. Otherwise, it would be cut off at the edge of the row. */
  scroll: { marginTop: -shadowRoom, marginBottom: -shadowRoom },
  weeks: {
    gap: margin,
    paddingVertical: shadowRoom,
    paddingLeft: margin,
    paddingRight: peek + margin,
  },
  fade: { position: 'absolute', top: 0, bottom: 0, right: 0, width: peek, pointerEvents: 'none' },
});
