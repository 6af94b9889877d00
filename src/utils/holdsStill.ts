import { isRecent } from './isRecent';

/** Milliseconds for which the server's word holds. Later, it may have been changed on another phone of the person. */
const holdsFor = 15 * 60_000;

export const holdsStill = (toldAt: string | undefined) => isRecent(toldAt, holdsFor);
