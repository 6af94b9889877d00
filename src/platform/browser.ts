import {
  dismissBrowser,
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  WebBrowserResultType,
} from 'expo-web-browser';
import { Platform, StatusBar } from 'react-native';
import { appState } from './appState';
import type { BrowserLook, InAppBrowser } from './browser.types';

export const browser: InAppBrowser = {
  async isAvailable() {
    if (Platform.OS !== 'android') return true;
    const { browserPackages } = await getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },

  open: (url, look) => (Platform.OS === 'ios' ? openOnIos(url, look) : openOnAndroid(url, look)),

  async close() {
    // Android closes the page by itself when the next one opens, and iOS complains when none is open.
    if (Platform.OS === 'ios') await dismissBrowser().catch(() => {});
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

async function openOnIos(url: string, look: BrowserLook) {
  const lightTexts = StatusBar.pushStackEntry({ barStyle: 'light-content', animated: true });
  try {
    await show(url, look);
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
