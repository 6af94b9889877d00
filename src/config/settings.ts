/**
 * The settings of this build; `.env.example` tells what each one means. The bundler replaces every reference
 * by its text, so each has to be written out in full. A setting that is not given is an empty text.
 */
export const settings = {
  environment: process.env.EXPO_PUBLIC_ENV ?? '',
  /** The version in `package.json`. Nobody has to set it: `metro.config.js` does. */
  version: process.env.EXPO_PUBLIC_VERSION ?? '',

  baseUrl: process.env.EXPO_PUBLIC_BASE_URL ?? '',
  assetsUrl: process.env.EXPO_PUBLIC_ASSETS_URL ?? '',
  chatBotUrl: process.env.EXPO_PUBLIC_CHAT_BOT_URL ?? '',
  growthbookUrl: process.env.EXPO_PUBLIC_GROWTHBOOK_URL ?? '',
  googleMapsUrl: process.env.EXPO_PUBLIC_GOOGLE_MAPS_URL ?? '',
  mapStyleUrl: process.env.EXPO_PUBLIC_MAP_STYLE_URL ?? '',
  helpCenterUrl: process.env.EXPO_PUBLIC_HELP_CENTER_URL ?? '',
  websiteUrl: process.env.EXPO_PUBLIC_WEBSITE_URL ?? '',
  appStoreLink: process.env.EXPO_PUBLIC_APP_STORE_LINK ?? '',

  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? '',
  staffEmailEnding: process.env.EXPO_PUBLIC_STAFF_EMAIL_ENDING ?? '',
  coachEmail: process.env.EXPO_PUBLIC_COACH_EMAIL ?? '',

  firebaseAuthUrl: process.env.EXPO_PUBLIC_FIREBASE_AUTH_URL ?? '',
  firebaseTokenUrl: process.env.EXPO_PUBLIC_FIREBASE_TOKEN_URL ?? '',
  firebaseDatabaseUrl: process.env.EXPO_PUBLIC_FIREBASE_DATABASE_URL ?? '',
  firebaseApiKey: process.env.EXPO_PUBLIC_FIREBASE_API_KEY ?? '',

  googleApiKey: process.env.EXPO_PUBLIC_GOOGLE_API_KEY ?? '',
  growthbookClientKey: process.env.EXPO_PUBLIC_GROWTHBOOK_CLIENT_KEY ?? '',
  singularSdkKey: process.env.EXPO_PUBLIC_SINGULAR_SDK_KEY ?? '',
  singularSdkSecret: process.env.EXPO_PUBLIC_SINGULAR_SDK_SECRET ?? '',
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '',
  optimoveKey: process.env.EXPO_PUBLIC_OPTIMOVE_KEY ?? '',
  optimobileKey: process.env.EXPO_PUBLIC_OPTIMOBILE_KEY ?? '',
  sentryDsn: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',

  fastSignInCode: process.env.EXPO_PUBLIC_FAST_SIGN_IN_CODE ?? '',
};
