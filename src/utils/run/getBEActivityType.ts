import { ActivityTypes, BEActivityTypes } from '@/constants/workout';

const types: Partial<Record<ActivityTypes, BEActivityTypes>> = {
  [ActivityTypes.FIRST_RUN]: BEActivityTypes.FIRST_RUN,
  [ActivityTypes.FREE_RUN]: BEActivityTypes.FREE_RUN,
  [ActivityTypes.ASSESSMENT_RUN]: BEActivityTypes.WORKOUT,
  [ActivityTypes.PLAN_RUN]: BEActivityTypes.WORKOUT,
  [ActivityTypes.WORKOUT_UPSELL]: BEActivityTypes.REST,
};

/** What the backend calls an activity; it knows nothing of the others. */
export const getBEActivityType = (activityType: ActivityTypes) => types[activityType];
