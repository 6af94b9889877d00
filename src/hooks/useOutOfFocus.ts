import { isIOS } from '@/theme/screen';
import { useBlured } from './useBlured';
import { useForegroundFromBackground } from './useForegroundFromBackground';

/** Whether something of the system lies over the app. Each system tells it in its own way. */
export function useOutOfFocus() {
  const isActive = useForegroundFromBackground();
  const isBlured = useBlured();
  return isIOS ? !isActive : isBlured;
}
