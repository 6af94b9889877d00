import type { UserInfo } from '@/records/user';

/**
 * What people write in the chat shouldn't stay on the phone, so the page has no access to a storage. Its scripts may
 * need one, so they get this one, which is empty again when the page is closed.
 */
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
 * The page reads the person's name and address from two variables, so these are set before its first script. Its links
 * open outside of the page. "<" is escaped, because a name with "</script>" in it would end the script.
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
