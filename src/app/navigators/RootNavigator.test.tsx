// @vitest-environment happy-dom
import type { NavigationState, PartialState } from '@react-navigation/native';
import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { act, type PropsWithChildren } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { actions } from '@/core/actions';
import { dispatch, dispatchService } from '@/core/dispatchService';
import { reducers } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { navigationRef } from '@/navigation/navigationRef';
import { navigationSaga } from '@/navigation/navigationSaga';
import * as service from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { phoneApp } from '../../../test/phone/appState';
import { pressBackButton } from '../../../test/phone/backButton';
import { RootNavigator } from './RootNavigator';

vi.mock('@react-navigation/native-stack', () => import('../../../test/plainNavigators'));
vi.mock('@react-navigation/bottom-tabs', () => import('../../../test/plainNavigators'));
vi.mock('./screens', () => ({ screens: new Proxy({}, { get: () => () => null, has: () => true }) }));
vi.mock('./useFilesAhead', () => ({ useFilesAhead: () => {} }));
vi.mock('./BottomTabBar', () => ({ BottomTabBar: () => null }));
vi.mock('@/overlays/Overlays', () => ({ Overlays: ({ children }: PropsWithChildren) => children }));
vi.mock('../SplashScreen', () => ({ SplashScreen: () => null }));
vi.mock('../sheetContents', () => ({ sheetContents: {} }));
vi.mock('@/features/plan/useCurrentLevelStatistics', () => ({ useCurrentLevelStatistics: () => {} }));
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

let root: Root | undefined;
let page: HTMLElement | undefined;
/** As the navigator around the screen is told. */
const readOptions = (screen: Routes) =>
  JSON.parse(page?.querySelector(`[data-screen=${screen}]`)?.getAttribute('data-options') ?? '{}');
const sent: UnknownAction[] = [];
const record = () => (next: (action: unknown) => unknown) => (action: unknown) => {
  sent.push(action as UnknownAction);
  return next(action);
};

/** Starts the app where a browser's address or a link leads. */
async function start({ isSignedIn = true, needsQuiz = false, address = '/', features = {} } = {}) {
  window.history.replaceState(null, '', address);
  const saga = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers(reducers),
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(saga, record),
  });
  dispatchService.register(store);
  saga.run(navigationSaga);
  if (isSignedIn) dispatch(actions.session.setSessionToken('token', 'refreshToken'));
  if (needsQuiz) dispatch(actions.user.setNeedsQuiz(true));
  dispatch(actions.experiments.setFeatures(features));
  page = document.createElement('div');
  root = createRoot(page);
  await act(async () =>
    root?.render(
      <Provider store={store}>
        <RootNavigator />
      </Provider>,
    ),
  );
}

const go = (move: () => unknown) => act(async () => void move());
const send = (action: UnknownAction) => go(() => dispatch(action));

afterEach(async () => {
  await act(async () => root?.unmount());
});

/** "Home[RunTab] Settings[SettingsHome Language]": every open screen, the one in front last. */
function listScreens(
  state: NavigationState | PartialState<NavigationState> | undefined = navigationRef.getRootState(),
): string {
  if (!state) return '';
  const isTabs = state.type === 'tab';
  const open = isTabs ? state.routes.slice(state.index, (state.index ?? 0) + 1) : state.routes;
  return open.map(({ name, state: inner }) => (inner ? `${name}[${listScreens(inner)}]` : name)).join(' ');
}

describe('who is signed in decides which screens there are', () => {
  it.each([
    ['nobody', { isSignedIn: false }, 'Lead[Landing]'],
    ['a runner', {}, 'Client[Home[RunTab]]'],
    ['a runner without answers', { needsQuiz: true }, 'Lead[Landing]'],
  ])('%s', async (_, person, screens) => {
    await start(person);
    expect(listScreens()).toBe(screens);
  });

  it('switches by state alone, and leaves no way back', async () => {
    await start({ isSignedIn: false });
    await go(() => service.navigate(Routes.OTP, { email: 'jo@example.com' }));
    await send(actions.session.setSessionToken('token', 'refreshToken'));
    expect(listScreens()).toBe('Client[Home[RunTab]]');
    expect(service.canGoBack()).toBe(false);
    await go(() => service.navigate(Routes.SettingsNavigator, { screen: Routes.Language }));
    await send(actions.session.resetSession());
    expect(listScreens()).toBe('Lead[Landing]');
  });

  it('keeps an open questionnaire until it ends', async () => {
    await start({ needsQuiz: true });
    await go(() => service.navigate(Routes.SharedNavigator, { screen: Routes.Quiz }));
    await send(actions.user.setNeedsQuiz(false));
    expect(listScreens()).toBe('Shared[Quiz]');
    await go(() => service.reset(Routes.ClientNavigator));
    expect(listScreens()).toBe('Client[Home[RunTab]]');
  });
});

describe('the home tabs', () => {
  const countRefreshes = () => sent.splice(0).filter(actions.app.refreshHome.match).length;

  it('are refreshed when the app has started, and on every return to them or to the app', async () => {
    await start();
    expect(countRefreshes()).toBe(0);
    await send(actions.app.setLaunched(true));
    expect(countRefreshes()).toBe(1);
    await go(() => service.navigate(Routes.SettingsNavigator));
    expect(countRefreshes()).toBe(0);
    await go(() => phoneApp.goTo('background'));
    await go(() => phoneApp.goTo('active'));
    expect(countRefreshes()).toBe(1);
    await go(service.goBack);
    expect(countRefreshes()).toBe(1);
    await send(actions.app.setAppUpdateFlag(true));
    await go(() => service.navigate(Routes.SettingsNavigator));
    await go(service.goBack);
    expect(countRefreshes()).toBe(0);
  });

  it('are refreshed at midnight, too, when somebody has them open', async () => {
    vi.useFakeTimers({ now: new Date(2026, 2, 2, 23, 50) });
    await start();
    await send(actions.app.setLaunched(true));
    countRefreshes();
    await go(() => vi.advanceTimersByTime(5 * 60_000));
    expect(countRefreshes()).toBe(0);
    await go(() => vi.advanceTimersByTime(6 * 60_000));
    expect(countRefreshes()).toBe(1);
    vi.useRealTimers();
  });

  it('leave the keyboard only what is in front', async () => {
    await start();
    const isHidden = (tab: Routes) => readOptions(tab).sceneStyle.visibility === 'hidden';
    await go(() => service.navigate(Routes.HomeNavigator, { screen: Routes.EatTab }));
    await go(() => service.navigate(Routes.SettingsNavigator));
    await send(actions.ui.setIntroduced(IntroducedKeys.COACH_NOTIF_BADGE, true));
    await go(service.goBack);
    expect([Routes.RunningTab, Routes.EatTab].map(isHidden)).toEqual([true, false]);
  });

  it('hold the back button and the swipe, but let a screen inside a tab be left', async () => {
    await start();
    const isSwipeOn = () => selectors.ui.isGestureEnabled(dispatchService.getStore()?.getState());
    expect(isSwipeOn()).toBe(false);
    const trophies = { screen: Routes.AchievementTrophies };
    await go(() => service.navigate(Routes.HomeNavigator, { screen: Routes.MeTab }));
    await go(() => service.navigate(Routes.MeTab, trophies));
    expect(listScreens()).toBe('Client[Home[MeTab[Profile AchievementTrophies]]]');
    for (let press = 0; press < 2; press++) {
      await go(() => expect(pressBackButton()).toBe(true));
      expect(listScreens()).toBe('Client[Home[MeTab[Profile]]]');
    }
    await go(() => service.navigate(Routes.SettingsNavigator));
    expect([pressBackButton(), isSwipeOn()]).toEqual([false, true]);
  });
});

describe('a request goes to the stack in front, then to those around it', () => {
  const { navigate, createLink, goBack, pop, popToTop, popToTopAndGoBack, reset, goBackFrom } = service;
  const openSettings = createLink(Routes.SettingsNavigator);
  const openLanguage = createLink(Routes.SettingsNavigator, { screen: Routes.Language });
  const openUnits = createLink(Routes.Units);
  const openSummary = createLink(Routes.TrainingNavigator, { screen: Routes.RunSummary });
  const openInput = createLink(Routes.TreadmillDataInput);
  const home = 'Home[RunTab]';

  it.each<[string, string, (() => unknown)[]]>([
    ['a stack opens at its first screen', `${home} Settings[SettingsHome]`, [openSettings]],
    ['or at the screen asked for', `${home} Settings[Language]`, [openLanguage]],
    ['a screen of another stack is out of reach', home, [createLink(Routes.Settings)]],
    ['as is one of no stack', home, [() => navigate('Nowhere')]],
    [
      'a screen that is open is gone back to, not opened twice',
      `${home} Settings[SettingsHome]`,
      [openSettings, openUnits, createLink(Routes.Settings)],
    ],
    [
      'also from another stack',
      `${home} Settings[SettingsHome Language]`,
      [openSettings, createLink(Routes.Language), openUnits, openSummary, openLanguage],
    ],
    ['back leaves a stack at its first screen', home, [openLanguage, goBack]],
    [
      'a stack keeps its first screen',
      `${home} Training[RunSummary]`,
      [openSummary, openInput, () => pop(5)],
    ],
    ['and hands over when nothing else is left', home, [openSummary, () => pop(1)]],
    ['to the top', `${home} Training[RunSummary]`, [openSummary, openInput, popToTop]],
    ['a flow is left as a whole', home, [openSummary, openInput, popToTopAndGoBack]],
    ['from its first screen too', home, [openSummary, popToTopAndGoBack]],
    [
      'a reset goes to the stack that knows the route',
      home,
      [openSummary, () => reset(Routes.HomeNavigator)],
    ],
    ['one to unknown screens changes nothing', home, [() => reset(Routes.Landing)]],
    ['a late reply leaves its own screen', home, [openSummary, () => goBackFrom(Routes.RunSummary)]],
    ['and no other', `${home} Training[RunSummary]`, [openSummary, () => goBackFrom(Routes.Meal)]],
  ])('%s', async (_, screens, moves) => {
    await start();
    for (const move of moves) await go(move);
    expect(listScreens()).toBe(`Client[${screens}]`);
  });

  it('a reset lays out the way back', async () => {
    await start({ isSignedIn: false });
    const landing = { name: Routes.LeadNavigator, params: { screen: Routes.Landing } };
    await go(() => reset(Routes.LeadNavigator, { screen: Routes.OTP }, [landing]));
    expect(listScreens()).toBe('Lead[Landing] Lead[OTP]');
    await go(goBack);
    expect(listScreens()).toBe('Lead[Landing]');
  });

  it('without screens nothing happens, and nothing is made up for later', async () => {
    openSettings();
    expect(service.canGoBack()).toBe(false);
    await start();
    expect(listScreens()).toBe(`Client[${home}]`);
  });
});

describe('a stack', () => {
  it('leaves the keyboard nothing of what lies beneath a run', async () => {
    await start();
    const isHidden = () => readOptions(Routes.HomeNavigator).contentStyle.visibility === 'hidden';
    await go(() => service.navigate(Routes.TrainingNavigator, { screen: Routes.FreeRun }));
    expect(isHidden()).toBe(true);
    await go(service.popToTopAndGoBack);
    expect(isHidden()).toBe(false);
  });

  it.each([
    [Routes.TrainingNavigator, Routes.FreeRun, 'slide_from_bottom'],
    [Routes.TrainingNavigator, Routes.RunSummary, 'slide_from_right'],
    [Routes.MeNavigator, Routes.WeightLog, 'slide_from_bottom'],
    [Routes.SharedNavigator, Routes.Quiz, 'slide_from_right'],
  ])('%s that is opened at %s enters by %s', async (stack, screen, animation) => {
    await start();
    await go(() => service.navigate<string>(stack, { screen }));
    expect(readOptions(stack).animation).toBe(animation);
  });

  it('inside a tab leaves the animation to the tabs', async () => {
    await start();
    await go(() => service.navigate(Routes.HomeNavigator, { screen: Routes.MeTab }));
    expect(readOptions(Routes.MeTab).animation).toBeUndefined();
  });

  it('can’t be swiped away while a screen holds the lock', async () => {
    await start();
    await go(() => service.navigate(Routes.TrainingNavigator, { screen: Routes.RunSummary }));
    expect(readOptions(Routes.TrainingNavigator).gestureEnabled).toBe(true);
    await send(actions.ui.setGestureEnabled(false, Routes.RunSummary));
    expect(readOptions(Routes.TrainingNavigator).gestureEnabled).toBe(false);
  });
});

describe('a link opens its screen over those that lead there', () => {
  it.each([
    ['Home/EatTab', 'Home[EatTab]'],
    ['Learn/Article/42', 'Home[RunTab] Learn[Article]'],
    ['Settings', 'Home[RunTab] Settings[SettingsHome]'],
    ['Settings/Devices/AppleWatch', 'Home[RunTab] Settings[SettingsHome Devices[AppleWatch]]'],
    ['Plan/PlanSelection', 'Home[RunTab] Plan[FullPlan PlanSelection]'],
    ['Eat/Meal?mealId=7', 'Home[RunTab] Eat[Meal]'],
    // A screen that needs a record, after a reload.
    ['Plan/PlanWorkout', 'Home[RunTab]'],
    // The inbox needs a service that this build has no keys for.
    ['MessageCenter', 'Home[RunTab]'],
  ])('%s', async (path, screens) => {
    await start();
    await send(actions.navigation.tryNavigateTo(`zaravure://Client/${path}`));
    expect(listScreens()).toBe(`Client[${screens}]`);
    await act(async () => root?.unmount());
    await start({ address: `/Client/${path}` });
    expect(listScreens()).toBe(`Client[${screens}]`);
  });

  it('opens the one screen again, with what the new link says', async () => {
    await start();
    for (const id of [1, 2])
      await send(actions.navigation.tryNavigateTo(`zaravure://Client/Learn/Article/${id}`));
    expect(listScreens()).toBe('Client[Home[RunTab] Learn[Article]]');
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ articleId: 2 });
  });

  it('of a stack leads to its first screen, also where it is open further on', async () => {
    await start();
    await go(() => service.navigate(Routes.SettingsNavigator));
    await go(() => service.navigate(Routes.Language));
    await send(actions.navigation.tryNavigateTo('zaravure://Client/Settings'));
    expect(listScreens()).toBe('Client[Home[RunTab] Settings[SettingsHome]]');
  });

  it.each([
    ['signed out', 'Client/Settings', { isSignedIn: false }, 'Lead[Landing]'],
    ['signed in', 'Lead/OTP', {}, 'Client[Home[RunTab]]'],
    // Only test builds have it.
    ['no tester', 'Shared/DevPanel', {}, 'Client[Home[RunTab]]'],
  ])('changes nothing for a person who is %s, without that screen', async (_, path, person, screens) => {
    await start(person);
    await send(actions.navigation.tryNavigateTo(`zaravure://${path}`));
    expect(listScreens()).toBe(screens);
    await act(async () => root?.unmount());
    await start({ ...person, address: `/${path}` });
    expect(listScreens()).toBe(screens);
  });

  it('leaves a running workout its screen', async () => {
    await start();
    await go(() => service.navigate(Routes.TrainingNavigator, { screen: Routes.PlanTraining }));
    await send(actions.run.prepareForARun());
    await send(actions.navigation.tryNavigateTo('zaravure://Client/Home/PlanTab'));
    expect(listScreens()).toBe('Client[Home[RunTab] Training[PlanTraining]]');
  });

  it('stops at the tabs when the coach has the place of the tab', async () => {
    await start({ address: '/Client/Home/LearnTab', features: { fr_coach: true } });
    expect(listScreens()).toBe('Client[Home[RunTab]]');
  });
});
