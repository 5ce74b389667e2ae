import { formatDateTimeToCard } from '@zq-bc/ports';
import type { ScheduledService } from '../state/records';

/** Whether a booking is still to come */
export type CardMoment = 'future' | 'past';

/** When somebody is expected; with several people each has a time of their own. */
export const formatMoment = ({ scheduleDate, scheduleHour, scheduleHourMulti }: ScheduledService) =>
  formatDateTimeToCard(scheduleDate, scheduleHourMulti || scheduleHour);

/** "Rua Augusta, 1200" */
export const formatAddressToCard = (address?: { street: string; number: string } | null): string =>
  [address?.street, address?.number].filter(Boolean).join(', ');
