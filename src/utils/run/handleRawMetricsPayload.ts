import type { UnitSystems } from '@/constants/units';
import type { CurrentRunResult, RawMetricsPatch } from '@/records/run';
import { deepMerge } from '@/utils/deepMerge';
import { formatRawMetrics } from './formatRawMetrics';

/**
 * Writes typed-in or recalculated figures into the finished run. The texts are then made anew from all of its figures,
 * since a patch may hold only some.
 */
export function handleRawMetricsPayload(
  { currentRunResults: result }: { currentRunResults?: Partial<CurrentRunResult> },
  { totalTime, ...raw }: RawMetricsPatch,
  unitSystem: UnitSystems | undefined,
) {
  if (!result?.raw) return;
  if (totalTime) result.totalTime = totalTime;
  deepMerge(result.raw, raw);
  result.formated = formatRawMetrics(result.raw, unitSystem);
}
