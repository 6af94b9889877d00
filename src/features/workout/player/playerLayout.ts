import { screenHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';

/*
 * From above: the display, the queue of exercises, the bar with the controls. While the workout stands still, the
 * display and the queue make room for a label, and the bar opens until only the card that comes next is left.
 */

export const WORKOUT_DISPLAY_HEIGHT = theme.headers.inner + 202;
/** On a treadmill, an exercise without a video has only its time to show. */
export const TREADMILL_DISPLAY_HEIGHT = theme.headers.inner + 112;
/** How far display and queue move down while the workout stands still. */
export const WORKOUT_DISPLAY_OFFSET = 48;

export const NEXT_UP_HEIGHT = 40;
export const CARD_HEIGHT = 60;
/** How much higher the card of the additional run is, because it holds an explanation. */
export const OPTIONAL_RUN_PADDING = 32;
export const SECTION_HEADER_HEIGHT = 42;
export const LINE = 1;

/** Of the controls while the workout runs. */
export const SHRUNK_HEIGHT = Math.max(theme.footer, 24) + 80;

/** Of the controls while it stands still. */
export const getOpenHeight = (displaySize: number) =>
  screenHeight - displaySize - WORKOUT_DISPLAY_OFFSET - NEXT_UP_HEIGHT - CARD_HEIGHT - LINE;
