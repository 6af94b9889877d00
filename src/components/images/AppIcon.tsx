import { Rect, Svg } from 'react-native-svg';
import { theme } from '@/theme/theme';
import { Mark } from './parts/Mark';

/** The rounded app icon. It covers the start of the app, so it has to be there at once. */
export function AppIcon({ size }: { size: number }) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 100 100">
      <Rect width={100} height={100} rx={23} fill={theme.colors.primary75} />
      <Mark color={theme.colors.grey0} />
    </Svg>
  );
}
