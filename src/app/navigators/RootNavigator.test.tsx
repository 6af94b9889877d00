// @vitest-environment happy-dom
import type { NavigationState, PartialState } from '@react-navigation/native';
import { combineReducers, configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { act, type PropsWithChildren } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { Analytics } from '@/analytics/Analytics';
import { findScreenName } from '@/analytics/screenNames';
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

const { phone } = vi.hoisted(() => ({ phone: { isIOS: false } }));
vi.mock('@/theme/screen', async (load) => {
  const screen = await load<object>();
  return {
    ...screen,
    get isIOS() {
      return phone.isIOS;
    },
  };
});
vi.mock('@react-navigation/native-stack', () => import('../../../test/plainNavigators'));
vi.mock('@react-navigation/bottom-tabs', () => import('../../../test/plainNavigators'));
vi.mock('./screens', () => ({ screens: new Proxy({}, { get: () => () => null, has: () => true }) }));
vi.mock('./useFilesAhead', () => ({ useFilesAhead: () => {} }));
vi.mock('./BottomTabBar', () => ({ BottomTabBar: () => null }));
vi.mock('@/overlays/Overlays', () => ({ Overlays: ({ children }: PropsWithChildren) => children }));
vi.mock('@/overlays/PressGuard', () => ({ PressGuard: () => null }));
vi.mock('../SplashScreen', () => ({ SplashScreen: () => null }));
vi.mock('../sheetContents', () => ({ sheetContents: {} }));
vi.mock('@/features/plan/useCurrentLevelStatistics', () => ({ useCurrentLevelStatistics: () => {} }));
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

let root: Root | undefined;
let page: HTMLElement | undefined;
/** The options that the screen has given to the navigator around it. */
const readOptions = (screen: Routes) =>
  JSON.parse(page?.querySelector(`[data-screen=${screen}]`)?.getAttribute('data-options') ?? '{}');
const sent: UnknownAction[] = [];
const record = () => (next: (action: unknown) => unknown) => (action: unknown) => {
  sent.push(action as UnknownAction);
  return next(action);
};

/** Starts the app at the address that a browser or a link opens. */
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
  phone.isIOS = false;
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
    ['nobody: the landing screen', { isSignedIn: false }, 'Lead[Landing]'],
    ['a runner: the Run tab', {}, 'Client[Home[RunTab]]'],
    [
      'a runner who still has to answer the questions: the landing screen',
      { needsQuiz: true },
      'Lead[Landing]',
    ],
  ])('%s', async (_, person, screens) => {
    await start(person);
    expect(listScreens()).toBe(screens);
  });

  it('reports the screen with which it opens, and each later one', async () => {
    const log = vi.spyOn(Analytics, 'maybeLogScreenTransition');
    await start({ isSignedIn: false });
    await go(() => service.navigate(Routes.OTP, { email: 'jo@example.com' }));
    expect(log.mock.calls.map(([position]) => findScreenName(position))).toEqual(['Landing', 'OTP']);
  });

  it('reports that screen also if another one is opened at once', async () => {
    const log = vi.spyOn(Analytics, 'maybeLogScreenTransition').mockClear();
    const openQuiz = () => service.navigate(Routes.SharedNavigator, { screen: Routes.Quiz });
    vi.spyOn(Analytics, 'maybeOnNavigationReady').mockImplementationOnce(openQuiz);
    await start({ isSignedIn: false });
    const names = new Set(log.mock.calls.map(([position]) => findScreenName(position)));
    expect([...names]).toEqual(['Landing', 'Quiz']);
  });

  it('replaces them when somebody signs in or out, and Back doesn’t lead to the old ones', async () => {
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
    expect(sent.some(actions.app.callAppSetupDialogs.match)).toBe(true);
    expect(countRefreshes()).toBe(1);
    await go(service.goBack);
    expect(countRefreshes()).toBe(1);
    await send(actions.app.setAppUpdateFlag(true));
    await go(() => service.navigate(Routes.SettingsNavigator));
    await go(service.goBack);
    expect(countRefreshes()).toBe(0);
    await send(actions.app.setAppUpdateFlag(false));
    expect(countRefreshes()).toBe(1);
  });

  it('are refreshed once behind the screen that a link has opened, and ask nothing until they are in front', async () => {
    await start({ address: '/Client/Plan/FullPlan' });
    await send(actions.app.setLaunched(true));
    const countQuestions = () => sent.filter(actions.app.callAppSetupDialogs.match).length;
    expect([countQuestions(), countRefreshes()]).toEqual([0, 1]);
    await go(() => service.navigate(Routes.PlanSelection));
    expect(countRefreshes()).toBe(0);
    await go(service.popToTopAndGoBack);
    expect([countQuestions(), countRefreshes()]).toEqual([1, 1]);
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

  it('let the keyboard reach only the tab in front', async () => {
    await start();
    const isHidden = (tab: Routes) => readOptions(tab).sceneStyle.visibility === 'hidden';
    await go(() => service.navigate(Routes.HomeNavigator, { screen: Routes.EatTab }));
    await go(() => service.navigate(Routes.SettingsNavigator));
    await send(actions.ui.setIntroduced(IntroducedKeys.COACH_NOTIF_BADGE, true));
    await go(service.goBack);
    expect([Routes.RunningTab, Routes.EatTab].map(isHidden)).toEqual([true, false]);
  });

  it('can’t be left with the back button or a swipe, but a screen inside a tab can', async () => {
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
    ['a stack can be opened at another screen', `${home} Settings[Language]`, [openLanguage]],
    ['a screen of a stack that isn’t open can’t be opened by itself', home, [createLink(Routes.Settings)]],
    ['an unknown screen can’t be opened', home, [() => navigate('Nowhere')]],
    [
      'asking for a screen that is open already goes back to it',
      `${home} Settings[SettingsHome]`,
      [openSettings, openUnits, createLink(Routes.Settings)],
    ],
    [
      'asking for a screen that is open in another stack goes back to it there',
      `${home} Settings[SettingsHome Language]`,
      [openSettings, createLink(Routes.Language), openUnits, openSummary, openLanguage],
    ],
    ['Back closes a stack that has only one screen', home, [openLanguage, goBack]],
    [
      'closing five screens leaves the first one of the stack',
      `${home} Training[RunSummary]`,
      [openSummary, openInput, () => pop(5)],
    ],
    ['closing the only screen of a stack closes the stack', home, [openSummary, () => pop(1)]],
    [
      '`popToTop` goes back to the first screen of the stack',
      `${home} Training[RunSummary]`,
      [openSummary, openInput, popToTop],
    ],
    ['`popToTopAndGoBack` closes the whole stack', home, [openSummary, openInput, popToTopAndGoBack]],
    ['`popToTopAndGoBack` closes a stack with one screen, too', home, [openSummary, popToTopAndGoBack]],
    [
      'a reset replaces the screens of the stack that has the route',
      home,
      [openSummary, () => reset(Routes.HomeNavigator)],
    ],
    ['a reset to an unknown screen changes nothing', home, [() => reset(Routes.Landing)]],
    [
      '`goBackFrom` closes the screen that it names',
      home,
      [openSummary, () => goBackFrom(Routes.RunSummary)],
    ],
    [
      '`goBackFrom` does nothing if another screen is in front',
      `${home} Training[RunSummary]`,
      [openSummary, () => goBackFrom(Routes.Meal)],
    ],
  ])('%s', async (_, screens, moves) => {
    await start();
    for (const move of moves) await go(move);
    expect(listScreens()).toBe(`Client[${screens}]`);
  });

  it('a reset can put screens beneath the new one, to which Back leads', async () => {
    await start({ isSignedIn: false });
    const landing = { name: Routes.LeadNavigator, params: { screen: Routes.Landing } };
    await go(() => reset(Routes.LeadNavigator, { screen: Routes.OTP }, [landing]));
    expect(listScreens()).toBe('Lead[Landing] Lead[OTP]');
    await go(goBack);
    expect(listScreens()).toBe('Lead[Landing]');
  });

  it('requests that come before the first screen are ignored for good', async () => {
    openSettings();
    expect(service.canGoBack()).toBe(false);
    await start();
    expect(listScreens()).toBe(`Client[${home}]`);
  });
});

describe('a stack', () => {
  it('keeps the keyboard away from the screens beneath a run', async () => {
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
  ])('%s that is opened at %s enters with %s', async (stack, screen, animation) => {
    await start();
    await go(() => service.navigate<string>(stack, { screen }));
    expect(readOptions(stack).animation).toBe(animation);
  });

  it('inside a tab leaves the animation to the tabs', async () => {
    await start();
    await go(() => service.navigate(Routes.HomeNavigator, { screen: Routes.MeTab }));
    expect(readOptions(Routes.MeTab).animation).toBeUndefined();
  });

  it.each([
    [Routes.TrainingNavigator, Routes.RunSummary],
    [Routes.MeNavigator, Routes.WeightLog],
    [Routes.UserNavigator, Routes.DeleteAccount],
    [Routes.EatNavigator, Routes.ChangeMeal],
    [Routes.DevicesNavigator, Routes.AppleWatch],
  ])('%s can’t be swiped away while %s holds the lock', async (stack, screen) => {
    await start();
    await go(() => service.navigate(Routes.SettingsNavigator));
    await go(() => service.navigate<string>(stack, { screen }));
    expect(readOptions(stack).gestureEnabled).toBe(true);
    await send(actions.ui.setGestureEnabled(false, screen));
    expect(readOptions(stack).gestureEnabled).toBe(false);
  });

  it.each([
    ['lies over the tabs', false, 'transparentModal'],
    ['takes their place on an iPhone, which would also lay it over all dialogs', true, undefined],
  ])('with a run %s', async (_, isIPhone, presentation) => {
    phone.isIOS = isIPhone;
    await start();
    await go(() => service.navigate(Routes.TrainingNavigator, { screen: Routes.FreeRun }));
    for (const name of [Routes.TrainingNavigator, Routes.FreeRun]) {
      expect(readOptions(name).presentation).toBe(presentation);
    }
  });
});

describe('a link', () => {
  it.each([
    ['Home/EatTab', 'Home[EatTab]'],
    ['Learn/Article/42', 'Home[RunTab] Learn[Article]'],
    ['Settings', 'Home[RunTab] Settings[SettingsHome]'],
    ['Settings/Devices/AppleWatch', 'Home[RunTab] Settings[SettingsHome Devices[AppleWatch]]'],
    ['Plan/PlanSelection', 'Home[RunTab] Plan[FullPlan PlanSelection]'],
    ['Eat/Meal?mealId=7', 'Home[RunTab] Eat[Meal]'],
    // This screen needs the workout that it is opened with, and an address can't hold that.
    ['Plan/PlanWorkout', 'Home[RunTab]'],
    // The inbox needs a service that this build has no keys for.
    ['MessageCenter', 'Home[RunTab]'],
  ])('to %s opens %s', async (path, screens) => {
    await start();
    await send(actions.navigation.tryNavigateTo(`zaravure://Client/${path}`));
    expect(listScreens()).toBe(`Client[${screens}]`);
    await act(async () => root?.unmount());
    await start({ address: `/Client/${path}` });
    expect(listScreens()).toBe(`Client[${screens}]`);
  });

  it('shows the new article in the open screen, instead of opening a second one', async () => {
    await start();
    for (const id of [1, 2])
      await send(actions.navigation.tryNavigateTo(`zaravure://Client/Learn/Article/${id}`));
    expect(listScreens()).toBe('Client[Home[RunTab] Learn[Article]]');
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ articleId: 2 });
  });

  it('to a stack leads to its first screen, even if another screen of it is open', async () => {
    await start();
    await go(() => service.navigate(Routes.SettingsNavigator));
    await go(() => service.navigate(Routes.Language));
    await send(actions.navigation.tryNavigateTo('zaravure://Client/Settings'));
    expect(listScreens()).toBe('Client[Home[RunTab] Settings[SettingsHome]]');
  });

  it.each([
    ['signed out', 'Client/Settings', { isSignedIn: false }, 'Lead[Landing]'],
    ['signed in', 'Lead/OTP', {}, 'Client[Home[RunTab]]'],
    // Only test builds have the developer panel.
    ['no tester', 'Shared/DevPanel', {}, 'Client[Home[RunTab]]'],
  ])(
    'changes nothing for a person who is %s and doesn’t have that screen',
    async (_, path, person, screens) => {
      await start(person);
      await send(actions.navigation.tryNavigateTo(`zaravure://${path}`));
      expect(listScreens()).toBe(screens);
      await act(async () => root?.unmount());
      await start({ ...person, address: `/${path}` });
      expect(listScreens()).toBe(screens);
    },
  );

  it('doesn’t take anybody away from a running workout', async () => {
    await start();
    await go(() => service.navigate(Routes.TrainingNavigator, { screen: Routes.PlanTraining }));
    await send(actions.run.prepareForARun());
    await send(actions.navigation.tryNavigateTo('zaravure://Client/Home/PlanTab'));
    expect(listScreens()).toBe('Client[Home[RunTab] Training[PlanTraining]]');
  });

  it('leads to the home screen if the coach has replaced the Learn tab', async () => {
    await start({ address: '/Client/Home/LearnTab', features: { fr_coach: true } });
    expect(listScreens()).toBe('Client[Home[RunTab]]');
  });
});
