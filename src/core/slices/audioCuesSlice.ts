import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { AudioCuesVoices, TarvoAudioCacheEvent } from '@/constants/audio';
import { GrowthbookFeatureKeys } from '@/constants/features';
import { TarvoLanguages } from '@/constants/languages';
import { createSelector } from '@/core/createSelector';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import type { AudioCacheKeys, CueVoice } from '@/records/audio';
import { experimentsSelectors } from './experimentsSlice';
import { userSelectors } from './userSlice';
import { workoutsPlanSelectors } from './workoutsPlanSlice';

export interface AudioCuesState {
  /** What the phone's audio cache reported last, errors aside. */
  cacheStatus: TarvoAudioCacheEvent;
  /** The cache has been checked since the app started. */
  mountCheckCompleted: boolean;
}

const initialState: AudioCuesState = {
  cacheStatus: TarvoAudioCacheEvent.UNKNOWN,
  mountCheckCompleted: false,
};

export const AudioCuesSlice = createSlice({
  name: 'audioCues',
  initialState,
  reducers: {
    setCacheStatus(state, { payload }: PayloadAction<TarvoAudioCacheEvent>) {
      state.cacheStatus = payload;
    },
    setMountCheckCompleted(state, { payload }: PayloadAction<boolean>) {
      state.mountCheckCompleted = payload;
    },
    cacheHealthCheck: unchanged,
    requestDownload: unchanged,
    /** The address of a cue, its language and voice still open. */
    playAdHoc: carries<string>(),
  },
});

export const audioCuesReducerConfig: PersistConfig<AudioCuesState> = {
  key: 'audioCues',
  blacklist: ['mountCheckCompleted'],
};

interface WithAudioCues {
  audioCues: AudioCuesState;
}

/** English has several voices, of which the experiment service picks one. */
const getVoice = createSelector(
  [userSelectors.getLocale, experimentsSelectors.getFeature(GrowthbookFeatureKeys.AUDIO_GROUP)],
  (locale, voice): CueVoice =>
    locale === TarvoLanguages.EN && typeof voice === 'string' ? (voice as CueVoice) : AudioCuesVoices.FEMALE,
);

export const audioCuesSelectors = {
  getVoice,
  getAudioCacheKeys: createSelector(
    [
      workoutsPlanSelectors.getCurrentLevel,
      userSelectors.isFirstRunCompleted,
      userSelectors.getLocale,
      getVoice,
      userSelectors.getTrainingPlanGroup,
    ],
    (level, firstRunCompleted, locale, voice, trainingPlanGroup): AudioCacheKeys => ({
      level: firstRunCompleted && level !== undefined ? String(level) : 'fr',
      locale,
      voice,
      trainingPlanGroup,
    }),
  ),
  getCacheStatus: ({ audioCues }: WithAudioCues) => audioCues.cacheStatus,
  isMountCheckCompleted: ({ audioCues }: WithAudioCues) => audioCues.mountCheckCompleted,
};
