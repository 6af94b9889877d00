import { StyleSheet } from 'react-native';
import { Text } from '@/components';
import { steadyDigits } from '@/features/run/steadyDigits';
import { width } from '@/theme/screen';
import type { ColorKey } from '@/theme/theme';

interface LargeFigureProps {
  value: string;
  colorKey?: ColorKey;
  size?: number;
}

/** A figure so large that a runner can read it at arm's length. If it is too long for the screen, it gets smaller. */
export function LargeFigure({ value, colorKey, size = 64 }: LargeFigureProps) {
  const fontSize = Math.min(size, (width - 32) / (digitWidth * value.length));
  return (
    <Text
      type="title_L"
      colorKey={colorKey}
      center
      numberOfLines={1}
      style={[styles.figure, steadyDigits(value), { fontSize }]}
    >
      {value}
    </Text>
  );
}

/** The average width of a figure's characters, with its colons or its unit, as a share of the font size. */
const digitWidth = 0.58;

const styles = StyleSheet.create({
  figure: { lineHeight: 64 },
});
