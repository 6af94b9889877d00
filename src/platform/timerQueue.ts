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

/** `setTimeout` can't wait longer than this (25 days): it would ring at once. */
const longestWait = 2 ** 31 - 1;

/** Of all queues together, so that a timer of one can't be ended by its number in another. */
let latestId = 0;

/**
 * Runs any number of timers on one alarm. If the alarm rings late, or too early, that does no harm: at each ring, the
 * clock decides which timers are due.
 */
export function createTimerQueue(createAlarm: (ring: () => void) => Alarm): BackgroundTimer {
  const timers = new Map<TimerId, Timer>();
  const alarm = createAlarm(fireDueTimers);
  let latestTime = 0;

  /**
   * If the phone's clock is set back by an hour, all timers are moved back by an hour, too. Otherwise they would be an
   * hour late.
   */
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
    if (first) alarm.set(Math.min(Math.max(0, first[1].dueAt - readClock()), longestWait));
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
