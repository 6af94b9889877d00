import { useIsFocused } from '@react-navigation/native';
import { useForeground } from '@/hooks/useForeground';

/** Whether the person sees the calling screen: neither another screen nor another app covers it. */
export function useInFront() {
  const isFocused = useIsFocused();
  return useForeground() && isFocused;
}
