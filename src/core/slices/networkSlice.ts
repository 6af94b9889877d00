import { createSlice, isAction, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { now } from '@zuroruride/ru-duzav/time';
import type { Plain } from '@/core/persistence/changes';
import { type PersistConfig, unchanged } from '@/core/sliceTools';
import { markPerson } from '@/utils/markPerson';
import { AppSlice } from './appSlice';

/** An action that waits for the internet. It is stored, so it has to be plain data. */
export interface CachedNetworkAction {
  action: UnknownAction;
  /** If an action is offered again under the same uuid, it replaces the earlier one. */
  uuid: string;
  /** The mark of the person whose work it is. Without one it belongs to whoever signs in next. */
  owner?: number;
  /** The server has refused it before, and the person has been told. */
  isRefused?: boolean;
  /** How often the server has refused it since it was last queued. After many times, it is tried less often. */
  refusals?: number;
  /** How often it was tried. */
  tries?: number;
  /** When it was last tried. Absent if it may be tried at once. */
  triedAt?: string;
}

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
      // The first report after a start tells of no change. An app that is opened often would send everything each time.
      if (state.isConnected !== null) endPauses(state);
      state.isConnected = payload;
    },

    tryCacheAction: {
      prepare: (action: UnknownAction, uuid?: string) => ({ payload: { action, uuid } }),
      reducer: unchanged,
    },
    cacheAction(state, { payload }: PayloadAction<CachedNetworkAction>) {
      const known = state.cachedNetworkActions.find(({ uuid }) => uuid === payload.uuid);
      if (known) Object.assign(known, { tries: undefined, triedAt: undefined, refusals: undefined }, payload);
      else state.cachedNetworkActions.push(payload);
    },
    /** Dispatched before the try, which counts even if the app is closed meanwhile. */
    noteTry: {
      prepare: (uuid: string) => ({ payload: { uuid, triedAt: now().toISOString() } }),
      reducer(state, { payload }: PayloadAction<{ uuid: string; triedAt: string }>) {
        const entry = state.cachedNetworkActions.find(({ uuid }) => uuid === payload.uuid);
        if (entry) Object.assign(entry, { tries: (entry.tries ?? 0) + 1, triedAt: payload.triedAt });
      },
    },
    /** Takes the uuid. */
    markRefused(state, { payload }: PayloadAction<string>) {
      const entry = state.cachedNetworkActions.find(({ uuid }) => uuid === payload);
      if (entry) Object.assign(entry, { isRefused: true, refusals: (entry.refusals ?? 0) + 1 });
    },
    removeCachedItem(state, { payload }: PayloadAction<string>) {
      state.cachedNetworkActions = state.cachedNetworkActions.filter(({ uuid }) => uuid !== payload);
    },
    clearCachedActions(state) {
      state.cachedNetworkActions = [];
    },
    /**
     * Takes the client code, or none for an account that is deleted. What the watch hands over later is nobody's then:
     * whoever signs in next mustn't get it.
     */
    setLastPerson(state, { payload }: PayloadAction<string | undefined>) {
      state.lastPerson = payload ? markPerson(payload) : nobody;
    },
    /**
     * Takes the client code of whoever has signed in, and drops the work of all others. Theirs needn't pause, and they
     * are told again what the server refuses.
     */
    keepWorkOf(state, { payload }: PayloadAction<string>) {
      const sender = markPerson(payload);
      state.cachedNetworkActions = state.cachedNetworkActions.filter(
        ({ owner }) => !owner || owner === sender,
      );
      for (const entry of state.cachedNetworkActions) delete entry.isRefused;
      endPauses(state);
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
  extraReducers: (builder) =>
    builder.addCase(AppSlice.actions.rehydrate, (state) => {
      state.cachedNetworkActions = state.cachedNetworkActions.filter(isWhole);
    }),
});

/** No person has this mark. */
const nobody = -1;

/** Something has changed that may help, so everything is tried again at once. */
function endPauses({ cachedNetworkActions }: NetworkState) {
  for (const entry of cachedNetworkActions) delete entry.triedAt;
}

/** A stored entry may be damaged. It would stop the whole queue. */
const isWhole = (entry: CachedNetworkAction | null) => isAction(entry?.action);

export const networkConfig: PersistConfig<NetworkState> = {
  key: 'network',
  whitelist: ['cachedNetworkActions', 'lastPerson'],
  /** If both queues have an entry with the same uuid, the later one counts. */
  join(earlier, later) {
    const offeredAgain = new Set(queueOf(later).map(({ uuid }) => uuid));
    const others = queueOf(earlier).filter(({ uuid }) => !offeredAgain.has(uuid));
    return { ...earlier, ...later, cachedNetworkActions: [...others, ...queueOf(later)] };
  },
};

const queueOf = ({ cachedNetworkActions }: Plain): CachedNetworkAction[] =>
  Array.isArray(cachedNetworkActions) ? cachedNetworkActions.filter(isWhole) : [];

interface WithNetwork {
  network: NetworkState;
}

export const networkSelectors = {
  getNetworkStatus: ({ network }: WithNetwork) => network.isConnected,
  getCachedNetworkActions: ({ network }: WithNetwork) => network.cachedNetworkActions,
  /** What still has to be sent of one kind: `getUnsent(actions.run.savePreparedWorkout.match)`. */
  getUnsent:
    <Payload>(match: (action: unknown) => action is PayloadAction<Payload>) =>
    ({ network }: WithNetwork) =>
      network.cachedNetworkActions.flatMap(({ action, isRefused }) =>
        match(action) ? { payload: action.payload, isRefused } : [],
      ),
  getLastPerson: ({ network }: WithNetwork) => network.lastPerson,
};
