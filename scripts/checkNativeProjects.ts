import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import config from '../app.config';

/*
 * Writes both native projects into a folder of their own, and checks them. A developer may be working in those of the
 * checkout.
 */
const folder = `${process.env.BUILDS ?? '.local'}/native`;
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
for (const part of ['package.json', 'app.config.ts', 'react-native.config.js', 'tsconfig.json', 'assets']) {
  if (existsSync(part)) cpSync(part, join(folder, part), { recursive: true });
}
symlinkSync(join(process.cwd(), 'node_modules'), join(folder, 'node_modules'));
const run = (program: string, ...options: string[]) =>
  execFileSync(process.execPath, [join(process.cwd(), 'node_modules', program), ...options], {
    cwd: folder,
    stdio: ['ignore', 'pipe', 'inherit'],
    encoding: 'utf8',
    // Only with a token do the projects upload their source maps.
    env: { ...process.env, CI: '1', SENTRY_AUTH_TOKEN: 'any' },
  });
run('.bin/expo', 'prebuild', '--no-install');
// These parts of a native build work on any machine: code is generated for the libraries, and all of them can be
// linked.
run('react-native/scripts/generate-codegen-artifacts.js', '-p', '.', '-t', 'all', '-o', 'codegen');
const link = (...options: string[]) => run('.bin/expo-modules-autolinking', ...options);
link('verify');
const linkedOnAndroid = link('react-native-config', '--json', '--platform', 'android');
const linkedOnIos = link('react-native-config', '--json', '--platform', 'ios');
const expoOnIos: { modules: { packageName: string }[] } = JSON.parse(
  link('resolve', '--json', '--platform', 'apple'),
);

const manifest = readFileSync(join(folder, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
const info = readFileSync(join(folder, 'ios/Tarvo/Info.plist'), 'utf8');
const styles = readFileSync(join(folder, 'android/app/src/main/res/values/styles.xml'), 'utf8');
const classOf = (name: string) =>
  readFileSync(join(folder, 'android/app/src/main/java/com/quenby/tarvo', `${name}.kt`), 'utf8');
const application = classOf('MainApplication');
const activity = classOf('MainActivity');
const launch = readFileSync(join(folder, 'ios/Tarvo/AppDelegate.swift'), 'utf8');
const androidBuild = readFileSync(join(folder, 'android/app/build.gradle'), 'utf8');
const iosBuild = readFileSync(join(folder, 'ios/Tarvo.xcodeproj/project.pbxproj'), 'utf8');
const scheme = String(config.scheme);

/** What phones and stores demand: a text that has to be found in the project named beside it. */
const demands: { [what: string]: readonly [project: string, found: string] } = {
  'scenes, or iPhones end the app at its start': [info, '<key>UIApplicationSceneManifest</key>'],
  'a word on encryption, or each upload waits for it': [info, '<key>ITSAppUsesNonExemptEncryption</key>'],
  'layouts that stay upright on Android 16': [manifest, 'PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'],
  'a window that keeps its size': [manifest, 'android:resizeableActivity="false"'],
  'a window as tall as the phone': [manifest, 'android:name="android.max_aspect" android:value="2.9"'],
  'colours that no dark mode reverses': [styles, 'name="android:forceDarkAllowed"'],
  'texts that keep their last letter': [styles, 'name="android:useBoundsForWidth"'],
  'places of a run after its code began anew': [
    application,
    'getTaskServiceImpl(this)\n    loadReactNative(',
  ],
  'an end for connections that have died': [application, 'chain.withReadTimeout('],
  'a first picture that goes away': [activity, 'splashScreen.clearOnExitAnimationListener()'],
  'two fingers on a list': [activity, 'catch (_: IllegalArgumentException)'],
  'no answers of the server in files of iOS': [launch, 'URLCache.shared = URLCache('],
  'no answers about health in iCloud': [launch, 'isExcludedFromBackup = true'],
  'the voice of the chosen language': [launch, 'accessibilityLanguage = UserDefaults'],
  'settings that never wait for the main thread': [launch, 'didChangeNotification, object: nil, queue: nil'],
  'a kind for the run service': [manifest, 'android:foregroundServiceType="health"'],
  'the location in a locked pocket': [info, '<string>location</string>'],
  'the voice in a locked pocket': [info, '<string>audio</string>'],
  'the run service itself': [linkedOnAndroid, 'new BackgroundActionsPackage()'],
  'an alarm that needs no display': [linkedOnAndroid, 'new BackgroundTimerPackage()'],
  'source maps for crash reports on Android': [androidBuild, '"sentry.gradle"'],
  'source maps for crash reports on iOS': [iosBuild, '/scripts/sentry-xcode.sh'],
  'mail programs on Android': [manifest, 'android:scheme="mailto"'],
  'links on Android': [manifest, `android:scheme="${scheme}"`],
  'links on iOS': [info, `<string>${scheme}</string>`],
};
/**
 * If an app's code names one of these classes, the App Store demands a text that says what for, even if the class is
 * never used.
 */
const purposes: readonly (readonly [code: RegExp, ...names: string[]])[] = [
  [/\bAVCaptureDevice\b/, 'Camera'],
  [/\bAVAudioRecorder\b/, 'Microphone'],
  [/\bCBCentralManager\b/, 'BluetoothAlways'],
  [/\bCLLocationManager\b/, 'LocationWhenInUse', 'LocationAlwaysAndWhenInUse'],
  [/\bCM(Pedometer|MotionActivityManager)\b/, 'Motion'],
  [/\bCNContactStore\b/, 'Contacts'],
  [/\bEKEventStore\b/, 'CalendarsFullAccess', 'Calendars', 'RemindersFullAccess'],
  [/\bPH(Asset|PhotoLibrary)\b/, 'PhotoLibrary'],
  [/\bSFSpeechRecognizer\b/, 'SpeechRecognition'],
  // On the share sheet, people can save a picture among their photos.
  [/\bUIActivityViewController\b/, 'PhotoLibraryAdd'],
];
const packagesOnIos = [
  ...Object.keys(JSON.parse(linkedOnIos).dependencies),
  ...expoOnIos.modules.map(({ packageName }) => packageName),
];
const codeOnIos = packagesOnIos
  .flatMap((name) => [`node_modules/${name}/ios`, `node_modules/${name}/apple`])
  .filter(existsSync)
  .flatMap((path) => readdirSync(path, { recursive: true, encoding: 'utf8' }).map((file) => join(path, file)))
  .filter((path) => /\.(swift|mm?)$/.test(path))
  .map((path) => readFileSync(path, 'utf8'))
  .join();
const demandedPurposes = [
  ...purposes.flatMap(([code, ...names]) => (code.test(codeOnIos) ? names : [])),
  // The module for the health store isn't in this repository, so its code can't be searched.
  'HealthShare',
  'HealthUpdate',
];
const languages = Object.keys(config.locales ?? {});
const textsOf = (language: string) =>
  readFileSync(join(folder, `ios/Tarvo/Supporting/${language}.lproj/InfoPlist.strings`), 'utf8');

const missing = [
  ...Object.keys(demands).filter((what) => !demands[what]?.[0].includes(demands[what][1])),
  ...(config.android?.permissions ?? []).filter((name) => !manifest.includes(`android.permission.${name}"`)),
  ...demandedPurposes
    .map((name) => `NS${name}UsageDescription`)
    .filter((key) => ![info, ...languages.map(textsOf)].every((texts) => texts.includes(key))),
];
if (missing.length > 0) console.error(`Missing from the native projects: ${missing.join(', ')}`);
const isStock = info.includes('Allow $(PRODUCT_NAME)');
if (isStock) console.error('A library has put a text of its own into Info.plist: "Allow $(PRODUCT_NAME) …"');
const isIdle = info.includes('<string>fetch</string>');
if (isIdle) console.error('A library has put a background mode into Info.plist that nothing uses.');
process.exitCode = missing.length > 0 || isStock || isIdle ? 1 : 0;
