import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageView } from './webPage.types';

const anywhere = ['*'];

/**
 * Shows a web page inside a screen. The page can't store anything, so the next person on this phone doesn't find what
 * somebody wrote there.
 */
export const WebPage: WebPageView = ({ html, address, title, onLoad, onLink }) => (
  <WebView
    source={{ html, baseUrl: address }}
    incognito
    // Android's private mode only covers cookies and caches, so this storage is switched off, too.
    domStorageEnabled={false}
    // Otherwise Android gives the page the runner's location without asking anybody.
    geolocationEnabled={false}
    // All addresses pass here, because an address that this list refuses would be opened by the system, whatever it is.
    originWhitelist={anywhere}
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
      // Android only asks about the page itself, never about frames inside it, and then leaves `isTopFrame` out.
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
