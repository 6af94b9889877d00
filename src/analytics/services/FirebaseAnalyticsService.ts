import { analyticsModules } from '@/platform/analyticsModules';
import type { AnalyticsService } from './AnalyticsService';

const { firebase } = analyticsModules;

/** Firebase refuses longer names. */
const LONGEST_EVENT_NAME = 40;
const LONGEST_PROPERTY_NAME = 24;

const setUserProperty = (name: string, value: unknown) =>
  firebase?.setUserProperty(truncateTo(name, LONGEST_PROPERTY_NAME), value);

export const FirebaseAnalyticsService: AnalyticsService = {
  logCustomEvent: (name, parameters) => firebase?.logEvent(truncateTo(name, LONGEST_EVENT_NAME), parameters),
  logOutUser: () => firebase?.setUserId(null),
  logScreenVisited(current) {
    const screen = truncateTo(current, LONGEST_PROPERTY_NAME);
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

/** A name that is too long loses one letter more than it has to: the reports know the names in this form. */
function truncateTo(name: string, longest: number) {
  return name.length > longest ? name.slice(0, longest - 1) : name;
}
