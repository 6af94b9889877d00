import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { isFirstRunUntold } from './userFirstRunSaga';

/** Whether work still has to reach the server. Ticks on the shopping list don't count. */
export const hasUnsentWork = (state: RootState) =>
  isFirstRunUntold(state) ||
  selectors.network
    .getCachedNetworkActions(state)
    .some(({ action }) => !actions.nutrition.tickIngredient.match(action));
