import { useStore } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { PermissionIds } from '@/constants/permissions';
import { ActivityTypes, type WorkoutSources } from '@/constants/workout';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { PlanDay } from '@/records/plan';

interface WorkoutChoice {
  day: PlanDay | undefined;
  cameFrom?: WorkoutSources;
  wantsWarmup: boolean;
  wantsCooldown: boolean;
}

const { LOCATION, LOCATION_ALWAYS, MOTION } = PermissionIds;

/** Opens the player. Outdoors the runner is asked first for what a measured run needs, and may refuse it. */
export function useWorkoutStart({ day, cameFrom, wantsWarmup, wantsCooldown }: WorkoutChoice) {
  const { getState, dispatch } = useStore<RootState>();
  return () => {
    const state = getState();
    if (selectors.ui.getOnSync.migration(state).loading) return;
    if (!day) {
      navigate(Routes.HomeNavigator, { screen: Routes.PlanTab });
      return;
    }
    const isFirstAssessment =
      day.activityType === ActivityTypes.ASSESSMENT_RUN &&
      !selectors.ui.getIntroduced(IntroducedKeys.ASSESSMENT_RUN)(state);
    if (isFirstAssessment) Analytics.maybeLogCustomEvent(AnalyticsEvents.FIRST_ASSESSMENT_STARTED);

    const open = actions.workouts.openWorkout(day, cameFrom, wantsWarmup, wantsCooldown);
    const isMeasured = day.needsLocation && !selectors.user.getUseTreadmill(state);
    dispatch(
      isMeasured ? actions.permissions.checkAndRequest([LOCATION, LOCATION_ALWAYS, MOTION], open) : open,
    );
  };
}
