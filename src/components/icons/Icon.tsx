import { memo } from 'react';
import { View } from 'react-native';
import { type ColorKey, theme } from '@/theme/theme';
import { type IconName, iconCatalogue } from './iconCatalogue';
import { IconSizes } from './iconSizes';

type IconProps = {
  icon?: IconName;
  color?: ColorKey;
  size?: number;
  /**
   * The side on which the icon stands at a margin. It is moved so that its drawing, not the empty room beside it,
   * begins there.
   */
  edge?: 'left' | 'right';
  testID?: string;
};

/**
 * Hidden from screen readers: the control or text beside it says what it means. When the phone inverts its colours,
 * icons are inverted, too. Otherwise a dark icon would disappear on a background that has become dark.
 */
export const Icon = memo(({ icon, color = 'primary75', size = IconSizes.X24, edge, testID }: IconProps) => {
  const drawing = icon && iconCatalogue[icon];
  const place = { width: size, height: size, ...(edge && icon && pullOut(icon, edge, size)) };
  if (!drawing?.colors.includes(color)) return <View style={place} />;
  return (
    <View style={place} testID={testID} aria-hidden>
      <drawing.Glyph color={theme.colors[color]} size={size} strokeWidth={lineWidth(size)} />
    </View>
  );
});
Icon.displayName = 'Icon';

/** How much empty room narrow drawings have at either side, in an icon of 24 points. */
const roomBeside: Partial<Record<IconName, number>> = {
  IconChevronLeft: 8,
  IconChevronRight: 8,
  IconClose: 5,
};

function pullOut(icon: IconName, edge: 'left' | 'right', size: number) {
  const margin = (-(roomBeside[icon] ?? 0) * size) / IconSizes.X24;
  return edge === 'left' ? { marginLeft: margin } : { marginRight: margin };
}

/**
 * In units of the drawing, which is 24 wide at any size. Small icons get bolder lines and large ones finer lines, so
 * that they look alike.
 */
const lineWidth = (size: number) => 2 * (IconSizes.X24 / size) ** 0.4;
