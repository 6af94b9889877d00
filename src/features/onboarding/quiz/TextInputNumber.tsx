import { type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { Row, Text } from '@/components';
import { theme } from '@/theme/theme';

interface TextInputNumberProps
  extends Pick<TextInputProps, 'editable' | 'testID' | 'maxLength' | 'aria-label'> {
  ref?: Ref<TextInput>;
  value?: number;
  /** Called with digits alone. */
  onChangeText?: (text: string) => void;
  /** The unit. */
  label?: string;
}

/** A figure in large digits, as wide as it is. */
export function TextInputNumber({
  ref,
  value,
  onChangeText,
  label,
  maxLength = 4,
  ...props
}: TextInputNumberProps) {
  const [typed, setTyped] = useState('');
  // A nought is shown only where it was typed: "0" must not come back while the field is being emptied.
  const text = value ? String(value) : typed.replace(/^0*[1-9]\d*$/, '');

  const handleChange = (newText: string) => {
    const [digits = ''] = /\d+/.exec(newText) ?? [];
    setTyped(digits);
    onChangeText?.(digits);
  };

  return (
    <Row style={styles.line}>
      <TextInput
        ref={ref}
        value={text}
        onChangeText={handleChange}
        placeholder="0"
        placeholderTextColor={theme.colors.grey25}
        keyboardType="number-pad"
        autoCorrect={false}
        allowFontScaling={false}
        contextMenuHidden
        cursorColor={theme.colors.primary75}
        selectionColor={theme.colors.primary75}
        maxLength={maxLength}
        {...props}
        style={[styles.input, { width: Math.max(text.length, 1) * DIGIT_WIDTH + CARET_WIDTH }]}
      />
      {label && (
        <Text type="text_L" colorKey="grey50" style={styles.label}>
          {label}
        </Text>
      )}
    </Row>
  );
}

const { fontSize, lineHeight } = theme.text.display;
/** Of the widest digit of the typeface. */
const DIGIT_WIDTH = fontSize * 0.7;
const CARET_WIDTH = 4;

const styles = StyleSheet.create({
  line: { alignItems: 'flex-end' },
  input: {
    ...theme.text.display,
    height: lineHeight + 8,
    padding: 0,
    textAlign: 'right',
    color: theme.colors.grey100,
    outlineWidth: 0,
  },
  label: { marginLeft: 4, marginBottom: 9 },
});
