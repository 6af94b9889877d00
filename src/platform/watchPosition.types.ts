import type { StopListening } from './appState.types';
import type { Fix } from './tracker.types';

/**
 * Where the phone is, about once a second, for a screen that shows it. Nothing comes without a permission, nor while
 * the app isn't in front: runs are measured by the tracker.
 */
export type WatchPosition = (listener: (fix: Fix) => void) => StopListening;
