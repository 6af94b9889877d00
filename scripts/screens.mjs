// Builds the app and tries its screens in a browser: `npm run screens`, or `npm run screens -- e2e/start.spec.ts`.
import { build, runProgram } from './build.mjs';
import { findBrowser, installPackages, localSettings } from './setUp.mjs';

const backendPort = Number(process.env.BACKEND_PORT ?? 4010);

export async function checkScreens(...options) {
  const browser = findBrowser();
  await build('app', { backendPort });
  await build('gallery', { page: 'gallery/main.tsx', backendPort });
  await build('recorder', { page: 'e2e/pages/recorder.tsx', backendPort });
  return runProgram('playwright', ['test', ...options], {
    ...localSettings(backendPort),
    CHROMIUM_PATH: browser,
    BACKEND_PORT: String(backendPort),
  });
}

if (process.argv[1]?.endsWith('screens.mjs')) {
  installPackages();
  await checkScreens(...process.argv.slice(2)).then(console.log, (output) => {
    console.error(output);
    process.exitCode = 1;
  });
}
