import type { RunService } from './runService.types';

/** An iPhone stays awake for as long as the tracker is on. Nothing keeps a hidden page awake. */
export const runService: RunService = {
  start: async () => {},
  stop: async () => {},
};
