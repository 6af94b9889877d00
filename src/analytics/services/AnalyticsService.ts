import type { TarvoLanguages } from '@/constants/languages';

export type EventParameters = Readonly<Record<string, unknown>>;

/** What the app can report. A service only has the functions that it needs. */
export interface AnalyticsService {
  init?(): unknown;
  logCustomEvent?(name: string, parameters: EventParameters): unknown;
  logOutUser?(): unknown;
  /** Names in capitals, such as "RUN_TAB". */
  logScreenVisited?(current: string, previous?: string): unknown;
  setUserId?(id: string, email: string): unknown;
  setUserProperties?(properties: Readonly<Record<string, unknown>>): unknown;
  setUserProperty?(name: string, value: unknown): unknown;
  reportException?(error: unknown): unknown;
  leaveBreadcrumb?(message: string, category: string): unknown;
  setAppLanguage?(language: TarvoLanguages): unknown;
  onNavigationReady?(): unknown;
  setUserExperiments?(values: Readonly<Record<string, string>>): unknown;
}
