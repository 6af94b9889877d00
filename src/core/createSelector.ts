import { createSelectorCreator, lruMemoize } from '@reduxjs/toolkit';

/**
 * Selectors made with this remember only their last result. The library's own `createSelector` keeps one for each
 * argument that it has seen, and during a run there are new ones each second, for hours.
 */
export const createSelector = createSelectorCreator({ memoize: lruMemoize, argsMemoize: lruMemoize });
