import { memo, useCallback, useEffect, useMemo, useRef } from 'react';
import { FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { selectors } from '@/core/selectors';
import { isSmallHeight, screenHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { ProgressCard } from './ProgressCard';
import { CARD_HEIGHT, NEXT_UP_HEIGHT, WORKOUT_DISPLAY_OFFSET } from './playerLayout';
import { listQueueRows, type QueueRow } from './queueRows';
import { SectionTitle } from './SectionTitle';

interface ExerciseQueueProps {
  /** The height of the display above. */
  displaySize: number;
  isStanding: boolean;
  /** 0 while the workout runs, 1 while it stands still. */
  pause: SharedValue<number>;
  onShortPress: () => void;
}

/** All exercises of the workout, with the one under way at the top. */
export const ExerciseQueue = memo(function ExerciseQueue({
  displaySize,
  isStanding,
  pause,
  onShortPress,
}: ExerciseQueueProps) {
  const list = useRef<FlatList<QueueRow>>(null);
  const isStill = useReducedMotion();
  const sections = useSelector(selectors.workouts.getCurrentWorkout)?.workout;
  const isUnlimited = useSelector(selectors.workouts.getCurrentExercise)?.unlimited;
  const { section, index } = useSelector(selectors.workouts.getCurrentWorkoutStage);

  const rows = useMemo(
    () => listQueueRows(sections, isUnlimited ? { section, index } : undefined),
    [sections, isUnlimited, section, index],
  );
  const current = rows.find((row) => row.section === section && row.index === index);
  // The room above the current card: for the name of the section if it is the first one, and in a pause for "Next up".
  const above = isStanding || index === 0 ? NEXT_UP_HEIGHT : 0;
  const offset = current && current.top - above;
  const follow = useCallback(() => {
    if (offset !== undefined) list.current?.scrollToOffset({ offset, animated: !isStill });
  }, [offset, isStill]);
  useEffect(follow, [follow]);

  const renderRow = useCallback<ListRenderItem<QueueRow>>(
    ({ item: { exercise, section: place, index: placeInSection, stageName } }) =>
      exercise ? (
        <ProgressCard
          exercise={exercise}
          section={place}
          index={placeInSection}
          onShortPress={onShortPress}
        />
      ) : (
        <SectionTitle stageName={stageName} />
      ),
    [onShortPress],
  );

  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: pause.value * WORKOUT_DISPLAY_OFFSET }],
  }));
  const height = screenHeight - displaySize;
  return (
    <Animated.View style={[styles.queue, { top: displaySize, height }, position]}>
      <FlatList
        ref={list}
        data={rows}
        renderItem={renderRow}
        keyExtractor={({ section: place, index: placeInSection }) => `${place}-${placeInSection}`}
        getItemLayout={(_, position) => {
          const { top = 0, height: length = 0 } = rows[position] ?? {};
          return { index: position, offset: top, length };
        }}
        initialNumToRender={isSmallHeight ? 8 : 14}
        scrollEnabled={!isStanding}
        showsVerticalScrollIndicator={false}
        onLayout={follow}
        // The last card can come up to the top, too.
        ListFooterComponent={<View style={{ height: height - CARD_HEIGHT }} />}
      />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  queue: { position: 'absolute', left: 0, right: 0, backgroundColor: theme.colors.grey5 },
});
