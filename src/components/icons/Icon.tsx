import { memo } from 'react';
import { View } from 'react-native';
import { type ColorKey, theme } from '@/theme/theme';
import { type IconName, iconCatalogue } from './iconCatalogue';
import { IconSizes } from './iconSizes';

type IconProps = {
  icon?: IconName;
  color?: ColorKey;
  size?: number;
  testID?: string;
};

/**
 * An icon says nothing to a screen reader: the control or the text beside it does. Where the system inverts the
 * colours it is inverted with that text, or a dark icon would be lost on a ground that has turned dark.
 */
export const Icon = memo(({ icon, color = 'primary75', size = IconSizes.X24, testID }: IconProps) => {
  const drawing = icon && iconCatalogue[icon];
  const place = { width: size, height: size };
  if (!drawing?.colors.includes(color)) return <View style={place} />;
  return (
    <View style={place} testID={testID} aria-hidden>
      <drawing.Glyph color={theme.colors[color]} size={size} strokeWidth={lineWidth(size)} />
    </View>
  );
});
Icon.displayName = 'Icon';

/** On the grid of 24: lines of small icons are a little bolder, those of large ones finer, so that they look alike. */
const lineWidth = (size: number) => 2 * (IconSizes.X24 / size) ** 0.4;
