import { getDate } from '~/app/core/format';
import type { Reminder } from './Reminder';

const DAY = 86_400_000;

type Dates = Partial<Pick<Reminder, 'endDate' | 'rebuyDates'>> & { startDate?: string | null };

const daysBetween = (from: Date, to: Date) => Math.round((to.getTime() - from.getTime()) / DAY);

/** How far a reminder's product is used up, in whole days of UTC. */
export class ReminderService {
  getReminderStatus(reminder?: Reminder | null) {
    const { endDate, rebuyDates, isRebuyReminder, isUsageReminder } = reminder ?? {};
    const isConfirmed = Boolean(reminder?.isConfirmed);
    const today = getDate();
    const isProductEnded = Boolean(endDate) && today >= getDate(endDate);
    return {
      isActive: isConfirmed && Boolean(isRebuyReminder || isUsageReminder),
      isProductEnding: Boolean(endDate && rebuyDates) && today >= getDate(rebuyDates?.[0]) && !isProductEnded,
      isProductEnded,
      isConfirmed,
    };
  }

  getReminderProgress(reminder?: Dates | null) {
    const { startDate, endDate, rebuyDates } = reminder ?? {};
    if (!startDate || !endDate || !rebuyDates) return { total: 0, remaining: 0, current: 0, rebuyAlert: 0 };
    const start = getDate(startDate);
    const end = getDate(endDate);
    const total = daysBetween(start, end);
    const remaining = Math.max(daysBetween(getDate(), end), 0);
    return {
      total,
      remaining,
      current: total - remaining,
      rebuyAlert: daysBetween(start, getDate(rebuyDates[0])),
    };
  }

  /** Days until the first dose. */
  getWhenReminderStart(reminder?: Dates | null): number {
    const { startDate, endDate, rebuyDates } = reminder ?? {};
    return startDate && endDate && rebuyDates ? daysBetween(getDate(), getDate(startDate)) : 0;
  }

  shouldShowProgressCircle(reminder?: Reminder | null): boolean {
    const { isActive, isProductEnding } = this.getReminderStatus(reminder);
    return isActive || isProductEnding;
  }
}
