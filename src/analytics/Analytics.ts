import type { TarvoLanguages } from '@/constants/languages';
import { enabledFeatures } from './enabledFeatures';
import { findScreenName, type NavigationPosition, toUpperSnakeCase } from './screenNames';
import type { AnalyticsService, EventParameters } from './services/AnalyticsService';
import { FirebaseAnalyticsService } from './services/FirebaseAnalyticsService';
import { OptimoveAnalyticsService } from './services/OptimoveAnalyticsService';
import { SentryAnalyticsService } from './services/SentryAnalyticsService';
import { SingularAnalyticsService } from './services/SingularAnalyticsService';

/** Each report goes to these services, in this order. */
const services = {
  firebase: enabledFeatures.firebaseAnalytics && FirebaseAnalyticsService,
  optimove: enabledFeatures.optimove && OptimoveAnalyticsService,
  singular: enabledFeatures.singular && SingularAnalyticsService,
  sentry: enabledFeatures.sentry && SentryAnalyticsService,
};

let previousScreen = '';

/**
 * All that the app reports goes through here. Nobody waits for it, and nobody hears of its failures: a service
 * that throws, hangs or is missing harms neither the caller nor the other services.
 */
export const Analytics = {
  init: () => tellAll((service) => service.init?.()),

  maybeLogCustomEvent: (name: string, parameters: EventParameters = {}) =>
    tellAll((service) => service.logCustomEvent?.(name, parameters)),

  maybeLogOutUser: () => tellAll((service) => service.logOutUser?.()),

  /** Reports a screen once for each time that it comes to the front, however often the navigation changes. */
  maybeLogScreenTransition(position: NavigationPosition | undefined, fallbackName: string) {
    const found = findScreenName(position);
    const screen = found === 'unknown' && !previousScreen ? fallbackName : found;
    if (screen === previousScreen) return;
    const current = toUpperSnakeCase(screen);
    const previous = previousScreen ? toUpperSnakeCase(previousScreen) : undefined;
    tellAll((service) => service.logScreenVisited?.(current, previous));
    previousScreen = screen;
  },

  maybeReportException: (error: unknown) => tellAll((service) => service.reportException?.(error)),

  maybeSetUserId: (id: string, email: string) => tellAll((service) => service.setUserId?.(id, email)),

  maybeSetUserProperties: (properties: Readonly<Record<string, unknown>>) =>
    tellAll((service) => service.setUserProperties?.(properties)),

  maybeSetUserProperty: (name: string, value: unknown) =>
    tellAll((service) => service.setUserProperty?.(name, value)),

  /** Notes a step of the app. If the app crashes, the crash report lists the latest steps. */
  maybeLeaveBreadcrumb: (message: string, category = '') =>
    tellAll((service) => service.leaveBreadcrumb?.(message, category)),

  maybeSetAppLanguage: (language: TarvoLanguages) => tellAll((service) => service.setAppLanguage?.(language)),

  maybeOnNavigationReady: () => tellAll((service) => service.onNavigationReady?.()),

  maybeSetUserExperiments: (values: Readonly<Record<string, string>>) =>
    tellAll((service) => service.setUserExperiments?.(values)),
};

function tellAll(tell: (service: AnalyticsService) => unknown) {
  for (const service of Object.values(services)) {
    if (!service) continue;
    try {
      // A service can also fail later. Without the `catch`, that would count as an error that nobody has caught.
      Promise.resolve(tell(service)).catch(() => {});
    } catch {}
  }
}
