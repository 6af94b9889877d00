import type { Links } from './links.types';

const webPages = ['http:', 'https:'];
/** These open another app. A browser can't say whether there is one for them. */
const handedOver = ['mailto:', 'tel:', 'sms:'];

/** Only known schemes are opened: "javascript:", for example, would run code in this page. */
const schemeOf = (url: string) => (URL.canParse(url) ? new URL(url).protocol : '');

export const links: Links = {
  canOpen: async (url) => [...webPages, ...handedOver].includes(schemeOf(url)),

  async open(url) {
    const scheme = schemeOf(url);
    if (webPages.includes(scheme)) window.open(url, '_blank', 'noopener,noreferrer');
    // An e-mail opens in another app. In a new tab, an empty page would stay behind.
    else if (handedOver.includes(scheme)) window.location.assign(url);
    else throw new Error(`A browser can't open ${scheme || 'this address'}`);
  },
};
