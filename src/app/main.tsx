// A module only runs when something of it is first used. These do something by themselves, so they are imported at
// once.
import '@/platform/splash';
import '@/platform/storage';
import '@/platform/tracker';
import '@/platform/frame';
import '@/platform/appState';
import '@/platform/backButton';
import '@/platform/cuePlayer';
import '@/platform/notifications';
import '@/platform/network';
import { registerRootComponent } from 'expo';
import { loadFonts } from '@/theme/fonts';
import { Root } from './Root';

// The phone fetches the fonts while it still reads the rest of the app.
loadFonts();
registerRootComponent(Root);
