import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageView } from './webPage.types';

const anywhere = ['*'];

/**
 * A page of the web with its scripts, inside a screen. It keeps nothing, so that the next person on this phone doesn't
 * find what the last one wrote there.
 */
export const WebPage: WebPageView = ({ html, address, title, onLoad, onLink }) => (
  <WebView
    source={{ html, baseUrl: address }}
    incognito
    // Android's private mode is about cookies and caches alone.
    domStorageEnabled={false}
    // Left to the list, a refused address would go to the system, whatever its scheme.
    originWhitelist={anywhere}
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
      // Android asks about the page itself alone, and leaves out that it is the page.
      const isOwn = isTopFrame === false || withoutPlace(url) === withoutPlace(address);
      if (!isOwn) onLink(url);
      return isOwn;
    }}
    onOpenWindow={({ nativeEvent }) => onLink(nativeEvent.targetUrl)}
    onLoadEnd={onLoad}
    startInLoadingState
    hideKeyboardAccessoryView
    aria-label={title}
    style={styles.page}
  />
);

const withoutPlace = (url: string) => url.split('#')[0];

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
