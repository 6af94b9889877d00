import { type AppStateStatus, Platform, AppState as system } from 'react-native';
import type { AppState, AppStateWatch } from './appState.types';

export type { AppState } from './appState.types';

/** While it starts, iOS reports "unknown"; a share sheet or another part outside the app reports "extension". */
const known = (state: AppStateStatus): AppState =>
  state === 'active' || state === 'background' ? state : 'inactive';

/**
 * The phone's JavaScript engine remembers the time zone, even after a journey. It holds 32 dates with their distance
 * from UTC, and looks at the zone again when it needs room for others: so we ask for more dates than that, a year apart.
 */
function forgetTimeZone() {
  const year = 365 * 24 * 60 * 60_000;
  for (let count = 0; count < 40; count += 1) new Date(count * year).getTimezoneOffset();
}

// Added before all other listeners, which then know the new day.
system.addEventListener('change', (state) => {
  if (state === 'active') forgetTimeZone();
});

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
