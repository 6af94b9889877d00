import { memo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import {
  IconMetricCalories,
  IconMetricDistance,
  IconMetricElevation,
  IconMetricHeart,
  IconMetricPace,
  IconMetricTime,
  type IconSet,
  Row,
  TextPreset,
  TextPresetTypes,
} from '@/components';
import { useText } from '@/locales';
import type { FormattedRunMetrics } from '@/records/run';
import { width } from '@/theme/screen';
import { getTimeFromSeconds } from '@/utils/durations';

interface RunSummaryMetricsProps {
  /** Seconds. */
  totalTime?: number;
  formated?: Partial<FormattedRunMetrics> & { avgHeartRate?: string };
  isLoadingElevation?: boolean;
}

/** The figures of a finished or a past run. Only iPhones know a heart rate. */
export const RunSummaryMetrics = memo(function RunSummaryMetrics({
  totalTime = 0,
  formated = {},
  isLoadingElevation,
}: RunSummaryMetricsProps) {
  const t = useText('postRun');
  const { distance, pace, calories, elevation, avgHeartRate } = formated;
  return (
    <View style={styles.figures}>
      <Row style={styles.row}>
        <Figure icon={IconMetricTime} value={getTimeFromSeconds(totalTime, true)} label={t('time')} />
        <Figure icon={IconMetricDistance} value={distance} label={t('distance')} />
        <Figure icon={IconMetricPace} value={pace} label={t('avgPace')} />
      </Row>
      <Row style={styles.row}>
        <Figure icon={IconMetricCalories} value={calories} label={t('calories')} />
        <Figure
          icon={IconMetricElevation}
          value={elevation}
          label={t('elevationGain')}
          isLoading={isLoadingElevation}
        />
        {Platform.OS === 'ios' ? (
          <Figure icon={IconMetricHeart} value={avgHeartRate} label={t('avgHeart')} />
        ) : (
          <View style={styles.figure} />
        )}
      </Row>
    </View>
  );
});

interface FigureProps {
  icon: IconSet;
  value?: string;
  label: string;
  isLoading?: boolean;
}

const Figure = ({ icon, value, label, isLoading }: FigureProps) => (
  <TextPreset
    type={isNarrow ? TextPresetTypes.DATA_SMALL : TextPresetTypes.DATA_MEDIUM}
    icon={icon}
    iconColor="grey50"
    title={value || '--'}
    body={label}
    isLoading={isLoading}
    accessible
    style={styles.figure}
  />
);

const isNarrow = width - 32 < 305;

const styles = StyleSheet.create({
  figures: { gap: 24 },
  row: { gap: 4 },
  figure: { flex: 1 },
});
