import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CellFrame, Icon, IconChevronRight, PressableVibration, Text } from '@/components';
import { joinLabels } from '@/components/listItems/joinLabels';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { createLink } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { getRunnersLevel } from '../getRunnersLevel';
import { getWorkoutLevelName } from '../getWorkoutLevelName';
import { LevelBadge } from '../LevelBadge';
import { ProgressArc } from '../ProgressArc';

const openFullPlan = createLink(Routes.PlanNavigator, { screen: Routes.FullPlan });

/** The runner's level, how much of it is done, and the way to all levels. */
export function PlanLevelWidget() {
  const t = useText('workoutsFullPlan');
  const level = useSelector(getRunnersLevel);
  const group = useSelector(selectors.user.getTrainingPlanGroup);
  const { runsCompleted, runsTotal } = useSelector(selectors.workoutsPlan.getCurrentLevelStatistics);
  if (level === undefined) return null;
  const levelName = getWorkoutLevelName(level, group);
  const name = levelName && t(levelName);
  const count = level + 1;
  const isDone = runsCompleted !== undefined && runsCompleted === runsTotal;
  return (
    <CellFrame style={styles.card}>
      <PressableVibration
        aria-label={joinLabels(name, t('planView:level', { count }))}
        onPress={openFullPlan}
        testID="button_level"
        style={styles.row}
      >
        <View>
          <ProgressArc size={40} lineWidth={1} progress={(runsCompleted ?? 0) / (runsTotal || 1)} isOpen>
            <Text type="text_S_Em">{count}</Text>
          </ProgressArc>
          <View style={styles.badge}>
            <LevelBadge size={14} isDone={isDone} isCurrent />
          </View>
        </View>
        <View style={styles.texts}>
          <Text type="text_M_Em">{name ?? '--'}</Text>
          <Text type="label_M" colorKey="grey75">
            {t('planView:level', { count })}
          </Text>
        </View>
        <Icon icon={IconChevronRight} color="grey50" edge="right" />
      </PressableVibration>
    </CellFrame>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  badge: { position: 'absolute', left: 0, right: 0, bottom: -4, alignItems: 'center' },
  texts: { flex: 1, gap: 2 },
});
