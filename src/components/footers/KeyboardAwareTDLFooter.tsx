import { KeyboardAvoidingView } from 'react-native';
import { TDLFooter, type TDLFooterProps } from './TDLFooter';

interface KeyboardAwareTDLFooterProps extends TDLFooterProps {
  /** How much higher than the keyboard it rises. */
  keyboardVerticalOffset?: number;
}

/** Rises with the keyboard, so that its buttons stay in sight. */
export function KeyboardAwareTDLFooter({ keyboardVerticalOffset, ...props }: KeyboardAwareTDLFooterProps) {
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={keyboardVerticalOffset}>
      <TDLFooter {...props} />
    </KeyboardAvoidingView>
  );
}
