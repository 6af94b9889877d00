import { defineConfig } from '@playwright/test';

const builds = process.env.BUILDS ?? '.local';
const backendPort = Number(process.env.BACKEND_PORT ?? 4010);
const appPort = backendPort + 1;
const galleryPort = backendPort + 2;
const recorderPort = backendPort + 3;

/**
 * For each test, Chromium would load the suggestions of its address bar, which takes it as long as the app. The flag for
 * this replaces Playwright's own, so the features that Playwright switches off are named again.
 */
const unneeded = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'msEdgeUpdateLaunchServicesPreferredVersion',
  'msForceBrowserSignIn',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'TcpPortRandomizationWin',
  'ThirdPartyStoragePartitioning',
];

/** Tests the built app with the local backend. `scripts/screens.mjs` builds the pages first. */
export default defineConfig({
  testDir: 'e2e',
  outputDir: `${builds}/test-results`,
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  // The usual five seconds are too short on a busy machine.
  expect: { timeout: 20_000 },
  // Some tests set the clock or kill the browser, and can fail on a busy machine. A test that only passes at a later
  // try is listed as flaky.
  retries: 2,
  reporter: 'list',
  use: {
    viewport: { width: 390, height: 844 },
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
      args: [`--disable-features=${unneeded}`],
    },
  },
  projects: [
    { name: 'app', testIgnore: 'gallery*', use: { baseURL: `http://localhost:${appPort}` } },
    { name: 'gallery', testMatch: 'gallery*', use: { baseURL: `http://localhost:${galleryPort}` } },
  ],
  webServer: [
    {
      command: 'tsx server/main.ts',
      port: backendPort,
      env: { PORT: String(backendPort), BACKEND_DATA_FILE: `${builds}/e2e-${Date.now()}.json` },
    },
    { command: `node scripts/serveFolder.mjs ${builds}/app ${appPort}`, port: appPort },
    { command: `node scripts/serveFolder.mjs ${builds}/gallery ${galleryPort}`, port: galleryPort },
    { command: `node scripts/serveFolder.mjs ${builds}/recorder ${recorderPort}`, port: recorderPort },
  ],
});
