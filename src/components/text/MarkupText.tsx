import type { KeyboardEvent } from 'react';
import { Platform, Text as PlatformText } from 'react-native';
import { type TextKey, type TextValues, useText } from '@/locales';
import { parseMarkup } from './parseMarkup';
import { Text, type TextProps } from './Text';
import { getTextStyle, type TextStyleProps } from './textStyle';

/** How a marked part looks, where it differs from the text around it. */
interface MarkupElement extends TextStyleProps {
  /** Makes it a link. */
  onPress?: () => void;
}

interface MarkupTextProps extends Omit<TextProps, 'children'> {
  /** A key of the catalogue; one that is built from data is taken as well. */
  textKey: TextKey | (string & {});
  values?: TextValues;
  /** The looks of the marked parts, by the names of their tags. */
  elements: Readonly<Record<string, MarkupElement>>;
}

/** A text of the catalogue with marked parts: "See <b>this</b>." */
export function MarkupText({ textKey, values, elements, ...props }: MarkupTextProps) {
  const t = useText();
  return (
    <Text {...props}>
      {parseMarkup(t.dynamic(textKey, values)).map(({ text, tag }, index) => {
        const element = tag === undefined ? undefined : elements[tag];
        if (!element) return text;
        return (
          <PlatformText
            // biome-ignore lint/suspicious/noArrayIndexKey: the stretches of a text have no identity but their place
            key={index}
            style={getTextStyle(element)}
            onPress={element.onPress}
            role={element.onPress && 'link'}
            allowFontScaling={props.scaling ?? false}
            {...(Platform.OS === 'web' && element.onPress && onEnter(element.onPress))}
          >
            {text}
          </PlatformText>
        );
      })}
    </Text>
  );
}

/** A browser only does this by itself for links that have an address. */
const onEnter = (press: () => void): object => ({
  onKeyDown: ({ key }: KeyboardEvent) => key === 'Enter' && press(),
});
