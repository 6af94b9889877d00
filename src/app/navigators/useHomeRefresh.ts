import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StatusBar } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useAppFocus } from '@/hooks/useAppFocus';
import { useToday } from '@/hooks/useToday';

/** The home data is fetched anew whenever the person comes back to the tabs, or to the app, and on a new day. */
export function useHomeRefresh() {
  const { getState, dispatch } = useStore<RootState>();
  const isLaunched = useSelector(selectors.app.getLaunched);
  const isFocused = useIsFocused();
  const today = useToday();

  const refresh = useCallback(() => {
    if (selectors.app.getNeedToUpdate(getState())) return;
    dispatch(actions.app.refreshHome());
    dispatch(actions.app.callAppSetupDialogs());
  }, [getState, dispatch]);

  useAppFocus(refresh);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day has its own workout and meals.
  useEffect(() => {
    if (!isFocused || !isLaunched) return;
    refresh();
    StatusBar.setBarStyle('dark-content');
  }, [isFocused, isLaunched, refresh, today]);
}
