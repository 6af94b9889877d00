import { AudioCoachingOperators, AudioCoachingTypes } from '@/constants/audio';
import type { AudioCoachingRule } from '@/records/audio';

const { MID_POINT, PERC_75_POINT, PERC_90_POINT } = AudioCoachingTypes;

/** Metres. In shorter exercises, only the middle is announced. */
const longDistance = 3000;

/**
 * Makes a rule for each mark of the exercise that is still ahead: the middle, and in long ones also three quarters and
 * nine tenths of the way. `done` is how many metres have been run already.
 */
export function createAudioCoachingDistanceRules(limit = 0, done = 0): AudioCoachingRule[] {
  const createRule = (type: AudioCoachingTypes, part: number): AudioCoachingRule => ({
    type,
    watching: 'distance',
    operator: AudioCoachingOperators.LESS_EQUAL_THAN,
    operand: part * limit,
    enabled: true,
    reps: 1,
  });
  if (!(limit > 0)) return [];
  const rules = [createRule(MID_POINT, 0.5)];
  if (limit >= longDistance) rules.push(createRule(PERC_75_POINT, 0.75), createRule(PERC_90_POINT, 0.9));
  return rules.filter(({ operand }) => operand > done);
}
