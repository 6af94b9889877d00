import { createSelectorCreator, lruMemoize } from '@reduxjs/toolkit';

/**
 * A selector that remembers its last result alone. The library's own keeps a result for every number it has
 * seen, and a run brings new ones each second for hours.
 */
export const createSelector = createSelectorCreator({ memoize: lruMemoize, argsMemoize: lruMemoize });
