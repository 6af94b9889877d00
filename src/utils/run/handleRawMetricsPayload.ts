import type { UnitSystems } from '@/constants/units';
import type { CurrentRunResult, RawMetricsPatch } from '@/records/run';
import { deepMerge } from '@/utils/deepMerge';
import { formatRawMetrics } from './formatRawMetrics';

/**
 * Lays typed-in or recalculated figures over those of the finished run, in place. The texts are made from what
 * the run then holds, so that they also tell the figures that the patch leaves alone.
 */
export function handleRawMetricsPayload(
  { currentRunResults: result }: { currentRunResults?: Partial<CurrentRunResult> },
  { totalTime, ...raw }: RawMetricsPatch,
  unitSystem?: UnitSystems,
) {
  if (!result?.raw) return;
  if (totalTime) result.totalTime = totalTime;
  deepMerge(result.raw, raw);
  result.formated = formatRawMetrics(result.raw, unitSystem);
}
