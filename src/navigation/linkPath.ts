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
import { linkParameters, noParameters } from './linkParameters';
import { linkPaths } from './linkPaths';
import { Routes } from './routes';

/**
 * The screens that a path opens, or nothing. A path comes from outside: anything in it that isn't known and sound
 * makes it no path at all, and the app is opened as usual.
 */
export function readLinkPath(path: string): PartialState<NavigationState> | undefined {
  // Nearly every start, and no screen's own.
  if (path === '/') return undefined;
  const [names = '', ...queries] = path.split('?');
  try {
    const state = getStateFromPath(names, linkPaths);
    const screen = state && findFocusedRoute(state);
    if (!screen) return undefined;
    if (screen.name === Routes.LearnTab && isCoachInItsPlace()) return readLinkPath('/Client/Home');
    const given = [...Object.entries(screen.params ?? {}), ...new URLSearchParams(queries.join('?'))];
    const isRepeated = new Set(given.map(([name]) => name)).size < given.length;
    if (isRepeated) return undefined;
    const params = (linkParameters[screen.name] ?? noParameters).parse(Object.fromEntries(given));
    // Without its path, which the browser would take for the address, the screen gets an address of its own.
    Object.assign(screen, { params: given.length > 0 ? params : undefined, path: undefined });
    return state;
  } catch {
    return undefined;
  }
}

/** The address of the screen in front. It holds what a link may give and never a whole record. */
export function writeLinkPath(state: InitialState): string {
  // The first screen of the Me tab is the tab.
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
  return state && selectors.experiments.getFeature(GrowthbookFeatureKeys.FR_COACH)(state) === true;
}

type AnyRoute = InitialState['routes'][number];

/** From the outermost stack to the screen. A stack that isn't drawn yet tells its screen in its parameters. */
function findRoutesInFront({ routes, index = routes.length - 1 }: InitialState): AnyRoute[] {
  const route = routes[index];
  if (!route) return [];
  const { screen, params } = Object(route.params);
  const inner = route.state ?? (screen && { routes: [{ name: screen, params }] });
  return [route, ...(inner ? findRoutesInFront(inner) : [])];
}

const pickLinkParameters = (name: string, params: object | undefined) =>
  Object.fromEntries(
    Object.entries(params ?? {}).filter(([key]) => Object.hasOwn(linkParameters[name]?.shape ?? {}, key)),
  );
