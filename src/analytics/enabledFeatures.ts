import { ENV, Environments } from '@/config/config';
import { settings } from '@/config/settings';

/** What this build of the app has. It never changes while the app runs. */
export const enabledFeatures = {
  firebaseAnalytics: true,
  /** Marketing events, push messages and the inbox need both keys. */
  optimove: Boolean(settings.optimobileKey && settings.optimoveKey),
  singular: true,
  /** Crash reports. */
  sentry: settings.sentryDsn !== '',
  growthbook: true,
  /** Whether people can report a problem with a picture of the screen. No build has a service for that yet. */
  bugReporting: false,
  /** A developer's button that pastes an article's content from the clipboard. */
  pasteArticles: ENV !== Environments.PRODUCTION,
};
