import { StyleSheet, View, type ViewProps } from 'react-native';
import { type ColorKey, theme } from '@/theme/theme';

interface SeparatorProps extends ViewProps {
  height?: number;
  color?: ColorKey;
  /** Reaches from edge to edge. Otherwise the line ends 16 points before them. */
  full?: boolean;
}

/** A horizontal line. However thin it is, it takes a whole point, so that rows stay aligned. */
export function Separator({
  height = StyleSheet.hairlineWidth,
  color = 'grey10',
  full,
  style,
  ...props
}: SeparatorProps) {
  const line = {
    height,
    backgroundColor: theme.colors[color],
    marginHorizontal: full ? 0 : 16,
    marginVertical: Math.max(1 - height, 0) / 2,
  };
  return <View {...props} style={[line, style]} />;
}
