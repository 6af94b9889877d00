import { Platform } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { getFrame } from '@/platform/frame';
import { calculateNavHeight } from './systemBars';

/*
 * Measured once, before any component loads, and never again: the app stays upright, and layouts may read
 * these numbers when their module loads. The window is what the app draws in, the screen the whole display.
 */
const frame = getFrame();

export const isIOS = Platform.OS === 'ios';
export const { width, height } = frame.window;
export const aspectRatio = height / width;
export const brand = deviceInfo.brand.toLowerCase();
export const { hasNotch } = deviceInfo;
export const isSmallScreen = width < 350;
export const isSmallHeight = height < 690;
export const screenHeight = frame.screen.height;
export const statusBarHeight = frame.statusBarHeight || 24;
/** What Android's own buttons cover. `navHeight` is the room that layouts leave for them. */
export const { navigationBarHeight } = frame;
export const navHeight = calculateNavHeight({
  screenHeight,
  height: height - statusBarHeight - navigationBarHeight,
  statusBarHeight,
});
