import { useIsFocused } from '@react-navigation/native';
import { focusManager } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useForeground } from '@/hooks/useForeground';

/**
 * What has gone stale on the mounted screens is fetched again when a person comes back to this one, from another
 * screen or from outside the app.
 */
export function useQueryFocus() {
  const isForeground = useForeground();
  const isFocused = useIsFocused();
  useEffect(() => {
    focusManager.setFocused(isForeground && isFocused);
  }, [isForeground, isFocused]);
}
