import type { ComponentType } from 'react';

export interface WebPageProps {
  /** The whole document. */
  html: string;
  /** Where it comes from: what it names without an address lies beside it. */
  address: string;
  /** What a screen reader calls it. */
  title: string;
  onLoad: () => void;
  /** Called when a link is pressed. The page itself never leaves its document. */
  onLink: (url: string) => void;
}

export type WebPageView = ComponentType<WebPageProps>;
