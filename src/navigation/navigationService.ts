import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import type { ParametersOf, Routes } from './routes';

/*
 * Moves between screens from anywhere. The stack in front is asked first, then the stacks around it. What none of
 * them can do is dropped, as is all that comes before the first screen stands.
 */

/** A command that was stored as plain data has any text for its route. */
type GivenParameters<Name extends string> = Name extends Routes ? ParametersOf<Name> : object;

interface RouteInHistory {
  name: Routes;
  params?: object;
}

/** Goes back to the screen where the stack already holds it, else opens it on top. */
export const navigate = <Name extends string>(name: Name, params?: GivenParameters<Name>) =>
  dispatchNavigationAction(CommonActions.navigate(name, returning(params), { pop: true }));

/** For a press: what the press reports is not taken for parameters. */
export const createLink =
  <Name extends Routes>(name: Name, params?: ParametersOf<Name>) =>
  () =>
    navigate<Routes>(name, params);

export const goBack = () => {
  if (canGoBack()) dispatchNavigationAction(CommonActions.goBack());
};

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();

/** A stack keeps its first screen, however many are to go. */
export const pop = (count: number) => dispatchNavigationAction(StackActions.pop(count));

export const popToTop = () => {
  if (canGoBack()) dispatchNavigationAction(StackActions.popToTop());
};

/** Leaves a flow as a whole: its stack goes back to its first screen, and then the stack around it. */
export const popToTopAndGoBack = () => {
  popToTop();
  popToTop();
};

/** Replaces all screens of the stack that knows these routes. The routes beneath become the way back. */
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

/** Whether this is the very screen that the person sees. */
export const isOnTop = (name: Routes) =>
  navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === name;

/** The screen in front: two visits to the same page are two screens. */
export const getScreenKey = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

/** For replies that may come late: by then another screen, a running workout even, may be in front. */
export const goBackFrom = (name: Routes) => {
  if (isOnTop(name)) goBack();
};

/** Inner stacks too go back to a screen that they hold, instead of opening it a second time. */
export function returning(params: object | undefined): object | undefined {
  if (!params || !('screen' in params)) return params;
  const inner = 'params' in params ? (params.params as object | undefined) : undefined;
  return { ...params, params: returning(inner), pop: true };
}
