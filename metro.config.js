const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { buildStepCounter } = require('./scripts/buildStepCounter.cjs');
const { writeWhenNew } = require('./scripts/writeWhenNew.cjs');

const config = getDefaultConfig(__dirname);

// The app knows its version, and nothing else of its package.
process.env.EXPO_PUBLIC_VERSION = require('./package.json').version;

// The build settings are written into the code, and a cached module would keep those of another build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// A module runs when the first thing of it is used, not when it is imported: a start runs half as much. What has
// to be there before anything asks for it is imported by its name alone (src/app/main.tsx).
const page = process.env.TARVO_PAGE;
// The empty app that starts are measured against stays as Expo builds any other.
if (page !== 'bench/emptyApp.tsx') {
  config.transformer.getTransformOptions = async () => ({
    transform: { experimentalImportSupport: true, inlineRequires: true },
  });
}

// The browser's map fetches two files by itself. A style sheet that is imported would hold up every start.
for (const name of ['maplibre-gl-worker.mjs', 'maplibre-gl.css']) {
  const content = fs.readFileSync(require.resolve(`maplibre-gl/dist/${name}`));
  writeWhenNew(path.join(__dirname, 'public', name), content);
}

buildStepCounter();

config.resolver.resolveRequest = (context, moduleName, platform) => {
  // The gallery and the measurements open a page of their own in place of the app's. They are chosen
  // here, not in index.ts, so that nothing of them reaches the app's own build.
  if (page && moduleName === './src/app/main') {
    return { type: 'sourceFile', filePath: path.join(__dirname, page) };
  }
  // Zod's messages in fifty languages: the app says in its own texts what is wrong.
  if (moduleName === '../locales/index.js' && /[\\/]zod[\\/]/.test(context.originModulePath)) {
    return { type: 'empty' };
  }
  return context.resolveRequest(context, moduleName, platform);
};

module.exports = config;
