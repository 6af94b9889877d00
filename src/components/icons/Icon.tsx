import { memo } from 'react';
import { View } from 'react-native';
import { type ColorKey, theme } from '@/theme/theme';
import { type IconName, iconCatalogue } from './iconCatalogue';
import { IconSizes } from './iconSizes';

type IconProps = {
  icon?: IconName;
  color?: ColorKey;
  size?: number;
  /** The margin that the drawing itself reaches to, like the texts and switches above and below it. */
  edge?: 'left' | 'right';
  testID?: string;
};

/**
 * An icon says nothing to a screen reader: the control or the text beside it does. Where the system inverts the
 * colours it is inverted with that text, or a dark icon would be lost on a ground that has turned dark.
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

/** How much room the narrow ones leave at either side, on the grid of 24. */
const roomBeside: Partial<Record<IconName, number>> = {
  IconChevronLeft: 8,
  IconChevronRight: 8,
  IconClose: 5,
};

function pullOut(icon: IconName, edge: 'left' | 'right', size: number) {
  const margin = (-(roomBeside[icon] ?? 0) * size) / IconSizes.X24;
  return edge === 'left' ? { marginLeft: margin } : { marginRight: margin };
}

/** On the grid of 24: lines of small icons are a little bolder, those of large ones finer, so that they look alike. */
const lineWidth = (size: number) => 2 * (IconSizes.X24 / size) ** 0.4;
