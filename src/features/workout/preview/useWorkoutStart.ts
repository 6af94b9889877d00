import { useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { TarvoLanguages } from '@/constants/languages';
import { PermissionIds } from '@/constants/permissions';
import { ActivityTypes, type WorkoutSources } from '@/constants/workout';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { navigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import type { PlanDay } from '@/records/plan';
import { useCurrentDay } from './useCurrentDay';

const { LOCATION, LOCATION_ALWAYS, MOTION } = PermissionIds;

/** The way from a day of the plan into the player, and what the runner may leave out before. */
export function useWorkoutStart(opened: PlanDay | undefined, cameFrom?: WorkoutSources) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const day = useCurrentDay(opened);
  const [wantsWarmup, setWantsWarmup] = useState(true);
  const [wantsCooldown, setWantsCooldown] = useState(true);
  // In English, a voice leads through the first run from its first minute to its last, so it has no warm-up and no
  // cool-down.
  const isEnglish = useSelector(selectors.user.getLocale) === TarvoLanguages.EN;
  const isGuided = isEnglish && opened?.activityType === ActivityTypes.FIRST_RUN;

  const start = () => {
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

    const open = actions.workouts.openWorkout(
      day,
      cameFrom,
      wantsWarmup && !isGuided,
      wantsCooldown && !isGuided,
    );
    // The workout opens even if the permissions are refused. The run then has a time, but no distance.
    const isMeasured = day.needsLocation && !selectors.user.getUseTreadmill(state);
    dispatch(
      isMeasured ? actions.permissions.checkAndRequest([LOCATION, LOCATION_ALWAYS, MOTION], open) : open,
    );
  };
  return {
    /** If the plan no longer has this day, people can still look at it. */
    day: day ?? opened,
    isGuided,
    wantsWarmup,
    setWantsWarmup,
    wantsCooldown,
    setWantsCooldown,
    start,
  };
}
