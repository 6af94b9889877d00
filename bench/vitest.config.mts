import { mergeConfig } from 'vitest/config';
import tests from '../vitest.config.mts';

/** The measures run the app's own code with the phone's stand-ins, as its tests do. */
const config = mergeConfig(tests, {
  // The libraries leave out their checks, as they do on a phone.
  test: {
    env: { NODE_ENV: 'production' },
    testTimeout: 600_000,
    reporters: ['dot'],
    fileParallelism: false,
  },
});
config.test.include = ['bench/*.measure.ts'];
export default config;
