import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Row, TDLSeparator, Text } from '@/components';
import { splitDistances } from '@/constants/run';
import { UnitSystems } from '@/constants/units';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { Split } from '@/records/run';
import { theme } from '@/theme/theme';
import { roundTo } from '@/utils/numbers';
import { calculatePace } from '@/utils/run/pace';

type SplitFigures = Pick<Split, 'distance' | 'speedMS'>;

interface SplitsDashboardProps {
  /** In a finished run the last one may be shorter. */
  splits: readonly SplitFigures[];
  /**
   * The split under way. Its row shows how long it is; those of finished splits show how far the run had come by then.
   */
  currentSplit?: SplitFigures;
}

/** The slower a split, the longer its bar. */
export const SplitsDashboard = memo(function SplitsDashboard({ splits, currentSplit }: SplitsDashboardProps) {
  const t = useText('postRun');
  const isImperial = useSelector(selectors.user.getUnitSystem) === UnitSystems.IMPERIAL;
  let wayBefore = 0;
  const rows = splits.map(({ distance, speedMS }) => {
    wayBefore += distance;
    return { distance: wayBefore, speedMS };
  });
  const speeds = [...splits, ...(currentSplit ? [currentSplit] : [])].map(({ speedMS }) => speedMS);
  const minSpeedMS = Math.min(...speeds.filter((speed) => speed > 0));
  return (
    <View>
      <Row style={styles.row}>
        <Text type="label_M" colorKey="grey75" style={styles.distance}>
          {isImperial ? 'Mi' : 'Km'}
        </Text>
        <Text type="label_M" colorKey="grey75">
          {t('avgPace')}
        </Text>
      </Row>
      <TDLSeparator mb={8} />
      {rows.map((row) => (
        <SplitRow key={row.distance} {...row} minSpeedMS={minSpeedMS} />
      ))}
      {currentSplit && <SplitRow {...currentSplit} minSpeedMS={minSpeedMS} />}
    </View>
  );
});

const SplitRow = memo(function SplitRow({
  distance,
  speedMS,
  minSpeedMS,
}: SplitFigures & { minSpeedMS: number }) {
  const unitSystem = useSelector(selectors.user.getUnitSystem);
  const share = Math.min(minSpeedMS / (speedMS || 1), 1);
  return (
    <Row accessible alignCenter style={styles.row}>
      <Text type="text_M_Em" numberOfLines={1} style={styles.distance}>
        {/* A split in miles is 1609 m, a little less than a mile. Counted in real miles, the 24th would end at 23.99. */}
        {roundTo(distance / splitDistances[unitSystem], 2)}
      </Text>
      <View style={styles.track}>
        <View style={[styles.bar, { width: `${share * 100}%` }]}>
          <Text type="label_M_Em" colorKey="grey0" numberOfLines={1}>
            {calculatePace(speedMS, unitSystem)}
          </Text>
        </View>
      </View>
    </Row>
  );
});

const styles = StyleSheet.create({
  row: { paddingVertical: 4 },
  distance: { width: 64 },
  track: { flex: 1 },
  bar: {
    minWidth: 56,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: theme.colors.primary75,
  },
});
