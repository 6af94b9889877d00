/** What the watch app calls the things it sends. */
export const AppleWatchEvents = {
  /** It asks the phone to offer its set-up. */
  OPEN_SETUP: 'open_setup',
  COMPLETE_FREE_RUN: 'complete_free_run',
  COMPLETE_PLAN_RUN: 'complete_plan_run',
  /** One line for crash reports. */
  BREADCRUMB: 'breadcrumb_event',
} as const;
export type AppleWatchEvents = (typeof AppleWatchEvents)[keyof typeof AppleWatchEvents];
