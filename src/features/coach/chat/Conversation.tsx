import { useIsFocused } from '@react-navigation/native';
import type { FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { HandledFlashList, Text } from '@/components';
import { ChatSenderTypes } from '@/constants/knowledge';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { ChatBubble } from './ChatBubble';
import { ChatInput } from './ChatInput';
import type { ChatBubbleItem } from './createChatBubble';
import { useConversation } from './useConversation';

/** The chat with the coach. Its end stays in sight while one writes. */
export function Conversation({ scrollValue }: { scrollValue: SharedValue<number> }) {
  const { bubbles, canWrite, write } = useConversation();
  const list = useRef<FlashListRef<ChatBubbleItem>>(null);
  const lastId = bubbles.at(-1)?.id;
  useEffect(() => {
    if (lastId) list.current?.scrollToEnd({ animated: true });
  }, [lastId]);
  /** The keyboard has taken room, or given it back. */
  const handleLayout = () => void list.current?.scrollToEnd({ animated: false });
  return (
    <View onLayout={handleLayout} style={styles.place}>
      <HandledFlashList
        ref={list}
        data={bubbles}
        extraData={lastId}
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

const renderBubble = ({ item, extraData }: ListRenderItemInfo<ChatBubbleItem>) => (
  <ChatBubble {...item} isLatest={item.id === extraData} />
);

/** Reads out what the coach writes. In the list itself a screen reader would take every row that scrolls in for new. */
function LatestLine({ text }: { text?: string }) {
  const isFocused = useIsFocused();
  const announce = useLatestCallback((line: string) => {
    if (isFocused) AccessibilityInfo.announceForAccessibility(line);
  });
  useEffect(() => {
    if (text) announce(text);
  }, [text, announce]);
  // A browser has no such voice, but reads out what changes here.
  if (Platform.OS !== 'web') return null;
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
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
