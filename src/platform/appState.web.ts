import type { AppState, AppStateWatch } from './appState.types';

export type { AppState } from './appState.types';

/** A page is in the foreground while any of it can be seen: beside another window, too. */
const current = (): AppState => (document.visibilityState === 'visible' ? 'active' : 'background');

function onVisibility(listener: () => void) {
  document.addEventListener('visibilitychange', listener);
  return () => document.removeEventListener('visibilitychange', listener);
}

export const appState: AppStateWatch = {
  current,
  onChange: (listener) => onVisibility(() => listener(current())),
  onWindowFocus: (listener) => onVisibility(() => listener(current() === 'active')),
};
