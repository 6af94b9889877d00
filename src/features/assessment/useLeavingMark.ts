import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';

/**
 * For the screens of the assessment: once somebody has left one of them, the home tabs offer the ordinary first run
 * instead.
 */
export function useLeavingMark() {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  useFocusEffect(
    useCallback(
      () => () => {
        // A sign-out leaves the screen, too, but the next person hasn't seen the assessment.
        if (selectors.session.getSessionToken(getState())) dispatch(actions.firstRun.markMLAssessmentLeft());
      },
      [dispatch, getState],
    ),
  );
}
