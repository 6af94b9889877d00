import { TrainingPlanGroup, UserSegments } from '@/constants/user';

/**
 * The levels and groups of the training plans, until the backend's own record has been fetched. Both have the same
 * fields.
 */
export const configData = {
  training_plan_levels_per_group: {
    [TrainingPlanGroup.DEFAULT]: { min: 0, max: 13 },
    [TrainingPlanGroup.BEGINNER]: { min: 0, max: 13 },
    [TrainingPlanGroup.FIVE_K]: { min: 0, max: 7 },
    [TrainingPlanGroup.TEN_K]: { min: 0, max: 15 },
    [TrainingPlanGroup.TWENTY_ONE_K]: { min: 16, max: 25 },
    [TrainingPlanGroup.FORTY_TWO_K]: { min: 26, max: 40 },
  },
  training_plan_groups: [
    TrainingPlanGroup.DEFAULT,
    TrainingPlanGroup.BEGINNER,
    TrainingPlanGroup.FIVE_K,
    TrainingPlanGroup.TEN_K,
    TrainingPlanGroup.TWENTY_ONE_K,
    TrainingPlanGroup.FORTY_TWO_K,
  ],
  segments: [
    segment(1, UserSegments.WEIGHT_LOSS, 'Weight Loss', '2023-05-08T10:48:42.000000Z'),
    segment(2, UserSegments.FIVE_K, '5k', '2023-05-08T10:48:42.000000Z'),
    segment(3, UserSegments.TEN_K, '10k', '2023-06-26T10:49:38.000000Z'),
    segment(4, UserSegments.TWENTY_ONE_K, '21k', '2023-10-18T09:06:59.000000Z'),
  ],
  segment_to_training_plan_group_map: {
    [UserSegments.WEIGHT_LOSS]: TrainingPlanGroup.DEFAULT,
    [UserSegments.FIVE_K]: TrainingPlanGroup.FIVE_K,
    [UserSegments.TEN_K]: TrainingPlanGroup.TEN_K,
    [UserSegments.TWENTY_ONE_K]: TrainingPlanGroup.TWENTY_ONE_K,
  },
};

export type ConfigData = typeof configData;

function segment(id: number, key: UserSegments, name: string, created_at: string) {
  return { id, key, name, created_at, updated_at: created_at, enabled: true };
}
