import type { WorkoutSources } from '@/constants/workout';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { PlanDay } from '@/records/plan';

/** Shows what a day of the plan holds, from where it can be started. */
export function openPlanDay(day: PlanDay, cameFrom: WorkoutSources) {
  navigate(Routes.PlanNavigator, { screen: Routes.PlanWorkout, params: { data: day, cameFrom } });
  dispatch(actions.workouts.handleActivityOpenedEvent({ activityType: day.activityType }));
}
