import { Platform } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { colors } from './colors';
import { hasNotch, isIOS, navHeight, statusBarHeight } from './screen';
import { calculateFooters, calculateHeaders } from './systemBars';
import { typefaces } from './typefaces';

export type { ColorKey } from './colors';
export { type Elevation, effectElevationSmall, effectElevationSubtle } from './elevations';
export type { Typeface, TypefaceKey } from './typefaces';

/** A browser has no system bars to keep clear of, like the iPhones without a notch. */
const device = {
  isIOS: isIOS || Platform.OS === 'web',
  hasNotch,
  model: deviceInfo.model,
  statusBarHeight,
  navHeight,
};

/** What a thumb hits. */
const leastSize = 44;
export function reachOf(size: number) {
  const padding = Math.max(0, (leastSize - size) / 2);
  return { padding, margin: -padding };
}

export const lightTheme = {
  colors,
  gradients: {
    /** Over pictures, under light text. */
    blackLight: ['#ffffff00', 'rgba(0,0,0,0.7)'],
  },
  text: typefaces,
  /**
   * Lets a control of 24 points be pressed on 44, without moving it or its neighbours: React Native's `hitSlop` does
   * nothing in a browser.
   */
  reach: reachOf(24),
  /** Kept free for the status bar: `inner` by headers, sheets and dialogs, `main` by full-screen views. */
  headers: calculateHeaders(device),
  /** Kept free for the home indicator or the navigation bar. */
  ...calculateFooters(device),
} as const;

/** The one look of the app: it never changes while the app runs. */
export const theme = lightTheme;
