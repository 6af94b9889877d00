import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CellWrapper, MenuListItem, Text } from '@/components';
import { WorkoutDayTypes } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { BottomModal, BottomModalSpecialContentTypes, BottomModalTypes } from '@/overlays/BottomModal';
import type { PlanDay, PlanWeek } from '@/records/plan';
import { isWorkoutDone } from '@/utils/plan/isWorkoutDone';
import { getPlanDayKey } from './getPlanDayKey';
import { WorkoutListCard } from './WorkoutListCard';

interface WeekPageProps {
  /** Its place, from 0. */
  week: number;
  days: PlanWeek;
  onOpenWorkout?: (day: PlanDay) => void;
}

/** The days of a week, and the way to move them. */
export const WeekPage = memo(function WeekPage({ week, days, onOpenWorkout }: WeekPageProps) {
  const t = useText('workoutsView');
  const { week: currentWeek } = useSelector(selectors.workoutsPlan.getCurrentDay);
  const isPast = week < currentWeek;
  const canReschedule = !isPast && !days.some(isWorkoutDone);
  // For somebody who begins late in the week, it may have no training left.
  const hasTraining = days.some((day) => day?.type === WorkoutDayTypes.WORKOUT);
  return (
    <View style={styles.page}>
      <CellWrapper
        data={days.filter((day) => day !== null)}
        keyExtractor={getPlanDayKey}
        renderCell={(day, index) => <WorkoutListCard workout={day} index={index} onPress={onOpenWorkout} />}
        childrenWithDividor
      >
        {hasTraining && (
          <MenuListItem
            title={t('rescheduleWorkouts')}
            disabled={!canReschedule}
            onPress={openReschedulePicker}
            testID="button_reschedule"
          />
        )}
      </CellWrapper>
      {hasTraining && !canReschedule && (
        <Text type="text_S" colorKey="grey75" center style={styles.note}>
          {t(isPast ? 'cantReschedulePreviousWeek' : 'cantRescheduleCurrentWeek')}
        </Text>
      )}
    </View>
  );
});

const openReschedulePicker = () =>
  BottomModal.open({
    type: BottomModalTypes.PLAIN,
    label: 'workoutsView:adjustSchedule',
    specialTopContentType: BottomModalSpecialContentTypes.RESCHEDULE_DAYS_PICKER,
  });

const styles = StyleSheet.create({
  page: { paddingTop: 16, paddingBottom: 32 },
  note: { marginTop: 16, marginHorizontal: 32 },
});
