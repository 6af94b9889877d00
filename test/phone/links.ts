import type { Links } from '../../src/platform/links.types';

export const phoneLinks = {
  opened: [] as string[],
  canOpen: (_url: string): boolean => true,

  reset() {
    phoneLinks.opened = [];
    phoneLinks.canOpen = () => true;
  },
};

export const links: Links = {
  canOpen: async (url) => phoneLinks.canOpen(url),
  open: async (url) => void phoneLinks.opened.push(url),
};
