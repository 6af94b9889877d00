import { FASTEST_SPEED } from '@/constants/run';
import { TreadmillDataMetricTypes } from '@/constants/treadmillEntry';
import type { TextKey } from '@/locales';
import type { RawMetricsPatch } from '@/records/run';

/** Finds the figures of a typed-in run that can't be true. Each comes with the text that says why. */
export function findImpossibleFigures({ totalTime = 0, distance = 0, pace = 0 }: RawMetricsPatch) {
  const faults: Partial<Record<TreadmillDataMetricTypes, TextKey>> = {};
  if (totalTime <= 0) faults[TreadmillDataMetricTypes.TIME] = 'validation:thisFieldIsMandatory';
  else if (distance / totalTime > FASTEST_SPEED)
    faults[TreadmillDataMetricTypes.DISTANCE] = 'validation:tooFast';
  if (pace > FASTEST_SPEED) faults[TreadmillDataMetricTypes.PACE] = 'validation:tooFast';
  return faults;
}
