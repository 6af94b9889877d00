import { useEffect, useState } from 'react';
import { type AppState, appState } from '@/platform/appState';
import { hadWindow } from '@/platform/frame';
import { restartApp } from '@/platform/restartApp';
import { App } from './App';

/** The screen of a start that somebody waits for is drawn long before. */
const promptness = 2000;
const startedAt = Date.now();
/** Android can take a window away and give a new one in the middle of a run. Only the first one counts. */
let wasSeen = false;

const isTooLate = () => !hadWindow && !wasSeen && Date.now() - startedAt > promptness;

/**
 * Layouts are measured once, when the code starts. If that was without a window, headers would lie under the camera:
 * so the code starts anew when somebody opens the app. An iPhone may have drawn it before, where nobody saw it.
 */
export function Root() {
  const [isOutOfPlace, setOutOfPlace] = useState(isTooLate);
  useEffect(() => {
    const look = (state: AppState) => {
      if (state === 'background') return;
      if (isTooLate()) setOutOfPlace(true);
      wasSeen = true;
    };
    look(appState.current());
    return appState.onChange(look);
  }, []);
  useEffect(() => {
    if (isOutOfPlace) restartApp();
  }, [isOutOfPlace]);
  return isOutOfPlace ? null : <App />;
}
