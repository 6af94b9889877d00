import { combineReducers, configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { reducers } from '@/core/rootState';
import type { IncomingDeeplink } from '@/core/slices/navigationSlice';
import { phoneIncomingLinks as phone } from '../../test/phone/incomingLinks';
import { phoneLinks } from '../../test/phone/links';
import { followLink } from './followLink';
import { linking } from './linking';
import { navigationSaga } from './navigationSaga';

vi.mock('./followLink', async (original) => ({ ...(await original<object>()), followLink: vi.fn() }));
vi.mock('@/analytics/enabledFeatures', () => ({ enabledFeatures: { optimove: true } }));

const meal = 'zaravure://Client/Eat/Meal';
const units = 'zaravure://Client/Settings/Units';
const page = 'https://example.com/';
const click = (link: string) => ({ '+clicked_branch_link': true, $web_deeplink_path: link });

/** All links that were opened, by the app or by the phone. */
const opened = () => [...vi.mocked(followLink).mock.calls.flat(), ...phoneLinks.opened];
/** Lets the workflows finish what they are doing. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

function startApp({ isReady = true } = {}) {
  const saga = createSagaMiddleware();
  const store = dispatchService.register(
    configureStore({
      reducer: combineReducers(reducers),
      middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }).concat(saga),
    }),
  );
  saga.run(navigationSaga);
  if (isReady) store.dispatch(actions.navigation.setNavigationReady());
  return store;
}

beforeEach(() => {
  vi.mocked(followLink).mockClear();
  phoneLinks.reset();
  phone.openingLink = null;
  phone.setClicked(null);
});

it.each<[string, IncomingDeeplink, string[]]>([
  ['one of the app’s links', { type: 'default', url: meal }, [meal]],
  ['a web page', { type: 'default', url: page }, [page]],
  ['a message without a link', { type: 'default' }, []],
  ['a link that would run a script', { type: 'default', url: 'javascript:alert(1)' }, []],
  ['a click on one of the app’s links', { type: 'branch', params: click(meal) }, [meal]],
  ['a click on a web page', { type: 'branch', params: click(page) }, [page]],
  [
    'a click that the service reports as failed',
    { type: 'branch', params: click(meal), error: 'offline' },
    [],
  ],
  [
    'a start without a click',
    { type: 'branch', params: { ...click(meal), '+clicked_branch_link': 'false' } },
    [],
  ],
  [
    'a link that isn’t the service’s own',
    { type: 'branch', params: { ...click(meal), '+non_branch_link': units } },
    [],
  ],
  [
    'a link that is the service’s own, if it says so with the text "false"',
    { type: 'branch', params: { ...click(meal), '+non_branch_link': 'false' } },
    [meal],
  ],
  [
    'a link for another platform',
    { type: 'branch', params: { '+clicked_branch_link': true, $ios_deeplink_path: meal } },
    [],
  ],
  ['a link of the second attribution service', { type: 'singular', params: { deeplink: meal } }, [meal]],
  ['a message of that service without a link', { type: 'singular' }, []],
])('opens the right address, or none, for %s', async (_, link, expected) => {
  startApp().dispatch(actions.navigation.openDeeplink(link));
  await settle();
  expect(opened()).toEqual(expected);
});

it('a web page that can’t be opened doesn’t hold up the next link', async () => {
  phoneLinks.canOpen = () => false;
  const store = startApp();
  store.dispatch(actions.navigation.tryNavigateTo(page));
  await settle();
  store.dispatch(actions.navigation.tryNavigateTo(meal));
  expect(opened()).toEqual([meal]);
});

it('of the links that come before the first screen, the last is opened', async () => {
  const store = startApp({ isReady: false });
  for (const url of [meal, units]) store.dispatch(actions.navigation.openDeeplink({ type: 'default', url }));
  expect(opened()).toEqual([]);
  store.dispatch(actions.navigation.setNavigationReady());
  expect(opened()).toEqual([units]);
});

describe('the phone and its services', () => {
  it('pass on their links until the app stops listening', async () => {
    startApp();
    const stopListening = linking.subscribe?.(() => {});
    const sendAll = () => {
      phone.open(meal);
      phone.open(page);
      phone.branch.send('onLink', { params: click(units) });
      phone.optimove.send('onDeepLink', { url: 'zaravure://1' });
      phone.optimove.send('onInAppDeepLink', { deepLinkData: { url: 'zaravure://2' } });
      phone.optimove.send('onPushOpened', { data: { url: 'zaravure://3' } });
      phone.optimove.send('onPushOpened', { data: '{"url":"zaravure://4"}' });
      phone.optimove.send('onPushOpened', { data: '{"url":' });
      phone.optimove.send('onPushOpened', {});
    };
    sendAll();
    await settle();
    const links = [meal, units, 'zaravure://1', 'zaravure://2', 'zaravure://3', 'zaravure://4'];
    expect(opened()).toEqual(links);
    stopListening?.();
    sendAll();
    await settle();
    expect(opened()).toEqual(links);
  });

  it.each([
    ['the link of a click', meal, click(units), units],
    ['the phone’s link when the click has none', meal, { '+clicked_branch_link': true }, meal],
    ['the phone’s link when the click leads to a page', meal, click(page), meal],
    ['no link when the phone has none', null, click(units), null],
  ])('start the app with %s', async (_, link, clicked, expected) => {
    phone.openingLink = link;
    phone.setClicked(clicked);
    expect(await linking.getInitialURL?.()).toBe(expected);
  });

  it('open the link that has started the app only once, but again when it is clicked again', async () => {
    startApp();
    phone.openingLink = meal;
    phone.setClicked(click(units));
    await linking.getInitialURL?.();
    const stopListening = linking.subscribe?.(() => {});
    phone.branch.send('onLink', { params: click(units) });
    expect(opened()).toEqual([]);
    phone.branch.send('onLink', { params: click(units) });
    expect(opened()).toEqual([units]);
    stopListening?.();
  });

  it('hold up the start for a second at most when one of them never answers', async () => {
    vi.useFakeTimers();
    phone.openingLink = meal;
    vi.spyOn(phone.branch, 'getLatestReferringParams').mockReturnValueOnce(new Promise(() => {}));
    const link = linking.getInitialURL?.();
    await vi.advanceTimersByTimeAsync(1000);
    expect(await link).toBe(meal);
    vi.useRealTimers();
  });
});

it.each([
  ['fr_coach/true', ['fr_coach', true]],
  ['fr_coach/yes', ['fr_coach', false]],
  ['force_update/true', undefined],
  ['remote_config/true', undefined],
  ['constructor/true', undefined],
  ['fr_coach', undefined],
  ['fr_coach/true/1', undefined],
])('what a link with override_feature/%s overrides: %j', (path, forced) => {
  const override = vi.spyOn(GrowthbookClient, 'overrideFeature').mockReturnValue();
  const deeplink = `zaravure://override_feature/${path}`;
  startApp().dispatch(actions.navigation.openDeeplink({ type: 'singular', params: { deeplink } }));
  expect(override.mock.calls).toEqual(forced ? [forced] : []);
  override.mockRestore();
});
