import { call } from 'typed-redux-saga';
import { PermissionStatus } from '@/constants/permissions';
import { calendar } from '@/platform/calendar';
import type { CalendarEvent } from '@/records/calendar';
import { getCalendarAccess } from './getCalendarAccess';

/** Undefined when the person has deleted the event, or doesn't let the app read the calendar. */
export function* getCalendarEvent(id: string) {
  if ((yield* call(getCalendarAccess)) !== PermissionStatus.GRANTED) return undefined;
  return yield* call(readEvent, id);
}

export async function readEvent(id: string): Promise<CalendarEvent | undefined> {
  try {
    return { ...(await calendar.find(id)) };
  } catch {
    return undefined;
  }
}
