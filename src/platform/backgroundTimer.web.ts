import type { BackgroundTimer } from './backgroundTimer.types';
import { type Alarm, createEngineAlarm, createTimerQueue } from './timerQueue';

export type { TimerId } from './backgroundTimer.types';

export const BackgroundTimerService: BackgroundTimer = createTimerQueue((ring) => {
  // While the page is hidden, a worker rings as well. Whenever the page is hidden or shown, what is due fires at once,
  // and the next alarm is set anew.
  document.addEventListener('visibilitychange', ring);
  const engine = createEngineAlarm(ring);
  let worker: Alarm | undefined;
  return {
    set(milliseconds) {
      engine.set(milliseconds);
      if (!document.hidden) return;
      worker ??= createWorkerAlarm(ring);
      worker.set(milliseconds);
    },
    cancel() {
      engine.cancel();
      worker?.cancel();
    },
  };
});

/** Browsers slow the timers of a hidden page down to one a second, later one a minute, but not those of a worker. */
function createWorkerAlarm(ring: () => void): Alarm {
  const program = `let timeout;
    onmessage = ({ data }) => {
      clearTimeout(timeout);
      if (data !== null) timeout = setTimeout(postMessage, data, null);
    };`;
  const worker = new Worker(URL.createObjectURL(new Blob([program], { type: 'text/javascript' })));
  worker.onmessage = ring;
  return {
    set: (milliseconds) => worker.postMessage(milliseconds),
    cancel: () => worker.postMessage(null),
  };
}
