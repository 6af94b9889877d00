import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import {
  CellFrame,
  IconActivityRun,
  IconMetricDistance,
  IconMetricPace,
  IconRunShoe,
  type IconSet,
  Row,
  TextPreset,
  TextPresetTypes,
} from '@/components';
import { distanceUnitsByType } from '@/constants/units';
import { selectors } from '@/core/selectors';
import { type TextName, useText } from '@/locales';
import type { LevelStatistics } from '@/records/plan';
import { getRunnersLevel } from '../getRunnersLevel';

interface FocusedLevelStatisticsProps {
  focusedLevel: number;
  /** By level; nothing until they have come. */
  statistics?: Record<string, LevelStatistics>;
}

/** What the runner has done at a level. */
export function FocusedLevelStatistics({ focusedLevel, statistics }: FocusedLevelStatisticsProps) {
  const currentLevel = useSelector(getRunnersLevel);
  const ownStatistics = useSelector(selectors.workoutsPlan.getCurrentLevelStatistics);
  const unit = distanceUnitsByType[useSelector(selectors.user.getUnitSystem)];
  const known = statistics?.[focusedLevel];
  const {
    runsCompleted = 0,
    runsTotal,
    displayDistance,
    displayTime,
    displayPace,
  } = known ?? (focusedLevel === currentLevel ? ownStatistics : {});
  return (
    <CellFrame style={styles.card}>
      <Row style={styles.tiles}>
        <Tile
          icon={IconRunShoe}
          value={runsTotal === undefined ? '-/-' : `${runsCompleted}/${runsTotal}`}
          label="activitiesCompleted"
        />
        <Tile icon={IconMetricDistance} value={displayDistance ?? '--/--'} label="distanceCovered" />
        <Tile icon={IconActivityRun} value={displayTime ?? '--:--'} label="timeActive" />
        <Tile icon={IconMetricPace} value={displayPace ?? `--:-- /${unit}`} label="avgPace" />
      </Row>
    </CellFrame>
  );
}

interface TileProps {
  icon: IconSet;
  value: string;
  label: TextName<'workoutsFullPlan'>;
}

function Tile({ icon, value, label }: TileProps) {
  const t = useText('workoutsFullPlan');
  return (
    <TextPreset
      type={TextPresetTypes.DATA_MEDIUM}
      icon={icon}
      iconColor="primary75"
      title={value}
      body={t(label)}
      accessible
      style={styles.tile}
    />
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16 },
  tiles: { flexWrap: 'wrap', rowGap: 24, padding: 16 },
  tile: { width: '50%', paddingRight: 8 },
});
