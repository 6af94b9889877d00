import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { Icon, IconCheckmark, IconSizes, PressableVibration, Text } from '@/components';
import { tabRole } from '@/components/controls/roles';
import { spaceKey } from '@/components/controls/spaceKey';
import { joinLabels } from '@/components/listItems/joinLabels';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { effectElevationSubtle, theme } from '@/theme/theme';
import { addDaysToFormated, toTarvoDate } from '@/utils/dates';
import { formatWithLocale } from '@/utils/dateTexts';
import { ProgressRing } from './ProgressRing';

interface DayIndicatorProps {
  /** Counted from the plan's first day. */
  dayIndex: number;
  isSelected: boolean;
  onSelectIndex: (dayIndex: number) => void;
}

/** A day of the calendar, with what was eaten of its meals. */
export const DayIndicator = memo(function DayIndicator({
  dayIndex,
  isSelected,
  onSelectIndex,
}: DayIndicatorProps) {
  const t = useText('nutrition');
  const fetchDate = useSelector(selectors.nutrition.getFetchDate);
  const { dateTag } = useSelector(selectors.nutrition.getCurrentDay);
  const getProgress = useMemo(() => selectors.nutrition.getMealsStatusWithDayIndex(dayIndex), [dayIndex]);
  const progress = useSelector(getProgress);
  const date = addDaysToFormated(fetchDate, dayIndex);
  const isToday = toTarvoDate(date) === dateTag;
  const day = formatWithLocale(date, 'd');
  const color = isToday ? 'primary75' : 'grey100';
  const label = joinLabels(
    isToday ? t('dates:today') : undefined,
    formatWithLocale(date, 'EEEE, MMMM d'),
    progress.isEmpty
      ? undefined
      : `${t('markedAsLogged')}: ${Math.round(progress.completedPercentage * 100)}%`,
  );
  return (
    <PressableVibration
      {...spaceKey}
      role={tabRole}
      aria-label={label}
      aria-selected={isSelected}
      takesQuickPresses
      onPress={() => onSelectIndex(dayIndex)}
      testID={`button_day_${dayIndex}`}
      style={styles.day}
    >
      <Animated.View style={[pill.ground, isSelected && pill.raised]} />
      <Text type="label_M" colorKey="grey75" uppercase>
        {formatWithLocale(date, 'E').charAt(0)}
      </Text>
      <View style={styles.number}>
        <Text colorKey={color}>{day}</Text>
        <Animated.View
          style={[circle.ground, { backgroundColor: theme.colors[color], opacity: isSelected ? 1 : 0 }]}
        >
          <Text type={isToday ? 'text_M_Em' : 'text_M'} colorKey="grey0">
            {day}
          </Text>
        </Animated.View>
      </View>
      <Completion {...progress} />
    </PressableVibration>
  );
});

type CompletionProps = ReturnType<ReturnType<typeof selectors.nutrition.getMealsStatusWithDayIndex>>;

/** A dot, a ring that fills, and in the end a tick. */
function Completion({ isEmpty, isCompleted, completedPercentage }: CompletionProps) {
  return (
    <View style={styles.mark}>
      {isEmpty && <View style={styles.dot} />}
      {isCompleted && <Icon icon={IconCheckmark} size={IconSizes.X16} />}
      {!isEmpty && !isCompleted && <ProgressRing share={completedPercentage} />}
    </View>
  );
}

const fading = { transitionDuration: 200 } as const;
const circleSize = 32;

const pill = css.create({
  ground: {
    ...StyleSheet.absoluteFill,
    borderRadius: 12,
    backgroundColor: theme.colors.backgroundTransparent,
    transitionProperty: 'backgroundColor',
    ...fading,
  },
  raised: { ...effectElevationSubtle, backgroundColor: theme.colors.foreground },
});

const circle = css.create({
  ground: {
    position: 'absolute',
    width: circleSize,
    height: circleSize,
    borderRadius: circleSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    transitionProperty: 'opacity',
    ...fading,
  },
});

const styles = StyleSheet.create({
  day: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 8 },
  number: { width: circleSize, height: circleSize, alignItems: 'center', justifyContent: 'center' },
  mark: { height: 16, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: theme.colors.grey10 },
});
