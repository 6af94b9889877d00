import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';
import { version } from './package.json';

const locationReason =
  'Tarvo measures the distance, pace and path of your run, also while your phone is locked in your pocket.';
const calendarReason = 'Tarvo puts your workouts into your calendar.';

const config: ExpoConfig = {
  name: 'Tarvo',
  slug: 'tarvo',
  version,
  scheme: 'zaravure',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: 'com.quenby.tarvo',
    supportsTablet: false,
    entitlements: { 'com.apple.developer.usernotifications.time-sensitive': true },
    infoPlist: {
      UIBackgroundModes: ['location', 'audio', 'fetch', 'remote-notification'],
      LSApplicationQueriesSchemes: ['mailto'],
      NSLocationWhenInUseUsageDescription: locationReason,
      NSLocationAlwaysAndWhenInUseUsageDescription: locationReason,
      NSMotionUsageDescription: 'Tarvo notices when you stop and start moving during a run.',
      NSCameraUsageDescription: 'Tarvo counts your steps during the fitness assessment.',
      NSCalendarsFullAccessUsageDescription: calendarReason,
      // What iOS 16 shows.
      NSCalendarsUsageDescription: calendarReason,
      NSHealthShareUsageDescription: 'Tarvo checks whether it may save your runs to Health.',
      NSHealthUpdateUsageDescription: 'Tarvo saves your runs and their calories to Health.',
    },
  },
  android: {
    package: 'com.quenby.tarvo',
    adaptiveIcon: {
      foregroundImage: './assets/adaptive_icon.png',
      monochromeImage: './assets/adaptive_icon.png',
      backgroundColor: '#11ab51',
    },
    permissions: [
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'ACCESS_BACKGROUND_LOCATION',
      'ACTIVITY_RECOGNITION',
      'CAMERA',
      'FOREGROUND_SERVICE',
      'FOREGROUND_SERVICE_HEALTH',
      'FOREGROUND_SERVICE_LOCATION',
      // Given without a question. A service for health starts only with a permission of this kind.
      'HIGH_SAMPLING_RATE_SENSORS',
      'POST_NOTIFICATIONS',
      'READ_CALENDAR',
      'SCHEDULE_EXACT_ALARM',
      'WRITE_CALENDAR',
      'VIBRATE',
      'WAKE_LOCK',
    ],
    // Asked for by libraries, for things that Tarvo doesn't do.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_PHONE_STATE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    'expo-font',
    'expo-secure-store',
    'expo-sqlite',
    'expo-localization',
    ['expo-location', { isIosBackgroundLocationEnabled: true, isAndroidBackgroundLocationEnabled: true }],
    ['expo-notifications', { icon: './assets/notification_icon.png', color: '#11ab51' }],
    'expo-calendar',
    // The coach speaks behind a locked screen because of the run's own service, and hears nobody.
    [
      'expo-audio',
      { enableBackgroundPlayback: false, recordAudioAndroid: false, microphonePermission: false },
    ],
    'expo-video',
    '@maplibre/maplibre-react-native',
    [
      'expo-splash-screen',
      { backgroundColor: '#ffffff', image: './assets/appicon_rounded.png', imageWidth: 90 },
    ],
  ],
  experiments: { tsconfigPaths: true },
  // Expo takes every src/app for a router's, and says so at each start, unless it is told that this is no news.
  extra: { router: { root: 'src/app' } },
};

/** The library of the run service leaves open what kind of service it is, and Android asks for it. */
const withRunService: ConfigPlugin = (base) =>
  withAndroidManifest(base, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const service = {
      'android:name': 'com.asterinet.react.bgactions.RNBackgroundActionsTask',
      'android:foregroundServiceType': 'health',
      'android:exported': 'false',
      'android:stopWithTask': 'true',
    } as const;
    application.service = [...(application.service ?? []), { $: service }];
    return project;
  });

export default withRunService(config);
