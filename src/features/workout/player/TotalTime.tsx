import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Row, Text } from '@/components';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { getTimeFromSeconds } from '@/utils/durations';

/** The workout clock. */
export function TotalTime() {
  const t = useText('workoutsView');
  const time = useSelector((state: RootState) =>
    getTimeFromSeconds(selectors.workouts.getCurrentWorkoutTime(state), true),
  );
  return (
    <Row alignCenter justifyCenter testID="totalTime">
      <Text type="label_M" colorKey="grey75" uppercase>
        {`${t('totalTime')}: `}
      </Text>
      <Text type="text_M_Em" style={styles.time}>
        {time}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  // Wide enough for any time, so that the label stays where it is.
  time: { width: 80, fontVariant: ['tabular-nums'] },
});
