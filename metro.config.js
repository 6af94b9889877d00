const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The gallery and the measurements open a page of their own in place of the app's. They are chosen
// here, not in index.ts, so that nothing of them reaches the app's own build.
const page = process.env.TARVO_PAGE;
if (page) {
  config.cacheVersion = page;
  config.resolver.resolveRequest = (context, moduleName, platform) =>
    moduleName === './src/app/main'
      ? { type: 'sourceFile', filePath: path.join(__dirname, page) }
      : context.resolveRequest(context, moduleName, platform);
}

module.exports = config;
