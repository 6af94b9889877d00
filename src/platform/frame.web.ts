import { Dimensions, type ScaledSize } from 'react-native';
import type { Frame } from './frame.types';

/** As wide as the largest phones. The page's style sheet (public/index.html) keeps the body to the same width. */
const widest = 430;

/**
 * A browser reports the monitor as the screen and the page's whole width as the window. The app is drawn in a frame as
 * wide as a phone, so sheets and gestures would end up outside it. So we overwrite both sizes with the frame's.
 */
function fitToFrame({ window, screen }: { window: ScaledSize; screen: ScaledSize }) {
  window.width = Math.min(window.width, widest);
  screen.width = window.width;
  screen.height = window.height;
}

const current = () => ({ window: Dimensions.get('window'), screen: Dimensions.get('screen') });

fitToFrame(current());
// Added before all other listeners, which get the same records and so see the corrected sizes.
Dimensions.addEventListener('change', fitToFrame);

export const hadWindow = () => true;

export const getFrame = (): Frame => ({ ...current(), statusBarHeight: 0, navigationBarHeight: 0 });
