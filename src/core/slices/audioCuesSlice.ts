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
  /** What the phone's cache of cues has last reported. Errors are left out. */
  cacheStatus: TarvoAudioCacheEvent;
  /** Whether the cache has been checked since the app started. */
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
    /** Plays a single cue. Takes its address, in which `%VOICE%` and `%LOCALE%` are still to be replaced. */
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

/** Only English has several voices. The experiment service picks one of them. */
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
