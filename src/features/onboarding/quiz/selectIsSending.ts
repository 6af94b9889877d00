import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/**
 * Whether the answers are being sent, or the summary is being fetched. Meanwhile nobody can leave the last question or
 * change an answer: the change would be lost, and the summary would show the old answers.
 */
export const selectIsSending = (state: RootState) =>
  selectors.ui.getOnSync.quiz(state).loading || selectors.ui.getOnSync.summary(state).loading;
