import type { BackgroundTimer, TimerId } from './backgroundTimer.types';

interface Timer {
  dueAt: number;
  period?: number;
  callback: () => void;
}

/** Rings once after the given time. Setting it again replaces the time set before. */
export interface Alarm {
  set(milliseconds: number): void;
  cancel(): void;
}

/** A longer wait than this makes `setTimeout` ring at once. */
const LONGEST_WAIT = 2 ** 31 - 1;

/** Any number of timers on one alarm. The alarm may ring late or for nothing: what counts is the clock. */
export function createTimerQueue(createAlarm: (ring: () => void) => Alarm): BackgroundTimer {
  const timers = new Map<TimerId, Timer>();
  const alarm = createAlarm(fireDueTimers);
  let latestId = 0;
  let latestTime = 0;

  /** A clock that is set back takes the timers with it, or they would stand still until it has caught up. */
  function readClock() {
    const time = Date.now();
    if (time < latestTime) for (const timer of timers.values()) timer.dueAt -= latestTime - time;
    latestTime = time;
    return time;
  }

  function next() {
    let first: [TimerId, Timer] | undefined;
    for (const entry of timers) if (!first || entry[1].dueAt < first[1].dueAt) first = entry;
    return first;
  }

  function setAlarm() {
    const first = next();
    if (first) alarm.set(Math.min(Math.max(0, first[1].dueAt - readClock()), LONGEST_WAIT));
    else alarm.cancel();
  }

  function fireDueTimers() {
    const time = readClock();
    for (let first = next(); first && first[1].dueAt <= time; first = next()) {
      const [id, timer] = first;
      if (timer.period) timer.dueAt += timer.period;
      else timers.delete(id);
      callSafely(timer.callback);
    }
    setAlarm();
  }

  function register(timer: Timer) {
    latestId += 1;
    timers.set(latestId, timer);
    setAlarm();
    return latestId;
  }

  function clear(ids: readonly TimerId[]) {
    for (const id of ids) timers.delete(id);
    setAlarm();
  }

  return {
    registerTimer: (milliseconds, callback) => register({ dueAt: readClock() + milliseconds, callback }),
    registerRepeatingTimer: (milliseconds, callback) =>
      register({ dueAt: readClock() + milliseconds, period: milliseconds, callback }),
    clearTimer: (id) => clear([id]),
    clearTimers: clear,
    fireDueTimers,
  };
}

/** A callback that fails is reported like any other error, and the timers after it still fire. */
function callSafely(callback: () => void) {
  try {
    callback();
  } catch (error) {
    queueMicrotask(() => {
      throw error;
    });
  }
}

/** The timer of the JavaScript engine. */
export function createEngineAlarm(ring: () => void): Alarm {
  let timeout: ReturnType<typeof setTimeout> | undefined;
  return {
    set(milliseconds) {
      clearTimeout(timeout);
      timeout = setTimeout(ring, milliseconds);
    },
    cancel: () => clearTimeout(timeout),
  };
}
