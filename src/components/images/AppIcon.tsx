import { Rect, Svg } from 'react-native-svg';
import { theme } from '@/theme/theme';
import { Mark } from './parts/Mark';

/** The rounded app icon. It is shown while the app starts, so it can't be loaded on demand like the other pictures. */
export function AppIcon({ size }: { size: number }) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 100 100">
      <Rect width={100} height={100} rx={23} fill={theme.colors.primary75} />
      <Mark color={theme.colors.grey0} />
    </Svg>
  );
}
