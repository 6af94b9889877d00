import type { ActivePace } from '@/records/run';

/** A fresh window for the live pace. */
export const getDefaultActivePace = (overrides?: Partial<ActivePace>): ActivePace => ({
  distance: 0,
  paceMS: 0,
  ...overrides,
});
