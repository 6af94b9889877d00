import { config, Environments } from '@/config/config';
import { locale, t } from '@/locales';
import { readField } from '@/utils/readField';

/*
 * The text of an error is a key of the "exceptions" texts without their namespace, a full key, a text that is
 * already translated, or whatever a server said.
 */

export const toErrorKey = (text: string) => (isFullKey(text) ? text : `exceptions:${text}`);

/** A text that isn't a key is shown as it is, even if it has a colon like a key. */
export const translateErrorKey = (key: string) =>
  locale.exists(key) ? t.dynamic(key) : key.replace(/^exceptions:/, '');

const isFullKey = (text: string) => text.includes(':') && locale.exists(text);

/**
 * What people are told of a failed request. If the server is at fault (500 to 599), its own message doesn't help
 * anybody, so the text of `fallbackKey` says what has failed.
 */
export function getErrorMessage(
  status: number,
  fallbackKey: string | undefined,
  appError: { message?: string },
  error: unknown,
) {
  const isServerAtFault = status >= 500 && status < 600;
  const text =
    fallbackKey && isServerAtFault
      ? translateErrorKey(toErrorKey(fallbackKey))
      : appError.message || getMessage(error) || t('exceptions:unexpected');
  return config.ENV === Environments.STAGING ? `${text} [status: ${status}]` : text;
}

export function getMessage(error: unknown): string | undefined {
  const message = readField(error, 'message');
  return typeof message === 'string' ? message : undefined;
}
