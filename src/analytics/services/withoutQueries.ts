import type { Breadcrumb, Event } from '@sentry/react-native';

/*
 * A crash report lists the requests and pages that came before it. What an address asks for can be a key, an
 * e-mail or the path of a run, so an address leaves the phone without it.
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
