import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { Splash } from './splash.types';

// Otherwise the system hides the picture at the first frame, which is still empty. The call fails if the app is already
// open, and then there is nothing to keep.
preventAutoHideAsync().catch(() => {});

export const splash: Splash = { hide };
