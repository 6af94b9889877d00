import { StyleSheet } from 'react-native';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AnimatedText, Column, Text } from '@/components';
import { width } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { steadyDigits } from '../steadyDigits';
import { useFreeRunDimensions } from './useFreeRunDimensions';

interface MainFreeRunMetricProps {
  value: string;
  label: string;
  /** 0 while it is the large figure of the screen, 1 when it is one among others. */
  pause: SharedValue<number>;
  isLarge: boolean;
}

/** A figure so large that a runner can read it at arm's length. */
export function MainFreeRunMetric({ value, label, pause, isLarge }: MainFreeRunMetricProps) {
  const { mainFont } = useFreeRunDimensions();
  const largest = Math.min(mainFont.size, (width - 32) / (digitWidth * value.length));
  const { fontSize, lineHeight } = theme.text.title_M;
  const size = useAnimatedStyle(() => ({
    fontSize: interpolate(pause.value, [0, 1], [largest, fontSize]),
    lineHeight: interpolate(pause.value, [0, 1], [mainFont.height, lineHeight]),
  }));
  return (
    <Column accessible alignCenter testID="metric_distance">
      <AnimatedText
        type={isLarge ? 'display' : 'title_M'}
        numberOfLines={1}
        style={[steadyDigits(value), size]}
      >
        {value}
      </AnimatedText>
      <Text type="label_M" colorKey="grey75" numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </Column>
  );
}

/** The average width of a figure's characters, its decimal point among them, as a share of the font size. */
const digitWidth = 0.64;

const styles = StyleSheet.create({
  label: { marginTop: 4 },
});
