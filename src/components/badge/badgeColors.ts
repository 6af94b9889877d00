import type { ColorKey } from '@/theme/theme';

export const BadgeTypes = {
  /** Strong fill, light label. */
  DEFAULT: 'default',
  /** Pale fill, dark label. */
  SECONDARY: 'secondary',
} as const;
export type BadgeTypes = (typeof BadgeTypes)[keyof typeof BadgeTypes];

export const BadgeColors = {
  PRIMARY: 'primary',
  BLACK: 'black',
  BLUE: 'blue',
  ORANGE: 'orange',
  RED: 'red',
} as const;
export type BadgeColors = (typeof BadgeColors)[keyof typeof BadgeColors];

interface BadgeLook {
  fill: ColorKey;
  label: ColorKey;
}

const badgeLooks: Record<BadgeColors, Record<BadgeTypes, BadgeLook>> = {
  primary: {
    default: { fill: 'primary75', label: 'grey0' },
    secondary: { fill: 'primary10', label: 'primary75' },
  },
  blue: { default: { fill: 'blue100', label: 'grey0' }, secondary: { fill: 'blue20', label: 'grey100' } },
  orange: {
    default: { fill: 'orange100', label: 'grey100' },
    secondary: { fill: 'orange20', label: 'grey100' },
  },
  red: { default: { fill: 'red100', label: 'grey0' }, secondary: { fill: 'red20', label: 'grey100' } },
  black: { default: { fill: 'grey100', label: 'grey0' }, secondary: { fill: 'grey10', label: 'grey100' } },
};

/** A colour that isn't in the table gives a black badge, and any type but the default one gives a pale badge. */
export const getBadgeLook = (color: BadgeColors, type: BadgeTypes): BadgeLook =>
  (badgeLooks[color] ?? badgeLooks.black)[type === BadgeTypes.DEFAULT ? type : BadgeTypes.SECONDARY];

/** The colour of a badge, for things beside it that should have the same one. */
export const getBadgeBackgroundColor = (color: BadgeColors, type: BadgeTypes): ColorKey =>
  getBadgeLook(color, type).fill;
