import type { TarvoLocation } from '@/records/run';

/** The health store's own numbers. */
export const AppleHealthWorkoutMode = { UNKNOWN: 1, INDOOR: 2, OUTDOOR: 3 } as const;
export type AppleHealthWorkoutMode = (typeof AppleHealthWorkoutMode)[keyof typeof AppleHealthWorkoutMode];

export const AppleHealthActivityType = { RUNNING: 37, WALKING: 52 } as const;
export type AppleHealthActivityType = (typeof AppleHealthActivityType)[keyof typeof AppleHealthActivityType];

export interface HealthWorkout {
  name: string;
  /** Kilocalories. */
  activeEnergyBurned: number;
  /** ISO texts. */
  startDate: string;
  endDate: string;
  /** Metres. */
  distance: number;
  locationType: AppleHealthWorkoutMode;
  activityType: AppleHealthActivityType;
  /** Beats a minute on average. Runs recorded on the phone have none. */
  heartRate?: number;
  /** A list for each section of the run. */
  points: TarvoLocation[][];
}
