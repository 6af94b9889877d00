import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Icon, type IconSet } from '@/components/icons';
import { Spinner, SpinnerTypes } from '@/components/indicators/Spinner';
import { Row } from '@/components/layout/Row';
import { Spacer } from '@/components/layout/Spacer';
import { Text } from '@/components/text/Text';
import { type ColorKey, type TypefaceKey, theme } from '@/theme/theme';
import { PressableVibration } from './pressables';

export const ButtonTypes = {
  /** The main action of a screen, sheet or dialog. */
  PRIMARY: 0,
  /** The alternative beside it. */
  SECONDARY: 1,
  /** A less important action. */
  TERTIARY: 2,
  /** Looks like a link. */
  FRAMELESS: 3,
} as const;
export type ButtonTypes = (typeof ButtonTypes)[keyof typeof ButtonTypes];

export const ButtonSizes = {
  /** For the rows of cards and toasts. */
  SMALL: 0,
  LARGE: 1,
} as const;
export type ButtonSizes = (typeof ButtonSizes)[keyof typeof ButtonSizes];

interface ButtonProps {
  label: string;
  onPress?: () => void;
  type?: ButtonTypes;
  size?: ButtonSizes;
  disabled?: boolean;
  isLoading?: boolean;
  /** Shown to the right of the label. */
  icon?: IconSet;
  iconColor?: ColorKey;
  textType?: TypefaceKey;
  textStyle?: StyleProp<TextStyle>;
  flex?: number;
  /** Aligns itself on the text baseline of its row. */
  baseline?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const Button = memo(function Button({
  label,
  onPress,
  type = ButtonTypes.PRIMARY,
  size = ButtonSizes.LARGE,
  disabled = false,
  isLoading = false,
  icon,
  iconColor,
  textType = 'text_M_Em',
  textStyle,
  flex,
  baseline,
  style,
  testID,
}: ButtonProps) {
  const [isPressed, setIsPressed] = useState(false);
  const isFrameless = type === ButtonTypes.FRAMELESS;
  const look = looks[type];
  const flexStyle = typeof flex === 'number' && { flex };

  return (
    <PressableVibration
      aria-label={label}
      aria-busy={isLoading}
      testID={testID}
      disabled={disabled}
      disableVibration={isLoading}
      onPress={isLoading ? undefined : onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[
        styles.button,
        frames[type],
        { borderRadius: corners[size] },
        flexStyle,
        baseline && styles.baseline,
        disabled && styles.disabled,
        style,
      ]}
    >
      {look.pressed && (
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            transitions.shade,
            { backgroundColor: look.pressed, opacity: isPressed && !disabled ? 1 : 0 },
          ]}
        />
      )}
      <Row
        collapsable={false}
        alignCenter
        justifyCenter
        style={[
          !isFrameless && paddings[size],
          type === ButtonTypes.SECONDARY && styles.overBorder,
          isLoading && styles.invisible,
        ]}
      >
        <Text
          type={textType}
          colorKey={look.color}
          center
          underlined={isFrameless && isPressed}
          selectable={false}
          style={[styles.label, flexStyle, textStyle]}
        >
          {label}
        </Text>
        {icon && (
          <>
            <Spacer w={8} />
            <Icon icon={icon} color={iconColor ?? look.color} />
          </>
        )}
      </Row>
      {isLoading && (
        <Row alignCenter justifyCenter style={StyleSheet.absoluteFill}>
          <Spinner type={look.spinner} />
        </Row>
      )}
    </PressableVibration>
  );
});

interface Look {
  /** The colour of the label and the icon. */
  color: ColorKey;
  spinner: SpinnerTypes;
  /** The colour that covers the button while it is pressed. */
  pressed?: string;
}

const { colors } = theme;

const looks: Record<ButtonTypes, Look> = {
  [ButtonTypes.PRIMARY]: { color: 'grey0', spinner: SpinnerTypes.WHITE, pressed: colors.primary100 },
  [ButtonTypes.SECONDARY]: { color: 'primary75', spinner: SpinnerTypes.PRIMARY, pressed: colors.primary10 },
  [ButtonTypes.TERTIARY]: { color: 'primary75', spinner: SpinnerTypes.PRIMARY, pressed: colors.primary10 },
  [ButtonTypes.FRAMELESS]: { color: 'primary75', spinner: SpinnerTypes.PRIMARY },
};

const frames = StyleSheet.create({
  [ButtonTypes.PRIMARY]: { backgroundColor: colors.primary75 },
  [ButtonTypes.SECONDARY]: { borderWidth: 1, borderColor: colors.primary75 },
  [ButtonTypes.TERTIARY]: {},
  [ButtonTypes.FRAMELESS]: {},
});

const paddings = StyleSheet.create({
  [ButtonSizes.SMALL]: { paddingVertical: 8, paddingHorizontal: 12 },
  [ButtonSizes.LARGE]: { paddingVertical: 12, paddingHorizontal: 16 },
});

const corners = { [ButtonSizes.SMALL]: 8, [ButtonSizes.LARGE]: 12 };

const transitions = css.create({
  shade: { transitionProperty: 'opacity', transitionDuration: 70 },
});

const styles = StyleSheet.create({
  button: { overflow: 'hidden', justifyContent: 'center' },
  baseline: { alignSelf: 'baseline' },
  disabled: { opacity: 0.5 },
  // Makes up for the border, so that buttons with and without one are equally high.
  overBorder: { margin: -1 },
  // While the button is loading, its label is hidden, but keeps its room. So the button doesn't change its size.
  invisible: { opacity: 0 },
  // Long words are divided, not cut off.
  label: { flexShrink: 1, minWidth: 0 },
});
