import { z } from 'zod';
import { BEActivityTypes } from '@/constants/workout';
import type { BackendContext } from '../frame/context';
import type { Client } from '../session/clients';

export const scheduleForm = z.object({
  type: z.enum(BEActivityTypes),
  scheduled_at: z.iso.datetime({ offset: true, local: true }),
});

type ScheduledWorkout = z.output<typeof scheduleForm>;

/** Only one workout of each type is scheduled: a new date replaces the one before. */
export function scheduleOf({ store }: Pick<BackendContext, 'store'>) {
  const table = store.table<ScheduledWorkout>('scheduledWorkouts');
  return {
    all: ({ code }: Client) => table.all(code),
    set: ({ code }: Client, workout: ScheduledWorkout) => table.set(`${code}/${workout.type}`, workout),
  };
}
