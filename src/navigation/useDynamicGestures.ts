import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { selectors } from '@/core/selectors';

/** For a stack: it can be swiped away as a whole, unless a screen forbids it (see `useBackHandler`). */
export function useDynamicGestures() {
  const navigation = useNavigation();
  const gestureEnabled = useSelector(selectors.ui.isGestureEnabled);
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled }), [navigation, gestureEnabled]);
}
