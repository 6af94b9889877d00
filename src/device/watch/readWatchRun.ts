import { z } from 'zod';
import { ActivityTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import type { AWPlanRun, AWRun } from '@/records/watch';
import { AppleWatchEvents } from './AppleWatchEvents';

/**
 * Turns what the watch has sent into the action that saves it. Throws if that is no run: the record may be cut off, or
 * come from a version of the watch app that this app doesn't know.
 */
export function readWatchRun(event: unknown, record: unknown) {
  if (event === AppleWatchEvents.COMPLETE_FREE_RUN && isRun(record)) {
    return actions.appleWatch.completeFreeRun(record);
  }
  if (event === AppleWatchEvents.COMPLETE_PLAN_RUN && isPlanRun(record)) {
    return actions.appleWatch.completePlanRun(record);
  }
  // The error doesn't quote the record, because crash reports must not say where somebody ran.
  throw new Error('The watch has sent something that is no run');
}

const moment = z.union([z.string(), z.number()]).refine((value) => !Number.isNaN(new Date(value).getTime()));
const amount = z.number().nullish();

const locations = z.array(
  z.object({ latitude: z.number(), longitude: z.number(), timestamp: moment }).nullable(),
);

const measurements = z.object({
  duration: amount,
  distance: amount,
  elevationGain: amount,
  avgSpeed: amount,
  avgHeartRate: amount,
  calories: amount,
  locations,
});

const run = measurements.extend({
  id: amount,
  uuid: z.string().min(1),
  day: z.string().nullish(),
  endDate: moment,
  difficulty: amount,
});

/** The path of a workout can come with its exercises alone. */
const planRun = run.extend({
  locations: locations.nullish(),
  activityType: z.enum([ActivityTypes.PLAN_RUN, ActivityTypes.ASSESSMENT_RUN, ActivityTypes.FIRST_RUN]),
  exercises: z.array(measurements),
});

const isRun = (record: unknown): record is AWRun => run.safeParse(record).success;
const isPlanRun = (record: unknown): record is AWPlanRun => planRun.safeParse(record).success;
