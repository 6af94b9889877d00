import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import { markPerson } from '@/utils/markPerson';
import { type CachedNetworkAction, networkStorage } from './networkStorage';

export interface NetworkState {
  /** As last reported: null before the first report, and while the phone doesn't know. */
  isConnected: boolean | null;
  /** In the order in which they came. */
  cachedNetworkActions: CachedNetworkAction[];
  /** The mark of the person who was signed in last. What is queued while nobody is signed in is theirs. */
  lastPerson?: number;
}

const initialState: NetworkState = { isConnected: null, cachedNetworkActions: [] };

export const NetworkSlice = createSlice({
  name: 'network',
  initialState,
  reducers: {
    setConnected(state, { payload }: PayloadAction<boolean | null>) {
      state.isConnected = payload;
    },

    tryCacheAction: {
      prepare: (action: UnknownAction, uuid?: string) => ({ payload: { action, uuid } }),
      reducer: unchanged,
    },
    cacheAction(state, { payload }: PayloadAction<CachedNetworkAction>) {
      const known = state.cachedNetworkActions.find(({ uuid }) => uuid === payload.uuid);
      if (known) Object.assign(known, payload);
      else state.cachedNetworkActions.push(payload);
    },
    /** Takes the uuid. */
    markRefused(state, { payload }: PayloadAction<string>) {
      for (const entry of state.cachedNetworkActions) if (entry.uuid === payload) entry.isRefused = true;
    },
    removeCachedItem(state, { payload }: PayloadAction<string>) {
      state.cachedNetworkActions = state.cachedNetworkActions.filter(({ uuid }) => uuid !== payload);
    },
    clearCachedActions(state) {
      state.cachedNetworkActions = [];
    },
    /** Takes the client code, or none for an account that is deleted. */
    setLastPerson(state, { payload }: PayloadAction<string | undefined>) {
      state.lastPerson = payload ? markPerson(payload) : undefined;
    },
    /** Takes the client code of whoever has signed in, and drops the work of all others. */
    keepWorkOf(state, { payload }: PayloadAction<string>) {
      const sender = markPerson(payload);
      state.cachedNetworkActions = state.cachedNetworkActions.filter(
        ({ owner }) => !owner || owner === sender,
      );
    },

    openBrowser: {
      /** The actions are dispatched once the browser has been closed, or could not be opened. */
      prepare: (url: string | undefined, onSuccess?: UnknownAction, onFailure?: UnknownAction) => ({
        payload: { url, onSuccess, onFailure },
      }),
      reducer: unchanged,
    },
    linkUrl: {
      prepare: (url: string | undefined, error_key?: string) => ({ payload: { url, error_key } }),
      reducer: unchanged,
    },
  },
});

export const networkConfig: PersistConfig<NetworkState> = {
  key: 'network',
  whitelist: ['cachedNetworkActions', 'lastPerson'],
  ...networkStorage,
};

interface WithNetwork {
  network: NetworkState;
}

export const networkSelectors = {
  getNetworkStatus: ({ network }: WithNetwork) => network.isConnected,
  getCachedNetworkActions: ({ network }: WithNetwork) => network.cachedNetworkActions,
  getLastPerson: ({ network }: WithNetwork) => network.lastPerson,
};
