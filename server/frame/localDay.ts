/** The date at a moment, as "yyyy-MM-dd". Without a time zone, it is the date on this machine. */
export function localDay(moment: Date, timeZone?: string) {
  // Sweden writes dates like that.
  return moment.toLocaleDateString('sv', { timeZone });
}
