import { KeyboardRoom } from '@/components/layout/KeyboardRoom';
import { useKeyboard } from '@/hooks/useKeyboard';
import { navigationBarHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { TDLFooter, type TDLFooterProps } from './TDLFooter';

interface KeyboardAwareTDLFooterProps extends TDLFooterProps {
  /** How much higher than the keyboard it rises. */
  keyboardVerticalOffset?: number;
}

/** The room for the system's bar disappears behind the keyboard. Below the buttons, 16 points stay free. */
const withoutBar = 16 - theme.footer + navigationBarHeight;

/** Rises with the keyboard, so that its buttons stay in sight. */
export function KeyboardAwareTDLFooter({
  keyboardVerticalOffset = withoutBar,
  ...props
}: KeyboardAwareTDLFooterProps) {
  const [isTyping] = useKeyboard();
  return (
    <KeyboardRoom offset={keyboardVerticalOffset}>
      <TDLFooter heightBelow={isTyping ? keyboardVerticalOffset : 0} {...props} />
    </KeyboardRoom>
  );
}
