import { Platform } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { colors } from './colors';
import { hasNotch, isIOS, navHeight, statusBarHeight } from './screen';
import { calculateFooters, calculateHeaders } from './systemBars';
import { typefaces } from './typefaces';

export type { ColorKey } from './colors';
export { type Elevation, effectElevationSmall, effectElevationSubtle } from './elevations';
export type { Typeface, TypefaceKey } from './typefaces';

/** A browser has no system bars, so it gets the small margins of an iPhone without a notch. */
const device = {
  isIOS: isIOS || Platform.OS === 'web',
  hasNotch,
  model: deviceInfo.model,
  statusBarHeight,
  navHeight,
};

const around = (distance: number) => ({ top: distance, bottom: distance, left: distance, right: distance });

export const lightTheme = {
  colors,
  gradients: {
    /** Over pictures, under light text. */
    blackLight: ['#ffffff00', 'rgba(0,0,0,0.7)'],
  },
  text: typefaces,
  /** How far around a small control a touch still counts. */
  hitSlop: around(20),
  bigHitSlop: around(40),
  /** Kept free for the status bar: `inner` by headers, sheets and dialogs, `main` by full-screen views. */
  headers: calculateHeaders(device),
  /** Kept free for the home indicator or the navigation bar. */
  ...calculateFooters(device),
} as const;

/** The one look of the app: it never changes while the app runs. */
export const theme = lightTheme;
