import type { UserInfo } from '@/records/user';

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
  ].join('');
  return page.replace(/^\s*(<!doctype[^>]*>)?/i, (start) => start + head);
}
