/** An event as the phone's calendar gives it back; further fields are kept as they come. */
export interface CalendarEvent {
  id: string;
  /** ISO text. If the app can't read the event, this is the date that it proposed, if any. */
  startDate?: string;
  title?: string;
  notes?: string;
  /**
   * False if the event was saved in a calendar to which the app may only add events. Then the app can't read it again.
   */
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
