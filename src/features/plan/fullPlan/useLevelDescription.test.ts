import { expect, it } from 'vitest';
import type { TrainingPlanGroup } from '@/constants/user';
import { t } from '@/locales';
import type { LevelDescription } from './levelDescriptions';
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

it.each<[TrainingPlanGroup, number, (keyof LevelDescription)[]]>([
  ['5k', 8, ['summary', 'requirements', 'workouts', 'results']],
  ['default', 14, ['summary', 'workouts', 'results']],
  // From level 8 on, the workouts stay the same.
  ['21k', 26, ['summary', 'results']],
])('no level of plan %s promises the same as another', (group, levels, parts) => {
  for (const part of parts) {
    const texts = Array.from({ length: levels }, (_, level) =>
      [findLevelDescription(group, level)[part]].flat().map((key) => t.dynamic(`levelPreviews:${key}`)),
    ).map(String);
    expect(texts).toEqual([...new Set(texts)]);
  }
});
