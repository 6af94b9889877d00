import { type ComponentProps, useState } from 'react';
import { TDLTextInput } from '@/components';
import { toPlainDigits } from '@/utils/numbers';

interface CodeInputProps
  extends Omit<ComponentProps<typeof TDLTextInput>, 'value' | 'placeholder' | 'onChangeText'> {
  codeLength: number;
  label: string;
  onChangeText: (code: string) => void;
}

/** Takes a code as it is typed, or as it was copied from the e-mail. */
export function CodeInput({ codeLength, label, onChangeText, ...props }: CodeInputProps) {
  const [code, setCode] = useState('');

  const handleChange = (typed: string) => {
    const text = toPlainDigits(typed);
    const newCode = findPastedCode(text, codeLength) ?? text;
    if (newCode.length > codeLength || newCode === code) return;
    setCode(newCode);
    onChangeText(newCode);
  };

  return (
    <TDLTextInput
      {...props}
      value={code}
      onChangeText={handleChange}
      placeholder={label}
      keyboardType="number-pad"
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
    />
  );
}

/** The code in a text that was pasted. Spaces around it, and digits behind it, were copied by mistake. */
function findPastedCode(text: string, codeLength: number) {
  const digits = text.trim();
  return /^\d+$/.test(digits) && digits.length >= codeLength ? digits.slice(0, codeLength) : undefined;
}
