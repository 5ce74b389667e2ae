import { type CalendarDay, readClock, toCalendarDay } from '../doses/calendarDay';

/** The back end's day as a local midnight. */
export const toDate = (day?: string | null): Date | null => (day && readClock(`${day} 00:00`)) || null;

/** The day that the phone's calendar shows, whatever the time. */
export const toDay = (date?: Date | null): CalendarDay | null => (date ? toCalendarDay(date) : null);
