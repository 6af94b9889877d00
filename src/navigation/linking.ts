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

/** Tells the navigation library which screens a link opens, and in a browser, which address a screen has. */
export const linking: LinkingOptions<ParamListBase> = {
  prefixes: [DEEPLINK_URL_PREFIX],
  config: linkPaths,
  getStateFromPath: readAddress,
  getPathFromState: writeLinkPath,
  getInitialURL: findOpeningLink,
  subscribe: listenToLinks,
};

// The browser's Forward button must not lead to what can't be opened any more, such as a workout that has ended.
backButton.limitForward((address) => readAddress(address) !== undefined);

function readAddress(address: string) {
  return hasDeveloperPanel && address === '/Shared/DevPanel' ? developerPanel : readLinkPath(address);
}

/** On a phone, testers open the developer panel by shaking it. In a browser, they type in its address. */
const hasDeveloperPanel = Platform.OS === 'web' && ENV === Environments.STAGING;

const developerPanel = {
  routes: [
    // One of these two lies beneath the panel. Which one depends on whether somebody is signed in.
    { name: Routes.ClientNavigator },
    { name: Routes.LeadNavigator },
    { name: Routes.SharedNavigator, state: { routes: [{ name: Routes.DevPanel }] } },
  ],
};

/**
 * The link of the attribution service that the app was opened with. The service reports the same click a second time,
 * as an event, and that is ignored.
 */
let branchLinkAtStart: string | undefined;

async function findOpeningLink() {
  const link = await inTime(incomingLinks.getOpeningLink());
  const branchLink = link && findBranchLink(await inTime(incomingLinks.branch?.getLatestReferringParams()));
  if (!branchLink || !isOwnLink(branchLink)) return link;
  branchLinkAtStart = branchLink;
  return branchLink;
}

/**
 * The app shows no screen until it knows the link that has opened it. If a service fails, or doesn't answer within a
 * second, the app starts without its answer.
 */
const inTime = <Answer>(answer: Promise<Answer> | undefined) =>
  Promise.race([answer, new Promise<undefined>((resolve) => setTimeout(resolve, 1000))]).catch(
    () => undefined,
  );

function listenToLinks() {
  const { branch, optimove } = incomingLinks;
  const stopListening = incomingLinks.onLink((link) => {
    // Only the app's own links. Other addresses would be given back to the phone, which has just sent them here.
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

/** On Android, the data of a push message comes as a JSON text. */
function findPushLink(data: unknown): unknown {
  if (typeof data !== 'string') return readField(data, 'url');
  try {
    return readField(JSON.parse(data), 'url');
  } catch {
    return undefined;
  }
}
