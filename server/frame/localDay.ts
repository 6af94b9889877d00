/** The date at a moment, as "yyyy-MM-dd". Without a time zone, it is the date on this machine. */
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
