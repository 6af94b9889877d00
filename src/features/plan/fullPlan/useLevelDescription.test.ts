import { expect, it } from 'vitest';
import type { TrainingPlanGroup } from '@/constants/user';
import { findLevelDescription } from './useLevelDescription';

it.each<[TrainingPlanGroup, number | undefined, string | undefined, string | undefined]>([
  ['10k', 7, 'improveRunningDistance', 'entry7'],
  ['10k', 8, '10kLevelOverviewLevel9', undefined],
  ['beginner', 13, '10kLevelOverviewLevel14', undefined],
  ['42k', 16, '21kLevelOverviewLevel17', undefined],
  ['21k', 25, '21kLevelOverviewLevel26', undefined],
  ['42k', 26, undefined, undefined],
  ['default', 0, 'weightLossPlanOverviewLevel1', undefined],
  ['default', 13, 'weightLossPlanOverviewLevel14', undefined],
  ['default', 14, undefined, undefined],
  ['5k', -1, undefined, undefined],
  ['5k', undefined, undefined, undefined],
])('plan %s, level %s: %s', (group, level, summary, requirements) => {
  const description = findLevelDescription(group, level);
  expect([description.summary, description.requirements]).toEqual([summary, requirements]);
});
