import { describe, expect, it } from 'vitest';
import type { AudioCoachingRule } from '@/records/audio';
import { AudioCoachingSlice } from './audioCoachingSlice';

const { enableRule, onTick, setEnabled, setRules, triggerAudioCue } = AudioCoachingSlice.actions;
type CoachingAction = Parameters<typeof AudioCoachingSlice.reducer>[1];
const after = (...actions: CoachingAction[]) =>
  actions.reduce(AudioCoachingSlice.reducer, AudioCoachingSlice.getInitialState());

const createRule = (
  type: AudioCoachingRule['type'],
  more?: Partial<AudioCoachingRule>,
): AudioCoachingRule => ({
  type,
  enabled: false,
  watching: 'distance',
  operator: 'less_equal_than',
  operand: 1000,
  ...more,
});
const ticks = (count: number) => Array.from({ length: count }, () => onTick());

it('keeps persistent rules, and how often they may still speak, when the next exercise brings new ones', () => {
  const slowDown = createRule('slow_down_pace', { persistent: true, reps: 3 });
  const { rules } = after(
    setRules([createRule('mid_point', { operand: 500 }), slowDown, createRule('perc_75_point')]),
    triggerAudioCue('slow_down_pace'),
    setRules([
      createRule('mid_point'),
      createRule('slow_down_pace'),
      createRule('mid_point', { operand: 9 }),
    ]),
  );
  expect(rules).toEqual([{ ...slowDown, reps: 2 }, createRule('mid_point')]);
});

it('counts location points only while the coach is enabled', () => {
  expect(after(...ticks(2), setEnabled(true), ...ticks(3), setEnabled(false), ...ticks(4)).tick).toBe(3);
});

describe('a rule', () => {
  it.each([
    [
      'waits for 5 points after it was enabled',
      { sleepStep: 5 },
      { enable: true },
      { enabled: true, sleepUntil: 17 },
    ],
    [
      'can’t be enabled if it has spoken often enough',
      { sleepStep: 5, reps: 0 },
      { enable: true },
      { enabled: false },
    ],
    ['is disabled at once', { sleepStep: 5, enabled: true }, { enable: false }, { enabled: false }],
    [
      'only waits for 5 points if the rule in `ifEnabled` is disabled',
      { sleepStep: 5, enabled: true },
      { enable: false, ifEnabled: 'good_pace_first' as const },
      { enabled: true, sleepUntil: 17 },
    ],
    [
      'is disabled if it has no `sleepStep` to wait for',
      { enabled: true },
      { enable: false, ifEnabled: 'good_pace_first' as const },
      { enabled: false },
    ],
  ])('%s', (_what, more: Partial<AudioCoachingRule>, change, expected) => {
    const rule = createRule('slow_down_pace', more);
    const { rules } = after(
      setRules([rule, createRule('good_pace_first')]),
      setEnabled(true),
      ...ticks(12),
      enableRule({ type: 'slow_down_pace', ...change }),
    );
    expect(rules).toEqual([{ ...rule, ...expected }, createRule('good_pace_first')]);
  });
});
