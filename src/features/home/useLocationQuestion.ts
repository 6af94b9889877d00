import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { PermissionIds } from '@/constants/permissions';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/** Asks for the location if it is needed and not allowed yet: once each time that the tab is opened. */
export function useLocationQuestion(canRun: boolean) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const isFocused = useIsFocused();
  const canAsk = useSelector(selectors.workoutsPlan.canShowPermissionDialogsInRun);
  const useTreadmill = useSelector(selectors.user.getUseTreadmill);
  const isNeeded = canRun && isFocused && !useTreadmill;
  const hasAsked = useRef(false);
  useEffect(() => {
    if (!isNeeded) hasAsked.current = false;
    if (!isNeeded || !canAsk || hasAsked.current) return;
    // Read here, not with `useSelector`: when the permission changes, that is no reason to ask again.
    if (selectors.permissions.isLocationGranted(getState())) return;
    hasAsked.current = true;
    dispatch(actions.permissions.checkAndRequest([PermissionIds.LOCATION]));
  }, [isNeeded, canAsk, getState, dispatch]);
}
