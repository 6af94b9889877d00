import type { HealthStore } from './health.types';

export const healthStore: HealthStore | null = null;
