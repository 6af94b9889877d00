import { memo } from 'react';
import Animated, { css } from 'react-native-reanimated';
import { theme } from '@/theme/theme';

interface RadioProps {
  isActive?: boolean;
  isDisabled?: boolean;
}

/** Only shows a state: the row that holds it takes the touches and tells the state to a screen reader. */
export const Radio = memo(function Radio({ isActive, isDisabled }: RadioProps) {
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.disc,
        { backgroundColor: isActive ? theme.colors.primary75 : theme.colors.grey25 },
        { opacity: isDisabled ? 0.5 : 1 },
      ]}
    >
      <Animated.View style={[styles.dot, isActive ? styles.small : styles.large]} />
    </Animated.View>
  );
});

const styles = css.create({
  disc: {
    width: 24,
    height: 24,
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    transitionProperty: ['backgroundColor', 'opacity'],
    transitionDuration: 300,
  },
  dot: {
    borderRadius: 100,
    backgroundColor: theme.colors.foreground,
    transitionProperty: ['width', 'height'],
    transitionDuration: 300,
  },
  /** Leaves only a ring of the disc visible. */
  large: { width: 20, height: 20 },
  small: { width: 8, height: 8 },
});
