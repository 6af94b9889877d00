import type { AWMeasurements, AWPlanRun, AWRun } from '../src/records/watch';

const kilometre: AWMeasurements = {
  duration: 359.5,
  distance: 1000,
  elevationGain: 4,
  avgSpeed: 2.75,
  avgHeartRate: 141,
  calories: 70.5,
  locations: [52.5, 52.509].map((latitude, minute) => ({
    latitude,
    longitude: 13.4,
    speed: 2.8,
    altitude: 34,
    timestamp: `2026-03-04T07:0${minute}:00.000Z`,
    horizontalAccuracy: 5,
    verticalAccuracy: 3,
  })),
};

/** What the watch app sends after a free run of one kilometre. */
export const watchRun = (changes: Partial<AWRun> = {}): AWRun => ({
  ...kilometre,
  id: 999,
  uuid: crypto.randomUUID(),
  day: '2026-03-04',
  endDate: '2026-03-04T07:10:00.000Z',
  difficulty: 2,
  ...changes,
});

/** What the watch app sends after a workout of two kilometres. */
export const watchPlanRun = (changes: Partial<AWPlanRun> = {}): AWPlanRun => ({
  ...watchRun({ duration: 719, distance: 2000, calories: 141 }),
  activityType: 'planRun',
  exercises: [kilometre, kilometre],
  ...changes,
});
