import { useIsFocused } from '@react-navigation/native';
import { useForeground } from '@/hooks/useForeground';

/** Whether the person sees this very screen: no other lies over it, and neither does another app. */
export function useInFront() {
  const isFocused = useIsFocused();
  return useForeground() && isFocused;
}
