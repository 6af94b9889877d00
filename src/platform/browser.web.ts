import type { InAppBrowser } from './browser.types';

/** The app is in a browser already, and links open in a tab of their own. */
export const browser: InAppBrowser = {
  isAvailable: async () => false,
  open: async () => {
    throw new Error('There is no browser inside a browser');
  },
  close: async () => {},
};
