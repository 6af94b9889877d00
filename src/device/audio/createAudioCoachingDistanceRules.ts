import { AudioCoachingOperators, AudioCoachingTypes } from '@/constants/audio';
import type { AudioCoachingRule } from '@/records/audio';

const { MID_POINT, PERC_75_POINT, PERC_90_POINT } = AudioCoachingTypes;

/** In metres. Shorter exercises have their half-way mark alone. */
const longDistance = 3000;

/** Tells how far an exercise is, which begins when the run has come so far. */
export function createAudioCoachingDistanceRules(limit = 0, start = 0): AudioCoachingRule[] {
  const createRule = (type: AudioCoachingTypes, part: number): AudioCoachingRule => ({
    type,
    watching: 'distance',
    operator: AudioCoachingOperators.LESS_EQUAL_THAN,
    operand: start + part * limit,
    enabled: true,
    reps: 1,
  });
  if (!(limit > 0)) return [];
  const rules = [createRule(MID_POINT, 0.5)];
  if (limit >= longDistance) rules.push(createRule(PERC_75_POINT, 0.75), createRule(PERC_90_POINT, 0.9));
  return rules;
}
