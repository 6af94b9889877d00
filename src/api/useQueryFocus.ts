import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { queryClient } from './queryClient';

/** When the person comes back to this screen, outdated answers are fetched again, for all screens that are mounted. */
export function useQueryFocus() {
  const isFocused = useIsFocused();
  const wasCovered = useRef(false);
  useEffect(() => {
    if (isFocused && wasCovered.current) {
      // Several parts of a screen call this. The second one must not break off the requests of the first.
      queryClient.refetchQueries({ type: 'active', stale: true }, { cancelRefetch: false });
    }
    wasCovered.current = !isFocused;
  }, [isFocused]);
}
