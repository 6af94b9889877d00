import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { TDLSeparator } from '@/components';
import { OffsetScrollView } from '@/components/scroll/OffsetScrollView';
import { snappingItem, useSnapping } from '@/components/scroll/useSnapping';
import { selectors } from '@/core/selectors';
import { width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { getRunnersLevel } from '../getRunnersLevel';
import { FocusedLevelExplanation } from './FocusedLevelExplanation';
import { FocusedLevelStatistics } from './FocusedLevelStatistics';
import { useLevelsStatistics } from './useLevelsStatistics';
import { LEVEL_CIRCLE_SIZE, WorkoutLevelCircle } from './WorkoutLevelCircle';

interface WorkoutsLevelSelectorProps {
  focusedLevel: number;
  onLevelChanged: (level: number) => void;
}

/** All levels of the runner's plan side by side, and what the one in the middle holds. */
export function WorkoutsLevelSelector({ focusedLevel, onLevelChanged }: WorkoutsLevelSelectorProps) {
  const currentLevel = useSelector(getRunnersLevel);
  const highestLevel = useSelector(selectors.app.getTrainingPlanMaxLevel) ?? currentLevel ?? 0;
  const usualRuns = useSelector(selectors.user.getWorkoutsPerWeek) * 2;
  const ownStatistics = useSelector(selectors.workoutsPlan.getCurrentLevelStatistics);
  const [statistics] = useLevelsStatistics();
  const findStatistics = (level: number) =>
    statistics?.[level] ?? (level === currentLevel ? ownStatistics : undefined);
  const scrollValue = useSharedValue(focusedLevel * LEVEL_CIRCLE_SIZE);
  const { style, ...snapping } = useSnapping({
    index: focusedLevel,
    itemSize: LEVEL_CIRCLE_SIZE,
    horizontal: true,
    onSettled: onLevelChanged,
  });
  return (
    <View>
      <View style={styles.light} />
      <OffsetScrollView
        {...snapping}
        scrollValue={scrollValue}
        style={[styles.track, style]}
        contentContainerStyle={styles.levels}
      >
        {Array.from({ length: highestLevel + 1 }, (_, level) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the place is the level
          <Place key={level} level={level} scrollValue={scrollValue}>
            <WorkoutLevelCircle
              level={level}
              runsCompleted={findStatistics(level)?.runsCompleted ?? (statistics && 0)}
              runsTotal={findStatistics(level)?.runsTotal || usualRuns}
              onPress={onLevelChanged}
              tabIndex={level === focusedLevel ? 0 : -1}
            />
          </Place>
        ))}
      </OffsetScrollView>
      <FocusedLevelStatistics statistics={findStatistics(focusedLevel)} />
      {focusedLevel === currentLevel && <TDLSeparator mt={16} mh={16} />}
      <FocusedLevelExplanation focusedLevel={focusedLevel} />
    </View>
  );
}

interface PlaceProps {
  level: number;
  scrollValue: SharedValue<number>;
  children: ReactNode;
}

/** Full size in the middle. Its small neighbours draw near, so that they are seen on a narrow screen. */
function Place({ level, scrollValue, children }: PlaceProps) {
  const look = useAnimatedStyle(() => {
    const distance = level - scrollValue.value / LEVEL_CIRCLE_SIZE;
    const between = (values: [number, number, number]) =>
      interpolate(distance, [-1, 0, 1], values, Extrapolation.CLAMP);
    return {
      transform: [
        { translateX: between([drawnNear, 0, -drawnNear]) },
        { scale: between([smallScale, 1, smallScale]) },
      ],
    };
  });
  // A browser snaps to where things are drawn, so the place itself stays as it is.
  return (
    <View style={snappingItem}>
      <Animated.View style={look}>{children}</Animated.View>
    </View>
  );
}

const smallScale = 0.44;
const drawnNear = 40;
const lightSize = LEVEL_CIRCLE_SIZE + 32;

const styles = StyleSheet.create({
  track: { flexGrow: 0 },
  levels: { paddingVertical: 24, paddingHorizontal: (width - LEVEL_CIRCLE_SIZE) / 2 },
  light: {
    position: 'absolute',
    top: 24 - (lightSize - LEVEL_CIRCLE_SIZE) / 2,
    left: '50%',
    marginLeft: -lightSize / 2,
    width: lightSize,
    height: lightSize,
    borderRadius: lightSize / 2,
    backgroundColor: theme.colors.foreground,
  },
});
