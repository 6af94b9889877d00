import type { Calendar } from './calendar.types';

/** A page reaches no calendar, and its permission says so: nothing gets here. */
const refuse = async () => {
  throw new Error('A browser has no calendar');
};

export const calendar: Calendar = { add: refuse, addWithDialog: refuse, move: refuse, find: refuse };
