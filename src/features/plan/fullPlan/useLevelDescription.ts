import { useSelector } from 'react-redux';
import { TrainingPlanGroup } from '@/constants/user';
import { selectors } from '@/core/selectors';
import {
  type LevelDescription,
  LevelDescriptions,
  LevelDescriptions10k,
  LevelDescriptions21k,
  LevelDescriptionsWeightLoss,
} from './levelDescriptions';

const noDescription: LevelDescription = {};

/** What a level holds in the runner's training plan. */
export function useLevelDescription(level?: number): LevelDescription {
  return findLevelDescription(useSelector(selectors.user.getTrainingPlanGroup), level);
}

/** All plans but the one to lose weight share their levels: level 8, say, is the same in each of them. */
export function findLevelDescription(group: TrainingPlanGroup, level = -1): LevelDescription {
  if (group === TrainingPlanGroup.DEFAULT) return LevelDescriptionsWeightLoss[level] ?? noDescription;
  return raceLevels[level] ?? noDescription;
}

const raceLevels = [...LevelDescriptions, ...LevelDescriptions10k, ...LevelDescriptions21k];
