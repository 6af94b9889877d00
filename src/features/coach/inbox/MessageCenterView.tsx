import type { ListRenderItemInfo } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { HandledFlashList, REGULAR_HEADER_HEIGHT, RegularHeader, Text } from '@/components';
import { NoMessages, Picture } from '@/components/images';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import type { InboxMessage } from '@/records/knowledge';
import { isSmallScreen } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { Message } from './Message';

/** The inbox with the messages of the marketing service. */
export function MessageCenterView() {
  const t = useText('tabs');
  const dispatch = useDispatch();
  const scrollValue = useSharedValue(0);
  const messages = useSelector(selectors.messages.getMessages);
  const { loading } = useSelector(selectors.ui.getOnSync.messages);
  return (
    <View style={styles.screen}>
      <RegularHeader title={t('MessageCenterView')} scrollValue={scrollValue} />
      <HandledFlashList
        data={messages}
        renderItem={renderMessage}
        keyExtractor={({ id, isRead }) => `${id} ${isRead}`}
        refreshing={loading}
        onRefresh={() => dispatch(actions.messages.fetchMessages())}
        scrollValue={scrollValue}
        contentContainerStyle={styles.list}
      />
      {messages.length === 0 && <EmptyInbox />}
    </View>
  );
}

const renderMessage = ({ item }: ListRenderItemInfo<InboxMessage>) => <Message message={item} />;

/** Covers the empty list. That can still be pulled down to refresh it. */
function EmptyInbox() {
  const t = useText('inbox');
  const text = t('checkBackLater');
  return (
    <View style={styles.empty}>
      <Picture image={NoMessages} style={styles.picture} />
      <Text type="title_S" center style={styles.title}>
        {t('youAreAllCaughtUp')}
      </Text>
      <Text type="text_S" colorKey="grey75" center>
        {/* The text has two lines. They don't fit on a small screen, so the line break is left out. */}
        {isSmallScreen ? text.replace('\n', ' ') : text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  list: { paddingTop: 8, paddingBottom: theme.footer },
  empty: {
    position: 'absolute',
    top: REGULAR_HEADER_HEIGHT + 48,
    left: 16,
    right: 16,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  picture: { width: 240 },
  title: { marginTop: 32, marginBottom: 14 },
});
