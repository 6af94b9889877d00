import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BOTTOM_TAB_BAR_HEIGHT,
  IconButton,
  IconButtonSizes,
  IconSend,
  Row,
  TDLTextInput,
  useBottomBar,
} from '@/components';
import { useKeyboard } from '@/hooks/useKeyboard';
import { useText } from '@/locales';
import { navigationBarHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { addAlpha } from '@/utils/colors';

interface ChatInputProps {
  disabled: boolean;
  onSend: (text: string) => void;
}

/** The field to write in. It covers the lower end of the conversation. */
export function ChatInput({ disabled, onSend }: ChatInputProps) {
  const t = useText('knowledge');
  const [, keyboardHeight] = useKeyboard();
  // The keyboard covers the tabs, unless a browser pushes the page up. Android reports it without the part over its own
  // buttons.
  const handleLayout = useBottomBar(Math.max(BOTTOM_TAB_BAR_HEIGHT - keyboardHeight, navigationBarHeight));
  const [text, setText] = useState('');
  const isEmpty = !text.trim();
  const cannotSend = disabled || isEmpty;
  const send = () => {
    if (isEmpty) return;
    onSend(text);
    setText('');
  };
  return (
    <LinearGradient colors={ground} locations={[0, 0.3]} onLayout={handleLayout} style={styles.bar}>
      <Row alignCenter style={styles.row}>
        <View style={styles.field}>
          <TDLTextInput
            value={text}
            onChangeText={setText}
            placeholder={t('messageCoach')}
            disabled={disabled}
            // Without any limit, a very long text would break the connection.
            maxLength={10_000}
            onSubmitEditing={send}
            blurOnSubmit={false}
            returnKeyType="send"
            testID="input_message"
          />
        </View>
        <IconButton
          label={t('send')}
          icon={IconSend}
          size={IconButtonSizes.X48}
          disabled={cannotSend}
          onPress={send}
          testID="button_send"
          style={cannotSend && styles.off}
        />
      </Row>
    </LinearGradient>
  );
}

const { nbackground } = theme.colors;
const ground = [addAlpha(nbackground, 0), nbackground] as const;

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 16, paddingTop: 24 },
  row: { gap: 12 },
  field: { flex: 1 },
  off: { opacity: 0.5 },
});
