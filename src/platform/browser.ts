import {
  dismissBrowser,
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  WebBrowserResultType,
} from 'expo-web-browser';
import { Platform, StatusBar } from 'react-native';
import { appState } from './appState';
import type { BrowserLook, InAppBrowser } from './browser.types';
import { links } from './links';
import { withTimeLimit } from './withTimeLimit';

export const browser: InAppBrowser = {
  async isAvailable() {
    if (Platform.OS !== 'android') return true;
    const { browserPackages } = await getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },

  open: (url, look) => (Platform.OS === 'ios' ? openOnIos(url, look) : openOnAndroid(url, look)),

  async close() {
    // Android closes a page by itself when the next one opens. iOS fails if none is open, which does no harm.
    if (Platform.OS !== 'ios') return;
    endWait();
    await withTimeLimit(dismissBrowser(), 1000).catch(() => {});
  },
};

const show = (url: string, look: BrowserLook) =>
  openBrowserAsync(url, {
    controlsColor: look.controlsColor,
    toolbarColor: look.toolbarColor,
    secondaryToolbarColor: look.secondaryToolbarColor,
    readerMode: look.readerMode,
    enableBarCollapsing: look.collapsesToolbar,
    showTitle: look.showsTitle,
    enableDefaultShareMenuItem: look.defaultShareAction,
    showInRecents: look.showsInRecents,
  });

/**
 * If iOS can't show a page, it never answers. `close`, which is called before the next page opens, ends the wait for
 * it.
 */
let endWait = () => {};

async function openOnIos(url: string, look: BrowserLook) {
  const lightTexts = StatusBar.pushStackEntry({ barStyle: 'light-content', animated: true });
  const isGivenUp = new Promise<void>((resolve) => {
    endWait = resolve;
  });
  try {
    const result = await Promise.race([show(url, look), isGivenUp]);
    // iOS still takes a page for open that it could not show, and refuses the next one. So the system's own browser
    // opens that.
    if (result?.type === WebBrowserResultType.LOCKED) await links.open(url);
  } finally {
    StatusBar.popStackEntry(lightTexts);
  }
}

/** Android answers as soon as the page is open. The app is back in front once it has been closed. */
async function openOnAndroid(url: string, look: BrowserLook) {
  let stopListening = () => {};
  const isBack = new Promise<void>((resolve) => {
    stopListening = appState.onChange((state) => {
      if (state === 'active') resolve();
    });
  });
  try {
    const { type } = await show(url, look);
    if (type === WebBrowserResultType.OPENED) await isBack;
  } finally {
    stopListening();
  }
}
