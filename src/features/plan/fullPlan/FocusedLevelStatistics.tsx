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

/** What the runner has done at a level. */
export function FocusedLevelStatistics({ statistics = {} }: { statistics?: LevelStatistics }) {
  const unit = distanceUnitsByType[useSelector(selectors.user.getUnitSystem)];
  const { runsCompleted = 0, runsTotal, displayDistance, displayTime, displayPace } = statistics;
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
