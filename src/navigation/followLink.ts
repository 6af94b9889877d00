import { getActionFromState } from '@react-navigation/native';
import { DEEPLINK_URL_PREFIX } from '@/constants/deeplinks';
import { readLinkPath } from './linkPath';
import { linkPaths } from './linkPaths';
import { navigationRef } from './navigationRef';

export const isOwnLink = (link: string) => link.startsWith(DEEPLINK_URL_PREFIX);

/** Goes to the screen of one of the app's own links. Where the stacks of now don't have it, nothing changes. */
export function followLink(link: string) {
  if (!isOwnLink(link) || !navigationRef.isReady()) return;
  const state = readLinkPath(link.slice(DEEPLINK_URL_PREFIX.length));
  const action = state && getActionFromState(state, linkPaths);
  if (action) navigationRef.dispatch({ ...action, target: navigationRef.getRootState()?.key });
}
