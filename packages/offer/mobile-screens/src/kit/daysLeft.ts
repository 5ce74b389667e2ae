import { clock } from '@zq-bc/ports';

const DAY = 86_400_000;

/** Days from the phone's today to an offer's last day. None without one. */
export function daysLeft(endDate?: string): number {
  if (!endDate) return 0;
  return Math.floor((Date.parse(endDate) - Date.parse(clock.today())) / DAY);
}

export function expiryText(endDate?: string): string {
  const days = daysLeft(endDate);
  return days > 1 ? `Expira em ${days} dias` : 'Expira hoje';
}
