import { deviceInfo } from '@/platform/deviceInfo';
import { settings } from './settings';

export const Environments = { STAGING: 'STAGING', PRODUCTION: 'PRODUCTION' } as const;
export type Environments = (typeof Environments)[keyof typeof Environments];

/** A build that doesn't say it is a test build is a production build. */
export const ENV: Environments =
  settings.environment === Environments.STAGING ? Environments.STAGING : Environments.PRODUCTION;

const assetsUrl = asFolder(settings.assetsUrl);

/**
 * What differs from build to build, and what the app knows about its own build. Read a value at the moment of
 * use: the remote configuration and the developer panel change them while the app runs.
 */
export const config = {
  ENV,
  BASE_URL: asFolder(settings.baseUrl),
  ASSETS_URL: assetsUrl,
  LIVE_CHAT: below(assetsUrl, 'live-chat/index.html'),
  HELP_CENTER: below(settings.helpCenterUrl, 'hc/%LOCALE%'),
  TERMS_AND_CONDITIONS: below(settings.websiteUrl, '%LOCALE%/general-conditions'),
  PRIVACY_POLICY: below(settings.websiteUrl, '%LOCALE%/data-protection-policy'),
  SUPPORT_EMAIL: settings.supportEmail,
  COACH_EMAIL: settings.coachEmail,
  CHAT_BOT_URL: settings.chatBotUrl,
  GOOGLE_API_KEY: settings.googleApiKey,
  GROWTHBOOK_CLIENT_KEY: settings.growthbookClientKey,
  SINGULAR_SDK_KEY: settings.singularSdkKey,
  SINGULAR_SDK_SECRET: settings.singularSdkSecret,
  /** The code that the testers' fast sign-in sends. Production builds have no fast sign-in and no code. */
  FAST_SIGN_IN_CODE: ENV === Environments.PRODUCTION ? '' : settings.fastSignInCode,

  BUNDLE_VERSION: settings.version || deviceInfo.appVersion,
  APP_VERSION: deviceInfo.appVersion,
  APP_STORE_LINK: settings.appStoreLink,
  PLAY_STORE_LINK: 'market://details?id=com.quenby.tarvo',
  GOOGLE_MAPS_BASE_URL: asFolder(settings.googleMapsUrl),
  MAP_STYLE_URL: settings.mapStyleUrl,
  GROWTHBOOK_URL: settings.growthbookUrl,
  FB_ADD_ID: settings.facebookAppId,
};

/**
 * Writes each value at its key until the app stops. "a.b" writes `b` of the record `a`, which is made when it
 * is missing. Nothing is validated: the remote configuration may add keys that this build doesn't know.
 */
export function modifyConfig(changes: Record<string, unknown>) {
  for (const [path, value] of Object.entries(changes)) {
    const keys = path.split('.');
    const last = keys.pop() ?? '';
    let record: Record<string, unknown> = config;
    for (const key of keys) record = recordAt(record, key);
    record[last] = value;
  }
}

/**
 * Puts a copy in the place of the record at this key, and returns the copy. The record itself may have come from the
 * store, which freezes what it holds.
 */
function recordAt(record: Record<string, unknown>, key: string) {
  const held = Object.hasOwn(record, key) ? record[key] : undefined;
  const copy = isRecord(held) ? { ...held } : {};
  record[key] = copy;
  return copy;
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}

/** Ends the address with a "/", so that a path can be appended to it. */
function asFolder(url: string) {
  return url && !url.endsWith('/') ? `${url}/` : url;
}

function below(url: string, path: string) {
  return url && asFolder(url) + path;
}
