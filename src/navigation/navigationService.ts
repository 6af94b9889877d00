import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import type { ParametersOf, Routes } from './routes';

/*
 * Moves between screens from anywhere in the app. A request goes to the stack in front first, then to the stacks around
 * it. If none of them can carry it out, nothing happens. It is also ignored if it comes before the first screen.
 */

/** A command that was stored as plain data may name any route, so its parameters can't be checked. */
type GivenParameters<Name extends string> = Name extends Routes ? ParametersOf<Name> : object;

interface RouteInHistory {
  name: Routes;
  params?: object;
}

/** Goes back to the screen if the stack has it already. Otherwise, opens it on top. */
export const navigate = <Name extends string>(name: Name, params?: GivenParameters<Name>) =>
  dispatchNavigationAction(CommonActions.navigate(name, returning(params), { pop: true }));

/** For `onPress`, whose event would otherwise be taken for the parameters. */
export const createLink =
  <Name extends Routes>(name: Name, params?: ParametersOf<Name>) =>
  () =>
    navigate<Routes>(name, params);

export const goBack = () => {
  if (canGoBack()) dispatchNavigationAction(CommonActions.goBack());
};

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();

/**
 * Closes this many screens of the stack in front, but not its first one. If there is only that, the stack is closed.
 */
export const pop = (count: number) => dispatchNavigationAction(StackActions.pop(count));

export const popToTop = () => {
  if (canGoBack()) dispatchNavigationAction(StackActions.popToTop());
};

/** Closes a whole flow: its stack goes back to its first screen, and then the stack around it does the same. */
export const popToTopAndGoBack = () => {
  popToTop();
  popToTop();
};

/** Replaces all screens of the stack that has these routes. Back then leads to the routes in `beneath`. */
export const reset = <Name extends Routes>(
  name: Name,
  params?: ParametersOf<Name>,
  beneath: RouteInHistory[] = [],
) => {
  const routes = [...beneath, { name, params }];
  dispatchNavigationAction(CommonActions.reset({ index: routes.length - 1, routes }));
};

export const dispatchNavigationAction = (action: NavigationAction) => {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
};

/** Whether this screen is in front. */
export const isOnTop = (name: Routes) =>
  navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === name;

/** The key of the screen in front. If a page is opened twice, these are two screens with two keys. */
export const getScreenKey = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

/**
 * Goes back only if this screen is still in front. When a reply comes late, that may be another one, even a running
 * workout.
 */
export const goBackFrom = (name: Routes) => {
  if (isOnTop(name)) goBack();
};

/** Stacks inside the opened one, too, go back to a screen that they have, instead of opening it a second time. */
export function returning(params: object | undefined): object | undefined {
  if (!params || !('screen' in params)) return params;
  const inner = 'params' in params ? (params.params as object | undefined) : undefined;
  return { ...params, params: returning(inner), pop: true };
}
