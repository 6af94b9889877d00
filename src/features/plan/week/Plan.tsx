import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { WeekNavigationHeader } from '@/components';
import { WorkoutSources } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { PlanDay } from '@/records/plan';
import { MissingPlan } from '../MissingPlan';
import { openPlanDay } from '../openPlanDay';
import { PlanLevelWidget } from './PlanLevelWidget';
import { useSkippedWorkouts } from './useSkippedWorkouts';
import { WeekPager } from './WeekPager';

/** The runner's level, and the weeks of this plan and the next one. */
export function Plan() {
  const dispatch = useDispatch();
  const weeks = useSelector(selectors.workoutsPlan.getCurrentAndFuturePlan);
  const selectedWeek = useSelector(selectors.workoutsPlan.getSelectedWeek);
  const fetchDate = useSelector(selectors.workoutsPlan.getFetchDate);
  const weekStart = useSelector(selectors.user.getWeekStart);
  const { week: currentWeek } = useSelector(selectors.workoutsPlan.getCurrentDay);
  const [isLaidOut, setIsLaidOut] = useState(false);
  useSkippedWorkouts(openWorkout);

  const selectWeek = (week: number) => dispatch(actions.workoutsPlan.setSelectedWeek(week));
  return (
    <>
      <PlanLevelWidget />
      {weeks?.length ? (
        <Animated.View style={[styles.weeks, fading.weeks, { opacity: isLaidOut ? 1 : 0 }]}>
          <WeekNavigationHeader
            selectedWeek={selectedWeek}
            weekCount={weeks.length}
            onSelectWeek={selectWeek}
            fetchDate={fetchDate}
            weekStart={weekStart}
            currentWeek={currentWeek}
          />
          <WeekPager
            weeks={weeks}
            selectedWeek={selectedWeek}
            onSelectWeek={selectWeek}
            onOpenWorkout={openWorkout}
            onLaidOut={() => setIsLaidOut(true)}
          />
        </Animated.View>
      ) : (
        <MissingPlan />
      )}
    </>
  );
}

const openWorkout = (day: PlanDay) => openPlanDay(day, WorkoutSources.THIS_WEEK);

const styles = StyleSheet.create({ weeks: { paddingTop: 24 } });

const fading = css.create({ weeks: { transitionProperty: 'opacity', transitionDuration: 70 } });
