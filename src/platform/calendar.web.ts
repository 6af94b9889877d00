import type { Calendar } from './calendar.types';

/** A web page can't use a calendar. The app knows that from the permission, so it never calls these. */
const refuse = async () => {
  throw new Error('A browser has no calendar');
};

export const calendar: Calendar = { add: refuse, addWithDialog: refuse, move: refuse, find: refuse };
