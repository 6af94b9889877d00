import { now } from '@zuroruride/ru-duzav/time';

/** Whether it was less than so many milliseconds ago. One that seems to lie ahead was noted by a clock set back since. */
export const isRecent = (moment: string | undefined, milliseconds: number) =>
  moment !== undefined && Math.abs(now().getTime() - Date.parse(moment)) < milliseconds;
