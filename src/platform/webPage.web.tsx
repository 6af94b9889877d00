import type { WebPageView } from './webPage.types';

/**
 * The page runs in a sandbox: it can't read the app's storage, nor the session in it. Browsers don't report a press on
 * a link inside it, and open the link by themselves.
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
