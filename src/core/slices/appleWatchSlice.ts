import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Platform } from 'react-native';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { PermissionIds } from '@/constants/permissions';
import { createSelector } from '@/core/createSelector';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import type { AWPlanRun, AWRun, WatchAppContext, WatchFileTransfer } from '@/records/watch';
import { deepMerge } from '@/utils/deepMerge';
import { permissionsSelectors } from './permissionsSlice';
import { uiSelectors } from './uiSlice';

export interface AppleWatchState {
  /** The watch app can take messages at this moment. */
  reachable: boolean;
  paired: boolean;
  installed: boolean;
  appContext: WatchAppContext;
}

const initialState: AppleWatchState = {
  reachable: false,
  paired: false,
  installed: false,
  appContext: {
    setupCompleted: false,
    authenticated: false,
    hrZones: [110, 145, 165, 175, 195],
  },
};

export const AppleWatchSlice = createSlice({
  name: 'appleWatch',
  initialState,
  reducers: {
    setPaired(state, { payload }: PayloadAction<boolean>) {
      state.paired = payload;
    },
    setInstalled(state, { payload }: PayloadAction<boolean>) {
      state.installed = payload;
    },
    setReachable(state, { payload }: PayloadAction<boolean>) {
      state.reachable = payload;
    },
    /** Changes what the watch knows, and sends it there. Without a payload, it is sent again as it is. */
    updateAppContext({ appContext }, { payload }: PayloadAction<Partial<WatchAppContext> | undefined>) {
      // Otherwise the new workout would be merged with the old one.
      if (payload?.pendingWorkout) appContext.pendingWorkout = null;
      deepMerge(appContext, payload);
    },
    createPendingWorkout: unchanged,
    checkForSetupDialog: { prepare: (force = false) => ({ payload: force }), reducer: unchanged },
    handleIncomingWorkoutFile: {
      prepare: (file: WatchFileTransfer) => ({ payload: { file } }),
      reducer: unchanged,
    },
    completeFreeRun: { prepare: (freeRun: AWRun) => ({ payload: { freeRun } }), reducer: unchanged },
    completePlanRun: { prepare: (planRun: AWPlanRun) => ({ payload: { planRun } }), reducer: unchanged },
    /**
     * After a sign-out, the phone still has the same watch and the same permissions. So `setupCompleted`, which tells
     * whether these were given, stays.
     */
    clear: ({ appContext: { setupCompleted }, ...watch }) => ({
      ...watch,
      appContext: { ...initialState.appContext, setupCompleted },
    }),
  },
});

export const appleWatchConfig: PersistConfig<AppleWatchState> = {
  key: 'appleWatch',
  whitelist: ['appContext'],
};

interface WithAppleWatch {
  appleWatch: AppleWatchState;
}

const isPaired = ({ appleWatch }: WithAppleWatch) => appleWatch.paired;

export const appleWatchSelectors = {
  isPaired,
  isReachable: ({ appleWatch }: WithAppleWatch) => appleWatch.reachable,
  isInstalled: ({ appleWatch }: WithAppleWatch) => appleWatch.installed,
  /** Whether the context can be sent. If the watch can't be reached at the moment, it gets the context later. */
  isReadyToSendInBackground: ({ appleWatch }: WithAppleWatch) => appleWatch.paired && appleWatch.installed,
  getAppContext: ({ appleWatch }: WithAppleWatch) => appleWatch.appContext,
  isSetupCompleted: createSelector(
    [
      permissionsSelectors.isAnyLocationGranted,
      permissionsSelectors.isPermissionGranted(PermissionIds.WATCH_HEALTH),
    ],
    (hasLocation, hasHealth) => hasLocation && hasHealth,
  ),
  showSetupAWDialog: createSelector(
    [isPaired, uiSelectors.getIntroduced(IntroducedKeys.AW_SETUP)],
    (paired, isIntroduced) => Platform.OS === 'ios' && paired && !isIntroduced,
  ),
};
