import { type AppStateStatus, Platform, AppState as system } from 'react-native';
import type { AppState, AppStateWatch } from './appState.types';

export type { AppState } from './appState.types';

/** While it starts, iOS reports "unknown"; a share sheet or another part outside the app reports "extension". */
const known = (state: AppStateStatus): AppState =>
  state === 'active' || state === 'background' ? state : 'inactive';

export const appState: AppStateWatch = {
  current: () => known(system.currentState),

  onChange(listener) {
    const subscription = system.addEventListener('change', (state) => listener(known(state)));
    return () => subscription.remove();
  },

  onWindowFocus(listener) {
    if (Platform.OS !== 'android') return () => {};
    const subscriptions = [
      system.addEventListener('blur', () => listener(false)),
      system.addEventListener('focus', () => listener(true)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};
