import { AudioCoachingOperators } from '@/constants/audio';

const { LESS_EQUAL_THAN, MORE_EQUAL_THAN, MORE_THAN } = AudioCoachingOperators;

/**
 * Compares a rule's threshold with the value that the rule watches. The threshold comes first: LESS_EQUAL_THAN holds if
 * the threshold is at most as large as the value.
 */
export function calcAudioCoachingCondition(
  value: number | undefined,
  operator: AudioCoachingOperators,
  threshold: number,
): boolean {
  if (value === undefined) return false;
  const tests = {
    [LESS_EQUAL_THAN]: threshold <= value,
    [MORE_THAN]: threshold > value,
    [MORE_EQUAL_THAN]: threshold >= value,
  };
  return tests[operator];
}
