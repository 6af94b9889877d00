import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { BOTTOM_TAB_BAR_HEIGHT, KeyboardRoom, LargeHeader } from '@/components';
import { Conversation } from '@/features/coach/chat/Conversation';
import { useConversation } from '@/features/coach/chat/useConversation';
import { useText } from '@/locales';
import { navigationBarHeight } from '@/theme/screen';

/** The Coach tab. */
export function CoachView() {
  const t = useText('tabs');
  const scrollValue = useSharedValue(0);
  const conversation = useConversation();
  const { bubbles, status } = conversation;
  // Before the first message, the page itself says that the coach can't be reached. So the header doesn't show it, too.
  const isConnecting = bubbles.length > 0 ? status !== 'open' : status !== 'lost';
  return (
    <KeyboardRoom offset={navigationBarHeight - BOTTOM_TAB_BAR_HEIGHT} style={styles.screen}>
      <LargeHeader title={t('CoachTab')} isLoading={isConnecting} scrollValue={scrollValue} />
      <Conversation {...conversation} scrollValue={scrollValue} />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
