import type { Store } from '@reduxjs/toolkit';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { vi } from 'vitest';
import type { RootState } from '../src/core/rootState';
import { useWorkoutFlow } from '../src/features/workout/player/useWorkoutFlow';
import { navigate } from '../src/navigation/navigationService';

// React draws at once what a click has changed. With anything else it waits, while the test's clock goes on.
vi.stubGlobal('event', new Event('click'));

function Player() {
  useWorkoutFlow();
  return null;
}

/**
 * Opens the screen of a running workout when the app goes there. It shows nothing, but does what the real one does by
 * itself. Returns a function that closes it. For tests that run in `happy-dom` and mock the navigation service.
 */
export function openWorkoutPlayer(store: Store<RootState>) {
  const root = createRoot(document.createElement('div'));
  const screen = (
    <Provider store={store}>
      <Player />
    </Provider>
  );
  vi.mocked(navigate).mockImplementation(() => root.render(screen));
  return () => root.unmount();
}
