import { isRecent } from './isRecent';

/**
 * Milliseconds for which the app relies on what the server has told. Later, the person may have changed it on another
 * phone.
 */
const holdsFor = 15 * 60_000;

export const holdsStill = (toldAt: string | undefined) => isRecent(toldAt, holdsFor);
