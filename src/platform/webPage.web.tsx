import type { WebPageView } from './webPage.types';

/**
 * Locked in, the page has no access to the app's own storage and the session in it. The browser tells nobody of its
 * links, and opens them by itself.
 */
export const WebPage: WebPageView = ({ html, title, onLoad }) => (
  <iframe
    title={title}
    srcDoc={html}
    sandbox="allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox"
    onLoad={onLoad}
    style={filling}
  />
);

const filling = { flex: 1, width: '100%', border: 0 } as const;
