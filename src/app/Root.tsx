import { useEffect, useState } from 'react';
import { hadWindow } from '@/platform/frame';
import { restartApp } from '@/platform/restartApp';
import { App } from './App';

/** The screen of a start that somebody waits for is drawn long before. */
const promptness = 2000;
const startedAt = Date.now();

/**
 * Layouts are measured once, when the code starts. If that was without a window, headers would lie under the camera:
 * so the code starts anew when somebody opens the app.
 */
export function Root() {
  const [isOutOfPlace] = useState(() => !hadWindow && Date.now() - startedAt > promptness);
  useEffect(() => {
    if (isOutOfPlace) restartApp();
  }, [isOutOfPlace]);
  return isOutOfPlace ? null : <App />;
}
