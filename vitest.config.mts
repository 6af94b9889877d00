import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const root = fileURLToPath(new URL('.', import.meta.url)).replaceAll('\\', '/');

/**
 * Tests run the app's real code. Only the modules of src/platform are replaced, by those of the same name in
 * test/phone.
 */
const phoneStandIns = {
  name: 'phone-stand-ins',
  enforce: 'pre' as const,
  resolveId(source: string, importer = '') {
    const isInside = importer.startsWith(`${root}src/platform/`) && source.startsWith('./');
    const path = isInside ? `${root}src/platform/${source.slice(2)}` : source;
    const [, name] = path.split(`${root}src/platform/`);
    return name && ['ts', 'tsx'].map((ending) => `${root}test/phone/${name}.${ending}`).find(existsSync);
  },
};

export default defineConfig({
  plugins: [phoneStandIns],
  assetsInclude: ['**/*.html', '**/*.bin'],
  resolve: {
    alias: [
      { find: /^@\//, replacement: `${root}src/` },
      { find: /^react-native$/, replacement: 'react-native-web/dist/cjs/index.js' },
    ],
    extensions: ['.web.ts', '.web.tsx', '.web.js', '.ts', '.tsx', '.mjs', '.js', '.json'],
  },
  define: { __DEV__: 'false' },
  test: {
    include: ['{src,packages,server,test,scripts}/**/*.test.{ts,tsx}'],
    server: { deps: { inline: [/@react-navigation/] } },
    env: { TZ: 'Europe/Berlin', NODE_ENV: 'test' },
    // Some tests play whole workouts and plans, which takes long on a busy machine.
    testTimeout: 30_000,
    setupFiles: ['test/patience.ts'],
    expect: { poll: { timeout: 15_000 } },
  },
});
