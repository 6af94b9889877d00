import type { Battery } from './battery.types';

export const battery: Battery = { isAppOptimised: async () => false };
