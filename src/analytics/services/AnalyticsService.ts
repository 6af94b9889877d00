import type { TarvoLanguages } from '@/constants/languages';

export type EventParameters = Readonly<Record<string, unknown>>;

/** What a service may do with what the app reports. What it leaves out doesn't concern it. */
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
