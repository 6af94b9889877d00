import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Icon, IconRunShoe, Row } from '@/components';
import { ActivityTypes, WorkoutSources } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import { openPlanDay } from '@/features/plan/openPlanDay';
import { useText } from '@/locales';
import { BottomModal, BottomModalSpecialContentTypes, BottomModalTypes } from '@/overlays/BottomModal';
import { WorkoutPickerCard } from './WorkoutPickerCard';
import { WorkoutPickerCardLabel } from './WorkoutPickerCardLabel';

/** Today's workout of the plan, or the first run, which comes before any plan. */
export function TodayCard() {
  const t = useText('runView');
  const day = useSelector(selectors.workoutsPlan.getTodaysWorkout);
  const isCompleted = useSelector(selectors.workoutsPlan.isTodayCompleted);
  const isStarting = useSelector(selectors.ui.getOnSync.workoutStart).loading;
  const isChanging = useSelector(selectors.ui.getOnSync.firstRun).loading;
  if (!day) return null;
  const isFirstRun = day.activityType === ActivityTypes.FIRST_RUN;
  const invitation = isFirstRun ? 'tapToChooseAndStart' : 'tapToStart';
  return (
    <WorkoutPickerCard
      title={day.name ?? day.title ?? ''}
      subtitle={t(isCompleted ? 'completed' : invitation)}
      isHighlighted={!isCompleted}
      isCompleted={isCompleted}
      isBusy={isStarting || (isFirstRun && isChanging)}
      onPress={() => (isFirstRun ? chooseFirstRun() : openPlanDay(day, WorkoutSources.TODAY))}
      testID="button_start_mainWorkout"
      buttonTestID="button_startWorkout"
    >
      <Row alignCenter style={styles.top}>
        <Icon icon={IconRunShoe} color={isCompleted ? 'primary75' : 'grey0'} />
        <WorkoutPickerCardLabel workout={day} />
      </Row>
    </WorkoutPickerCard>
  );
}

const chooseFirstRun = () =>
  BottomModal.open({
    type: BottomModalTypes.PLAIN,
    header: 'firstRun:firstRunWalk',
    specialTopContentType: BottomModalSpecialContentTypes.FIRST_RUN_PICK,
  });

const styles = StyleSheet.create({
  top: { justifyContent: 'space-between', gap: 16, pointerEvents: 'none' },
});
