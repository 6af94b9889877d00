import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { DeeplinkTypes } from '@/constants/deeplinks';

export interface NavigationState {
  isNavReady: boolean;
}

/** A link that has reached the app, through the system or an attribution service. */
export interface IncomingDeeplink {
  type: DeeplinkTypes;
  url?: string;
  params?: Record<string, unknown>;
  error?: unknown;
}

const initialState: NavigationState = { isNavReady: false };

export const NavigationSlice = createSlice({
  name: 'navigation',
  initialState,
  reducers: {
    setNavigationReady(state) {
      state.isNavReady = true;
    },
    openDeeplink: (_state, _action: PayloadAction<IncomingDeeplink>) => {},
    tryNavigateTo: (_state, _action: PayloadAction<string>) => {},
    tryOverrideFeature: (_state, _action: PayloadAction<string>) => {},
  },
});

export const navigationSelectors = {
  isNavReady: ({ navigation }: { navigation: NavigationState }) => navigation.isNavReady,
};
