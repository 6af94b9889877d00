import { type ComponentProps, memo, useState } from 'react';
import Animated, { css } from 'react-native-reanimated';
import { Icon, type IconSet, IconSizes } from '@/components/icons';
import { Spinner, SpinnerTypes } from '@/components/indicators/Spinner';
import { type ColorKey, theme } from '@/theme/theme';
import { PressableVibration, reachOf } from './pressables';

export const IconButtonTypes = { PRIMARY: 0, SECONDARY: 1, TERTIARY: 2, QUATERNARY: 3, QUINARY: 4 } as const;
export type IconButtonTypes = (typeof IconButtonTypes)[keyof typeof IconButtonTypes];

/** Diameters in points. */
export const IconButtonSizes = { X72: 72, X48: 48, X32: 32 } as const;
export type IconButtonSizes = (typeof IconButtonSizes)[keyof typeof IconButtonSizes];

type PassedOnProps = Omit<
  ComponentProps<typeof PressableVibration>,
  'aria-label' | 'aria-hidden' | 'onPressIn' | 'onPressOut' | 'children' | 'style'
>;

interface IconButtonProps extends PassedOnProps {
  /** What it does, for people who don't see the icon. */
  label: string;
  icon?: IconSet;
  type?: IconButtonTypes;
  size?: IconButtonSizes;
  isLoading?: boolean;
  disabled?: boolean;
  onPressIn?: () => void;
  onPressOut?: () => void;
  /** The style of the circle. */
  style?: ComponentProps<typeof Animated.View>['style'];
}

export const IconButton = memo(function IconButton({
  label,
  icon,
  type = IconButtonTypes.PRIMARY,
  size = IconButtonSizes.X32,
  isLoading = false,
  disabled = false,
  onPressIn,
  onPressOut,
  style,
  ...props
}: IconButtonProps) {
  const [isPressed, setIsPressed] = useState(false);
  const look = looks[type];

  return (
    <PressableVibration
      {...props}
      aria-label={label}
      aria-busy={isLoading}
      disabled={isLoading || disabled}
      onPressIn={() => {
        setIsPressed(true);
        onPressIn?.();
      }}
      onPressOut={() => {
        setIsPressed(false);
        onPressOut?.();
      }}
      style={reachOf(size)}
    >
      <Animated.View
        style={[
          styles.circle,
          type === IconButtonTypes.SECONDARY && styles.framed,
          { width: size, height: size, backgroundColor: theme.colors[isPressed ? look.pressed : look.fill] },
          style,
        ]}
      >
        {isLoading ? (
          <Spinner type={look.spinner} />
        ) : (
          <Icon
            icon={icon}
            color={look.icon}
            size={size > IconButtonSizes.X48 ? IconSizes.X32 : IconSizes.X24}
          />
        )}
      </Animated.View>
    </PressableVibration>
  );
});

interface Look {
  fill: ColorKey;
  pressed: ColorKey;
  icon: ColorKey;
  spinner: SpinnerTypes;
}

const { WHITE, PRIMARY, BLACK } = SpinnerTypes;

const looks: Record<IconButtonTypes, Look> = {
  [IconButtonTypes.PRIMARY]: { fill: 'primary75', pressed: 'primary100', icon: 'grey0', spinner: WHITE },
  [IconButtonTypes.SECONDARY]: { fill: 'grey0', pressed: 'primary10', icon: 'primary75', spinner: PRIMARY },
  [IconButtonTypes.TERTIARY]: { fill: 'grey10', pressed: 'grey25', icon: 'grey100', spinner: BLACK },
  [IconButtonTypes.QUATERNARY]: {
    fill: 'backgroundTransparent',
    pressed: 'grey10',
    icon: 'grey100',
    spinner: BLACK,
  },
  [IconButtonTypes.QUINARY]: { fill: 'grey0', pressed: 'grey10', icon: 'primary75', spinner: BLACK },
};

const styles = css.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 72,
    transitionProperty: 'backgroundColor',
    transitionDuration: 100,
  },
  framed: { borderWidth: 1, borderColor: theme.colors.primary75 },
});
