import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { formatDate } from '@zuroruride/ru-duzav/time';
import {
  defaultFeaturesValues,
  type FeatureValue,
  type FeatureValues,
  GrowthbookAttributes,
  type GrowthbookFeatureKeys,
} from '@/constants/features';
import { createSelector } from '@/core/createSelector';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import { deepMerge } from '@/utils/deepMerge';

type Attributes = { [name in GrowthbookAttributes]?: unknown };

export interface ExperimentsState {
  /** Sent whole to the experiment service after every change. */
  attributes: Attributes;
  /** As the experiment service has last sent them. */
  features: FeatureValues;
}

const initialState: ExperimentsState = { attributes: {}, features: defaultFeaturesValues };

export const ExperimentsSlice = createSlice({
  name: 'experiments',
  initialState,
  reducers: {
    trySetFeatures: carries<FeatureValues>(),
    setFeatures(state, { payload }: PayloadAction<FeatureValues>) {
      state.features = payload;
    },
    onFeatureChanged: {
      prepare: (feature: string, value: FeatureValue | undefined) => ({ payload: { feature, value } }),
      reducer: unchanged,
    },

    addAttribute: {
      prepare: (key: GrowthbookAttributes, value: unknown) => ({ payload: { key, value } }),
      reducer(state, { payload }: PayloadAction<{ key: GrowthbookAttributes; value: unknown }>) {
        deepMerge(state.attributes, { [payload.key]: payload.value });
      },
    },
    addAttributes(state, { payload }: PayloadAction<Attributes>) {
      deepMerge(state.attributes, payload);
    },

    viewedExperiment: {
      prepare: (
        experiment: { key: string },
        result: { variationId: number },
        /** Local time. */
        timestamp = formatDate(),
      ) => ({ payload: { experiment, result, timestamp } }),
      reducer: unchanged,
    },

    /**
     * After a sign-out, only the phone's system and the version of the app stay, since experiments are also chosen by
     * these.
     */
    clear: ({ attributes }) => ({
      ...initialState,
      attributes: {
        [GrowthbookAttributes.MOBILE_OS]: attributes.mobile_os,
        [GrowthbookAttributes.BUNDLE_VERSION]: attributes.bundle_version,
        [GrowthbookAttributes.BUILD_NUMBER]: attributes.build_number,
      },
    }),
  },
});

export const ExperimentsReducerConfig: PersistConfig<ExperimentsState> = { key: 'experiments' };

interface WithExperiments {
  experiments: ExperimentsState;
}

const getFeatures = ({ experiments }: WithExperiments) => experiments.features;

export const experimentsSelectors = {
  getFeature:
    (key: GrowthbookFeatureKeys) =>
    ({ experiments }: WithExperiments) =>
      experiments.features[key],
  getFeatures,
  getAttributes: ({ experiments }: WithExperiments) => experiments.attributes,
  /** Only the features with a plain value, not those with lists or objects. For the developer panel. */
  getAllFeatures: createSelector([getFeatures], (features) =>
    Object.entries(features)
      .filter(([, value]) => typeof value !== 'object')
      .map(([key, value]) => ({ key, value })),
  ),
  /** The same as texts: the backend and analytics take them in this form. */
  getAllTestsInBEFormat: createSelector([getFeatures], (features) =>
    Object.fromEntries(
      Object.entries(features)
        .filter(([, value]) => value !== undefined && value !== Infinity && typeof value !== 'object')
        .map(([key, value]) => [key, String(value)]),
    ),
  ),
};
