import type { Breadcrumb } from '@sentry/react-native';
import { config } from '@/config/config';
import { settings } from '@/config/settings';
import { delayUncaughtErrors } from '@/platform/uncaughtErrors';
import type { AnalyticsService } from './AnalyticsService';
import { breadcrumbWithoutQueries, eventWithoutQueries } from './withoutQueries';

/** The service is large. By then the first screen stands, and loading it holds up nobody. */
const START_DELAY = 2000;

let start = () => {};
/** What is reported before the service has started waits for it. */
const started = new Promise<void>((resolve) => {
  start = resolve;
}).then(startSentry);
let endDelay = () => {};

let userProperties: Record<string, unknown> = {};

export const SentryAnalyticsService: AnalyticsService = {
  init() {
    setTimeout(start, START_DELAY);
    // A crash during the start is reported too.
    endDelay = delayUncaughtErrors(() => {
      start();
      return started;
    });
  },

  async onNavigationReady() {
    const { navigation } = await started;
    // Loaded here, because workflows report too, and run without any screens in the tests.
    const { navigationRef } = await import('@/navigation/navigationRef');
    navigation.registerNavigationContainer(navigationRef);
  },

  logCustomEvent: (name) => addBreadcrumb({ category: 'user-event', message: name }),
  leaveBreadcrumb: (message, category) => addBreadcrumb({ category, message, level: 'info' }),

  async reportException(error) {
    start();
    (await started).sentry.captureException(error);
  },

  // Without the e-mail: both together sign in to the identity service.
  setUserId: async (id) => (await started).sentry.setUser({ id, ip_address: '{{auto}}' }),
  async logOutUser() {
    userProperties = {};
    const { sentry } = await started;
    sentry.setUser(null);
    sentry.setContext('userProperties', userProperties);
  },

  setUserProperty: (name, value) => addUserProperties({ [name]: value }),
  setUserProperties: addUserProperties,
  setUserExperiments: async (values) => (await started).sentry.setContext('experiments', values),
};

async function addBreadcrumb(breadcrumb: Breadcrumb) {
  const timestamp = Date.now() / 1000;
  (await started).sentry.addBreadcrumb({ timestamp, ...breadcrumb });
}

async function addUserProperties(properties: Readonly<Record<string, unknown>>) {
  userProperties = { ...userProperties, ...properties };
  (await started).sentry.setContext('userProperties', userProperties);
}

async function startSentry() {
  const sentry = await import('@sentry/react-native');
  // The service sets its own handler of uncaught errors, in front of the one that it finds.
  endDelay();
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
    integrations: [
      navigation,
      // What is printed, pressed or typed can name an answer, a weight or a place.
      sentry.breadcrumbsIntegration({ console: false, dom: false }),
    ],
    beforeBreadcrumb: breadcrumbWithoutQueries,
    beforeSend: eventWithoutQueries,
    beforeSendTransaction: eventWithoutQueries,
    ...iosOptions,
  });
  return { sentry, navigation };
}

/** The phone's own list of requests would bypass `beforeBreadcrumb`. */
const iosOptions = { enableNetworkBreadcrumbs: false };
