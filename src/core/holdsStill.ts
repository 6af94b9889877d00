import { now } from '@zuroruride/ru-duzav/time';
import { differenceInMinutes } from 'date-fns';

/** Minutes for which the server's word holds. Later, it may have been changed on another phone of the person. */
const holdsFor = 15;

export const holdsStill = (toldAt: string | undefined) =>
  toldAt !== undefined && Math.abs(differenceInMinutes(now(), toldAt)) < holdsFor;
