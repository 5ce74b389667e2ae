import { clock } from '@zq-bc/ports';
import { OfferFilters } from './OfferFilters';

const DAY = 86_400_000;
const { filterActivatedOffers } = new OfferFilters();

interface Activatable {
  code?: string | null;
  isActivated?: boolean | null;
}

/** The activated ones of several sections. Each counts once, though it may stand in more than one. */
export function activatedOf<Entry extends Activatable>(offers: readonly Entry[]): Entry[] {
  const activated = filterActivatedOffers(offers);
  return activated.filter(
    ({ code }, place) => !code || activated.findIndex(other => other.code === code) === place,
  );
}

/** An offer's last day, which the back end writes "DD/MM/YYYY", as midnight UTC in ISO form. Nothing for what is no day. */
export function toLastDay(date?: string | null): string | undefined {
  const [, day, month, year] = /^(\d{2})\/(\d{2})\/(\d{4})$/.exec(date ?? '') ?? [];
  const end = new Date(`${year}-${month}-${day}T00:00:00.000Z`);
  const isDay = !Number.isNaN(end.getTime()) && end.getUTCDate() === Number(day);
  return isDay ? end.toISOString() : undefined;
}

/** Days from today to the last day, by the phone's calendar: 0 is today, 1 tomorrow. */
export const daysLeft = (lastDay?: string): number | undefined =>
  lastDay ? Math.floor((Date.parse(lastDay) - Date.parse(clock.today())) / DAY) : undefined;

/** Whether the last day is over. */
export const hasEnded = (lastDay?: string): boolean => (daysLeft(lastDay) ?? 0) < 0;

export function expiryText(days = 0): string {
  if (days < 0) return 'Encerrada';
  return days > 1 ? `Expira em ${days} dias` : 'Expira hoje';
}
