import { runInNewContext } from 'node:vm';
import { expect, it } from 'vitest';
import { prepareChatPage } from './prepareChatPage';

it.each([
  ['Ann', 'Ann'],
  ['O\'Neil "</script><script>alert(1)</script>\\\n', 'O\'Neil "</script><script>alert(1)</script>\\\n'],
  ['$& $1', '$& $1'],
  [undefined, 'Guest'],
])('the page learns the name %j as %j before its own scripts run', (name, known) => {
  const page = '<!doctype html><html><head><script src="chat.js"></script>';
  const address = 'https://assets.example.com/live-chat/index.html';
  const html = prepareChatPage(page, address, { name, email: 'ann@example.org' });
  // In a browser, the first script ends at the first "</script".
  const [, firstScript = ''] = /^<!doctype html>.*?<script>(.*?)<\/script/s.exec(html) ?? [];
  const variables = {};
  runInNewContext(firstScript, variables);
  expect(variables).toEqual({ webWidgetName: known, webWidgetEmail: 'ann@example.org' });
});

it.each([
  ['has none', { value: null }],
  [
    'refuses access to it',
    {
      get() {
        throw new Error('Not here');
      },
    },
  ],
])('the page gets a storage of its own if the browser’s window %s', (_, storage) => {
  const window = Object.create(Object.defineProperty({}, 'localStorage', storage));
  const [, , script = ''] = prepareChatPage('', '', { name: '' }).split('<script>');
  runInNewContext(script.replace('</script>', ''), { window });
  window.localStorage.setItem('talk', 7);
  expect([window.localStorage.getItem('talk'), window.localStorage.getItem('other')]).toEqual(['7', null]);
});
