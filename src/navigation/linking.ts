import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { Platform } from 'react-native';
import { enabledFeatures } from '@/analytics/enabledFeatures';
import { ENV, Environments } from '@/config/config';
import { DEEPLINK_URL_PREFIX, DeeplinkTypes } from '@/constants/deeplinks';
import { actions } from '@/core/actions';
import { dispatch } from '@/core/dispatchService';
import { backButton } from '@/platform/backButton';
import { incomingLinks } from '@/platform/incomingLinks';
import { readField } from '@/utils/readField';
import { findBranchLink } from './findBranchLink';
import { isOwnLink } from './followLink';
import { readLinkPath, writeLinkPath } from './linkPath';
import { linkPaths } from './linkPaths';
import { Routes } from './routes';

/** How the navigation container finds the screens of a link, and in a browser the address of a screen. */
export const linking: LinkingOptions<ParamListBase> = {
  prefixes: [DEEPLINK_URL_PREFIX],
  config: linkPaths,
  getStateFromPath: readAddress,
  getPathFromState: writeLinkPath,
  getInitialURL: findOpeningLink,
  subscribe: listenToLinks,
};

// A workout that has ended, or a record that is gone, is no screen to come back to.
backButton.limitForward((address) => readAddress(address) !== undefined);

function readAddress(address: string) {
  return hasDeveloperPanel && address === '/Shared/DevPanel' ? developerPanel : readLinkPath(address);
}

/** A browser can't be shaken, so testers open the panel by its address there. */
const hasDeveloperPanel = Platform.OS === 'web' && ENV === Environments.STAGING;

const developerPanel = {
  routes: [
    // Beneath it lies the one of these that is there.
    { name: Routes.ClientNavigator },
    { name: Routes.LeadNavigator },
    { name: Routes.SharedNavigator, state: { routes: [{ name: Routes.DevPanel }] } },
  ],
};

/** The link that the first screen comes from. Its service reports the same click once more, as an event. */
let branchLinkAtStart: string | undefined;

async function findOpeningLink() {
  const link = await inTime(incomingLinks.getOpeningLink());
  const branchLink = link && findBranchLink(await inTime(incomingLinks.branch?.getLatestReferringParams()));
  if (!branchLink || !isOwnLink(branchLink)) return link;
  branchLinkAtStart = branchLink;
  return branchLink;
}

/** No screen is shown before the opening link is known, so nobody who fails or is silent is waited for. */
const inTime = <Answer>(answer: Promise<Answer> | undefined) =>
  Promise.race([answer, new Promise<undefined>((resolve) => setTimeout(resolve, 1000))]).catch(
    () => undefined,
  );

function listenToLinks() {
  const { branch, optimove } = incomingLinks;
  const stopListening = incomingLinks.onLink((link) => {
    // Any other address would be handed to the system, which has just sent it here.
    if (isOwnLink(link)) onSimpleDeeplink(link);
  });
  const subscriptions = [branch?.addListener('onLink', onBranchLink)];
  if (enabledFeatures.optimove) {
    subscriptions.push(
      optimove?.addListener('onDeepLink', ({ url }) => onSimpleDeeplink(url)),
      optimove?.addListener('onInAppDeepLink', ({ deepLinkData }) =>
        onSimpleDeeplink(readField(deepLinkData, 'url')),
      ),
      optimove?.addListener('onPushOpened', ({ data }) => onSimpleDeeplink(findPushLink(data))),
    );
  }
  return () => {
    stopListening();
    for (const subscription of subscriptions) subscription?.remove();
  };
}

function onBranchLink({ error, params }: { error?: unknown; params?: Record<string, unknown> }) {
  const isOpen = branchLinkAtStart !== undefined && findBranchLink(params) === branchLinkAtStart;
  branchLinkAtStart = undefined;
  if (!isOpen) dispatch(actions.navigation.openDeeplink({ type: DeeplinkTypes.BRANCH, error, params }));
}

function onSimpleDeeplink(url: unknown) {
  if (typeof url === 'string')
    dispatch(actions.navigation.openDeeplink({ type: DeeplinkTypes.DEFAULT, url }));
}

/** Android hands over what a push carries as JSON text. */
function findPushLink(data: unknown): unknown {
  if (typeof data !== 'string') return readField(data, 'url');
  try {
    return readField(JSON.parse(data), 'url');
  } catch {
    return undefined;
  }
}
