/**
 * Milliseconds that a new page needs to slide in. Until then a phone shows no keyboard, and a browser doesn't move the
 * focus.
 */
export const ARRIVAL = 300;
