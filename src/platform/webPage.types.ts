import type { ComponentType } from 'react';

export interface WebPageProps {
  /** The whole document. */
  html: string;
  /** Where it comes from: what it names without an address lies beside it. */
  address: string;
  /** What a screen reader calls it. */
  title: string;
  onLoad: () => void;
  /** A press on a link, where the app has to open it: no other page takes the place of this one. */
  onLink: (url: string) => void;
}

export type WebPageView = ComponentType<WebPageProps>;
