import { ActivityTypes, BEActivityTypes } from '@/constants/workout';

const types: Partial<Record<ActivityTypes, BEActivityTypes>> = {
  [ActivityTypes.FIRST_RUN]: BEActivityTypes.FIRST_RUN,
  [ActivityTypes.FREE_RUN]: BEActivityTypes.FREE_RUN,
  [ActivityTypes.ASSESSMENT_RUN]: BEActivityTypes.WORKOUT,
  [ActivityTypes.PLAN_RUN]: BEActivityTypes.WORKOUT,
  [ActivityTypes.WORKOUT_UPSELL]: BEActivityTypes.REST,
};

/** The backend's name for an activity. Undefined for those that the backend doesn't know. */
export const getBEActivityType = (activityType: ActivityTypes) => types[activityType];
