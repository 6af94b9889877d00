import { requireOptionalNativeModule } from 'expo';
import type { HealthStore } from './health.types';

/** Null in builds that don't bring the module, and on phones without a health store. */
export const healthStore = requireOptionalNativeModule<HealthStore>('TarvoUtilitiesModule');
