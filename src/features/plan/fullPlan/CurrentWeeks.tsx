import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CellWrapper, Text, WeekHeader } from '@/components';
import { WorkoutSources } from '@/constants/workout';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { PlanDay } from '@/records/plan';
import { MissingPlan } from '../MissingPlan';
import { openPlanDay } from '../openPlanDay';
import { PreparingPlan } from '../PreparingPlan';
import { getPlanDayKey } from '../week/getPlanDayKey';
import { WorkoutListCard } from '../week/WorkoutListCard';

/** The weeks of the plan that the runner follows now. */
export function CurrentWeeks() {
  const t = useText('workoutsFullPlan');
  const isFirstRunCompleted = useSelector(selectors.user.isFirstRunCompleted);
  const isPreparing = useSelector(selectors.workoutsPlan.isPreparingPlan);
  const weeks = useSelector(selectors.workoutsPlan.getWorkouts);
  const fetchDate = useSelector(selectors.workoutsPlan.getFetchDate);
  const weekStart = useSelector(selectors.user.getWeekStart);
  if (!isFirstRunCompleted) return null;
  if (!weeks?.length) return isPreparing ? <PreparingPlan /> : <MissingPlan />;
  return (
    <View style={styles.weeks}>
      {weeks.map((days, week) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a week is known by its place in the plan
        <View key={week} style={styles.week}>
          <WeekHeader fetchDate={fetchDate} weekIndex={week} weekStart={weekStart} workoutFullPlan />
          <CellWrapper
            data={days.filter((day) => day !== null)}
            keyExtractor={getPlanDayKey}
            renderCell={(day, index) => (
              <WorkoutListCard workout={day} index={index} onPress={openWorkout} withAssessmentExplainer />
            )}
          />
        </View>
      ))}
      <Text type="text_S" colorKey="grey75" center style={styles.note}>
        {t('thePlanIsUpdated')}
      </Text>
    </View>
  );
}

const openWorkout = (day: PlanDay) => openPlanDay(day, WorkoutSources.FULL_PLAN);

const styles = StyleSheet.create({
  weeks: { gap: 16, marginTop: 32 },
  week: { gap: 16 },
  note: { marginHorizontal: 32 },
});
