import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { queryClient } from './queryClient';

/** When the person comes back to this screen, outdated answers are fetched again, for all screens that are mounted. */
export function useQueryFocus() {
  const isFocused = useIsFocused();
  const wasCovered = useRef(false);
  useEffect(() => {
    if (isFocused && wasCovered.current) queryClient.refetchQueries({ type: 'active', stale: true });
    wasCovered.current = !isFocused;
  }, [isFocused]);
}
