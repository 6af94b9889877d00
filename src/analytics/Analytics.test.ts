import { configureStore } from '@reduxjs/toolkit';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { reducers } from '@/core/rootState';
import { analyticsModules, phoneLinkListeners, phoneReports } from '../../test/phone/analyticsModules';
import { Analytics } from './Analytics';

vi.hoisted(() => {
  process.env.EXPO_PUBLIC_OPTIMOVE_KEY = 'key';
  process.env.EXPO_PUBLIC_OPTIMOBILE_KEY = 'key';
  process.env.EXPO_PUBLIC_SINGULAR_SDK_KEY = 'tarvo_12345678';
});

beforeEach(() => {
  phoneReports.length = 0;
});

it('tells each service what it needs, in the form that it accepts', () => {
  const name = 'A_name_that_is_longer_than_forty_letters_';
  Analytics.maybeLogCustomEvent(name, { meal: 3, brand: 'another' });
  Analytics.maybeSetAppLanguage('fr');
  Analytics.maybeLogCustomEvent('Run_Saved');
  Analytics.maybeSetUserId('T-1', 'ada@example.com');
  Analytics.maybeSetUserProperties({ main_goal: 'fitness', permission_external_storage: 'denied' });
  Analytics.maybeLogOutUser();
  expect(phoneReports).toEqual([
    ['firebase.logEvent', 'A_name_that_is_longer_than_forty_letter', { meal: 3, brand: 'another' }],
    ['optimove.reportEvent', name.toLowerCase(), { meal: 3, brand: 'tarvo', appLocale: '' }],
    ['firebase.logEvent', 'Run_Saved', {}],
    ['optimove.reportEvent', 'run_saved', { brand: 'tarvo', appLocale: 'fr' }],
    ['firebase.setUserId', 'T-1'],
    ['optimove.registerUser', 'T-1', 'ada@example.com'],
    ['singular.setCustomUserId', 'T-1'],
    ['firebase.setUserProperty', 'main_goal', 'fitness'],
    ['firebase.setUserProperty', 'permission_external_sto', 'denied'],
    ['firebase.setUserId', null],
    ['firebase.setUserProperty', 'lead_id', null],
    ['optimove.signOutUser'],
    ['singular.unsetCustomUserId'],
  ]);
});

it('reports a screen each time that it comes to the front', () => {
  const goTo = (...names: string[]) =>
    Analytics.maybeLogScreenTransition(
      names.reduceRight<{ routes: { name: string }[] } | undefined>(
        (state, name) => ({ index: 1, routes: [{ name: 'Below' }, { name, state }] }),
        undefined,
      ),
      'Lead',
    );
  goTo('unknown');
  goTo('Client', 'RunTab');
  goTo('Client', 'Home', 'RunTab');
  goTo('MLAssessmentCalculating');
  goTo('unknown');
  goTo('HRInfo');
  goTo();
  goTo('OTP');
  expect(phoneReports.filter(([call]) => call === 'optimove.reportScreenVisit')).toEqual(
    [
      ['LEAD', undefined],
      ['RUN_TAB', 'LEAD'],
      ['ML_ASSESSMENT_CALCULATING', 'RUN_TAB'],
      ['UNKNOWN', 'ML_ASSESSMENT_CALCULATING'],
      ['HR_INFO', 'UNKNOWN'],
      ['', 'HR_INFO'],
      ['OTP', undefined],
    ].map((names) => ['optimove.reportScreenVisit', ...names]),
  );
  expect(phoneReports).toContainEqual(['firebase.logEvent', 'ML_ASSESSMENT_CALCULATI_screen_visited', {}]);
});

describe('a service that', () => {
  it.each<[string, () => Promise<never>]>([
    [
      'throws',
      () => {
        throw new Error('The service is broken');
      },
    ],
    ['fails later', () => Promise.reject(new Error('The service is broken'))],
    ['hangs', () => new Promise(() => {})],
  ])('%s harms neither the caller nor the others', async (_how, misbehave) => {
    vi.spyOn(analyticsModules.firebase, 'setUserId').mockImplementationOnce(misbehave);
    Analytics.maybeSetUserId('T-1', 'ada@example.com');
    expect(phoneReports.map(([call]) => call)).toEqual(['optimove.registerUser', 'singular.setCustomUserId']);
    // An error that nobody caught would fail the test run here.
    await new Promise((resolve) => setTimeout(resolve));
  });
});

it('opens the links of the attribution service', () => {
  const store = dispatchService.register(configureStore({ reducer: reducers }));
  const dispatched = vi.spyOn(store, 'dispatch');
  Analytics.init();
  expect(phoneReports).toMatchObject([
    ['singular.start', { apiKey: 'tarvo_12345678', skAdNetworkEnabled: true }],
  ]);
  phoneLinkListeners[0]?.({ deeplink: 'zaravure://streak' });
  expect(dispatched).toHaveBeenCalledWith(
    actions.navigation.openDeeplink({ type: 'singular', params: { deeplink: 'zaravure://streak' } }),
  );
});
