import * as Location from 'expo-location';
import { defineTask } from 'expo-task-manager';
import { toFix } from './toFix';
import type { Fix, Tracker } from './tracker.types';

export type { Fix } from './tracker.types';

const task = 'run';
const listeners = new Set<(fix: Fix) => void>();
/** Whether somebody has started it since this code runs. */
let isOn = false;
/** Asked to switch the phone's location on for this run, the person refused. */
let isRefused = false;

/**
 * The system keeps the task when it kills the app, and may start the code again for nothing else. What comes then
 * belongs to no run. The task returns at once: Android allows it only so much time a day.
 */
defineTask<{ locations?: Location.LocationObject[] } | undefined>(task, async ({ data }) => {
  if (!isOn) return end();
  for (const fix of data?.locations?.map(toFix) ?? []) {
    for (const listener of [...listeners]) listener(fix);
  }
});

/** Unless the next run has begun while the phone was asked. */
async function end() {
  const isGoingOn = await Location.hasStartedLocationUpdatesAsync(task);
  if (isGoingOn && !isOn) await Location.stopLocationUpdatesAsync(task);
}

/**
 * An Android phone whose location is switched off starts all the same, and never reports anything, not even once it is
 * switched on. Asking is for that one alone: the system also asks where nothing but the satellites is on.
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
        // Behind a locked screen three at a time, which spares Android's allowance of calls.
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
