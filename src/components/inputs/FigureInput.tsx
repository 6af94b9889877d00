import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Row } from '@/components/layout/Row';
import { Text } from '@/components/text/Text';
import { theme } from '@/theme/theme';
import { toPlainDigits } from '@/utils/numbers';
import { withoutFocusRing } from './withoutFocusRing';

interface FigureInputProps extends Omit<TextInputProps, 'style' | 'placeholder'> {
  ref?: Ref<TextInput>;
  value: string;
  /** Stands behind the figure, such as "km". It is pale unless `hasFigure` is true. */
  unit?: string;
  hasFigure?: boolean;
}

/** A field for a figure in large digits. It is as wide as the figure. */
export function FigureInput({
  ref,
  value,
  unit,
  hasFigure = true,
  onChangeText,
  ...props
}: FigureInputProps) {
  return (
    <Row style={styles.line}>
      <View style={styles.field}>
        {/* An invisible copy of the figure, which gives the field its width: not every platform fits an input to its
            text. */}
        <Text aria-hidden type="display" style={styles.measure}>
          {value || '0'}
        </Text>
        <TextInput
          ref={ref}
          value={value}
          onChangeText={(text) => onChangeText?.(toPlainDigits(text))}
          placeholder="0"
          placeholderTextColor={theme.colors.grey25}
          autoCorrect={false}
          allowFontScaling={false}
          contextMenuHidden
          cursorColor={theme.colors.primary75}
          selectionColor={theme.colors.primary75}
          {...props}
          style={styles.input}
        />
      </View>
      <Text type="text_L" colorKey={hasFigure ? 'grey75' : 'grey25'} style={styles.unit}>
        {unit}
      </Text>
    </Row>
  );
}

const caretRoom = 4;

const styles = StyleSheet.create({
  line: { alignItems: 'flex-end' },
  field: { paddingHorizontal: caretRoom },
  measure: { opacity: 0 },
  input: {
    ...StyleSheet.absoluteFill,
    ...theme.text.display,
    ...withoutFocusRing,
    padding: 0,
    paddingRight: caretRoom,
    textAlign: 'right',
    color: theme.colors.grey100,
  },
  unit: { marginBottom: 6 },
});
