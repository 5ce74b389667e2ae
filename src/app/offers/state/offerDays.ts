import { clock } from '@zq-bc/ports';

const DAY = 86_400_000;

/** Whether an offer's last day is over. */
export const hasEnded = ({ endDate }: { endDate?: string | null } = {}) => (daysUntil(endDate) ?? 0) < 0;

/** Days from today to a day written "DD/MM/YYYY", by the phone's calendar: 0 is today, 1 tomorrow. */
export function daysUntil(date?: string | null): number | undefined {
  const [, day, month, year] = (/^(\d{2})\/(\d{2})\/(\d{4})$/.exec(date ?? '') ?? []).map(Number);
  if (!day || !month || !year) return undefined;
  const end = Date.UTC(year, month - 1, day);
  if (new Date(end).getUTCDate() !== day) return undefined;
  return (end - Date.parse(clock.today())) / DAY;
}
