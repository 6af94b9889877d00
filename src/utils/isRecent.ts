import { now } from '@zuroruride/ru-duzav/time';

/**
 * Whether a moment is less than so many milliseconds ago. It may also seem to lie in the future, if the phone's clock
 * was set back since.
 */
export const isRecent = (moment: string | undefined, milliseconds: number) =>
  moment !== undefined && Math.abs(now().getTime() - Date.parse(moment)) < milliseconds;
