import { type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Row, Text } from '@/components';
import { withoutFocusRing } from '@/components/inputs/withoutFocusRing';
import { theme } from '@/theme/theme';
import { readWholeFigure } from './readWholeFigure';

interface TextInputNumberProps
  extends Pick<
    TextInputProps,
    'editable' | 'testID' | 'maxLength' | 'aria-label' | 'returnKeyType' | 'onSubmitEditing'
  > {
  ref?: Ref<TextInput>;
  value?: number;
  /** Called with digits alone. */
  onChangeText?: (text: string) => void;
  /** The unit. */
  label?: string;
}

/** A whole figure in large digits, as wide as it is. */
export function TextInputNumber({
  ref,
  value,
  onChangeText,
  label,
  maxLength = 4,
  ...props
}: TextInputNumberProps) {
  const [typed, setTyped] = useState({ digits: '', isClosed: false });
  // Noughts stand only where they were typed, so that the field can be emptied.
  const noughts = /^0+$/.test(typed.digits) ? typed.digits : '';
  const text = value ? String(value) : noughts;

  const handleChange = (newText: string) => {
    const isClosed = typed.isClosed && typed.digits === text;
    const figure = readWholeFigure(newText, { digits: text, isClosed });
    setTyped(figure);
    if (figure.digits !== text) onChangeText?.(figure.digits);
  };

  return (
    <Row style={styles.line}>
      <View style={styles.field}>
        {/* Gives the field its width: only some platforms fit an input to its text. */}
        <Text aria-hidden type="display" style={styles.measure}>
          {text || '0'}
        </Text>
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
          blurOnSubmit={false}
          {...props}
          style={styles.input}
        />
      </View>
      {label && (
        <Text type="text_L" colorKey="grey75" style={styles.label}>
          {label}
        </Text>
      )}
    </Row>
  );
}

const CARET_ROOM = 4;

const styles = StyleSheet.create({
  line: { alignItems: 'flex-end' },
  field: { paddingHorizontal: CARET_ROOM },
  measure: { opacity: 0 },
  input: {
    ...StyleSheet.absoluteFill,
    ...theme.text.display,
    ...withoutFocusRing,
    padding: 0,
    paddingRight: CARET_ROOM,
    textAlign: 'right',
    color: theme.colors.grey100,
  },
  label: { marginBottom: 6 },
});
