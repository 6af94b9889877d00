import { config } from '@/config/config';
import { t } from '@/locales';
import { links } from '@/platform/links';
import { ManualError } from './ManualError';

const label = '[a-z\\d]+(?:-+[a-z\\d]+)*';
/** Written so that no text can match in two ways. Otherwise a long text could keep the phone busy for minutes. */
const address = new RegExp(
  [
    '^(?:https?:\\/\\/)?',
    `(?:(?:${label}\\.)+[a-z]{2,}|(?:\\d{1,3}\\.){3}\\d{1,3})`,
    '(?::\\d+)?',
    '(?:\\/[a-z\\d%_.~+-]*)*',
    '(?:\\?[;&a-z\\d%_.~+=-]*)?',
    '(?:#[a-z\\d_-]*)?$',
  ].join(''),
  'i',
);

/** Whether the whole text is the address of a page, with or without its scheme. */
export const isValidUrl = (text: string | null | undefined) => Boolean(text) && address.test(text ?? '');

export const buildAssetUrl = (path: string | null | undefined) =>
  path ? config.ASSETS_URL + path : undefined;

/** Replaces "%LOCALE%" in an address by the language. */
export const subLocale = (url: string, language: string | null | undefined) =>
  language ? url.replace('%LOCALE%', language) : url;

/** "days[]=1&days[]=2"; the values are written as they are. */
export const arrayToQueryString = (values: readonly (string | number)[] | null | undefined, key: string) =>
  Array.isArray(values) ? values.map((value) => `${key}[]=${value}`).join('&') : '';

/** Opens an address with the system. If nothing can open it, throws an error with this message. */
export async function openUrlAsync(url: string, message: string = t('account:couldNotOpenLink')) {
  if (!(await links.canOpen(url))) throw new ManualError(message);
  await links.open(url);
}
