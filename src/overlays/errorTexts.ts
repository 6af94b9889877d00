import { config, Environments } from '@/config/config';
import { locale, t } from '@/locales';
import { readField } from '@/utils/readField';

/*
 * The text of an error is a key of the "exceptions" texts without their namespace, a full key, a text that is
 * already translated, or whatever a server said.
 */

export const toErrorKey = (text: string) => (isFullKey(text) ? text : `exceptions:${text}`);

/** What is no key of the catalogue is shown as it was given, however many colons it holds. */
export const translateErrorKey = (key: string) =>
  locale.exists(key) ? t.dynamic(key) : key.replace(/^exceptions:/, '');

const isFullKey = (text: string) => text.includes(':') && locale.exists(text);

/** The text of a failed request. A server at fault has nothing to say that helps, so the failed work is named. */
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
