import type { AppState, AppStateWatch } from '../../src/platform/appState.types';

const stateListeners = new Set<(state: AppState) => void>();
const focusListeners = new Set<(hasFocus: boolean) => void>();
let state: AppState = 'active';

export const phoneApp = {
  goTo(next: AppState) {
    state = next;
    for (const listener of [...stateListeners]) listener(next);
  },
  setWindowFocus(hasFocus: boolean) {
    for (const listener of [...focusListeners]) listener(hasFocus);
  },
  /** For tests that kill the app: nobody listens any more. */
  forgetListeners() {
    stateListeners.clear();
    focusListeners.clear();
  },
  countListeners: () => stateListeners.size + focusListeners.size,
};

function listen<Listener>(listeners: Set<Listener>, listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const appState: AppStateWatch = {
  current: () => state,
  onChange: (listener) => listen(stateListeners, listener),
  onWindowFocus: (listener) => listen(focusListeners, listener),
};
