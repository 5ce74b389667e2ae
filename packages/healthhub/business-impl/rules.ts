import { clock, tidy } from '@zq-bc/ports';

/** In minutes, as the back end wants it: -180 in São Paulo */
export const timezoneOffset = (): number => -clock.now().getTimezoneOffset();

interface Hour {
  hour: string;
}

interface Slot extends Hour {
  mainHour: string;
}

interface Offered extends Hour {
  available: boolean;
}

interface Day<Entry> {
  date: string;
  timeSchedule?: readonly Entry[] | null;
}

/** The hours of a day, as they are at a time. Those that are over are no longer free, whatever the back end says. */
export function hoursAt<Entry extends Offered>(
  now: Date,
  days: readonly Day<Entry>[] | undefined,
  day: string,
): Entry[] {
  const hours = days?.find(({ date }) => date === day)?.timeSchedule ?? [];
  return hours.map(entry => ({
    ...entry,
    // Without an offset this is the phone's own time.
    available: entry.available && new Date(`${day}T${entry.hour}`) > now,
  }));
}

export const getHoursAvailableToSchedule = <Entry extends Offered>(
  days: readonly Day<Entry>[] | undefined,
  day: string,
  now = clock.now(),
): Entry[] => hoursAt(now, days, day);

/** Of the picked hours those that nobody has taken meanwhile */
export const keepFree = <Picked extends Hour>(
  picked: readonly Picked[],
  hours: readonly Offered[],
): readonly Picked[] =>
  picked.filter(({ hour }) => hours.some(entry => entry.hour === hour && entry.available));

/** Takes an hour back, or adds it. A full list gives up the hour that was picked last. */
export function addToSlot<Picked extends Hour>(
  picked: readonly Picked[],
  slot: Picked,
  numberOfPeople: number,
): readonly Picked[] {
  const others = picked.filter(({ hour }) => hour !== slot.hour);
  if (others.length < picked.length) return others;
  return [...picked.slice(0, numberOfPeople - 1), slot];
}

/** Gives people whose hours have changed one again: the one that they had, or else one that is left. */
export function placePeople<Person extends Slot>(
  people: readonly Person[],
  slots: readonly Slot[],
): readonly Person[] {
  const isKept = ({ hour }: Hour) => slots.some(slot => slot.hour === hour);
  const free = slots.filter(({ hour }) => !people.some(person => person.hour === hour));
  return people.flatMap(person => {
    if (isKept(person)) return person;
    const slot = free.shift();
    return slot ? { ...person, hour: slot.hour, mainHour: slot.mainHour } : [];
  });
}

interface Person {
  name: string;
  cpf: string;
}

/** People of a booking, back in the form in which they were typed */
export const toTypedPeople = <Someone extends Person & { hour: { hour: string; mainHour?: string | null } }>(
  schedules: readonly Someone[],
  responsible?: Person,
) =>
  schedules.map(({ hour: { hour, mainHour }, ...person }) => ({
    ...person,
    hour,
    mainHour: mainHour ?? hour,
    responsible: person.cpf === responsible?.cpf && person.name === responsible.name,
  }));

/** What tells a booking from others, since a lost answer brings no id. */
export interface WantedBooking {
  serviceId: string | number;
  storeId: string | number;
  date: string;
  people: readonly { name: string; hour: string }[];
}

export interface Booking {
  scheduleDate: string;
  scheduleHour: string;
  scheduleHourMulti: string | null;
  scheduleCustomerName: string | null;
  subsidiary: { id: string } | null;
  service: { id: string } | null;
}

/** With several people each has a time of their own. */
export const hourOf = ({ scheduleHour, scheduleHourMulti }: Pick<Booking, `scheduleHour${'' | 'Multi'}`>) =>
  scheduleHourMulti || scheduleHour;

/** However many blanks were typed */
export const isSameName = (one: string, other: string): boolean => tidy(one) === tidy(other);

/** Whether each of these people has their hour among the customer's bookings. */
export function isBooked(
  { serviceId, storeId, date, people }: WantedBooking,
  bookings: readonly Booking[],
): boolean {
  const there = bookings.filter(
    ({ service, subsidiary, scheduleDate }) =>
      service?.id === String(serviceId) && subsidiary?.id === String(storeId) && scheduleDate === date,
  );
  return people.every(({ name, hour }) =>
    there.some(booking => isSameName(booking.scheduleCustomerName ?? '', name) && hourOf(booking) === hour),
  );
}

/** "São Paulo - SP", since a street of that name is in many towns */
export const formatCity = (address?: { city: string; state: string } | null): string =>
  [address?.city, address?.state].filter(Boolean).join(' - ');
