/** Dates are ISO texts. */
export interface PhoneCalendarEvent {
  id: string;
  title: string;
  startDate: string;
  endDate: string;
  notes?: string;
  location?: string;
}

export type NewCalendarEvent = Omit<PhoneCalendarEvent, 'id'>;

export interface Calendar {
  /** Resolves to the id of the new event. */
  add: (event: NewCalendarEvent) => Promise<string>;
  /**
   * Shows the system's dialog for a new event. Undefined if the person saved none. The id is missing if the app may not
   * read the calendar.
   */
  addWithDialog: (event: Partial<NewCalendarEvent>) => Promise<{ id?: string } | undefined>;
  move: (id: string, startDate: string, endDate: string) => Promise<void>;
  /** Fails when there is no such event. */
  find: (id: string) => Promise<PhoneCalendarEvent>;
}
