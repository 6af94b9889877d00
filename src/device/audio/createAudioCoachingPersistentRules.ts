import { AudioCoachingOperators, AudioCoachingTypes } from '@/constants/audio';
import { levelsRecomendedSpeed } from '@/constants/run';
import type { AudioCoachingRule } from '@/records/audio';

const { SLOW_DOWN_PACE, GOOD_PACE_FIRST } = AudioCoachingTypes;

/** Warns a beginner who runs too fast for their level, and praises them once they have slowed down. */
export function createAudioCoachingPersistentRules(level?: number): AudioCoachingRule[] {
  const speed = levelsRecomendedSpeed.find(
    ({ from, to }) => level !== undefined && from <= level && level < to,
  )?.speed;
  if (!speed) return [];
  return [
    {
      type: SLOW_DOWN_PACE,
      watching: 'activePace.paceMS',
      operator: AudioCoachingOperators.LESS_EQUAL_THAN,
      operand: speed,
      enabled: true,
      sleepStep: 20,
      sleepUntil: 20,
      persistent: true,
      onTriggered: [
        { type: GOOD_PACE_FIRST, enable: true },
        { type: SLOW_DOWN_PACE, enable: false, ifEnabled: GOOD_PACE_FIRST },
      ],
    },
    {
      type: GOOD_PACE_FIRST,
      watching: 'activePace.paceMS',
      operator: AudioCoachingOperators.MORE_THAN,
      operand: speed,
      enabled: false,
      reps: 1,
      sleepStep: 15,
      persistent: true,
      onTriggered: [
        { type: SLOW_DOWN_PACE, enable: true },
        { type: GOOD_PACE_FIRST, enable: false },
      ],
    },
  ];
}
