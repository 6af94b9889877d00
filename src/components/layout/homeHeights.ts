import { Platform } from 'react-native';
import { LARGE_HEADER_HEIGHT } from '@/components/headers/heights';
import { screenHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';

const isAndroid = Platform.OS === 'android';

export const BOTTOM_TAB_BAR_HEIGHT = Math.max(32 + theme.footer + (isAndroid ? 8 : 0), 56);

/** Kept free inside the tab bar for the home indicator or the navigation bar. */
export const BOTTOM_TAB_BAR_INSET = Math.max(theme.footer - (isAndroid ? 8 : 16), 8);

/** The height between a tab's header and the tab bar. */
export const HOME_WRAPPER_SAFE_AREA = screenHeight - BOTTOM_TAB_BAR_HEIGHT - LARGE_HEADER_HEIGHT;
