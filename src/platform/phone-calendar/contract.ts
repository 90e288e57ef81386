/** "restricted": the person may not decide it. */
export type CalendarPermission = 'authorized' | 'denied' | 'restricted' | 'undetermined';

export type CalendarEvent = {
  id: string;
  title: string;
  start: Date;
  end: Date;
  attendees: { name: string; email?: string }[];
};

export type OwnCalendar = { title: string; color: string };

export type PhoneCalendar = {
  permission(): Promise<CalendarPermission>;
  requestPermission(): Promise<CalendarPermission>;
  /** The calendar is found by its title, and made where there is none. */
  saveEvent(calendar: OwnCalendar, event: CalendarEvent): Promise<void>;
};
