import { useRef } from 'react';
import { Pressable, type TextInput, View } from 'react-native';
import { Row, TDLInputDisclaimerTypes, TDLTextInput, Text } from '@/components';
import { Note } from '@/components/inputs/TDLInputContainer';
import type { TreadmillDataMetricTypes, TreadmillInput } from '@/constants/treadmillEntry';
import { focusSelected, selectOnPress } from '@/hooks/focusSelected';
import { useText } from '@/locales';
import { toNum, toPlainDigits } from '@/utils/numbers';
import { capitalise } from '@/utils/texts';
import type { TreadmillTexts } from './useTreadmillForm';

interface TreadmillMetricInputProps {
  /** The figure, whose fields stand side by side. */
  type: TreadmillDataMetricTypes;
  inputs: readonly TreadmillInput[];
  values: TreadmillTexts;
  onChangeText: (text: string, index: number, type: TreadmillDataMetricTypes) => void;
  /** A field is left. */
  onBlur: (index: number, type: TreadmillDataMetricTypes) => void;
  /** What is wrong with the figure. */
  fault?: string;
}

/** A figure that a treadmill has shown. */
export function TreadmillMetricInput({
  type,
  inputs,
  values,
  onChangeText,
  onBlur,
  fault = '',
}: TreadmillMetricInputProps) {
  const hasParts = inputs.length > 1;
  return (
    <View>
      <Row style={{ gap: 8 }}>
        {inputs.map((input, index) => (
          <FigureField
            key={input.label}
            input={input}
            value={values[type][index] ?? ''}
            onChangeText={(text) =>
              onChangeText(keepFigure(toPlainDigits(text), input.isDecimal), index, type)
            }
            onBlur={() => onBlur(index, type)}
            fault={hasParts ? '' : fault}
            testID={`input_${type}_${index}`}
          />
        ))}
      </Row>
      {hasParts && <Note text={fault} type={TDLInputDisclaimerTypes.ERROR} />}
    </View>
  );
}

/** Keyboards have more keys than a figure needs, and some have a comma for the point. */
function keepFigure(text: string, isDecimal: boolean) {
  const [whole = '', ...rest] = text.replace(/[^\d.,]/g, '').split(/[.,]/);
  return isDecimal && rest.length > 0 ? `${whole}.${rest.join('')}` : whole;
}

interface FigureFieldProps {
  input: TreadmillInput;
  value: string;
  onChangeText: (text: string) => void;
  onBlur: () => void;
  fault: string;
  testID: string;
}

function FigureField({ input, value, fault, ...props }: FigureFieldProps) {
  const t = useText('postRun');
  const field = useRef<TextInput>(null);
  const { label, icon, suffix, isDecimal, maxLength } = input;
  // The first digit replaces zeros, which would leave no room for more. After "0." the digits are still to come.
  const isZero = !toNum(value) && !value.endsWith('.');

  const type = () => (isZero ? focusSelected(field.current) : field.current?.focus());
  return (
    // The field itself is only as wide as its text.
    <Pressable accessible={false} tabIndex={-1} onPress={type} style={{ flex: 1 }}>
      <TDLTextInput
        ref={field}
        {...props}
        value={value}
        placeholder={capitalise(t(label))}
        disclaimer={fault}
        icon={icon}
        maxLength={maxLength}
        keyboardType={isDecimal ? 'decimal-pad' : 'number-pad'}
        contextMenuHidden
        {...(isZero && selectOnPress(field, value))}
      >
        {suffix && <Text> {suffix}</Text>}
      </TDLTextInput>
    </Pressable>
  );
}
