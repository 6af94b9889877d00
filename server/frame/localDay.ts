/** The day that a calendar shows at this moment, as "yyyy-MM-dd"; without a time zone, on this machine. */
export function localDay(moment: Date, timeZone?: string) {
  const parts = new Intl.DateTimeFormat('en', {
    timeZone,
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
  });
  const part = Object.fromEntries(parts.formatToParts(moment).map(({ type, value }) => [type, value]));
  return `${part.year}-${part.month}-${part.day}`;
}
