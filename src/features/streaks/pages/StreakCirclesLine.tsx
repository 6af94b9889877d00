import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { theme } from '@/theme/theme';

/** Between two runs. It fills when the streak has just reached the first of them. */
export const StreakCirclesLine = ({ isDone, isGrowing }: { isDone: boolean; isGrowing: boolean }) => (
  <View style={styles.line}>
    {isDone && <Animated.View style={[fill.whole, isGrowing && fill.growing]} />}
  </View>
);

const fill = css.create({
  whole: { width: 12, height: 2, backgroundColor: theme.colors.primary75 },
  growing: {
    animationName: { from: { width: 0 }, '40%': { width: 0 }, '60%': { width: 12 } },
    animationDuration: 500,
    animationDelay: 500,
    animationFillMode: 'both',
  },
});

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 18, width: 12, height: 2, backgroundColor: theme.colors.grey25 },
});
