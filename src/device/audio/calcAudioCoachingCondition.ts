import { AudioCoachingOperators } from '@/constants/audio';

const { LESS_EQUAL_THAN, MORE_EQUAL_THAN, MORE_THAN } = AudioCoachingOperators;

/** Whether a rule's threshold compares so with the value that it watches. */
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
