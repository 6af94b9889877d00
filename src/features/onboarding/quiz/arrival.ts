/** Milliseconds until a page that has begun to slide in stands still. */
export const ARRIVAL = 300;
