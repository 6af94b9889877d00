import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Platform } from 'react-native';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { PermissionIds, PermissionStatus } from '@/constants/permissions';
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
    /** Without a context, the stored one is sent again. */
    updateAppContext({ appContext }, { payload }: PayloadAction<Partial<WatchAppContext> | undefined>) {
      // A new workout takes the place of the old one instead of mixing with it.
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
    /** Signing out changes neither the watch nor the permissions of the phone. */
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
  /** The context reaches a watch that can't take messages now. */
  isReadyToSendInBackground: ({ appleWatch }: WithAppleWatch) => appleWatch.paired && appleWatch.installed,
  getAppContext: ({ appleWatch }: WithAppleWatch) => appleWatch.appContext,
  /** Where there is no health store, nothing is set up. */
  isSetupCompleted: createSelector(
    [permissionsSelectors.isAnyLocationGranted, permissionsSelectors.getStatus(PermissionIds.WATCH_HEALTH)],
    (hasLocation, health) => hasLocation && health === PermissionStatus.GRANTED,
  ),
  showSetupAWDialog: createSelector(
    [isPaired, uiSelectors.getIntroduced(IntroducedKeys.AW_SETUP)],
    (paired, isIntroduced) => Platform.OS === 'ios' && paired && !isIntroduced,
  ),
};
