import type { AnalyticsModules } from './analyticsModules.types';

export const analyticsModules: AnalyticsModules = { firebase: null, optimove: null, singular: null };
