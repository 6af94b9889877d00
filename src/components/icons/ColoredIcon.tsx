import { type ComponentType, memo } from 'react';
import { type ColorKey, theme } from '@/theme/theme';

type ColoredIconProps = {
  Icon?: ComponentType<{ fill?: string; stroke?: string }>;
  fill?: ColorKey;
  stroke?: ColorKey;
};

/**
 * A drawing with a fill and a stroke in colours of the theme. If one of them isn't given, the drawing keeps its own.
 */
export const ColoredIcon = memo(({ Icon, fill, stroke }: ColoredIconProps) =>
  Icon ? (
    <Icon {...(fill && { fill: theme.colors[fill] })} {...(stroke && { stroke: theme.colors[stroke] })} />
  ) : null,
);
ColoredIcon.displayName = 'ColoredIcon';
