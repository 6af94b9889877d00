let report = (_page: string) => {};

/**
 * The kit knows no analytics: the app tells it, once at the start, who wants to know the upper-cased key of
 * every page that a container shows.
 */
export function reportPageViewsTo(reporter: (page: string) => void) {
  report = reporter;
}

export const reportPageView = (pageKey: string) => report(pageKey.toUpperCase());
