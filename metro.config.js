const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The build settings are written into the code, and a cached module would keep those of another build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

const page = process.env.TARVO_PAGE;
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
