import { Platform } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { getFrame } from '@/platform/frame';
import { calculateNavHeight } from './systemBars';

/*
 * Measured once, before any component loads, and never again: the app stays upright, and layouts may read
 * these numbers when their module loads. The window is what the app draws in, the screen the whole display.
 */
const { window, screen, statusBarHeight: reportedStatusBarHeight } = getFrame();

export const isIOS = Platform.OS === 'ios';
export const { width, height } = window;
export const aspectRatio = height / width;
export const brand = deviceInfo.brand.toLowerCase();
export const { hasNotch } = deviceInfo;
export const isSmallScreen = width < 350;
export const isSmallHeight = height < 690;
export const screenHeight = screen.height;
export const statusBarHeight = reportedStatusBarHeight || 24;
export const navHeight = calculateNavHeight({ screenHeight, height, statusBarHeight });
