import type { WatchPosition } from '../../src/platform/watchPosition.types';

/** Never reports a position: it is only shown on maps, and these tests draw none. */
export const watchPosition: WatchPosition = () => () => {};
