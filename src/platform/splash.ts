import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { Splash } from './splash.types';

// Otherwise it goes with the first frame, which is still empty. An app that is already open has none to keep.
preventAutoHideAsync().catch(() => {});

export const splash: Splash = { hide };
