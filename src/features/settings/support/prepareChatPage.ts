import type { UserInfo } from '@/records/user';

/** Nobody's talk stays on the phone, so the page gets no storage. Its scripts may count on one: this one forgets. */
const lendStorage = `for (const name of ['localStorage', 'sessionStorage']) {
  try {
    if (window[name]) continue;
  } catch {}
  const kept = new Map();
  const value = {
    getItem: (key) => kept.get(String(key)) ?? null,
    setItem: (key, text) => void kept.set(String(key), String(text)),
    removeItem: (key) => void kept.delete(String(key)),
    clear: () => kept.clear(),
    key: (index) => [...kept.keys()][index] ?? null,
    get length() { return kept.size; },
  };
  Object.defineProperty(window, name, { value });
}`;

/**
 * The page greets by two variables, so they stand before its first script. Its links open outside of it. "<" is
 * escaped as well: in a page, a name with "</script>" would end the script.
 */
export function prepareChatPage(
  page: string,
  address: string,
  { name, email }: Pick<UserInfo, 'name' | 'email'>,
) {
  const write = (text: string) => JSON.stringify(text).replaceAll('<', '\\u003c');
  const head = [
    `<base href="${address.replaceAll('"', '%22')}" target="_blank">`,
    `<script>webWidgetName=${write(name || 'Guest')};webWidgetEmail=${write(email ?? '')}</script>`,
    `<script>${lendStorage}</script>`,
  ].join('');
  return page.replace(/^\s*(<!doctype[^>]*>)?/i, (start) => start + head);
}
