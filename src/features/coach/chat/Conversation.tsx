import { useIsFocused } from '@react-navigation/native';
import type { FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { HandledFlashList, MissingCard, Text } from '@/components';
import { ChatSenderTypes } from '@/constants/knowledge';
import { selectors } from '@/core/selectors';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { ChatBubble } from './ChatBubble';
import { ChatInput } from './ChatInput';
import type { ChatBubbleItem } from './createChatBubble';
import type { useConversation } from './useConversation';

const { COACH } = ChatSenderTypes;

interface ConversationProps extends ReturnType<typeof useConversation> {
  scrollValue: SharedValue<number>;
}

/** The chat with the coach. It stays scrolled to its end while somebody writes. */
export function Conversation({
  bubbles,
  canWrite,
  write,
  status,
  reconnect,
  scrollValue,
}: ConversationProps) {
  const isOffline = useSelector(selectors.network.getNetworkStatus) === false;
  const list = useRef<FlashListRef<ChatBubbleItem>>(null);
  const lastId = bubbles.at(-1)?.id;
  useEffect(() => {
    if (lastId) list.current?.scrollToEnd({ animated: true });
  }, [lastId]);
  /** Called when the keyboard opens or closes, which changes the height of the list. */
  const handleLayout = () => void list.current?.scrollToEnd({ animated: false });
  return (
    <View onLayout={handleLayout} style={styles.place}>
      {lastId ? (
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
      ) : (
        <MissingCard
          text={isOffline ? 'networkError' : 'somethingWentWrong'}
          isLoading={status !== 'lost'}
          onRetry={reconnect}
        />
      )}
      <LatestLine bubble={bubbles.findLast(({ sender, message }) => sender === COACH && message)} />
      <ChatInput disabled={!canWrite} onSend={write} />
    </View>
  );
}

const renderBubble = ({ item, extraData }: ListRenderItemInfo<ChatBubbleItem>) => (
  <ChatBubble {...item} isLatest={item.id === extraData} />
);

/**
 * Makes screen readers read out what the coach writes. The list itself doesn't do it: each row that is scrolled into
 * view would be read out as if it were new.
 */
function LatestLine({ bubble }: { bubble?: ChatBubbleItem }) {
  const { id, message } = bubble ?? {};
  const isFocused = useIsFocused();
  const announce = useLatestCallback(() => {
    if (message && isFocused) AccessibilityInfo.announceForAccessibility(message);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the coach may say the same thing twice.
  useEffect(announce, [id, announce]);
  // Browsers have no such function, but they read out a text that changes here.
  if (Platform.OS !== 'web') return null;
  return (
    <View aria-live="polite" style={styles.unseen}>
      <Text key={id}>{message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  /** Leaves room below the last bubble, which the field would otherwise cover. */
  list: { paddingHorizontal: 16, paddingBottom: 112 },
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
