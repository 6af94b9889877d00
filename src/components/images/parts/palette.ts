import { colors } from '@/theme/colors';
import { blend } from '@/utils/colors';

export const lighten = (color: string, amount: number) => blend(amount, [colors.grey0, color]);
export const darken = (color: string, amount: number) => blend(amount, [colors.grey100, color]);

/** `share` of the way from one colour to another. */
export const blendTowards = (from: string, to: string, share: number) => blend(share, [to, from]);

/** The colours of all pictures: the theme's own, and mixtures of them. */
export const palette = {
  white: colors.grey0,
  ink: colors.grey100,
  line: colors.grey25,
  mist: colors.grey10,

  green: colors.primary75,
  deepGreen: darken(colors.primary100, 0.35),
  leaf: lighten(colors.primary75, 0.3),
  meadow: lighten(colors.primary75, 0.55),
  haze: lighten(colors.primary75, 0.78),
  dew: colors.primary10,

  sky: lighten(colors.blue20, 0.45),
  water: colors.blue20,
  blue: colors.blue100,
  sun: colors.orange100,
  glow: colors.orange20,
  red: colors.red100,
  pink: colors.pink80,
  purple: colors.purple100,
  lilac: colors.purple20,

  bark: blend(0.45, [colors.orange100, colors.grey100]),
} as const;

export const skins = {
  light: blend(0.55, [colors.orange20, blend(0.6, [colors.orange100, colors.red100])]),
  tan: blend(0.62, [blend(0.6, [colors.orange100, colors.red100]), colors.grey75]),
  brown: blend(0.5, [blend(0.6, [colors.orange100, colors.red100]), colors.grey100]),
} as const;
