import type { z } from 'zod';

/**
 * Makes a function that says whether a record from the server has what a screen can't do without. The schema is built
 * when the first record is checked: all schemas together would make the start of the app noticeably longer.
 */
export function createCheck(build: () => z.ZodType) {
  let schema: z.ZodType | undefined;
  return (record: unknown) => {
    schema ??= build();
    return schema.safeParse(record).success;
  };
}
