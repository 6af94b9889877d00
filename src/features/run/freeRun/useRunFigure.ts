import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/**
 * Follows a figure of the run under way. It stays as it was while nobody sees it. It also stays after the run has
 * ended: then the figures are cleared, but their screen is still sliding away.
 */
export function useRunFigure<Figure>(select: (state: RootState) => Figure, isSeen = true): Figure {
  const { getState } = useStore<RootState>();
  return useSelector(
    select,
    (shown, latest) => shown === latest || !isSeen || Boolean(selectors.run.getCurrentRunResult(getState())),
  );
}
