import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { createRequestError } from '@/api/createRequestError';
import { KeyboardRoom, MissingCard, RegularHeader } from '@/components';
import { config } from '@/config/config';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { WebPage } from '@/platform/webPage';
import { withTimeLimit } from '@/platform/withTimeLimit';
import { isIOS, navigationBarHeight } from '@/theme/screen';
import { prepareChatPage } from './prepareChatPage';

/** Milliseconds. Once the page has loaded, it takes a moment to show the chat. */
const chatStartMs = 1000;

/** On an iPhone, a web page makes room for the keyboard by itself. */
const PageRoom = isIOS ? View : KeyboardRoom;

/** The chat with support is a web page. It is told the person's name and e-mail address. */
export function LiveChatView() {
  const t = useText('contactSupport');
  const dispatch = useDispatch();
  const profile = useSelector(selectors.user.getUserProfileInfo);
  const isOffline = useSelector(selectors.network.getNetworkStatus) === false;
  const address = config.LIVE_CHAT;
  const page = useQuery({
    queryKey: ['live-chat', address],
    queryFn: () => withTimeLimit(fetchPage(address)),
  });
  const [isLoaded, setLoaded] = useState(false);
  const [hasStarted, setStarted] = useState(false);
  useEffect(() => {
    if (!isLoaded) return;
    const timer = setTimeout(() => setStarted(true), chatStartMs);
    return () => clearTimeout(timer);
  }, [isLoaded]);

  const openLink = (url: string) => {
    if (/^(https?|mailto):/i.test(url)) dispatch(actions.network.linkUrl(url));
  };

  return (
    <View style={styles.screen}>
      <RegularHeader
        title={t('askQuestion')}
        isLoading={page.isFetching || (page.data !== undefined && !hasStarted)}
      />
      {page.data ? (
        <PageRoom style={styles.page}>
          <WebPage
            html={prepareChatPage(page.data, address, profile)}
            address={address}
            title={t('askQuestion')}
            onLoad={() => setLoaded(true)}
            onLink={openLink}
          />
        </PageRoom>
      ) : (
        <MissingCard
          text={isOffline ? 'networkError' : 'somethingWentWrong'}
          isLoading={page.isFetching}
          onRetry={page.refetch}
        />
      )}
    </View>
  );
}

async function fetchPage(address: string) {
  const reply = await fetch(address);
  if (!reply.ok) throw createRequestError('The chat was refused', { responseStatus: reply.status });
  return reply.text();
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, marginBottom: navigationBarHeight },
});
