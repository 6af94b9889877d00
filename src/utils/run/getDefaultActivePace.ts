import type { ActivePace } from '@/records/run';

/** The live pace before anything is measured. */
export const getDefaultActivePace = (): ActivePace => ({ distance: 0, paceMS: 0 });
