import { isIOS } from '@/theme/screen';
import { useBlured } from './useBlured';
import { useForegroundFromBackground } from './useForegroundFromBackground';

/**
 * Whether something of the system, such as the notification shade, covers the app. On iOS this changes the app's state;
 * on Android the app loses the focus.
 */
export function useOutOfFocus() {
  const isActive = useForegroundFromBackground();
  const isBlured = useBlured();
  return isIOS ? !isActive : isBlured;
}
