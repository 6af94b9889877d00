import { mergeConfig } from 'vitest/config';
import tests from '../vitest.config.mts';

/** The measures use the app's own code and the phone of the tests, `test/phone`. */
const config = mergeConfig(tests, {
  // In production the libraries leave out their checks, as they do on a phone.
  test: {
    env: { NODE_ENV: 'production' },
    testTimeout: 600_000,
    reporters: ['dot'],
    fileParallelism: false,
  },
});
config.test.include = ['bench/*.measure.ts'];
export default config;
