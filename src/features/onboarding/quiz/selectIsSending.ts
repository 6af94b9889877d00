import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/**
 * Whether the answers are on their way, or what the server makes of them. Until it is known what has become of them
 * nobody leaves their last question or changes them: they would be forgotten, and something else shown.
 */
export const selectIsSending = (state: RootState) =>
  selectors.ui.getOnSync.quiz(state).loading || selectors.ui.getOnSync.summary(state).loading;
