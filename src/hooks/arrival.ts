/**
 * Milliseconds until a page that has begun to slide in stands still. A phone shows its keyboard only then, and a browser
 * takes no focus before.
 */
export const ARRIVAL = 300;
