import { Dimensions, type ScaledSize } from 'react-native';
import type { Frame } from './frame.types';

/** As wide as the largest phones. The page's style sheet (public/index.html) keeps the body to the same width. */
const widest = 430;

/**
 * A browser reports the monitor as the screen and its whole width as the window. Layouts, sheets and gestures
 * that trust these numbers end up outside the phone's frame, so both become the frame, in place, for everybody.
 */
function fitToFrame({ window, screen }: { window: ScaledSize; screen: ScaledSize }) {
  window.width = Math.min(window.width, widest);
  screen.width = window.width;
  screen.height = window.height;
}

const current = () => ({ window: Dimensions.get('window'), screen: Dimensions.get('screen') });

fitToFrame(current());
// Registered before anybody else's listener, which gets the same records.
Dimensions.addEventListener('change', fitToFrame);

export const hadWindow = true;

export const getFrame = (): Frame => ({ ...current(), statusBarHeight: 0 });
