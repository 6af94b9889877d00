import { memo } from 'react';
import Animated, { css } from 'react-native-reanimated';
import { ColoredIcon } from '@/components/icons';
import { theme } from '@/theme/theme';
import { PolicyCheck } from './PolicyCheck';

interface CheckBoxProps {
  isActive?: boolean;
  isCircular?: boolean;
  isDisabled?: boolean;
}

/** Only shows a state: the row that holds it takes the touches and tells the state to a screen reader. */
export const CheckBox = memo(function CheckBox({ isActive, isCircular, isDisabled }: CheckBoxProps) {
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.box,
        isCircular && styles.circle,
        isActive ? styles.active : styles.inactive,
        { opacity: isDisabled ? 0.5 : 1 },
      ]}
    >
      <ColoredIcon Icon={PolicyCheck} fill="grey0" />
    </Animated.View>
  );
});

const { colors } = theme;

const styles = css.create({
  box: {
    width: 24,
    height: 24,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    transitionProperty: ['backgroundColor', 'borderColor', 'borderWidth', 'opacity'],
    transitionDuration: 300,
  },
  circle: { borderRadius: 32 },
  active: { backgroundColor: colors.primary75, borderColor: colors.primary75, borderWidth: 0 },
  inactive: { backgroundColor: colors.foreground, borderColor: colors.grey25, borderWidth: 2 },
});
