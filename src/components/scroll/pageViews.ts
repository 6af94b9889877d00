let report = (_page: string) => {};

/**
 * The component kit doesn't know the analytics. So the app passes a function when it starts, and it is called with the
 * key, in capitals, of every page that a `PaginatedContainer` shows.
 */
export function reportPageViewsTo(reporter: (page: string) => void) {
  report = reporter;
}

export const reportPageView = (pageKey: string) => report(pageKey.toUpperCase());
