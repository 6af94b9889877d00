import { setPolyfills } from '@growthbook/growthbook';
import type { UnknownAction } from '@reduxjs/toolkit';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Api } from '@/api/Api';
import { changeBaseUrl } from '@/api/apiClient';
import { config } from '@/config/config';
import { defaultFeaturesValues } from '@/constants/features';
import { actions } from '@/core/actions';
import type { RootState } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { startBackend } from '../../server/testing/startBackend';
import { startStore } from '../../test/startStore';
import { experimentsSaga } from './experimentsSaga';
import { GrowthbookClient } from './GrowthbookClient';

let backend: Awaited<ReturnType<typeof startBackend>>;

beforeEach(async () => {
  backend = await startBackend();
  config.GROWTHBOOK_URL = backend.url;
  config.GROWTHBOOK_CLIENT_KEY = 'local';
  changeBaseUrl(`${backend.url}/`);
});
afterEach(async () => {
  GrowthbookClient.growthbook?.destroy();
  await backend.close();
});

const setFeature = (key: string, defaultValue: unknown, rules?: unknown[]) =>
  backend.call('PUT', `/dev/features/${key}`, { defaultValue, rules });

/** Starts the app anew, with what it has stored the last time. */
function startApp(stored?: RootState) {
  GrowthbookClient.growthbook?.destroy();
  GrowthbookClient.init();
  const store = startStore(experimentsSaga, stored);
  return { ...store, takeReactions: () => store.dispatched.splice(0).flatMap(nameReactions) };
}

function nameReactions(action: UnknownAction) {
  if (actions.audioCues.requestDownload.match(action)) return ['download'];
  if (actions.app.handleRemoteConfig.match(action)) return Object.keys(action.payload);
  if (actions.app.setAppUpdateFlag.match(action)) return [`update ${action.payload}`];
  return [];
}

it('reacts to the features that the service has changed, and to no others', async () => {
  const { getState, takeReactions } = startApp();
  await setFeature('remote_config', { flags: { isNew: true } });
  await setFeature('ml_assessment', true);
  await GrowthbookClient.loadFeatures(true);
  expect(takeReactions()).toEqual(['download', 'flags']);
  expect(getState().experiments.features).toEqual({
    ...defaultFeaturesValues,
    ml_assessment: true,
    remote_config: { flags: { isNew: true } },
  });

  await setFeature('ml_assessment', false);
  await GrowthbookClient.refreshFeatures(true);
  expect(takeReactions()).toEqual([]);
  await setFeature('audio_guides_group', 'another');
  await GrowthbookClient.refreshFeatures(true);
  expect(takeReactions()).toEqual(['download']);
});

it('keeps no connection open, even if the service offers one', async () => {
  const connect = vi.fn();
  setPolyfills({ EventSource: connect });
  const features = { status: 200, features: {} };
  vi.stubGlobal('fetch', async () => Response.json(features, { headers: { 'X-SSE-Support': 'enabled' } }));
  startApp();
  await GrowthbookClient.loadFeatures(true);
  vi.unstubAllGlobals();
  expect(GrowthbookClient.growthbook?.ready).toBe(true);
  expect(connect).not.toHaveBeenCalled();
});

it('keeps the last known features when the service does not answer', async () => {
  await setFeature('fr_coach', true);
  const { getState } = startApp();
  await GrowthbookClient.loadFeatures(true);
  const stored = getState();
  await backend.close();
  const restarted = startApp(stored);
  await GrowthbookClient.loadFeatures(true);
  expect(restarted.getState().experiments.features.fr_coach).toBe(true);
});

it('applies the stored configuration at each start, and a new version asks for an update again', async () => {
  await setFeature('remote_config', { LIVE_CHAT: 'https://chat.example.com' });
  await setFeature('force_update', true);
  const first = startApp();
  await GrowthbookClient.loadFeatures(true);
  expect(first.takeReactions()).toEqual(['update true', 'LIVE_CHAT']);

  const stored = first.getState();
  const sameVersion = startApp(stored);
  await GrowthbookClient.loadFeatures(true);
  expect(sameVersion.takeReactions()).toEqual(['LIVE_CHAT']);

  const newVersion = startApp({ ...stored, app: { ...stored.app, needToUpdateVersion: 'old' } });
  expect(selectors.app.getNeedToUpdate(newVersion.getState())).toBe(false);
  await GrowthbookClient.loadFeatures(true);
  expect(newVersion.takeReactions()).toEqual(['LIVE_CHAT', 'update true']);
  expect(selectors.app.getNeedToUpdate(newVersion.getState())).toBe(true);
});

it('keeps all features as they are once one of them was set by hand', async () => {
  const { getState } = startApp();
  await GrowthbookClient.loadFeatures(true);
  GrowthbookClient.overrideFeature('goal_progress', true);
  await setFeature('fr_coach', true);
  await GrowthbookClient.refreshFeatures(true);
  expect(getState().experiments.features).toEqual({ ...defaultFeaturesValues, goal_progress: true });
});

it('tells the service who uses the app, and makes it forget them at the sign-out', async () => {
  const { dispatch, getState } = startApp();
  const phone = { build_number: 12, bundle_version: config.BUNDLE_VERSION, mobile_os: 'android' };
  dispatch(actions.experiments.addAttribute('segment', 'default'));
  GrowthbookClient.login('ada@example.com', 'T-1');
  expect(GrowthbookClient.growthbook?.getAttributes()).toEqual({
    ...phone,
    segment: 'default',
    email: 'ada@example.com',
    id: 'T-1',
    is_zemi: false,
    loggedIn: true,
  });
  dispatch(actions.experiments.clear());
  GrowthbookClient.logout(getState().experiments.attributes);
  expect(GrowthbookClient.growthbook?.getAttributes()).toEqual({ ...phone, loggedIn: false });
});

it('reports which variation a person has seen', async () => {
  await setFeature('beat_the_cold', false, [
    { key: 'winter', variations: [false, true], weights: [0, 1], hashAttribute: 'id', coverage: 1 },
  ]);
  startApp();
  const view = vi.spyOn(Api, 'viewedExperiment');
  await GrowthbookClient.loadFeatures(true);
  GrowthbookClient.login('ada@example.com', 'T-1');
  expect(view).toHaveBeenCalledWith('winter', 1, 'T-1', expect.any(String));
  await vi.waitFor(() => expect(backend.lines).toEqual(['Experiment "winter": variation 1 was shown']));
});
