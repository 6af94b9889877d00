import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import config from '../app.config';

/* Writes both native projects beside the checkout's own, which a developer may be working in, and looks into them. */
const folder = `${process.env.BUILDS ?? '.local'}/native`;
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
for (const part of ['package.json', 'app.config.ts', 'tsconfig.json', 'assets']) {
  if (existsSync(part)) cpSync(part, join(folder, part), { recursive: true });
}
symlinkSync(join(process.cwd(), 'node_modules'), join(folder, 'node_modules'));
const run = (program: string, ...options: string[]) =>
  execFileSync(process.execPath, [join(process.cwd(), 'node_modules', program), ...options], {
    cwd: folder,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, CI: '1' },
  });
run('.bin/expo', 'prebuild', '--no-install');
// As far as a native build gets on any machine: the libraries' interfaces are written, and all of them can be linked.
run('react-native/scripts/generate-codegen-artifacts.js', '-p', '.', '-t', 'all', '-o', 'codegen');
run('.bin/expo-modules-autolinking', 'verify');

const manifest = readFileSync(join(folder, 'android/app/src/main/AndroidManifest.xml'), 'utf8');
const info = readFileSync(join(folder, 'ios/Tarvo/Info.plist'), 'utf8');
const scheme = String(config.scheme);

/** What the systems and stores demand, whether the configuration thinks of it or not. */
const demands: { [what: string]: readonly [project: string, found: string] } = {
  'scenes, or iPhones end the app at its start': [info, '<key>UIApplicationSceneManifest</key>'],
  'a word on encryption, or each upload waits for it': [info, '<key>ITSAppUsesNonExemptEncryption</key>'],
  'layouts that stay upright on Android 16': [manifest, 'PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'],
  'a kind for the run service': [manifest, 'android:foregroundServiceType="health"'],
  'the location in a locked pocket': [info, '<string>location</string>'],
  'the voice in a locked pocket': [info, '<string>audio</string>'],
  'links on Android': [manifest, `android:scheme="${scheme}"`],
  'links on iOS': [info, `<string>${scheme}</string>`],
};
/** The App Store refuses an app that links one of these without saying what for. */
const purposes = {
  'expo-calendar': ['CalendarsFullAccess', 'Calendars', 'RemindersFullAccess'],
  'expo-camera': ['Camera', 'Microphone'],
  'expo-location': ['LocationWhenInUse', 'LocationAlwaysAndWhenInUse'],
  'expo-sensors': ['Motion'],
  'expo-sharing': ['PhotoLibraryAdd'],
  'the health store': ['HealthShare', 'HealthUpdate'],
};
const languages = Object.keys(config.locales ?? {});
const textsOf = (language: string) =>
  readFileSync(join(folder, `ios/Tarvo/Supporting/${language}.lproj/InfoPlist.strings`), 'utf8');

const missing = [
  ...Object.keys(demands).filter((what) => !demands[what]?.[0].includes(demands[what][1])),
  ...(config.android?.permissions ?? []).filter((name) => !manifest.includes(`android.permission.${name}"`)),
  ...Object.entries(purposes).flatMap(([library, names]) =>
    names
      .map((name) => `NS${name}UsageDescription`)
      .filter((key) => ![info, ...languages.map(textsOf)].every((texts) => texts.includes(key)))
      .map((key) => `${key} for ${library}`),
  ),
];
if (missing.length > 0) console.error(`Missing from the native projects: ${missing.join(', ')}`);
const isStock = info.includes('Allow $(PRODUCT_NAME)');
if (isStock) console.error('A library has put a text of its own into Info.plist: "Allow $(PRODUCT_NAME) …"');
process.exitCode = missing.length > 0 || isStock ? 1 : 0;
