import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { queryClient } from './queryClient';

/** What has gone stale on the mounted screens is fetched again when a person comes back to this one. */
export function useQueryFocus() {
  const isFocused = useIsFocused();
  const wasCovered = useRef(false);
  useEffect(() => {
    if (isFocused && wasCovered.current) queryClient.refetchQueries({ type: 'active', stale: true });
    wasCovered.current = !isFocused;
  }, [isFocused]);
}
