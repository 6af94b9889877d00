import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PressableVibration, Text } from '@/components';
import { joinLabels } from '@/components/listItems/joinLabels';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { getRunnersLevel } from '../getRunnersLevel';
import { getWorkoutLevelName } from '../getWorkoutLevelName';
import { LevelBadge } from '../LevelBadge';
import { ProgressArc } from '../ProgressArc';

interface WorkoutLevelCircleProps {
  level: number;
  /** Absent while it isn't known. */
  runsCompleted?: number;
  runsTotal: number;
  onPress?: (level: number) => void;
  /** For a row of levels, in which the keyboard only reaches the one in the middle. */
  tabIndex?: 0 | -1;
}

export const LEVEL_CIRCLE_SIZE = 200;

/** A level and how much of it is done. On the runner's own level, the ring grows by the last run. */
export const WorkoutLevelCircle = memo(function WorkoutLevelCircle({
  level,
  runsCompleted,
  runsTotal,
  onPress,
  tabIndex,
}: WorkoutLevelCircleProps) {
  const t = useText('workoutsFullPlan');
  const currentLevel = useSelector(getRunnersLevel);
  const group = useSelector(selectors.user.getTrainingPlanGroup);
  const levelName = getWorkoutLevelName(level, group);
  const name = levelName && t(levelName);
  const title = t('workoutsView:level', { level: level + 1 });

  const isDone = runsCompleted === runsTotal;
  const done = runsCompleted ?? 0;
  const isCurrent = level === currentLevel;
  const total = runsTotal || 1;
  const isAhead = level > (currentLevel ?? 0);
  return (
    <PressableVibration
      aria-label={joinLabels(
        title,
        name,
        runsCompleted === undefined ? undefined : `${runsCompleted}/${runsTotal}`,
      )}
      tabIndex={tabIndex}
      onPress={() => onPress?.(level)}
      testID={`button_showLevel_${level}`}
    >
      <ProgressArc
        size={LEVEL_CIRCLE_SIZE}
        lineWidth={20}
        progress={done / total}
        from={isCurrent && !isDone ? Math.max(done - 1, 0) / total : undefined}
        isOpen
      >
        <View style={styles.texts}>
          <Text type="title_S" colorKey={isAhead ? 'grey50' : 'grey100'} center>
            {title}
          </Text>
          <Text type="text_S" colorKey={isAhead ? 'grey50' : 'grey75'} center>
            {name}
          </Text>
        </View>
      </ProgressArc>
      <View style={styles.badge}>
        <LevelBadge size={48} isDone={isDone} isCurrent={isCurrent} />
      </View>
    </PressableVibration>
  );
});

const styles = StyleSheet.create({
  texts: { gap: 4, maxWidth: 136 },
  badge: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
});
