import { memo, type ReactNode, type Ref, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { IconSet } from '@/components/icons';
import { theme } from '@/theme/theme';
import { TDLInputContainer } from './TDLInputContainer';
import { useTypedText } from './useTypedText';
import { withoutFocusRing } from './withoutFocusRing';

export interface TDLTextInputProps extends Omit<TextInputProps, 'style' | 'placeholder'> {
  ref?: Ref<TextInput>;
  /** The text that is shown. If the caller doesn't take over what somebody types, it disappears after a moment. */
  value: string;
  onChangeText?: (text: string) => void;
  /** The label, which is also the field's name for people who don't see the screen. */
  placeholder: string;
  /** What is wrong with the text. */
  disclaimer?: string;
  disabled?: boolean;
  /** Offers a button that clears the field. */
  withClear?: boolean;
  /** Shown at the left end. */
  icon?: IconSet;
  /** Shown right behind the text, such as its unit. */
  children?: ReactNode;
  /** The style of the frame. */
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

export const TDLTextInput = memo(function TDLTextInput({
  ref,
  value,
  onChangeText,
  placeholder,
  disclaimer = '',
  disabled = false,
  withClear = false,
  icon,
  children,
  style,
  inputStyle,
  onFocus,
  onBlur,
  ...props
}: TDLTextInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const [text, changeText] = useTypedText(value, onChangeText);

  const handleFocus = (event: FocusEvent) => {
    setIsFocused(true);
    onFocus?.(event);
  };
  const handleBlur = (event: BlurEvent) => {
    setIsFocused(false);
    onBlur?.(event);
  };

  return (
    <TDLInputContainer
      placeholder={placeholder}
      isFocused={isFocused}
      isEmpty={!text}
      disclaimer={disclaimer}
      disabled={disabled}
      onClear={withClear ? () => changeText('') : undefined}
      icon={icon}
      style={style}
    >
      <View style={styles.line}>
        <TextInput
          ref={ref}
          aria-label={placeholder}
          value={text}
          onChangeText={changeText}
          editable={!disabled}
          // Not `aria-disabled`: with it, a field that is disabled for a moment loses the focus in a browser.
          accessibilityState={{ disabled }}
          autoCorrect={false}
          allowFontScaling={false}
          cursorColor={theme.colors.primary75}
          selectionColor={theme.colors.primary75}
          {...props}
          {...(disclaimer !== '' && invalid)}
          onFocus={handleFocus}
          onBlur={handleBlur}
          style={[styles.input, children ? styles.hugging : styles.filling, inputStyle]}
        />
        {children && <View style={styles.unit}>{children}</View>}
      </View>
    </TDLInputContainer>
  );
});
TDLTextInput.displayName = 'TextInput';

/**
 * Tells a screen reader that the text is wrong. Only browsers know this property. On a phone, the screen reader reads
 * the note under the field.
 */
const invalid: object = { 'aria-invalid': true };

const { lineHeight: _, ...typeface } = theme.text.text_M;

/** Puts the text at the same place on every platform. */
const fieldFit = Platform.select<TextStyle>({
  ios: { paddingTop: 18 },
  // Android leaves some room around the text, which these values take back.
  android: { height: 40, paddingBottom: -5, paddingLeft: -5 },
  default: { height: 38, paddingTop: 18, minWidth: 0 },
});

/** Makes the field as wide as its text, in browsers that can do that. Phones do it by themselves. */
const huggingInBrowser: object = Platform.OS === 'web' ? { fieldSizing: 'content' } : {};

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'flex-end' },
  input: {
    ...typeface,
    ...fieldFit,
    color: theme.colors.grey100,
    textAlignVertical: 'bottom',
    ...withoutFocusRing,
  },
  /** Puts the unit on one line with the typed text, whose box is a little lower than that of other texts. */
  unit: { marginBottom: -2 },
  filling: { flex: 1 },
  hugging: { flexShrink: 1, ...huggingInBrowser },
});
