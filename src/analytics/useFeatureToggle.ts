import { useSyncExternalStore } from 'react';
import type { GrowthbookFeatureKeys } from '@/constants/features';
import { GrowthbookClient } from './GrowthbookClient';

/**
 * For screens: the feature as the experiment service answers now, and drawn again when that changes. Workflows and
 * selectors read the store's copy.
 */
export const useFeatureToggle = (key: GrowthbookFeatureKeys) =>
  useSyncExternalStore(GrowthbookClient.onChange, () => GrowthbookClient.getFeature(key));
