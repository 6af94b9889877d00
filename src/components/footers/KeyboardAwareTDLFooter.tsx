import { KeyboardRoom } from '@/components/layout/KeyboardRoom';
import { TDLFooter, type TDLFooterProps } from './TDLFooter';

interface KeyboardAwareTDLFooterProps extends TDLFooterProps {
  /** How much higher than the keyboard it rises. */
  keyboardVerticalOffset?: number;
}

/** Rises with the keyboard, so that its buttons stay in sight. */
export const KeyboardAwareTDLFooter = ({ keyboardVerticalOffset, ...props }: KeyboardAwareTDLFooterProps) => (
  <KeyboardRoom offset={keyboardVerticalOffset}>
    <TDLFooter {...props} />
  </KeyboardRoom>
);
