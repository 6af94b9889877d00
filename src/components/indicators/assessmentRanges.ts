import type { BadgeColors } from '@/components/badge/badgeColors';
import type { TextKey } from '@/locales';

/** A band of a scale, from its lower bound up to, but not including, its upper one. */
export interface AssessmentRange {
  range: readonly [from: number, to: number];
  label: TextKey;
  color: BadgeColors;
}

/**
 * The index of the band that a value lies in. Beyond either end of the scale it is the outermost band; in a gap between
 * two bands there is none.
 */
export function findBand(ranges: readonly AssessmentRange[], value: number): number | undefined {
  const last = ranges.length - 1;
  const band = ranges.findIndex(({ range: [from, to] }) => from <= value && value < to);
  if (band >= 0) return band;
  if (value >= (ranges[last]?.range[1] ?? Number.NaN)) return last;
  return value < (ranges[0]?.range[1] ?? Number.NaN) ? 0 : undefined;
}

/** How far from the left end of the bar the middle of the marker stands. */
export function placeMarker(
  ranges: readonly AssessmentRange[],
  band: number,
  value: number,
  bandWidth: number,
) {
  const [from, to] = ranges[band]?.range ?? [0, 1];
  const place = (band + Math.min((value - from) / (to - from), 1)) * bandWidth;
  return Math.min(Math.max(place, edge), ranges.length * bandWidth - edge);
}

/** Where the middle of the marker's label stands: over the marker, or as near as the bar's card has room for it. */
export function placeLabel(place: number, labelWidth: number, barWidth: number) {
  const nearest = labelWidth / 2 - overhang;
  return Math.max(nearest, Math.min(place, barWidth - nearest));
}

/** Points. The marker stays this far from the ends of the bar. Its label may reach beyond them, by `overhang`. */
const edge = 16;
const overhang = 24;
