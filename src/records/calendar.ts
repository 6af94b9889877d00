/** An event as the phone's calendar gives it back; further fields are kept as they come. */
export interface CalendarEvent {
  id: string;
  /** ISO text. */
  startDate: string;
  title?: string;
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
