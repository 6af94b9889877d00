/** An event as the phone's calendar gives it back; further fields are kept as they come. */
export interface CalendarEvent {
  id: string;
  /** ISO text. Of an event that can't be read it is the date that was proposed, if there was one. */
  startDate?: string;
  title?: string;
  /** False: it was saved, but the app may only add events to this calendar and never sees it again. */
  isReadable?: boolean;
  [field: string]: unknown;
}

/** An event to be written. Dates are ISO texts. */
export interface CalendarEventOptions {
  title: string;
  notes?: string;
  startDate?: string;
  endDate?: string;
  location?: string;
}
