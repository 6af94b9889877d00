import { afterEach, expect, it } from 'vitest';
import { config, modifyConfig } from '@/config/config';
import { configData } from '@/config/configData';
import { AppSlice, appSelectors } from './appSlice';
import { UserSlice } from './userSlice';

const { refreshHome, setAppUpdateFlag, setConfigData, setNewBundleData } = AppSlice.actions;
type AppAction = Parameters<typeof AppSlice.reducer>[1];
const stateAfter = (...actions: AppAction[]) => ({
  app: actions.reduce(AppSlice.reducer, AppSlice.getInitialState()),
  user: UserSlice.getInitialState(),
});

const { BUNDLE_VERSION } = config;
afterEach(() => modifyConfig({ BUNDLE_VERSION }));

it('asks for an update until another version runs', () => {
  const state = stateAfter(setAppUpdateFlag(true));
  expect(appSelectors.getNeedToUpdate(state)).toBe(true);
  modifyConfig({ BUNDLE_VERSION: '99.0.0' });
  expect(appSelectors.getNeedToUpdate(state)).toBe(false);
  expect(appSelectors.getNeedToUpdate(stateAfter(setAppUpdateFlag(true)))).toBe(true);
});

it('is a new install until its first start is recorded, and keeps the fields that a later record leaves out', () => {
  const first = setNewBundleData({ bundleVersion: '1.11.11', appVersion: '1.11', env: 'STAGING' });
  const { app } = stateAfter(first, setNewBundleData({ bundleVersion: '1.11.12', appVersion: undefined }));
  expect(app).toMatchObject({
    isNewInstall: false,
    bundleVersion: '1.11.12',
    appVersion: '1.11',
    env: 'STAGING',
  });
});

it.each([
  ['the built-in configuration', [], configData, 13],
  ['a fetched configuration as it is', [setConfigData({ segments: [] })], { segments: [] }, undefined],
  [
    'the built-in configuration again after an empty reply',
    [setConfigData({}), setConfigData(undefined)],
    configData,
    13,
  ],
])('uses %s', (_which, actions, expected, maxLevel) => {
  const state = stateAfter(...actions);
  expect(appSelectors.getConfig(state)).toEqual(expected);
  expect(appSelectors.getTrainingPlanMaxLevel(state)).toBe(maxLevel);
});

it('refreshes every tab unless some are named, and none by force unless it is asked to', () => {
  expect(refreshHome().payload).toEqual({ tabs: undefined, force: false });
});
