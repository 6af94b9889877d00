import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CircularIndicator, Text } from '@/components';
import { UnitSystems } from '@/constants/units';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { calculatePace } from '@/utils/run/pace';
import { LargeFigure } from './LargeFigure';

interface WorkoutOdometerProps {
  /** Both in metres per second. */
  speed: number;
  target?: number;
}

/** A gauge for walking at a given pace: at that pace its pointer stands in the middle. */
export const WorkoutOdometer = memo(function WorkoutOdometer({ speed, target = 10 }: WorkoutOdometerProps) {
  const t = useText('workoutsView');
  const pace = calculatePace(speed, useSelector(selectors.user.getUnitSystem));
  return (
    <View style={styles.odometer}>
      <CircularIndicator size={170} progress={speed / Math.max(2 * target, 1)} />
      <View style={styles.pace}>
        <LargeFigure size={pace.length > 4 ? 42 : 52} value={pace} />
        <Text type="label_M_Em" colorKey="grey50" uppercase center>
          {t('pace')}
        </Text>
      </View>
      {/* Always minutes per kilometre, because the text says "km" in every language. */}
      <Text type="label_M" colorKey="grey75" center>
        {t('maintainAPace', { pace: calculatePace(target, UnitSystems.METRIC) })}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  odometer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pace: { position: 'absolute', top: 0, bottom: 24, justifyContent: 'center' },
});
