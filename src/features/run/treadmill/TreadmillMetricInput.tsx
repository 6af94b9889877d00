import { useRef } from 'react';
import { Pressable, type TextInput, View } from 'react-native';
import { Row, TDLTextInput, Text } from '@/components';
import { Note, TDLInputDisclaimerTypes } from '@/components/inputs/TDLInputContainer';
import type { TreadmillDataMetricTypes, TreadmillInput } from '@/constants/treadmillEntry';
import { useText } from '@/locales';
import { toNum } from '@/utils/numbers';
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
            onChangeText={(text) => onChangeText(text, index, type)}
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
  return (
    // The field itself is only as wide as its text.
    <Pressable accessible={false} tabIndex={-1} onPress={() => field.current?.focus()} style={{ flex: 1 }}>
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
        selectTextOnFocus={!toNum(value)}
      >
        {suffix && <Text> {suffix}</Text>}
      </TDLTextInput>
    </Pressable>
  );
}
