import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/** Whoever has seen the assessment and comes back without a result finds the ordinary first run in its place. */
export function useLeavingMark() {
  const { dispatch, getState } = useStore<RootState>();
  useFocusEffect(
    useCallback(
      () => () => {
        // Signing out leaves the screen as well, and the next person hasn't seen it.
        if (selectors.session.getSessionToken(getState())) dispatch(actions.firstRun.markMLAssessmentLeft());
      },
      [dispatch, getState],
    ),
  );
}
