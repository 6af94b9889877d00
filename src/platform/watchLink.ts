import { requireOptionalNativeModule } from 'expo';
import { readAsStringAsync } from 'expo-file-system/legacy';
import type { WatchLink, WatchReports } from './watchLink.types';

interface WatchModule extends Omit<WatchLink, 'onReport' | 'readFile'> {
  addListener: <Name extends keyof WatchReports>(
    name: Name,
    listener: (event: { value: WatchReports[Name] }) => void,
  ) => { remove: () => void };
}

const module = requireOptionalNativeModule<WatchModule>('WatchConnectivity');

/** Null on phones that have no such watch, and in builds that don't bring the module. */
export const watchLink: WatchLink | null = module && {
  isPaired: () => module.isPaired(),
  isInstalled: () => module.isInstalled(),
  isReachable: () => module.isReachable(),
  setApplicationContext: (context) => module.setApplicationContext(context),
  onReport(name, listener) {
    const subscription = module.addListener(name, ({ value }) => listener(value));
    return () => subscription.remove();
  },
  readFile: (url) => readAsStringAsync(url),
};
