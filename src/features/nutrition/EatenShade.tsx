import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import type { NutritionStatus } from '@/constants/nutrition';
import { theme } from '@/theme/theme';
import { isSettled } from './mealOptions';

/** Lies over the picture of a meal, and darkens one that was eaten or skipped. */
export function EatenShade({ status }: { status: NutritionStatus }) {
  return (
    <Animated.View style={[StyleSheet.absoluteFill, shade.layer, { opacity: isSettled(status) ? 0.5 : 0 }]} />
  );
}

const shade = css.create({
  layer: {
    backgroundColor: theme.colors.grey100,
    pointerEvents: 'none',
    transitionProperty: 'opacity',
    transitionDuration: 300,
  },
});
