import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import { markPerson } from '@/utils/markPerson';
import { networkStorage } from './networkStorage';

/** An action that waits for the internet. It is stored, so it has to be plain data. */
export interface CachedNetworkAction {
  action: UnknownAction;
  /** An entry offered again under its uuid takes the place of the earlier one. */
  uuid?: string;
  /** The mark of the person whose work it is. Without one it belongs to whoever signs in next. */
  owner?: number;
}

export interface NetworkState {
  /** As last reported: null before the first report, and while the phone doesn't know. */
  isConnected: boolean | null;
  /** In the order in which they came. */
  cachedNetworkActions: CachedNetworkAction[];
  /** The mark of who was signed in last: what comes while nobody is signed in is theirs. */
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
      const place = state.cachedNetworkActions.findIndex(({ uuid }) => uuid && uuid === payload.uuid);
      if (place < 0) state.cachedNetworkActions.push(payload);
      else state.cachedNetworkActions[place] = payload;
    },
    removeCachedItem(state, { payload }: PayloadAction<string>) {
      state.cachedNetworkActions = state.cachedNetworkActions.filter(({ uuid }) => uuid !== payload);
    },
    setCachedActions(state, { payload }: PayloadAction<CachedNetworkAction[]>) {
      state.cachedNetworkActions = payload;
    },
    clearCachedActions(state) {
      state.cachedNetworkActions = [];
    },
    /** Takes the client code, or none for an account that is deleted. */
    setLastPerson(state, { payload }: PayloadAction<string | undefined>) {
      state.lastPerson = payload ? markPerson(payload) : undefined;
    },
    /** Whoever has signed in, by their client code, sends what waits for them. The work of others is dropped. */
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
