import { type ComponentProps, memo } from 'react';
import Animated from 'react-native-reanimated';
import { getTextStyle, type TextStyleProps } from './textStyle';

interface AnimatedTextProps
  extends Omit<TextStyleProps, 'underlined'>,
    Omit<ComponentProps<typeof Animated.Text>, keyof TextStyleProps> {
  scaling?: boolean;
}

/** Like `Text`, and its style may hold animated values. */
export const AnimatedText = memo(function AnimatedText({
  scaling = false,
  style,
  ...props
}: AnimatedTextProps) {
  const { type = 'text_M', colorKey = 'grey100' } = props;
  return (
    <Animated.Text
      {...props}
      allowFontScaling={scaling}
      style={[getTextStyle({ ...props, type, colorKey }), style]}
    />
  );
});
