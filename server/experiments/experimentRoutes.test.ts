import { GrowthBook } from '@growthbook/growthbook';
import { expect, it } from 'vitest';
import { startBackend } from '../testing/startBackend';

it('the experiment service’s own client reads a feature, and notices when it is changed and removed', async () => {
  const backend = await startBackend();
  const client = new GrowthBook({ apiHost: backend.url, clientKey: 'sdk-local' });
  const setFeature = (defaultValue: unknown) =>
    backend.call('PUT', '/dev/features/goal_progress', { defaultValue });
  const read = async () => {
    await client.refreshFeatures({ skipCache: true });
    return client.getFeatureValue<unknown>('goal_progress', 'default of the app');
  };

  await client.init();
  expect(await read()).toBe('default of the app');
  await setFeature(true);
  expect(await read()).toBe(true);
  await setFeature({ BASE_URL: 'http://localhost' });
  expect(await read()).toEqual({ BASE_URL: 'http://localhost' });
  await backend.call('DELETE', '/dev/features/goal_progress');
  expect(await read()).toBe('default of the app');
  client.destroy();
  await backend.close();
});

it('a malformed feature is refused, and changes nothing', async () => {
  const backend = await startBackend();
  const deep = `${'['.repeat(5000)}${']'.repeat(5000)}`;
  for (const body of [
    '{}',
    'null',
    '{"defaultValue":',
    '{"defaultValue":true,"rules":"all"}',
    `{"defaultValue":${deep}}`,
    `{"defaultValue":true,"rules":[{"force":${deep}}]}`,
  ]) {
    const { status } = await backend.call('PUT', '/dev/features/goal_progress', body);
    expect([body.slice(0, 50), status]).toEqual([body.slice(0, 50), 400]);
  }
  expect((await backend.call('GET', '/api/features/sdk-local')).body).toHaveProperty('features', {});
  await backend.close();
});
