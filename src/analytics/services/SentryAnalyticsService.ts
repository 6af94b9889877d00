import type { Breadcrumb } from '@sentry/react-native';
import { config } from '@/config/config';
import { settings } from '@/config/settings';
import { delayUncaughtErrors } from '@/platform/uncaughtErrors';
import { readField } from '@/utils/readField';
import type { AnalyticsService } from './AnalyticsService';
import { breadcrumbWithoutQueries, eventWithoutQueries } from './withoutQueries';

/** Milliseconds. The service is large, so it is only loaded when the first screen is there. */
const startDelay = 2000;

let start = () => {};
/** Resolves when the service has started. Everything that is reported earlier waits for it. */
const started = new Promise<void>((resolve) => {
  start = resolve;
}).then(startSentry);
let endDelay = () => {};

let userProperties: Record<string, unknown> = {};

/** A fault can come back with each refresh. For each start of the app, it is reported once. */
const reported = new Set<string>();

export const SentryAnalyticsService: AnalyticsService = {
  init() {
    setTimeout(start, startDelay);
    // If the app crashes before the service has started, it is started at once, to report that crash, too.
    endDelay = delayUncaughtErrors(() => {
      start();
      return started;
    });
  },

  async onNavigationReady() {
    const { navigation } = await started;
    // Only loaded when it is needed: workflows use this service, too, and their tests have no screens.
    const { navigationRef } = await import('@/navigation/navigationRef');
    navigation.registerNavigationContainer(navigationRef);
  },

  logCustomEvent: (name) => addBreadcrumb({ category: 'user-event', message: name }),
  leaveBreadcrumb: (message, category) => addBreadcrumb({ category, message, level: 'info' }),

  async reportException(error) {
    const fault = String(readField(error, 'stack') ?? error);
    if (reported.has(fault)) return;
    reported.add(fault);
    start();
    (await started).sentry.captureException(error);
  },

  // Leaves out the e-mail: whoever knows both can sign in to the identity service.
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
  // The service will set its own handler for uncaught errors, which then calls the one that was there before. That one
  // must not be ours.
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
    // The screen can show what somebody has written. So only a crash comes with a picture of it.
    beforeScreenshot: ({ exception }) =>
      exception?.values?.some(({ mechanism }) => mechanism?.handled === false) ?? false,
    integrations: [
      navigation,
      // What the app prints, and what people press, can name an answer, a weight or a place.
      sentry.breadcrumbsIntegration({ console: false, dom: false }),
    ],
    beforeBreadcrumb: breadcrumbWithoutQueries,
    beforeSend: eventWithoutQueries,
    beforeSendTransaction: eventWithoutQueries,
    ...iosOptions,
  });
  return { sentry, navigation };
}

/** On iOS, the service would also list the requests by itself, and those don't go through `beforeBreadcrumb`. */
const iosOptions = { enableNetworkBreadcrumbs: false };
