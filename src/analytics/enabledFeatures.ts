import { ENV, Environments } from '@/config/config';
import { settings } from '@/config/settings';

/** What this build has. Nothing changes it while the app runs. */
export const enabledFeatures = {
  firebaseAnalytics: true,
  /** Marketing events, push messages and the inbox need both keys. */
  optimove: Boolean(settings.optimobileKey && settings.optimoveKey),
  singular: true,
  /** Crash reports. */
  sentry: settings.sentryDsn !== '',
  growthbook: true,
  /** The settings ask for pictures of faults. No build has a service that takes them yet. */
  bugReporting: false,
  /** A developer's button that pastes an article's content from the clipboard. */
  pasteArticles: ENV !== Environments.PRODUCTION,
};
