import { requireOptionalNativeModule } from 'expo';
import { Linking } from 'react-native';
import type { BranchModule, IncomingLinks, OptimoveLinksModule } from './incomingLinks.types';

export const incomingLinks: IncomingLinks = {
  getOpeningLink: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  branch: requireOptionalNativeModule<BranchModule>('Branch'),
  optimove: requireOptionalNativeModule<OptimoveLinksModule>('Optimove'),
};
