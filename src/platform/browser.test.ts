import { expect, it, vi } from 'vitest';
import { BROWSER_CONFIG } from '@/constants/browser';
import { phoneLinks } from '../../test/phone/links';

const phone = vi.hoisted(() => {
  const never = new Promise<never>(() => {});
  /** An iPhone that can't show a page never answers. It still takes the page for open, and shows no other one. */
  return { never, answers: [never, Promise.resolve({ type: 'locked' })], lightTexts: 0 };
});

vi.mock('react-native', () => ({
  Platform: { OS: 'ios' },
  StatusBar: { pushStackEntry: () => ++phone.lightTexts, popStackEntry: () => --phone.lightTexts },
}));
vi.mock('expo-web-browser', () => ({
  WebBrowserResultType: { LOCKED: 'locked' },
  openBrowserAsync: () => phone.answers.shift(),
  dismissBrowser: () => phone.never,
}));

it('an iPhone opens a link after a page that it could not show', async () => {
  // Without the ".js", the module for browsers would be loaded in its place.
  const { browser } = await import('./browser.js');
  const first = browser.open('https://a.org', BROWSER_CONFIG);
  await browser.close();
  await first;
  await browser.open('https://b.org', BROWSER_CONFIG);
  expect(phoneLinks.opened).toEqual(['https://b.org']);
  expect(phone.lightTexts).toBe(0);
});
