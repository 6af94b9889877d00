import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Button, IconPlay, Row, TDLFooter } from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { AudioToggle } from '../AudioToggle';

interface StartFooterProps {
  /** Measured and led by a voice, unlike an add-on workout. */
  isRunningWorkout: boolean;
  onStartWorkout: () => void;
}

export function StartFooter({ isRunningWorkout, onStartWorkout }: StartFooterProps) {
  const t = useText('workoutsView');
  const isStarting = useSelector(selectors.ui.getOnSync.workoutStart).loading;
  const isMigrating = useSelector(selectors.ui.getOnSync.migration).loading;
  const isRestricted = useSelector(selectors.workouts.isWorkoutRestricted);
  return (
    <TDLFooter>
      <Row alignCenter style={styles.row}>
        {isRunningWorkout && <AudioToggle />}
        <Button
          label={t('startWorkout')}
          icon={IconPlay}
          isLoading={isStarting || isMigrating}
          disabled={isRestricted && isRunningWorkout}
          onPress={onStartWorkout}
          style={styles.start}
          testID="button_startWorkout"
        />
      </Row>
    </TDLFooter>
  );
}

const styles = StyleSheet.create({
  row: { gap: 16 },
  start: { flex: 1 },
});
