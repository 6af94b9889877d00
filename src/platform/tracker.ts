import * as Location from 'expo-location';
import { defineTask } from 'expo-task-manager';
import { toFix } from './toFix';
import type { Fix, Tracker } from './tracker.types';

export type { Fix } from './tracker.types';

const task = 'run';
const listeners = new Set<(fix: Fix) => void>();
/**
 * Whether the tracker was started, and not stopped since. After a restart of the app it is false, even if the system
 * still runs the task.
 */
let isOn = false;
/** Asked to switch the phone's location on for this run, the person refused. */
let isRefused = false;

/**
 * The system keeps the task even if it kills the app, and may start the app's code again just to deliver positions.
 * They belong to no run then, so the task is ended. Nothing is waited for here, because Android gives the task only so
 * much time a day.
 */
defineTask<{ locations?: Location.LocationObject[] } | undefined>(task, async ({ data }) => {
  if (!isOn) return end();
  for (const fix of data?.locations?.map(toFix) ?? []) {
    for (const listener of [...listeners]) listener(fix);
  }
});

/** Ends the task, unless the next run has begun by the time the phone has answered. */
async function end() {
  const isGoingOn = await Location.hasStartedLocationUpdatesAsync(task);
  if (isGoingOn && !isOn) await Location.stopLocationUpdatesAsync(task);
}

/**
 * If an Android phone's location is switched off, the tracker would start all the same, but never report anything, not
 * even after the location was switched on. So the person is asked to switch it on first. If it is on, nobody is asked:
 * the system would also ask people whose phone only uses satellites.
 */
async function switchLocationOn() {
  if (await Location.hasServicesEnabledAsync()) return;
  if (!isRefused) {
    await Location.enableNetworkProviderAsync().catch(() => {
      isRefused = true;
    });
  }
  if (isRefused) isOn = false;
}

export const tracker: Tracker = {
  async ready() {
    if (!isOn) await end();
  },

  isOn: () => isOn,

  async start({ title, body }) {
    if (isOn) return;
    isOn = true;
    try {
      await switchLocationOn();
      // The run can also have ended while the question was open.
      if (!isOn) return;
      await Location.startLocationUpdatesAsync(task, {
        accuracy: Location.Accuracy.BestForNavigation,
        timeInterval: 1000,
        distanceInterval: 0,
        // Behind a locked screen, positions come three at a time, because Android limits how often it calls the app.
        deferredUpdatesInterval: 3000,
        activityType: Location.ActivityType.Fitness,
        pausesUpdatesAutomatically: false,
        showsBackgroundLocationIndicator: true,
        foregroundService: { notificationTitle: title, notificationBody: body, killServiceOnDestroy: true },
      });
    } catch (error) {
      isOn = false;
      throw error;
    }
  },

  async stop() {
    isOn = false;
    isRefused = false;
    await end();
  },

  onLocation(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  getCurrentPosition: async () =>
    toFix(
      await Location.getCurrentPositionAsync({
        accuracy: Location.Accuracy.High,
        mayShowUserSettingsDialog: false,
      }),
    ),
};
