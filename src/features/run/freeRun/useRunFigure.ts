import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/**
 * Follows a figure of the run under way. Where nobody sees it, it stays as it was, and so it does once the run has its
 * result: the figures are gone then, while their screen still slides away.
 */
export function useRunFigure<Figure>(select: (state: RootState) => Figure, isSeen = true): Figure {
  const { getState } = useStore<RootState>();
  return useSelector(
    select,
    (shown, latest) => shown === latest || !isSeen || Boolean(selectors.run.getCurrentRunResult(getState())),
  );
}
