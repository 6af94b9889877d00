import { memo, type Ref } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import { getTextStyle, type TextStyleProps } from './textStyle';

export interface TextProps extends TextStyleProps, PlatformTextProps {
  ref?: Ref<PlatformText>;
  /** Whether it follows the system's font size. By default it doesn't, because the app's layouts need fixed sizes. */
  scaling?: boolean;
}

export const Text = memo(function Text({ scaling = false, style, ...props }: TextProps) {
  const { type = 'text_M', colorKey = 'grey100' } = props;
  return (
    <PlatformText
      android_hyphenationFrequency="normal"
      {...props}
      allowFontScaling={scaling}
      style={[getTextStyle({ ...props, type, colorKey }), style]}
    />
  );
});
