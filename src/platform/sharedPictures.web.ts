import type { SharedPictures } from './sharedPictures.types';

/** In a browser, they are never stored. */
export const sharedPictures: SharedPictures = { clear: async () => {} };
