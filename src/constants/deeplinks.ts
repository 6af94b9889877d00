/**
 * The first part of the app's own links. Links that were sent long ago have it, too, so it stays even if the app gets
 * another name.
 */
export const DEEPLINK_URL_PREFIX = 'zaravure://';

/**
 * The first word of a link that switches a feature of an experiment on or off, whatever the experiment service says.
 */
export const OVERRIDE_FEATURE_DEEPLINK_PREFIX = 'override_feature';

/** Where a link came from: the operating system or an attribution service. */
export const DeeplinkTypes = { DEFAULT: 'default', BRANCH: 'branch', SINGULAR: 'singular' } as const;
export type DeeplinkTypes = (typeof DeeplinkTypes)[keyof typeof DeeplinkTypes];
