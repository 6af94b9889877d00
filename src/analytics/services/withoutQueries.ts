import type { Breadcrumb, Event } from '@sentry/react-native';

/*
 * A crash report lists the latest requests and pages. What follows the "?" or "#" of an address can be a key, an e-mail
 * or the path of a run, so it is cut off before the report leaves the phone.
 */

export const breadcrumbWithoutQueries = (breadcrumb: Breadcrumb): Breadcrumb => ({
  ...breadcrumb,
  data: breadcrumb.data && cut(breadcrumb.data),
});

export function eventWithoutQueries<Report extends Event>(event: Report): Report {
  const { request, spans } = event;
  return {
    ...event,
    request: request && {
      url: request.url && cutText(request.url),
      headers: { 'User-Agent': request.headers?.['User-Agent'] ?? '' },
    },
    spans: spans?.map((span) => ({ ...span, data: cut(span.data) })),
  };
}

const cut = <Data extends Record<string, unknown>>(data: Data) =>
  Object.fromEntries(
    Object.entries(data).map(([key, value]) => [key, typeof value === 'string' ? cutText(value) : value]),
  );

const cutText = (address: string) => address.replace(/[?#].*/s, '');
