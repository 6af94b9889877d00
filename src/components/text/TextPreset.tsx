import { type ComponentProps, memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Icon, type IconSet } from '@/components/icons';
import { Spinner, SpinnerSizes } from '@/components/indicators/Spinner';
import { Column } from '@/components/layout/Column';
import { Spacer } from '@/components/layout/Spacer';
import { type ColorKey, type TypefaceKey, theme } from '@/theme/theme';
import { Text } from './Text';

export const TextPresetTypes = {
  /** A section's heading with an explanation. */
  SECTION_SPOTLIGHT: 0,
  /** A section's title. */
  SECTION_PRIMARY: 1,
  /** A label with its description. */
  DEFAULT: 2,
  /** A centred headline with text. */
  SPOTLIGHT_PRIMARY: 3,
  /** A measured value over its label. */
  DATA_MEDIUM: 4,
  /** The same for narrow screens. */
  DATA_SMALL: 5,
} as const;
export type TextPresetTypes = (typeof TextPresetTypes)[keyof typeof TextPresetTypes];

interface TextPresetProps {
  type?: TextPresetTypes;
  title?: string;
  body?: string;
  icon?: IconSet;
  iconColor?: ColorKey;
  /** A spinner stands in place of the title. */
  isLoading?: boolean;
  /** The title is that of the whole screen, which has none in its header. */
  isScreenTitle?: boolean;
  titleRef?: ComponentProps<typeof Text>['ref'];
  /** Decides whether the texts are centred, whatever the type. */
  overrideIsCentered?: boolean;
  /** On phones, screen readers read the value and its label together. */
  accessible?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const TextPreset = memo(function TextPreset({
  type = TextPresetTypes.DEFAULT,
  title,
  body,
  icon,
  iconColor,
  isLoading,
  isScreenTitle,
  titleRef,
  overrideIsCentered,
  accessible,
  style,
}: TextPresetProps) {
  const look = looks[type];
  const isCentered = overrideIsCentered ?? type === TextPresetTypes.SPOTLIGHT_PRIMARY;
  return (
    <Column accessible={accessible} alignCenter={isCentered} style={style}>
      {icon && (
        <>
          <Icon icon={icon} color={iconColor} />
          <Spacer h={type === TextPresetTypes.DATA_SMALL ? 8 : 12} />
        </>
      )}
      {title && isLoading && (
        // As high as the title, so that nothing below it jumps.
        <Column justifyCenter height={theme.text[look.title].lineHeight}>
          <Spinner size={SpinnerSizes.X16} />
        </Column>
      )}
      {title && !isLoading && (
        <Text
          ref={titleRef}
          type={look.title}
          center={isCentered}
          {...(look.isHeading && { role: 'heading', 'aria-level': isScreenTitle ? 1 : 2 })}
        >
          {title}
        </Text>
      )}
      {title && body && <Spacer h={look.gap} />}
      {body && (
        <Text type={look.body} colorKey="grey75" center={isCentered}>
          {body}
        </Text>
      )}
    </Column>
  );
});

interface Look {
  title: TypefaceKey;
  body: TypefaceKey;
  /** Between title and body. */
  gap: number;
  /** Screen readers can jump from one heading to the next. */
  isHeading?: boolean;
}

const looks: Record<TextPresetTypes, Look> = {
  [TextPresetTypes.SECTION_SPOTLIGHT]: { title: 'title_M', body: 'text_M', gap: 8, isHeading: true },
  [TextPresetTypes.SECTION_PRIMARY]: { title: 'text_L_Em', body: 'text_S', gap: 4, isHeading: true },
  [TextPresetTypes.DEFAULT]: { title: 'text_M_Em', body: 'text_M', gap: 8 },
  [TextPresetTypes.SPOTLIGHT_PRIMARY]: { title: 'title_S', body: 'text_M', gap: 8, isHeading: true },
  [TextPresetTypes.DATA_MEDIUM]: { title: 'text_L_Em', body: 'label_M', gap: 4 },
  [TextPresetTypes.DATA_SMALL]: { title: 'text_M_Em', body: 'label_S', gap: 2 },
};
