import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { actions } from '@/core/actions';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { backButton } from '@/platform/backButton';
import type { Routes } from './routes';

/**
 * While the calling screen is in front, the back button calls `onBack`. Unless `allowDefault` is true, it does nothing
 * else, and the stacks around the screen can't be swiped away.
 */
export function useBackHandler(route: Routes, onBack?: () => void, allowDefault = false) {
  const dispatch = useDispatch();
  const handlePress = useLatestCallback(() => onBack?.());
  useFocusEffect(
    useCallback(() => {
      if (!allowDefault) dispatch(actions.ui.setGestureEnabled(false, route));
      const stopListening = backButton.onPress(() => {
        handlePress();
        return !allowDefault;
      });
      return () => {
        stopListening();
        // This changes nothing if the next screen has already locked the swipe.
        dispatch(actions.ui.setGestureEnabled(true, route));
      };
    }, [route, allowDefault, handlePress, dispatch]),
  );
}
