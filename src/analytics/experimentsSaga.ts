import { Platform } from 'react-native';
import { all, call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { config } from '@/config/config';
import { type FeatureValue, GrowthbookAttributes, GrowthbookFeatureKeys } from '@/constants/features';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { deviceInfo } from '@/platform/deviceInfo';
import { GrowthbookClient } from './GrowthbookClient';

const { experiments } = actions;

/** Connects the experiment client with the store, and lets the app follow what the service decides. */
export function* experimentsSaga() {
  yield* experimentsAttributesSaga();
  yield* viewedExperimentSaga();
  yield* miscExperimentsSaga();
}

function* experimentsAttributesSaga() {
  yield* takeLatest(experiments.addAttributes, handOverAttributes);
  yield* takeLatest(experiments.addAttribute, handOverAttributes);
  yield* put(
    experiments.addAttributes({
      [GrowthbookAttributes.BUILD_NUMBER]: Number(deviceInfo.buildNumber),
      [GrowthbookAttributes.BUNDLE_VERSION]: config.BUNDLE_VERSION,
      [GrowthbookAttributes.MOBILE_OS]: Platform.OS === 'ios' ? 'ios' : 'android',
    }),
  );
}

function* handOverAttributes() {
  GrowthbookClient.add_attributes(yield* select(selectors.experiments.getAttributes));
}

function* viewedExperimentSaga() {
  yield* takeEvery(experiments.viewedExperiment, reportExposure);
}

/** Tells the server which variation the person has seen. If that fails, it isn't tried again. */
function* reportExposure({ payload }: ReturnType<typeof experiments.viewedExperiment>) {
  const { experiment, result, timestamp } = payload;
  // At a sign-in, the profile has no code yet. This is the one with which they were put into the experiment.
  const { id } = yield* select(selectors.experiments.getAttributes);
  try {
    const userId = id ? String(id) : undefined;
    yield* call(Api.viewedExperiment, experiment.key, result.variationId, userId, timestamp);
  } catch {}
}

function* miscExperimentsSaga() {
  yield* takeLatest(experiments.trySetFeatures, storeFeatures);
  yield* takeEvery(experiments.onFeatureChanged, followChange);
  // At each start the configuration has its built-in values, so the stored changes are applied again.
  const stored = yield* select(selectors.experiments.getFeature(GrowthbookFeatureKeys.REMOTE_CONFIG));
  yield* applyRemoteConfig(stored);
}

function* storeFeatures({ payload: features }: ReturnType<typeof experiments.trySetFeatures>) {
  const stored = yield* select(selectors.experiments.getFeatures);
  const needsUpdate = yield* select(selectors.app.getNeedToUpdate);
  yield* put(experiments.setFeatures(features));

  const hasChanged = (key: string) =>
    // This feature is compared with the app's own flag, not with its last value. A new version of the app clears the
    // flag, while the feature may still ask for an update.
    key === GrowthbookFeatureKeys.FORCE_UPDATE
      ? Boolean(features[key]) !== needsUpdate
      : JSON.stringify(features[key]) !== JSON.stringify(stored[key]);
  // All at once. The reaction to one change can publish the features again, which ends this workflow, and the changes
  // that were still to come would be lost.
  yield* all(
    Object.keys(features)
      .filter(hasChanged)
      .map((key) => put(experiments.onFeatureChanged(key, features[key]))),
  );
}

function* followChange({ payload: { feature, value } }: ReturnType<typeof experiments.onFeatureChanged>) {
  switch (feature) {
    case GrowthbookFeatureKeys.AUDIO_GROUP:
      yield* put(actions.audioCues.requestDownload());
      break;
    case GrowthbookFeatureKeys.ML_ASSESSMENT:
      if (value) yield* put(actions.audioCues.requestDownload());
      break;
    case GrowthbookFeatureKeys.FORCE_UPDATE:
      yield* put(actions.app.setAppUpdateFlag(Boolean(value)));
      break;
    case GrowthbookFeatureKeys.REMOTE_CONFIG:
      yield* applyRemoteConfig(value);
  }
}

function* applyRemoteConfig(value: FeatureValue | undefined) {
  if (typeof value === 'object' && value !== null && !Array.isArray(value)) {
    yield* put(actions.app.handleRemoteConfig(value));
  }
}
