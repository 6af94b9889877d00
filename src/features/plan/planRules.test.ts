import { afterEach, describe, expect, it, vi } from 'vitest';
import type { TrainingPlanGroup } from '@/constants/user';
import { getWorkoutLevelName } from './getWorkoutLevelName';
import { getLevelChangeFromEffort, getLevelChangeFromStepsPerMin } from './levelChanges';
import { getPostAssessmentRunBody, getPostAssessmentRunTitle } from './postAssessmentTexts';
import { getCardType } from './week/getCardType';

it('moves the level by how hard the first run was', () => {
  const efforts = [undefined, 1, 2, 3, 4, 6, 7, 9, 10, 11];
  expect(efforts.map(getLevelChangeFromEffort)).toEqual([0, 2, 1, 1, 0, 0, -1, -1, -2, 0]);
  const steps = [99, 100, 149, 150, 199, 200];
  expect(steps.map(getLevelChangeFromStepsPerMin)).toEqual([-2, -1, -1, 1, 1, 2]);
});

it.each<[TrainingPlanGroup, (string | undefined)[]]>([
  ['default', ['newbieWalker', 'intermediateRunner', undefined, undefined]],
  ['5k', ['rookieWalker', undefined, undefined, undefined]],
  ['10k', ['rookieWalker', 'steadySpeedRunner', undefined, undefined]],
  ['21k', ['rookieWalker', 'steadySpeedRunner', 'unstoppableStrider', undefined]],
  ['beginner', [undefined, undefined, 'unstoppableStrider', undefined]],
])('names the levels of the plan "%s"', (group, names) => {
  expect([0, 8, 16, 26].map((level) => getWorkoutLevelName(level, group))).toEqual(names);
});

it.each([
  ['5k', 'workoutsView:fromFirstStepsTo5k'],
  ['beginner', 'workoutsView:fromFirstStepsWeightLoss'],
] as const)('only congratulates at the last level of "%s"', (group, message) => {
  expect(getPostAssessmentRunBody('none', 7, 7, group)).toBe(message);
  expect(getPostAssessmentRunBody('none', 6, 7, group)).toBe('workoutsView:basedOnYourStats');
  expect(getPostAssessmentRunTitle(undefined, 7, 7)).toBe('workoutsView:gettingThere');
});

describe('a day of the plan', () => {
  afterEach(() => {
    vi.useRealTimers();
    vi.unstubAllEnvs();
  });

  it.each(['Pacific/Honolulu', 'Europe/Berlin', 'Pacific/Kiritimati'])(
    'is today until midnight in %s',
    (zone) => {
      vi.stubEnv('TZ', zone);
      for (const now of [new Date(2026, 2, 29, 0, 1), new Date(2026, 2, 29, 23, 59)]) {
        vi.useFakeTimers({ now });
        expect([5, 6, 7].map((day) => getCardType('2026-03-23', day))).toEqual(['past', 'today', 'future']);
      }
    },
  );
});
