import type { FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { HandledFlashList, Text } from '@/components';
import { ChatSenderTypes } from '@/constants/knowledge';
import { useKeyboard } from '@/hooks/useKeyboard';
import { isIOS } from '@/theme/screen';
import { ChatBubble } from './ChatBubble';
import { ChatInput } from './ChatInput';
import type { ChatBubbleItem } from './createChatBubble';
import { useConversation } from './useConversation';

/** The chat with the coach. Its end stays in sight while one writes. */
export function Conversation({ scrollValue }: { scrollValue: SharedValue<number> }) {
  const { bubbles, canWrite, write } = useConversation();
  const list = useRef<FlashListRef<ChatBubbleItem>>(null);
  const [isKeyboardShown] = useKeyboard();
  const lastId = bubbles.at(-1)?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new bubble and the keyboard both hide the end.
  useEffect(() => {
    list.current?.scrollToEnd({ animated: true });
  }, [lastId, isKeyboardShown]);
  return (
    <View style={styles.place}>
      <HandledFlashList
        ref={list}
        data={bubbles}
        renderItem={renderBubble}
        keyExtractor={({ id }) => id}
        getItemType={({ sender, type }) => `${sender} ${type}`}
        scrollValue={scrollValue}
        contentContainerStyle={styles.list}
      />
      <LatestLine
        text={bubbles.findLast(({ sender, message }) => sender === ChatSenderTypes.COACH && message)?.message}
      />
      <ChatInput disabled={!canWrite} onSend={write} />
    </View>
  );
}

const renderBubble = ({ item }: ListRenderItemInfo<ChatBubbleItem>) => <ChatBubble {...item} />;

/** Reads out what the coach writes. In the list itself a screen reader would take every row that scrolls in for new. */
function LatestLine({ text }: { text?: string }) {
  useEffect(() => {
    if (isIOS && text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  if (isIOS) return null;
  return (
    <Text aria-live="polite" style={styles.unseen}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  /** The last bubble ends above the field. */
  list: { paddingHorizontal: 16, paddingBottom: 112 },
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
});
