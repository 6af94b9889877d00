import type { IncomingLinks } from './incomingLinks.types';

/** In a browser the only link is the page's address, which the navigation reads and writes itself. */
export const incomingLinks: IncomingLinks = {
  getOpeningLink: async () => null,
  onLink: () => () => {},
  branch: null,
  optimove: null,
};
