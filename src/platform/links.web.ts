import type { Links } from './links.types';

const webPages = ['http:', 'https:'];
/** The browser hands these to another application. It can't tell whether there is one. */
const handedOver = ['mailto:', 'tel:', 'sms:'];

/** Other schemes belong to apps or, like "javascript:", would run inside this page. */
const schemeOf = (url: string) => (URL.canParse(url) ? new URL(url).protocol : '');

export const links: Links = {
  canOpen: async (url) => [...webPages, ...handedOver].includes(schemeOf(url)),

  async open(url) {
    const scheme = schemeOf(url);
    if (webPages.includes(scheme)) window.open(url, '_blank', 'noopener,noreferrer');
    // A new tab for an e-mail would stay behind, empty.
    else if (handedOver.includes(scheme)) window.location.assign(url);
    else throw new Error(`A browser can't open ${scheme || 'this address'}`);
  },
};
