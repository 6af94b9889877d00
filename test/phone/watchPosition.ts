import type { WatchPosition } from '../../src/platform/watchPosition.types';

/** Nobody looks at a map in a test of logic. */
export const watchPosition: WatchPosition = () => () => {};
