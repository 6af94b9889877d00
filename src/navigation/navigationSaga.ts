import { call, put, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { DEEPLINK_URL_PREFIX, DeeplinkTypes, OVERRIDE_FEATURE_DEEPLINK_PREFIX } from '@/constants/deeplinks';
import { defaultFeaturesValues, GrowthbookFeatureKeys } from '@/constants/features';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import type { IncomingDeeplink } from '@/core/slices/navigationSlice';
import { openUrlAsync } from '@/utils/urls';
import { findBranchLink } from './findBranchLink';
import { followLink, isOwnLink } from './followLink';

/** Opens the links that reach the app. If a link leads nowhere, nothing is shown. */
export function* navigationSaga() {
  yield* takeEvery(actions.navigation.openDeeplink, handleOpenDeeplink);
  yield* takeLatest(actions.navigation.tryNavigateTo, handleTryNavigateTo);
  yield* takeEvery(actions.navigation.tryOverrideFeature, handleTryOverrideFeature);
}

function* handleOpenDeeplink({ payload }: ReturnType<typeof actions.navigation.openDeeplink>) {
  const link = findLink(payload);
  if (typeof link !== 'string' || !link) return;
  const isOverride =
    payload.type === DeeplinkTypes.SINGULAR &&
    link.startsWith(DEEPLINK_URL_PREFIX + OVERRIDE_FEATURE_DEEPLINK_PREFIX);
  yield* put(
    isOverride ? actions.navigation.tryOverrideFeature(link) : actions.navigation.tryNavigateTo(link),
  );
}

/** Each service sends the link in another field. */
function findLink({ type, url, params, error }: IncomingDeeplink): unknown {
  if (type === DeeplinkTypes.BRANCH) return error ? undefined : findBranchLink(params);
  return type === DeeplinkTypes.SINGULAR ? params?.deeplink : url;
}

function* handleTryNavigateTo({ payload: link }: ReturnType<typeof actions.navigation.tryNavigateTo>) {
  if (!(yield* select(selectors.navigation.isNavReady))) yield* take(actions.navigation.setNavigationReady);
  // During a run, no link is followed. It could close the screen of the run, and nothing would lead back there.
  if (yield* select(selectors.run.getSuspendInterruptions)) return;
  try {
    if (isOwnLink(link)) followLink(link);
    else if (link.startsWith('https://')) yield* call(openUrlAsync, link);
  } catch {}
}

/** Links can't change these two features. They could lock people out, or lead the app to another server. */
const notByLink: string[] = [GrowthbookFeatureKeys.FORCE_UPDATE, GrowthbookFeatureKeys.REMOTE_CONFIG];

/** "zaravure://override_feature/fr_coach/true" */
function handleTryOverrideFeature({
  payload: link,
}: ReturnType<typeof actions.navigation.tryOverrideFeature>) {
  const [word, key = '', value, ...rest] = link.slice(DEEPLINK_URL_PREFIX.length).split('/');
  if (word !== OVERRIDE_FEATURE_DEEPLINK_PREFIX || value === undefined || rest.length > 0) return;
  if (!Object.hasOwn(defaultFeaturesValues, key) || notByLink.includes(key)) return;
  GrowthbookClient.overrideFeature(key, value === 'true');
}
