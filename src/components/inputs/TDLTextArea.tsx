import { memo, type RefObject, useRef } from 'react';
import { type LayoutChangeEvent, Platform, type ScrollView, StyleSheet } from 'react-native';
import { TDLTextInput, type TDLTextInputProps } from './TDLTextInput';

interface TDLTextAreaProps extends TDLTextInputProps {
  /** The scroll view around the area. It scrolls to its end when the area grows, so that the new line can be seen. */
  scrollRef?: RefObject<Pick<ScrollView, 'scrollToEnd'> | null>;
}

/** Takes several lines, and grows with them. */
export const TDLTextArea = memo(function TDLTextArea({
  scrollRef,
  style,
  inputStyle,
  onLayout,
  ...props
}: TDLTextAreaProps) {
  const lastHeight = useRef<number>(undefined);

  const follow = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    const height = Math.ceil(event.nativeEvent.layout.height);
    if (!height || !scrollRef) return;
    // Scrolls without animation, because the next letter would stop it half-way.
    if (lastHeight.current !== undefined && lastHeight.current !== height)
      scrollRef.current?.scrollToEnd({ animated: false });
    lastHeight.current = height;
  };

  return (
    <TDLTextInput
      multiline
      scrollEnabled={false}
      {...props}
      onLayout={follow}
      style={[styles.frame, style]}
      inputStyle={[styles.input, growingInBrowser, inputStyle]}
    />
  );
});
TDLTextArea.displayName = 'TextInput';

/**
 * Lets the area grow with its text in browsers. Phones do that by themselves. If a browser can't, the text scrolls
 * inside the area. It would also scroll through a padding, so a border keeps the room for the label.
 */
const growingInBrowser: object | false = Platform.OS === 'web' && {
  fieldSizing: 'content',
  minHeight: 38,
  paddingTop: 0,
  borderTopWidth: 18,
  borderColor: 'transparent',
};

const styles = StyleSheet.create({
  frame: { minHeight: 100 },
  // The whole area can be pressed, and the text begins at its top.
  input: { height: 'auto', alignSelf: 'stretch', textAlignVertical: 'top', paddingTop: 18, paddingBottom: 0 },
});
