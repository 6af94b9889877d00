import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { silentTarvoAlertTypes, storageNotice, TarvoAlertTypes } from '@/constants/alerts';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { type OnSyncs, onSyncsKeys } from '@/constants/onSyncs';
import { createSelector } from '@/core/createSelector';
import { type PersistConfig, recordOf, unchanged } from '@/core/sliceTools';
import type { GestureLock, OnSyncStatus, UiAlert } from '@/records/ui';
import { NetworkSlice } from './networkSlice';
import { SessionSlice } from './sessionSlice';

export interface UiState {
  onSync: Record<OnSyncs, OnSyncStatus>;
  /** Oldest first. */
  alerts: UiAlert[];
  gestures: GestureLock;
  /** Hints and prompts that the person has seen. */
  introduced: Record<IntroducedKeys, boolean>;
}

const idle: OnSyncStatus = { loading: false, metadata: {} };

const initialState: UiState = {
  onSync: recordOf(onSyncsKeys, () => idle),
  alerts: [],
  gestures: { enabled: true },
  introduced: recordOf(Object.values(IntroducedKeys), () => false),
};

/** Alerts are not stored, so their numbers may start again with the app. */
let lastAlertNumber = 0;
const nextAlertId = () => `alert-${++lastAlertNumber}`;

/** What both alerts are about. If one of them doesn't know that, only the person can tell when it is out of date. */
const join = (one?: string[], other?: string[]) => one && other && [...new Set([...one, ...other])];

/** Notes that something is done, and removes the alerts that were about nothing else. */
function settle(state: UiState, about: 'queuedIds' | 'requests', done: string) {
  for (const alert of state.alerts) alert[about] = alert[about]?.filter((one) => one !== done);
  state.alerts = state.alerts.filter((alert) => alert[about]?.length !== 0);
}

type NewAlert = Omit<UiAlert, 'id' | 'type'> & Partial<UiAlert>;

export const UiSlice = createSlice({
  name: 'ui',
  initialState,
  reducers: {
    /** Use `setOnSync` instead: `setOnSync.quiz()`, for example, makes this action. */
    setOnSyncKV: {
      prepare: (key: OnSyncs, value: boolean, metadata: Record<string, unknown>) => ({
        payload: { key, value, metadata },
      }),
      reducer(
        state,
        { payload }: PayloadAction<{ key: OnSyncs; value: boolean; metadata: Record<string, unknown> }>,
      ) {
        state.onSync[payload.key] = { loading: payload.value, metadata: payload.metadata };
      },
    },

    addAlert: {
      prepare: (alert: NewAlert, type: TarvoAlertTypes = TarvoAlertTypes.DEFAULT) => ({
        payload: { id: nextAlertId(), type, ...alert },
      }),
      /** An alert that is waiting or shown already isn't added again. It is about both failures then. */
      reducer(state, { payload }: PayloadAction<UiAlert>) {
        const content = ['type', 'title', 'body'] as const;
        const known = state.alerts.find(
          (alert) => alert.id === payload.id || content.every((field) => alert[field] === payload[field]),
        );
        if (!known) state.alerts.push(payload);
        else {
          known.queuedIds = join(known.queuedIds, payload.queuedIds);
          known.requests = join(known.requests, payload.requests);
        }
      },
    },
    removeAlert(state, { payload }: PayloadAction<string>) {
      state.alerts = state.alerts.filter(({ id }) => id !== payload);
    },
    /** What can cost somebody a run stays: that the phone can't store anything, and that work waits in the queue. */
    removeAlertWithType(state, { payload }: PayloadAction<TarvoAlertTypes>) {
      state.alerts = state.alerts.filter(
        ({ type, id, queuedIds }) => type !== payload || id === storageNotice || queuedIds,
      );
    },
    /** A request has worked that had failed before. */
    settleRequest(state, { payload }: PayloadAction<string>) {
      settle(state, 'requests', payload);
    },
    /** For the next person. That the phone can't store anything concerns them, too, and is told only once. */
    clearAlerts(state) {
      state.alerts = state.alerts.filter(({ id }) => id === storageNotice);
    },

    setGestureEnabled: {
      prepare: (enabled: boolean, route?: string) => ({ payload: { enabled, route } }),
      /**
       * A new screen locks the swipe before the last one has released it. So only the screen that was the last to lock
       * it can release it.
       */
      reducer(state, { payload }: PayloadAction<GestureLock>) {
        const { route } = state.gestures;
        if (!payload.enabled || !route || route === payload.route) state.gestures = payload;
      },
    },

    setIntroduced: {
      prepare: (key: IntroducedKeys, value: boolean) => ({ payload: { key, value } }),
      reducer(state, { payload }: PayloadAction<{ key: IntroducedKeys; value: boolean }>) {
        state.introduced[payload.key] = payload.value;
      },
    },
    clearInfoTiles: unchanged,

    handleError: {
      /**
       * `fallback_message` is a key of the "exceptions" texts. That text says what has failed. For `queuedId`, see
       * `UiAlert.queuedIds`.
       */
      prepare: (error: unknown, fallback_message?: string, type?: TarvoAlertTypes, queuedId?: string) => ({
        payload: { error, fallback_message, type, queuedId },
      }),
      reducer: unchanged,
    },
    fireError: {
      prepare: (
        error: string,
        type: TarvoAlertTypes = TarvoAlertTypes.DEFAULT,
        devStatus?: number | string,
        about?: Pick<UiAlert, 'queuedIds' | 'requests'>,
      ) => ({ payload: { error, type, devStatus, about } }),
      reducer: unchanged,
    },
    push: {
      prepare: (route: string, params?: object) => ({ payload: { route, params } }),
      reducer: unchanged,
    },
    navigate: {
      prepare: (route: string, params?: object) => ({ payload: { route, params } }),
      reducer: unchanged,
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(NetworkSlice.actions.removeCachedItem, (state, { payload }) => {
        settle(state, 'queuedIds', payload);
      })
      // A sign-out also ends the work that would lead on from a saved run, and switch this off.
      .addCase(SessionSlice.actions.resetSession, (state) => {
        state.onSync.workoutSave = idle;
      }),
});

/**
 * Loading flags. A workflow calls `setOnSync.quiz()`, for example, before a long operation, and `setOnSync.quiz(false)`
 * after it, also if it has failed.
 */
const setOnSync = recordOf(
  onSyncsKeys,
  (key) =>
    (loading = true, metadata: Record<string, unknown> = {}) =>
      UiSlice.actions.setOnSyncKV(key, loading, metadata),
);

export const uiActions = { ...UiSlice.actions, setOnSync };

export const uiConfig: PersistConfig<UiState> = { key: 'ui', whitelist: ['introduced'] };

interface WithUi {
  ui: UiState;
}

const getAlerts = ({ ui }: WithUi) => ui.alerts;

export const uiSelectors = {
  getOnSync: recordOf(
    onSyncsKeys,
    (key) =>
      ({ ui }: WithUi) =>
        ui.onSync[key],
  ),
  getAlerts,
  getAlertByType:
    (type: TarvoAlertTypes) =>
    ({ ui }: WithUi) =>
      ui.alerts.find((alert) => alert.type === type),
  getNotSilentAlerts: createSelector([getAlerts], (alerts) =>
    alerts.filter(({ type }) => !silentTarvoAlertTypes.includes(type)),
  ),
  isGestureEnabled: ({ ui }: WithUi) => ui.gestures.enabled,
  getIntroduced:
    (key: IntroducedKeys) =>
    ({ ui }: WithUi) =>
      ui.introduced[key],
};
