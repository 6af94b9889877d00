import type { ComponentType } from 'react';

export interface WebPageProps {
  /** The whole document. */
  html: string;
  /** The address of the document. Relative links in it start from there. */
  address: string;
  /** What a screen reader calls it. */
  title: string;
  onLoad: () => void;
  /** Called when a link is pressed. The page itself never leaves its document. */
  onLink: (url: string) => void;
}

export type WebPageView = ComponentType<WebPageProps>;
