import { memo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Text } from '@/components/text/Text';
import { theme } from '@/theme/theme';
import { BadgeColors, BadgeTypes, getBadgeLook } from './badgeColors';

export const BadgeSizes = { DEFAULT: 'default', SMALL: 'small' } as const;
export type BadgeSizes = (typeof BadgeSizes)[keyof typeof BadgeSizes];

interface BadgeProps extends ViewProps {
  label: string;
  uppercase?: boolean;
  size?: BadgeSizes;
  type?: BadgeTypes;
  color?: BadgeColors;
}

/** A short label in a pill. */
export const Badge = memo(function Badge({
  label,
  uppercase = false,
  size = BadgeSizes.DEFAULT,
  type = BadgeTypes.DEFAULT,
  color = BadgeColors.PRIMARY,
  style,
  ...props
}: BadgeProps) {
  const look = getBadgeLook(color, type);
  return (
    <View {...props} style={[styles.pill, styles[size], { backgroundColor: theme.colors[look.fill] }, style]}>
      <Text
        type={size === BadgeSizes.DEFAULT ? 'label_M_Em' : 'label_S_Em'}
        colorKey={look.label}
        uppercase={uppercase}
      >
        {label}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  pill: { borderRadius: 32 },
  [BadgeSizes.DEFAULT]: { paddingVertical: 8, paddingHorizontal: 16 },
  [BadgeSizes.SMALL]: { paddingVertical: 4, paddingHorizontal: 12 },
});
