import { isHoliday } from '../data/openingHours.ts';
import { addDays, today } from '../scheduling/days.ts';

const isWorkingDay = (date: string) => new Date(`${date}T12:00:00Z`).getUTCDay() % 6 > 0 && !isHoliday(date);

/** The working days until a day ("31/12/2027") has come; of a weekend or holiday, until the working day after it. */
export function workingDaysUntil(booked: string): number {
  const end = booked.split('/').reverse().join('-');
  let date = today();
  let days = 0;
  do {
    date = addDays(date, 1);
    if (isWorkingDay(date)) days += 1;
  } while (date < end || !isWorkingDay(date));
  return days;
}
