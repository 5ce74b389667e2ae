/*
 * Keeps the rules for who can have which hour in a store. Appointments live in the shared State:
 * createAppointments supplies seeded ones, isFree reads them, and book checks a whole group before
 * it appends anybody. An hour is free when it is a slot of that day, still to come, and taken
 * neither from the start nor by an appointment that isn't cancelled. Checking the contested hour
 * while booking changes the state too.
 */
import { stores } from '../data/stores.ts';
import type { AvailableDay } from '../schema.generated.ts';
import type { State } from '../state.ts';
import { addDays, CONTESTED, isTakenFromTheStart, nowInStores, type Slot, slotsOn, today } from './days.ts';
import { findService } from './services.ts';

export interface Appointment {
  id: string;
  /** 0 for somebody who doesn't use the app */
  customerId: number;
  serviceId: string;
  /** Of a store that may have closed since */
  storeId: string;
  date: string;
  hour: string;
  /** Where several people were booked together */
  mainHour?: string;
  name: string;
  email: string;
  phoneDdd: string;
  phone: string;
  isCancelled?: true;
}

const MARINA = 1001;
const CLOSED_STORE = '1';

/** Marina's: one to come, one of later days that she has cancelled, and years of flu and blood pressure. */
export function createAppointments(): Appointment[] {
  const storeId = String(stores[1]?.id);
  // Moves a day without slots two days on, so a Sunday becomes a Tuesday.
  const day = (days: number) => {
    const wanted = addDays(today(), days);
    return slotsOn(wanted).length > 0 ? wanted : addDays(wanted, 2);
  };
  const common = { customerId: MARINA, storeId, name: 'Marina Teles', email: 'marina@exemplo.com' };
  const phone = { phoneDdd: '11', phone: '98765-4321' };
  // Steps back 45 days at a time, from 20 days ago at index 0 to 1010 at index 22.
  const past = Array.from({ length: 23 }, (_, index) => ({
    ...common,
    ...phone,
    id: String(7100 + index),
    serviceId: index % 6 === 0 ? '1' : '11',
    storeId: index === 4 ? CLOSED_STORE : storeId,
    date: day(-20 - index * 45),
    hour: index % 2 === 0 ? '09:00' : '15:40',
  }));
  return [
    { ...common, ...phone, id: '7001', serviceId: '11', date: day(3), hour: '09:40' },
    { ...common, ...phone, id: '7002', serviceId: '5', date: day(5), hour: '11:00', isCancelled: true },
    ...past,
  ];
}

const isTaken = ({ appointments }: State, storeId: string, date: string, hour: string) =>
  isTakenFromTheStart(storeId, date, hour) ||
  appointments.some(
    other => !other.isCancelled && other.storeId === storeId && other.date === date && other.hour === hour,
  );

/**
 * Both sides read "YYYY-MM-DD HH:mm" with leading zeros, so comparing text compares time; a slot
 * that starts this very minute is no longer free.
 */
export const isFree = (state: State, storeId: string, date: string, hour: string): boolean =>
  slotsOn(date).some(slot => slot.hour === hour) &&
  `${date} ${hour}` > nowInStores() &&
  !isTaken(state, storeId, date, hour);

export const toAvailableDay = (state: State, storeId: string, date: string): AvailableDay => ({
  date,
  timeSchedule: slotsOn(date).map(slot => ({ ...slot, available: isFree(state, storeId, date, slot.hour) })),
});

export type NewAppointment = Omit<Appointment, 'id'>;

/** Books all or nobody. Gives the reason when it can't be done. */
export function book(state: State, wanted: NewAppointment[]): string | undefined {
  // The first entry speaks for the group, which must share service, store and date. An empty list
  // leaves them undefined and ends in the first refusal.
  const [{ serviceId, storeId, date } = {} as NewAppointment] = wanted;
  const hours = wanted.map(({ hour }) => hour);
  if (!findService(serviceId) || !stores.some(({ id }) => String(id) === storeId))
    return 'Esta loja não oferece mais o serviço. Escolha outra.';
  if (new Set(hours).size < hours.length) return 'Escolha um horário para cada pessoa.';
  // isFree comes first because isContested records a stranger's booking; on the next try isFree
  // itself then refuses 10:20.
  const taken = hours.find(
    hour => !isFree(state, storeId, date, hour) || isContested(state, storeId, date, hour),
  );
  if (taken) return `O horário das ${taken} acabou de ser reservado. Escolha outro.`;
  state.appointments.push(...wanted.map(appointment => ({ ...appointment, id: String(state.nextId()) })));
  return undefined;
}

/** Somebody was faster, and has the hour from now on. */
function isContested(state: State, storeId: string, date: string, hour: string): boolean {
  if (hour !== CONTESTED) return false;
  const person = { name: '', email: '', phoneDdd: '', phone: '' };
  state.appointments.push({
    id: String(state.nextId()),
    customerId: 0,
    serviceId: '11',
    storeId,
    date,
    hour,
    ...person,
  });
  return true;
}

/**
 * '09:40' gives '09:00'; an hour that isn't a slot that day gives undefined.
 */
export const findMainHour = (date: string, hour: string): Slot['mainHour'] | undefined =>
  slotsOn(date).find(slot => slot.hour === hour)?.mainHour;
