import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { config, type Environments } from '@/config/config';
import { type ConfigData, configData } from '@/config/configData';
import type { TarvoLanguages } from '@/constants/languages';
import type { UnitSystems } from '@/constants/units';
import { carries, type PersistConfig, unchanged } from '@/core/sliceTools';
import type { CalendarEvent, CalendarEventOptions } from '@/records/calendar';
import { deepMerge } from '@/utils/deepMerge';
import { userSelectors } from './userSlice';

interface BundleData {
  env: Environments | null;
  appVersion: string | null;
  bundleVersion: string | null;
}

export interface AppState extends BundleData {
  /** False once the first start has called `setNewBundleData`. */
  isNewInstall: boolean;
  needToUpdate: boolean;
  /** The version of the app that was asked to update. If another version runs now, the update is done. */
  needToUpdateVersion?: string;
  /** True once the first screen has been drawn behind the splash screen. Only then does the splash screen open. */
  launched: boolean;
  /** True while the app asks about notifications and the watch after its start. Other questions wait until then. */
  inDialogSetup: boolean;
  showingSplashScreen: boolean;
  /** As last fetched from the server. */
  config?: Partial<ConfigData> | null;
}

const initialState: AppState = {
  env: null,
  appVersion: null,
  isNewInstall: true,
  bundleVersion: null,
  needToUpdate: false,
  launched: false,
  inDialogSetup: false,
  showingSplashScreen: true,
};

/**
 * Called when an event is in the phone's calendar, with the event as it is there. The returned action is dispatched.
 */
export type CalendarCallback = (event?: CalendarEvent) => UnknownAction;

export const AppSlice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    rehydrate: unchanged,
    setNewBundleData(state, { payload }: PayloadAction<Partial<BundleData>>) {
      deepMerge(state, payload);
      state.isNewInstall = false;
    },
    handleRemoteConfig: carries<Record<string, unknown>>(),
    setAppUpdateFlag: {
      prepare: (needToUpdate: boolean) => ({
        payload: needToUpdate,
        meta: { version: config.BUNDLE_VERSION },
      }),
      reducer(state, { payload, meta }: PayloadAction<boolean, string, { version: string }>) {
        state.needToUpdate = payload;
        state.needToUpdateVersion = meta.version;
      },
    },

    setInDialogSetup(state, { payload }: PayloadAction<boolean>) {
      state.inDialogSetup = payload;
    },
    setShowingSplashScreen(state, { payload }: PayloadAction<boolean>) {
      state.showingSplashScreen = payload;
    },
    setLaunched(state, { payload }: PayloadAction<boolean>) {
      state.launched = payload;
    },
    onMount: unchanged,

    fetchConfigData: unchanged,
    setConfigData(state, { payload }: PayloadAction<Partial<ConfigData> | null | undefined>) {
      state.config = payload;
    },

    tryLogHandledCriticalError: carries<unknown>(),
    changeLanguage: {
      prepare: (language: { id: TarvoLanguages; units: UnitSystems }, withUnits = true) => ({
        payload: { language, withUnits },
      }),
      reducer: unchanged,
    },
    changeUnits: carries<UnitSystems>(),
    refreshHome: {
      /** Without a list of tab routes, every tab is refreshed. */
      prepare: (tabs?: readonly string[], force = false) => ({ payload: { tabs, force } }),
      reducer: unchanged,
    },
    callAppSetupDialogs: unchanged,
    openEmail: {
      prepare: (email: string, subject: string, callback?: () => void) => ({
        payload: { email, subject, callback },
      }),
      reducer: unchanged,
    },

    addCalendarEvent: {
      prepare: (options: CalendarEventOptions, callback: CalendarCallback) => ({
        payload: { options, callback },
      }),
      reducer: unchanged,
    },
    addCalendarEventWithDialog: {
      prepare: (options: CalendarEventOptions, callback?: CalendarCallback) => ({
        payload: { options, callback },
      }),
      reducer: unchanged,
    },
    editCalendarEvent: {
      prepare: (event: CalendarEvent, startDate: string, callback: CalendarCallback) => ({
        payload: { startDate, event, callback },
      }),
      reducer: unchanged,
    },
  },
});

export const appConfig: PersistConfig<AppState> = {
  key: 'app',
  blacklist: ['launched', 'inDialogSetup', 'showingSplashScreen'],
};

interface WithApp {
  app: AppState;
}

const getConfig = ({ app }: WithApp): Partial<ConfigData> => app.config || configData;

export const appSelectors = {
  getBundleVersion: ({ app }: WithApp) => app.bundleVersion,
  getAppVersion: ({ app }: WithApp) => app.appVersion,
  getIsNewInstall: ({ app }: WithApp) => app.isNewInstall,
  getEnv: ({ app }: WithApp) => app.env,
  getNeedToUpdate: ({ app }: WithApp) =>
    app.needToUpdate && app.needToUpdateVersion === config.BUNDLE_VERSION,
  getLaunched: ({ app }: WithApp) => app.launched,
  isInDialogSetup: ({ app }: WithApp) => app.inDialogSetup,
  isShowingSplashScreen: ({ app }: WithApp) => app.showingSplashScreen,
  getConfig,
  /** Undefined for a group that the configuration doesn't know. */
  getTrainingPlanMaxLevel: (state: WithApp & Parameters<typeof userSelectors.getTrainingPlanGroup>[0]) =>
    getConfig(state).training_plan_levels_per_group?.[userSelectors.getTrainingPlanGroup(state)]?.max,
};
