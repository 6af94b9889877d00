import { AnalyticsUserProperties } from '@/constants/analyticsProperties';
import { analyticsModules } from '@/platform/analyticsModules';
import type { AnalyticsService } from './AnalyticsService';

const { firebase } = analyticsModules;

/** Firebase refuses names with more letters. */
const longestEventName = 40;
const longestPropertyName = 24;

const setUserProperty = (name: string, value: unknown) =>
  firebase?.setUserProperty(truncateTo(name, longestPropertyName), value);

export const FirebaseAnalyticsService: AnalyticsService = {
  logCustomEvent: (name, parameters) => firebase?.logEvent(truncateTo(name, longestEventName), parameters),
  logOutUser: () =>
    Promise.all([firebase?.setUserId(null), setUserProperty(AnalyticsUserProperties.LEAD_ID, null)]),
  logScreenVisited(current) {
    const screen = truncateTo(current, longestPropertyName);
    return Promise.all([
      firebase?.logEvent('screen_view', { screen_name: screen }),
      firebase?.logEvent(`${screen}_screen_visited`, {}),
    ]);
  },
  setUserId: (id) => firebase?.setUserId(id),
  setUserProperties: (properties) =>
    Promise.all(Object.entries(properties).map(([name, value]) => setUserProperty(name, value))),
  setUserProperty,
};

/** Cuts off one letter more than necessary. All earlier reports have the names in this form, so it has to stay. */
function truncateTo(name: string, longest: number) {
  return name.length > longest ? name.slice(0, longest - 1) : name;
}
