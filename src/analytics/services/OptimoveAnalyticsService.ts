import { analyticsModules } from '@/platform/analyticsModules';
import type { AnalyticsService } from './AnalyticsService';

const { optimove } = analyticsModules;

let appLocale = '';

export const OptimoveAnalyticsService: AnalyticsService = {
  logCustomEvent: (name, parameters) =>
    optimove?.reportEvent(name.toLowerCase(), { ...parameters, brand: 'tarvo', appLocale }),
  logOutUser: () => optimove?.signOutUser(),
  logScreenVisited: (current, previous) => optimove?.reportScreenVisit(current, previous),
  setUserId: (id, email) => optimove?.registerUser(id, email),
  setAppLanguage(language) {
    appLocale = language;
  },
};
