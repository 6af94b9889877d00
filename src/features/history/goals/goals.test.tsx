// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import type { GoalProgress } from '@/api/replies';
import { drawScreen } from '../../../../test/drawScreen';
import { startStore } from '../../../../test/startStore';
import { useGoalsMilestones } from './useGoalsMilestones';
import { useTransformGoalData } from './useTransformGoalData';

function Goal({ goal, tell }: { goal: GoalProgress; tell: (...told: unknown[]) => void }) {
  const texts = useTransformGoalData(goal);
  const [value, label, milestones] = useGoalsMilestones(goal);
  tell(texts, [value, label, ...milestones.map((milestone) => milestone.label)]);
  return null;
}

/** The texts that are shown for a goal, and the labels of its bar. */
async function read(goal: Partial<GoalProgress>, unit: 'metric' | 'imperial' = 'metric') {
  const tell = vi.fn();
  const whole = { type: '', status: '', priority: 'primary', progress: 0, target: 0, ...goal } as const;
  const store = startStore(function* () {}, { user: { settings: { unit } } });
  await drawScreen(store, <Goal goal={whole} tell={tell} />);
  return tell.mock.lastCall ?? [];
}

/** Milestones with these values. The first two are completed. */
const way = (...values: number[]) =>
  values.map((value, index) => ({ value, status: index < 2 ? 'completed' : 'pending' }));

it('says how much weight is lost, and how much is left to lose', async () => {
  const goal = {
    type: 'weight-loss',
    progress: 76.2,
    target: 70,
    target_date: '2026-09-30',
    milestones: way(80, 77.5, 75, 72.5, 70),
  };
  expect(await read(goal)).toEqual([
    ['3.8 kg lost', '1.2 kg left', '1 of 4 milestones done', '6.2 kg left until September 2026'],
    [expect.closeTo(3.8), '76.2', '80', '77.5', '75', '72.5', '70'],
  ]);
  expect((await read({ ...goal, progress: 69, milestones: way(80, 70) }))[0]).toEqual([
    '11 kg lost',
    undefined,
    '1 of 1 milestones done',
    '0 kg left until September 2026',
  ]);
});

it.each([
  ['metric', ['3.2 km run completed', '6.8 km left'], ['0K', '1K', '10K']],
  ['imperial', ['2 mi run completed', '4.2 mi left'], ['0 mi', '0.6 mi', '6.2 mi']],
] as const)('shows a distance in %s units', async (unit, texts, labels) => {
  const [told, [, , ...milestones]] = (await read(
    { type: 'distance', progress: 3200, target: 10_000, milestones: way(0, 1000, 10_000) },
    unit,
  )) as [string[], string[]];
  expect(told.slice(0, 2)).toEqual(texts);
  expect(milestones).toEqual(labels);
});
