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
const missing = [
  ...(config.android?.permissions ?? []).filter((name) => !manifest.includes(`android.permission.${name}"`)),
  ...Object.keys(config.ios?.infoPlist ?? {}).filter((key) => !info.includes(`<key>${key}</key>`)),
  ...['health'].filter((kind) => !manifest.includes(`android:foregroundServiceType="${kind}"`)),
  ...['location', 'audio'].filter((mode) => !info.includes(`<string>${mode}</string>`)),
  ...(manifest.includes(`android:scheme="${scheme}"`) && info.includes(`<string>${scheme}</string>`)
    ? []
    : [`${scheme}://`]),
];
if (missing.length > 0) {
  console.error(`Missing from the native projects: ${missing.join(', ')}`);
  process.exitCode = 1;
}
