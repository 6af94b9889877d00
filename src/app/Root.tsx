import { useEffect, useState } from 'react';
import { type AppState, appState } from '@/platform/appState';
import { hadWindow } from '@/platform/frame';
import { restartApp } from '@/platform/restartApp';
import { App } from './App';

/** Milliseconds. If somebody opens the app, its window is there much sooner after the start of the code. */
const promptness = 2000;
const startedAt = Date.now();
/** Whether somebody has seen the app since this code started. */
let wasSeen = false;

const isTooLate = () => !hadWindow() && !wasSeen && Date.now() - startedAt > promptness;

/**
 * Starts the app's code anew in two cases, because it would go wrong in this window:
 * - The phone had started the code by itself, and drawn the app before there was a window, where nobody saw it. Layouts
 *   were measured without one then, and headers would lie under the camera.
 * - It is the second window. If somebody closes all apps in the middle of a run, Android takes the first window away,
 *   and ends what measures the run. But the code goes on, and would believe that the run does, too.
 */
export function Root() {
  const [isOutOfPlace, setOutOfPlace] = useState(() => wasSeen || isTooLate());
  const [isInFront, setInFront] = useState(false);
  useEffect(() => {
    const look = (state: AppState) => {
      if (state === 'background') return;
      if (isTooLate()) setOutOfPlace(true);
      wasSeen = true;
      setInFront(true);
    };
    look(appState.current());
    return appState.onChange(look);
  }, []);
  useEffect(() => {
    // Not before the window is in front: Android would refuse the restart, and an iPhone may still be measuring a run.
    if (isOutOfPlace && isInFront) restartApp();
  }, [isOutOfPlace, isInFront]);
  return isOutOfPlace ? null : <App />;
}
