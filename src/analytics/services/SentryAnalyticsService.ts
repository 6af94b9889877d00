import { config } from '@/config/config';
import { settings } from '@/config/settings';
import { navigationRef } from '@/navigation/navigationRef';
import { delayUncaughtErrors } from '@/platform/uncaughtErrors';
import type { AnalyticsService } from './AnalyticsService';
import { cleanBreadcrumb, cleanEvent, cleanSpan } from './cleanCrashReport';

/** The service is large. By then the first screen stands, and loading it delays nobody. */
const START_DELAY = 2000;

let start = () => {};
/** What is reported before the start waits for it. */
const started = new Promise<void>((resolve) => {
  start = resolve;
}).then(startSentry);

let userProperties: Record<string, unknown> = {};

export const SentryAnalyticsService: AnalyticsService = {
  init() {
    setTimeout(start, START_DELAY);
  },

  onNavigationReady: async () => (await started).navigation.registerNavigationContainer(navigationRef),

  logCustomEvent: (name) => addBreadcrumb({ category: 'user-event', message: name }),
  leaveBreadcrumb: (message, category) => addBreadcrumb({ category, message, level: 'info' }),

  async reportException(error) {
    start();
    (await started).sentry.captureException(error);
  },

  setUserId: async (id, email) => (await started).sentry.setUser({ email, id, ip_address: '{{auto}}' }),
  logOutUser: async () => (await started).sentry.setUser(null),

  setUserProperty: (name, value) => addUserProperties({ [name]: value }),
  setUserProperties: addUserProperties,
  setUserExperiments: async (values) => (await started).sentry.setContext('experiments', { ...values }),
};

async function startSentry() {
  const sentry = await import('@sentry/react-native');
  const navigation = sentry.reactNavigationIntegration();
  sentry.init({
    dsn: settings.sentryDsn,
    environment: config.ENV,
    tracesSampleRate: 0.15,
    enableNative: true,
    enableNativeCrashHandling: true,
    appHangTimeoutInterval: 4,
    normalizeDepth: 3,
    attachScreenshot: true,
    integrations: [navigation],
    beforeBreadcrumb: cleanBreadcrumb,
  });
  return { sentry, navigation };
}
