const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { buildStepCounter } = require('./scripts/buildStepCounter.cjs');
const { writeWhenNew } = require('./scripts/writeWhenNew.cjs');

const config = getDefaultConfig(__dirname);

// The app gets its version from here, so that it doesn't contain all of package.json.
process.env.EXPO_PUBLIC_VERSION = require('./package.json').version;

// The build settings are written into the code. Without this, a cached module could have those of another build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// A module runs when something of it is first used, not when it is imported. So only half of the code runs at the
// start. Modules that have to run at once are imported without naming anything of them: see src/app/main.tsx.
const page = process.env.TARVO_PAGE;
// The benchmark compares the app's start with that of an empty app, which is built as Expo builds any app.
if (page !== 'bench/emptyApp.tsx') {
  config.transformer.getTransformOptions = async () => ({
    transform: { experimentalImportSupport: true, inlineRequires: true },
  });
}

// In a browser, the map loads these two files when it is first shown. If the app imported the style sheet, it would
// load at every start.
for (const name of ['maplibre-gl-worker.mjs', 'maplibre-gl.css']) {
  const content = fs.readFileSync(require.resolve(`maplibre-gl/dist/${name}`));
  writeWhenNew(path.join(__dirname, 'public', name), content);
}

buildStepCounter();

config.resolver.resolveRequest = (context, moduleName, platform) => {
  // The gallery and the benchmarks show a page of their own instead of the app. It is chosen here, not in index.ts, so
  // that the app's own build contains nothing of it.
  if (page && moduleName === './src/app/main') {
    return { type: 'sourceFile', filePath: path.join(__dirname, page) };
  }
  // Leaves out zod's messages in fifty languages. The app has texts of its own.
  if (moduleName === '../locales/index.js' && /[\\/]zod[\\/]/.test(context.originModulePath)) {
    return { type: 'empty' };
  }
  return context.resolveRequest(context, moduleName, platform);
};

module.exports = config;
