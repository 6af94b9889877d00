import { useSyncExternalStore } from 'react';
import type { GrowthbookFeatureKeys } from '@/constants/features';
import { GrowthbookClient } from './GrowthbookClient';

/**
 * The present value of a feature, for screens: they are drawn again when the experiment service changes it. Workflows
 * and selectors read the value from the store.
 */
export const useFeatureToggle = (key: GrowthbookFeatureKeys) =>
  useSyncExternalStore(GrowthbookClient.onChange, () => GrowthbookClient.getFeature(key));
