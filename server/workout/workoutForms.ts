import { z } from 'zod';
import { BEActivityTypes, LocationModes, WorkoutDevices, WorkoutStatus } from '@/constants/workout';
import type { RunDetails } from '@/records/run';

const amount = z.number().min(0);
/** A watch leaves out what it could not measure, or sends null. */
const measured = amount.nullish().transform(orZero);
/** May be negative: a watch sends -1 for a speed that it doesn't know. */
const signed = z.number().nullish().transform(orZero);
/** Metres a second, as a number or as a text. Very small numbers have long texts: "0.0033333333333333335". */
const pace = z.union([z.string().max(30), z.number()]);

/** One part of a workout: an exercise, or a whole free run. Metres and seconds. */
export const runForm = z.object({
  distance: measured,
  total_time: measured,
  pace,
  elevation_gain: signed,
  calories: measured,
  hr_average: amount.nullish(),
  splits: z.array(z.object({ distance: amount, pace })).nullish(),
});

const details = {
  notes: z.string().max(10_000).nullish(),
  effort: z.int().min(1).max(10).nullish(),
} satisfies Record<keyof RunDetails, z.ZodType>;

export const workoutForm = z.object({
  ...details,
  time_spent: measured,
  calories: measured,
  type: z.enum(BEActivityTypes).exclude(['REST']),
  status: z.enum(WorkoutStatus),
  /** The app that recorded it and its version. */
  source: z.string().max(100),
  source_device: z.enum(WorkoutDevices),
  mode: z.enum(LocationModes),
  completion_date: z.iso.datetime({ offset: true }),
  /** The day of the plan that this workout was for. A free run has none. */
  day_id: z.int().nullish(),
  runs: z.array(runForm).min(1),
});

/**
 * Changes to a saved workout: either corrected figures of a run on a treadmill, or the plan day that it is to count
 * for.
 */
export const changeForm = z.object({
  ...details,
  time_spent: amount.optional(),
  calories: amount.optional(),
  runs: z
    .array(runForm.extend({ id: z.int(), distance: amount, total_time: amount, calories: amount.optional() }))
    .optional(),
  day_id: z.int().nullish(),
  status: z.enum(WorkoutStatus).optional(),
});

const ifKnown = z
  .number()
  .nullish()
  .transform((value) => value ?? undefined);

export const pointsForm = z.array(
  z.object({
    latitude: z.number().min(-90).max(90),
    longitude: z.number().min(-180).max(180),
    speed: signed,
    /** Some watches send the milliseconds since 1970. */
    day_time: z.union([
      z.string(),
      z
        .int()
        .min(0)
        .max(8.64e15)
        .transform((moment) => new Date(moment).toISOString()),
    ]),
    elevation: signed,
    accuracy: ifKnown,
    altitude_accuracy: ifKnown,
  }),
);

function orZero(value: number | null | undefined) {
  return value ?? 0;
}
