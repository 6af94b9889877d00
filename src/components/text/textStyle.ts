import { StyleSheet, type TextStyle } from 'react-native';
import { cssify, getTextAlign } from '@/theme/layoutStyles';
import { type ColorKey, type TypefaceKey, theme } from '@/theme/theme';

export interface TextStyleProps {
  type?: TypefaceKey;
  colorKey?: ColorKey;
  center?: boolean;
  flex?: number;
  uppercase?: boolean;
  crossedOut?: boolean;
  underlined?: boolean;
}

/** What isn't given is inherited from the text around it. */
export const getTextStyle = (props: TextStyleProps) => [
  getTextAlign(props),
  typeof props.flex === 'number' && { flex: props.flex },
  props.colorKey && colorStyles[props.colorKey],
  props.type && typefaceStyles[props.type],
  props.uppercase && styles.uppercase,
  getLine(props),
];

function getLine({ crossedOut, underlined }: TextStyleProps) {
  if (crossedOut && underlined) return styles.crossedOutAndUnderlined;
  if (crossedOut) return styles.crossedOut;
  return underlined && styles.underlined;
}

const styles = StyleSheet.create({
  uppercase: { textTransform: 'uppercase' },
  crossedOut: { textDecorationLine: 'line-through' },
  underlined: { textDecorationLine: 'underline' },
  crossedOutAndUnderlined: { textDecorationLine: 'underline line-through' },
});

const mapValues = <Key extends string, Value>(
  record: Record<Key, Value>,
  toStyle: (value: Value) => TextStyle,
) =>
  StyleSheet.create(
    Object.fromEntries(Object.entries<Value>(record).map(([key, value]) => [key, toStyle(value)])) as Record<
      Key,
      TextStyle
    >,
  );

const colorStyles = mapValues(theme.colors, (color) => ({ color }));
const typefaceStyles = mapValues(theme.text, cssify);
