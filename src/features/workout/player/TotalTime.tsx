import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Row, Text } from '@/components';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { getTimeFromSeconds } from '@/utils/durations';

export function TotalTime() {
  const t = useText('workoutsView');
  return (
    <Row alignCenter justifyCenter>
      <Text type="label_M" colorKey="grey75" uppercase>
        {`${t('totalTime')}: `}
      </Text>
      <Clock />
    </Row>
  );
}

/** A component of its own, because it is drawn every second. */
function Clock() {
  const time = useSelector((state: RootState) =>
    getTimeFromSeconds(selectors.workouts.getCurrentWorkoutTime(state), true),
  );
  return (
    <Text type="text_M_Em" style={styles.time} testID="totalTime">
      {time}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Wide enough for any time, so that the label stays where it is.
  time: { width: 80, fontVariant: ['tabular-nums'] },
});
