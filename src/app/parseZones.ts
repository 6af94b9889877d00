const zoneCount = 5;

/** Reads "110, 145, 165, 175, 195". Nothing when it doesn't hold a bound for each heart-rate zone. */
export function parseZones(text: string): number[] | undefined {
  const bounds = text.split(',').map(Number).filter(Boolean);
  return bounds.length === zoneCount ? bounds : undefined;
}
