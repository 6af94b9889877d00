// A module runs when something of it is used, and that is too late for those that do something by themselves.
import '@/platform/splash';
import '@/platform/storage';
import '@/platform/tracker';
import '@/platform/frame';
import '@/platform/backButton';
import '@/platform/notifications';
import '@/platform/network';
import { registerRootComponent } from 'expo';
import { loadFonts } from '@/theme/fonts';
import { Root } from './Root';

// The phone fetches them while the rest of the app is still being read.
loadFonts();
registerRootComponent(Root);
