import { getActionFromState, type NavigationState, type PartialState } from '@react-navigation/native';
import { DEEPLINK_URL_PREFIX } from '@/constants/deeplinks';
import { readLinkPath } from './linkPath';
import { linkPaths } from './linkPaths';
import { navigationRef } from './navigationRef';
import { returning } from './navigationService';
import { firstIn, isStack } from './routes';

export const isOwnLink = (link: string) => link.startsWith(DEEPLINK_URL_PREFIX);

/** Goes to the screen of one of the app's own links. If that screen can't be opened now, nothing happens. */
export function followLink(link: string) {
  if (!isOwnLink(link) || !navigationRef.isReady()) return;
  const state = readLinkPath(link.slice(DEEPLINK_URL_PREFIX.length));
  const action = state && getActionFromState(withFirstScreen(state), linkPaths);
  if (!action) return;
  const target = navigationRef.getRootState()?.key;
  if (action.type !== 'NAVIGATE') navigationRef.dispatch({ ...action, target });
  else {
    const { params, ...payload } = action.payload;
    navigationRef.dispatch({
      ...action,
      payload: { ...payload, params: returning(params), pop: true },
      target,
    });
  }
}

/**
 * A link to a stack means its first screen. If that isn't named, a stack that is open already stays at the screen where
 * it is.
 */
function withFirstScreen(state: PartialState<NavigationState>): PartialState<NavigationState> {
  const { name, state: inner, ...route } = state.routes.at(-1) ?? { name: '' };
  const first = isStack(name) && !inner ? firstIn(name) : undefined;
  const opened = first ? { routes: [{ name: first }] } : inner && withFirstScreen(inner);
  return { ...state, routes: [...state.routes.slice(0, -1), { ...route, name, state: opened }] };
}
