import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { StatusBar } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { useAppFocus } from '@/hooks/useAppFocus';
import { useToday } from '@/hooks/useToday';

/**
 * The home data is fetched anew whenever the person comes back to the tabs, or to the app, on a new day, and when an
 * update isn't needed after all. After a start, it is also fetched for the screen that a link has opened.
 */
export function useHomeRefresh() {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const isLaunched = useSelector(selectors.app.getLaunched);
  const needsUpdate = useSelector(selectors.app.getNeedToUpdate);
  const isFocused = useIsFocused();
  const today = useToday();
  const hasFetched = useRef(false);

  const refresh = useCallback(
    (withDialogs = true) => {
      if (selectors.app.getNeedToUpdate(getState())) return;
      dispatch(actions.app.refreshHome());
      if (withDialogs) dispatch(actions.app.callAppSetupDialogs());
    },
    [getState, dispatch],
  );

  useAppFocus(refresh);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day has its own workout and meals.
  useEffect(() => {
    if (!isLaunched || (hasFetched.current && !isFocused)) return;
    hasFetched.current = !needsUpdate;
    refresh(isFocused);
    if (isFocused) StatusBar.setBarStyle('dark-content');
  }, [isFocused, isLaunched, needsUpdate, refresh, today]);
}
