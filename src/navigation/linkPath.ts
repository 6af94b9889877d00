import {
  findFocusedRoute,
  getPathFromState,
  getStateFromPath,
  type InitialState,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { GrowthbookFeatureKeys } from '@/constants/features';
import { dispatchService } from '@/core/dispatchService';
import { selectors } from '@/core/selectors';
import { linkParameters } from './linkParameters';
import { linkPaths } from './linkPaths';
import { Routes } from './routes';

/**
 * The screens that a path opens. Paths come from outside the app: if the screen is unknown, or one of its parameters is
 * invalid, the path opens nothing, and the app starts as usual. Parameters that the screen doesn't take are left out:
 * mail services add their own to a link.
 */
export function readLinkPath(path: string): PartialState<NavigationState> | undefined {
  // Nearly every start of the app has this path. No screen has it.
  if (path === '/') return undefined;
  const [names = '', ...queries] = path.split('?');
  try {
    const state = getStateFromPath(names, linkPaths);
    const screen = state && findFocusedRoute(state);
    if (!screen) return undefined;
    if (screen.name === Routes.LearnTab && isCoachInItsPlace()) return readLinkPath('/Client/Home');
    const given = [...Object.entries(screen.params ?? {}), ...new URLSearchParams(queries.join('?'))].filter(
      ([name]) => isTaken(screen.name, name),
    );
    const isRepeated = new Set(given.map(([name]) => name)).size < given.length;
    if (isRepeated) return undefined;
    const params = linkParameters[screen.name]?.parse(Object.fromEntries(given));
    // The library notes the path in the screen, and a browser would show that as the address. Without it, the address
    // is made from the screen and its parameters.
    Object.assign(screen, { params: given.length > 0 ? params : undefined, path: undefined });
    return state;
  } catch {
    return undefined;
  }
}

/**
 * The address of the screen in front. It has only the parameters that a link may have, never a whole record. And no
 * e-mail address, which would stay in the browser's history and in the site's log.
 */
export function writeLinkPath(state: InitialState): string {
  // The Me tab and its first screen have the same address.
  const routes = findRoutesInFront(state).filter(({ name }) => name !== Routes.Profile);
  const inFront = routes.reduceRight<InitialState | undefined>(
    (inner, { name, params }) => ({
      routes: [{ name, params: pickLinkParameters(name, params), state: inner }],
    }),
    undefined,
  );
  return inFront ? getPathFromState(inFront, linkPaths) : '/';
}

function isCoachInItsPlace() {
  const state = dispatchService.getStore()?.getState();
  return state && Boolean(selectors.experiments.getFeature(GrowthbookFeatureKeys.FR_COACH)(state));
}

type AnyRoute = InitialState['routes'][number];

/**
 * The routes from the outermost stack to the screen in front. If a stack hasn't been drawn yet, its screen is only
 * named in its parameters.
 */
function findRoutesInFront({ routes, index = routes.length - 1 }: InitialState): AnyRoute[] {
  const route = routes[index];
  if (!route) return [];
  const { screen, params } = Object(route.params);
  const inner = route.state ?? (screen && { routes: [{ name: screen, params }] });
  return [route, ...(inner ? findRoutesInFront(inner) : [])];
}

const pickLinkParameters = (name: string, params: object | undefined) =>
  Object.fromEntries(Object.entries(params ?? {}).filter(([key]) => key !== 'email' && isTaken(name, key)));

const isTaken = (screen: string, parameter: string) =>
  Object.hasOwn(linkParameters[screen]?.shape ?? {}, parameter);
