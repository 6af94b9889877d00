import type { AnalyticsModules } from '../../src/platform/analyticsModules.types';

/** What the phone's analytics services were told, in order: the call, then its arguments. */
export const phoneReports: unknown[][] = [];

export const phoneLinkListeners: ((parameters: Record<string, unknown>) => void)[] = [];

const record =
  (call: string) =>
  async (...args: unknown[]) =>
    void phoneReports.push([call, ...args]);

export const analyticsModules = {
  firebase: {
    logEvent: record('firebase.logEvent'),
    setUserId: record('firebase.setUserId'),
    setUserProperty: record('firebase.setUserProperty'),
  },
  optimove: {
    reportEvent: record('optimove.reportEvent'),
    reportScreenVisit: record('optimove.reportScreenVisit'),
    registerUser: record('optimove.registerUser'),
    signOutUser: record('optimove.signOutUser'),
  },
  singular: {
    start: record('singular.start'),
    setCustomUserId: record('singular.setCustomUserId'),
    unsetCustomUserId: record('singular.unsetCustomUserId'),
    addListener: (_event, listener) => phoneLinkListeners.push(listener),
  },
} satisfies AnalyticsModules;
