import { z } from 'zod';
import { BEActivityTypes, LocationModes, WorkoutDevices, WorkoutStatus } from '@/constants/workout';

const amount = z.number().min(0);
/** Metres a second, as a number or its text. */
const pace = z.union([z.string().max(20), z.number()]);

/** One part of a workout: an exercise, or a whole free run. Metres and seconds. */
export const runForm = z.object({
  distance: amount,
  total_time: amount,
  pace,
  elevation_gain: z.number().default(0),
  calories: amount.default(0),
  hr_average: amount.nullish(),
  splits: z.array(z.object({ distance: amount, pace })).nullish(),
});

const metadata = {
  time_spent: amount,
  calories: amount,
  notes: z.string().max(10_000).nullish(),
  effort: z.int().min(1).max(10).nullish(),
};

export const workoutForm = z.object({
  ...metadata,
  type: z.enum(BEActivityTypes).exclude(['REST']),
  status: z.enum(WorkoutStatus),
  /** The app that recorded it and its version. */
  source: z.string().max(100),
  source_device: z.enum(WorkoutDevices),
  mode: z.enum(LocationModes),
  completion_date: z.iso.datetime({ offset: true }),
  /** The plan day that it does; a free run has none. */
  day_id: z.int().nullish(),
  runs: z.array(runForm).min(1),
});

/** Either a run typed in again after the treadmill, or the plan day that a saved run is to count for. */
export const changeForm = z.object({
  ...z.object(metadata).partial().shape,
  runs: z.array(runForm.extend({ id: z.int() }).partial({ calories: true, splits: true })).optional(),
  day_id: z.int().nullish(),
  status: z.enum(WorkoutStatus).optional(),
});

export const pointsForm = z.array(
  z.object({
    latitude: z.number().min(-90).max(90),
    longitude: z.number().min(-180).max(180),
    speed: z.number(),
    day_time: z.string(),
    elevation: z.number(),
    accuracy: z.number().optional(),
    altitude_accuracy: z.number().optional(),
  }),
);
