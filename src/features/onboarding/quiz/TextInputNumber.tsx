import { type Ref, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { FigureInput } from '@/components/inputs/FigureInput';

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

/** A field for a whole figure in large digits. It is as wide as its digits. */
export function TextInputNumber({
  ref,
  value,
  onChangeText,
  label,
  maxLength = 4,
  ...props
}: TextInputNumberProps) {
  const [typed, setTyped] = useState('');
  // Noughts stand only where they were typed, so that the field can be emptied.
  const noughts = /^0+$/.test(typed) ? typed : '';
  const text = value ? String(value) : noughts;

  const handleChange = (newText: string) => {
    const digits = newText.replace(/\D/g, '');
    setTyped(digits);
    onChangeText?.(digits);
  };

  return (
    <FigureInput
      ref={ref}
      value={text}
      onChangeText={handleChange}
      unit={label}
      keyboardType="number-pad"
      maxLength={maxLength}
      blurOnSubmit={false}
      {...props}
    />
  );
}
