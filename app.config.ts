import { withSentry } from '@sentry/react-native/expo';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';
import { version } from './package.json';
import type { TarvoLanguages } from './src/constants/languages';

/** What iOS shows when it asks for a permission, in the language of the phone. */
const reasons = {
  en: {
    location:
      'Tarvo measures the distance, pace and path of your run, also while your phone is locked in your pocket.',
    motion: 'Tarvo notices when you stop and start moving during a run.',
    camera: 'Tarvo counts your steps during the fitness assessment.',
    calendar: 'Tarvo puts your workouts into your calendar.',
    healthCheck: 'Tarvo checks whether it may save your runs to Health.',
    healthUpdate: 'Tarvo saves your runs and their calories to Health.',
    photos: 'Tarvo saves the pictures of your runs and trophies that you want to keep.',
    album: 'Tarvo adds pictures of your runs to your photos and looks at none of them.',
    microphone: 'Tarvo records no sound. It only uses the camera, to count your steps.',
    reminders: 'Tarvo puts your workouts into your calendar and leaves your reminders alone.',
  },
  de: {
    location:
      'Tarvo misst Distanz, Tempo und Strecke deines Laufs, auch wenn dein Handy gesperrt in der Tasche steckt.',
    motion: 'Tarvo merkt, wann du bei einem Lauf stehen bleibst und wann du weiterläufst.',
    camera:
      'Wir nutzen deine Kamera, um deine Schritte zu zählen, ohne dabei ein Video aufzuzeichnen oder zu speichern.',
    calendar: 'Erlaube Tarvo, deine Workouts in deinem Kalender zu speichern.',
    healthCheck: 'Tarvo prüft, ob es deine Läufe in Health sichern darf.',
    healthUpdate: 'Erlaube den Zugriff auf Health, damit Tarvo Workouts hochladen und aufzeichnen kann.',
    photos: 'Tarvo sichert die Bilder deiner Läufe und Trophäen, die du behalten möchtest.',
    album: 'Tarvo legt Bilder deiner Läufe zu deinen Fotos und sieht sich keines davon an.',
    microphone: 'Tarvo nimmt keinen Ton auf. Es nutzt nur die Kamera, um deine Schritte zu zählen.',
    reminders: 'Tarvo trägt deine Workouts in deinen Kalender ein und lässt deine Erinnerungen in Ruhe.',
  },
  es: {
    location:
      'Tarvo mide la distancia, el ritmo y el recorrido de tu carrera, también con el teléfono bloqueado en el bolsillo.',
    motion: 'Tarvo nota cuándo te paras y cuándo vuelves a moverte durante una carrera.',
    camera: 'Usamos tu cámara para contar tus pasos, sin grabar ni guardar ningún vídeo.',
    calendar: 'Permite que Tarvo guarde tus entrenamientos en tu calendario.',
    healthCheck: 'Tarvo comprueba si puede guardar tus carreras en Salud.',
    healthUpdate: 'Permite el acceso a Salud para que Tarvo pueda guardar tus entrenamientos y sus calorías.',
    photos: 'Tarvo guarda las imágenes de tus carreras y trofeos que quieras conservar.',
    album: 'Tarvo añade imágenes de tus carreras a tus fotos y no mira ninguna.',
    microphone: 'Tarvo no graba ningún sonido. Solo usa la cámara para contar tus pasos.',
    reminders: 'Tarvo guarda tus entrenamientos en tu calendario y no toca tus recordatorios.',
  },
  fr: {
    location:
      'Tarvo mesure la distance, le rythme et le parcours de votre course, même avec le téléphone verrouillé dans la poche.',
    motion: 'Tarvo remarque quand vous vous arrêtez et quand vous repartez pendant une course.',
    camera: 'Nous utilisons votre caméra pour compter vos pas, sans enregistrer ni conserver de vidéo.',
    calendar: 'Autorisez Tarvo à enregistrer vos entraînements dans votre calendrier.',
    healthCheck: 'Tarvo vérifie s’il peut enregistrer vos courses dans Santé.',
    healthUpdate:
      'Autorisez l’accès à Santé pour que Tarvo puisse y enregistrer vos entraînements et leurs calories.',
    photos: 'Tarvo enregistre les images de vos courses et de vos trophées que vous voulez garder.',
    album: 'Tarvo ajoute des images de vos courses à vos photos et n’en regarde aucune.',
    microphone: 'Tarvo n’enregistre aucun son. Il utilise seulement la caméra pour compter vos pas.',
    reminders: 'Tarvo ajoute vos entraînements à votre calendrier et ne touche pas à vos rappels.',
  },
  it: {
    location:
      'Tarvo misura la distanza, il ritmo e il percorso della tua corsa, anche con il telefono bloccato in tasca.',
    motion: 'Tarvo si accorge quando ti fermi e quando riparti durante una corsa.',
    camera: 'Useremo la tua fotocamera per contare i passi senza registrare o salvare alcun filmato.',
    calendar: 'Consenti a Tarvo di salvare gli allenamenti nel tuo calendario.',
    healthCheck: 'Tarvo controlla se può salvare le tue corse in Salute.',
    healthUpdate:
      "Consenti l'accesso a Health in modo che Tarvo possa caricare e registrare gli allenamenti.",
    photos: 'Tarvo salva le immagini delle tue corse e dei tuoi trofei che vuoi conservare.',
    album: 'Tarvo aggiunge immagini delle tue corse alle tue foto e non ne guarda nessuna.',
    microphone: 'Tarvo non registra alcun suono. Usa solo la fotocamera per contare i tuoi passi.',
    reminders: 'Tarvo salva gli allenamenti nel tuo calendario e non tocca i tuoi promemoria.',
  },
} satisfies Record<TarvoLanguages, object>;

const toInfoPlist = (reason: (typeof reasons)['en']) => ({
  NSLocationWhenInUseUsageDescription: reason.location,
  NSLocationAlwaysAndWhenInUseUsageDescription: reason.location,
  NSMotionUsageDescription: reason.motion,
  NSCameraUsageDescription: reason.camera,
  NSCalendarsFullAccessUsageDescription: reason.calendar,
  // iOS 16 looks for the reason under this name.
  NSCalendarsUsageDescription: reason.calendar,
  // For people who save a picture with the share sheet. Without this text, iOS would end the app at that moment.
  NSPhotoLibraryAddUsageDescription: reason.photos,
  // Tarvo never asks for the photos, the microphone or the reminders. But its libraries could, and then the App Store
  // wants a text for each.
  NSPhotoLibraryUsageDescription: reason.album,
  NSMicrophoneUsageDescription: reason.microphone,
  NSRemindersFullAccessUsageDescription: reason.reminders,
  NSHealthShareUsageDescription: reason.healthCheck,
  NSHealthUpdateUsageDescription: reason.healthUpdate,
});

/** Has to be higher for each upload: the stores refuse a number that they have seen. */
const buildNumber = process.env.BUILD_NUMBER || '1';

/** What iOS lets the app do while the phone is locked. */
const backgroundModes = ['location', 'audio'];

const config: ExpoConfig = {
  name: 'Tarvo',
  slug: 'tarvo',
  version,
  scheme: 'zaravure',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  locales: Object.fromEntries(
    Object.entries(reasons).map(([language, reason]) => [language, { ios: toInfoPlist(reason) }]),
  ),
  ios: {
    bundleIdentifier: 'com.quenby.tarvo',
    buildNumber,
    supportsTablet: false,
    config: { usesNonExemptEncryption: false },
    entitlements: { 'com.apple.developer.usernotifications.time-sensitive': true },
    infoPlist: {
      UIBackgroundModes: backgroundModes,
      LSApplicationQueriesSchemes: ['mailto'],
      ...toInfoPlist(reasons.en),
    },
  },
  android: {
    package: 'com.quenby.tarvo',
    versionCode: Number(buildNumber),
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
      // Android gives this permission without asking the person. The run's service is of the kind `health`, which needs
      // a permission such as this one before it may start.
      'HIGH_SAMPLING_RATE_SENSORS',
      'POST_NOTIFICATIONS',
      'READ_CALENDAR',
      'SCHEDULE_EXACT_ALARM',
      'WRITE_CALENDAR',
      'VIBRATE',
      'WAKE_LOCK',
    ],
    // Libraries ask for these, for things that Tarvo doesn't do.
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
    // iOS refuses to start an app that was built with the newest Xcode and doesn't use scenes. Can go with Expo SDK 58.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-sqlite',
    'expo-localization',
    [
      'expo-location',
      {
        isIosBackgroundLocationEnabled: true,
        isAndroidBackgroundLocationEnabled: true,
        // Leaves out the text for iOS 10. Those for newer versions are in `toInfoPlist`.
        locationAlwaysPermission: false,
      },
    ],
    ['expo-notifications', { icon: './assets/notification_icon.png', color: '#11ab51' }],
    ['expo-calendar', { remindersPermission: reasons.en.reminders }],
    // The coach can speak while the phone is locked because the run has a service of its own, so this library needs
    // none. Tarvo never records sound.
    [
      'expo-audio',
      {
        enableBackgroundPlayback: false,
        recordAudioAndroid: false,
        microphonePermission: reasons.en.microphone,
      },
    ],
    'expo-video',
    '@maplibre/maplibre-react-native',
    [
      'expo-splash-screen',
      { backgroundColor: '#ffffff', image: './assets/appicon_rounded.png', imageWidth: 90 },
    ],
  ],
  experiments: { tsconfigPaths: true },
  // Expo takes any folder `src/app` for one of its router's, and says so at each start. With this line it doesn't say
  // it.
  extra: { router: { root: 'src/app' } },
};

const withOwnManifest: ConfigPlugin = (base) =>
  withAndroidManifest(base, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    // The library that starts the run's service doesn't say of which kind it is, but Android wants to know.
    const service = {
      'android:name': 'com.asterinet.react.bgactions.RNBackgroundActionsTask',
      'android:foregroundServiceType': 'health',
      'android:exported': 'false',
      'android:stopWithTask': 'true',
    } as const;
    application.service = [...(application.service ?? []), { $: service }];
    // Tarvo measures the screen only once, at its start, so its window has to keep its size: no half screen, and none that
    // grows when a phone is unfolded.
    AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults).$['android:resizeableActivity'] =
      'false';
    // Below such a window, some makers' tall phones leave a black bar, unless the app says how tall it may be. Android
    // ignores a whole number here.
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, 'android.max_aspect', '2.9');
    // From Android 16 on, tablets and unfolded phones turn an app even if it asks to stay upright, and change its size.
    // With this property, it is left as it is.
    const staysUpright = {
      'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
      'android:value': 'true',
    };
    Object.assign(application, { property: [{ $: staysUpright }] });
    // Android only tells an app of mail programs if it has asked for them here.
    const mailProgram = {
      action: [{ $: { 'android:name': 'android.intent.action.SENDTO' } }],
      data: [{ $: { 'android:scheme': 'mailto' } }],
    };
    project.modResults.manifest.queries.push({ intent: [mailProgram] });
    return project;
  });

const withOwnTheme: ConfigPlugin = (base) =>
  withAndroidStyles(base, (project) => {
    const switchOff = (name: string, targetApi: string) => {
      project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
        add: true,
        parent: AndroidConfig.Styles.getAppThemeGroup(),
        name,
        value: 'false',
        targetApi,
      });
    };
    // In dark mode, some makers' phones reverse the colours of each app that doesn't forbid it.
    switchOff('android:forceDarkAllowed', '29');
    // Android 15 breaks a line by the ink of its letters. React Native measures without it, so some short texts would
    // lose their last letter or word. Can go with React Native 0.88.2.
    switchOff('android:useBoundsForWidth', '35');
    return project;
  });

const keepTasks = `\
    // The service that passes on the places of a run only knows the context that it was made with, and React Native's own
    // is gone once the app's code begins anew. Can go with Expo SDK 58.
    expo.modules.interfaces.taskManager.TaskServiceProviderHelper.getTaskServiceImpl(this)
`;

const leaveDeadConnections = `\
    // A connection can die without a word, as when somebody walks out of their Wi-Fi. The library only leaves
    // it after a read that took too long, so that has to fail before the request's own time is up.
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { client ->
      client.addInterceptor { chain ->
        val limit = (chain.call().timeout().timeoutNanos() / 1_000_000_000).toInt()
        // Zero means no limit.
        val seconds = (limit - 1).coerceAtLeast(0)
        chain.withReadTimeout(seconds, java.util.concurrent.TimeUnit.SECONDS).proceed(chain.request())
      }
    }
`;

const withOwnApplication: ConfigPlugin = (base) =>
  withMainApplication(base, (project) => {
    const start = '    loadReactNative(this)\n';
    project.modResults.contents = project.modResults.contents.replace(
      start,
      `${leaveDeadConnections}${keepTasks}${start}`,
    );
    return project;
  });

const letPictureGo = `\
    // On Android 12 and 13, the app's first picture would stay for good if somebody leaves the app while it starts. Without
    // the library's listener, Android takes the picture away by itself. Can go with Expo SDK 58.
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }
`;

const catchTouches = `\
  // Android's own list can fail under two fingers, which would end the app. Can go with React Native 0.87.
  override fun dispatchTouchEvent(event: android.view.MotionEvent?): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (_: IllegalArgumentException) {
      false
    }

`;

const withOwnActivity: ConfigPlugin = (base) =>
  withMainActivity(base, (project) => {
    const creation = '    super.onCreate(null)\n';
    const start = '  override fun onCreate(';
    project.modResults.contents = project.modResults.contents
      .replace(creation, `${creation}${letPictureGo}`)
      .replace(start, `${catchTouches}${start}`);
    return project;
  });

/** The library expo-task-manager adds the mode `fetch`, which Tarvo doesn't need. */
const withOwnBackgroundModes: ConfigPlugin = (base) =>
  withInfoPlist(base, (project) => {
    project.modResults.UIBackgroundModes = backgroundModes;
    return project;
  });

/** What an iPhone does first. Nothing that Tarvo knows of a person may stay in files that it doesn't clear itself. */
const firstSteps = `\
    // iOS would keep each answer of the server in a file, where the next person could get it.
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, diskPath: nil)
    // The app's database holds answers about health. Apple forbids to put those into iCloud's backup.
    var database = URL(fileURLWithPath: NSHomeDirectory()).appendingPathComponent("Documents/SQLite")
    try? FileManager.default.createDirectory(at: database, withIntermediateDirectories: true)
    var backup = URLResourceValues()
    backup.isExcludedFromBackup = true
    try? database.setResourceValues(backup)
`;

/** People can choose another language in Tarvo than on their iPhone. */
const chooseVoice = `\
    // VoiceOver reads an app in the phone's language, unless the app names another. deviceLocale.ts writes that one
    // down, also while the app is open.
    application.accessibilityLanguage = UserDefaults.standard.stringArray(forKey: "voiceLanguages")?.first
    NotificationCenter.default.addObserver(forName: UserDefaults.didChangeNotification, object: nil, queue: nil) { _ in
      // Whoever has changed a setting waits for this block, so it may not wait for the main thread.
      DispatchQueue.main.async {
        UIApplication.shared.accessibilityLanguage = UserDefaults.standard.stringArray(forKey: "voiceLanguages")?.first
      }
    }
`;

const withFirstSteps: ConfigPlugin = (base) =>
  withAppDelegate(base, (project) => {
    const start = '    let delegate = ReactNativeDelegate()\n';
    project.modResults.contents = project.modResults.contents.replace(
      start,
      `${firstSteps}${chooseVoice}${start}`,
    );
    return project;
  });

/** Lets each release upload its source maps for the crash reports. Without a token, this step is left out. */
const withSourceMaps: ConfigPlugin = (base) => {
  const { SENTRY_AUTH_TOKEN, SENTRY_ORG: organization, SENTRY_PROJECT: project } = process.env;
  return SENTRY_AUTH_TOKEN ? withSentry(base, { organization, project }) : base;
};

/** One for each file of the native projects that Tarvo changes. */
const own = [
  withOwnManifest,
  withOwnTheme,
  withOwnApplication,
  withOwnActivity,
  withOwnBackgroundModes,
  withFirstSteps,
];

export default own.reduce<ExpoConfig>((changed, plugin) => plugin(changed), withSourceMaps(config));
