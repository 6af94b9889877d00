import { createSlice } from '@reduxjs/toolkit';
import type { DeeplinkTypes } from '@/constants/deeplinks';
import { carries } from '@/core/sliceTools';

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
    openDeeplink: carries<IncomingDeeplink>(),
    tryNavigateTo: carries<string>(),
    tryOverrideFeature: carries<string>(),
  },
});

export const navigationSelectors = {
  isNavReady: ({ navigation }: { navigation: NavigationState }) => navigation.isNavReady,
};
