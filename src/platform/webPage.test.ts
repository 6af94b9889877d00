import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, it, vi } from 'vitest';

/** What a phone asks before it loads an address in the page. Android leaves out whether it is for a frame. */
interface Question {
  url: string;
  isTopFrame?: boolean;
}
const phone = vi.hoisted(() => ({ asks: (_question: Question): boolean => false }));

vi.mock('react-native-webview', () => ({
  WebView({ onShouldStartLoadWithRequest }: { onShouldStartLoadWithRequest: typeof phone.asks }) {
    phone.asks = onShouldStartLoadWithRequest;
    return null;
  },
}));

const address = 'https://tarvo.example/chat/index.html';
const elsewhere = 'https://example.org/';

it.each<[string, Question, loads: boolean, opens: string[]]>([
  ['is opened on an iPhone', { url: address, isTopFrame: true }, true, []],
  ['shows another one inside it on an iPhone', { url: elsewhere, isTopFrame: false }, true, []],
  ['jumps to a place in it', { url: `${address}#help` }, true, []],
  ['leaves a link to the app on an iPhone', { url: elsewhere, isTopFrame: true }, false, [elsewhere]],
  ['leaves a link to the app on an Android phone', { url: elsewhere }, false, [elsewhere]],
])('a web page in the app %s', async (_, question, loads, opens) => {
  // Without the ".js", the module for browsers would be loaded in its place.
  const { WebPage } = await import('./webPage.js');
  const opened: string[] = [];
  const onLink = (url: string) => void opened.push(url);
  renderToStaticMarkup(
    createElement(WebPage, { html: '', address, title: 'Chat', onLoad: () => {}, onLink }),
  );
  expect([phone.asks(question), opened]).toEqual([loads, opens]);
});
