import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

/** The settings are read when the module loads, so each test loads it anew. */
async function loadConfig(settings: Record<string, string> = {}) {
  for (const [name, value] of Object.entries(settings)) vi.stubEnv(`EXPO_PUBLIC_${name}`, value);
  return import('./config');
}

beforeEach(() => {
  vi.resetModules();
});
afterEach(() => {
  vi.unstubAllEnvs();
});

describe('a build', () => {
  it('gets its addresses from the settings, ready to have paths appended', async () => {
    const { config } = await loadConfig({
      BASE_URL: 'https://api.example.com',
      ASSETS_URL: 'https://assets.example.com/',
      HELP_CENTER_URL: 'https://help.example.com',
    });
    expect(config).toMatchObject({
      BASE_URL: 'https://api.example.com/',
      ASSETS_URL: 'https://assets.example.com/',
      LIVE_CHAT: 'https://assets.example.com/live-chat/index.html',
      HELP_CENTER: 'https://help.example.com/hc/%LOCALE%',
    });
  });

  it('has empty addresses where nothing is set', async () => {
    const { config } = await loadConfig({ BASE_URL: '', ASSETS_URL: '', WEBSITE_URL: '' });
    expect(config).toMatchObject({ BASE_URL: '', LIVE_CHAT: '', PRIVACY_POLICY: '' });
  });

  it.each([
    ['STAGING', 'STAGING', '483927'],
    ['PRODUCTION', 'PRODUCTION', ''],
    ['staging', 'PRODUCTION', ''],
    ['', 'PRODUCTION', ''],
  ])('with the environment setting %j is a %s build', async (setting, environment, code) => {
    const { config, ENV } = await loadConfig({ ENV: setting, FAST_SIGN_IN_CODE: '483927' });
    expect([ENV, config.ENV, config.FAST_SIGN_IN_CODE]).toEqual([environment, environment, code]);
  });
});

it('changes settings by their paths until the app starts again', async () => {
  const { config, modifyConfig } = await loadConfig({ BASE_URL: 'https://api.example.com/' });
  modifyConfig({});
  modifyConfig({ BASE_URL: 'https://other.example.com/', 'flags.isNew': true, 'flags.limit': 3 });
  expect(config).toMatchObject({
    BASE_URL: 'https://other.example.com/',
    flags: { isNew: true, limit: 3 },
  });

  vi.resetModules();
  expect((await import('./config')).config).toMatchObject({ BASE_URL: 'https://api.example.com/' });
});
