import { isCpf } from '@zq-bc/ports';

/** The first eleven digits in a row as 000.111.222-33; other texts stay as they are. */
export const formatToCPF = (text?: string): string | undefined =>
  text?.replace(/(\d{3})(\d{3})(\d{3})(\d{2})/, '$1.$2.$3-$4');

export const isValidCPF = (text: unknown): boolean => typeof text === 'string' && isCpf(text);

/** Points and amounts with dots between the thousands. What is formatted already stays as it is. */
export function formatToThousand(value?: number | string | null): string {
  const text = String(value || 0);
  return /[.,]|R\$/.test(text) ? text : text.replace(/\B(?=(\d{3})+(?!\d))/g, '.');
}

export const hidePhoneNumber = (phone?: string | null): string => `(**) * ****-**${phone?.slice(-2) || '**'}`;

/** [5, 3] is 05:03. */
export const formatTime = (parts: number[]): string =>
  parts.map(part => String(part).padStart(2, '0')).join(':');

/** Whether a promotion is running. Its whole last day counts; one without an end runs on. */
export function isBetweenDates(start?: string | null, end?: string | null): boolean {
  const now = new Date();
  const last = end ? new Date(end) : now;
  return now.toDateString() === last.toDateString() || (now > new Date(start ?? '') && now < last);
}

/** A picture's address; what the programme sends is one, or a path on its own site. */
export const getImageUrl = (base: string, path?: string | null): string | undefined =>
  path ? (path.includes('http') ? path : base + path) : undefined;

/** "05/03/2026", or nothing for what is no date. A day without a time is the same day everywhere. */
export function formatDate(moment?: string | null): string {
  const isDay = /^\d{4}-\d{2}-\d{2}$/.test(moment ?? '');
  const date = new Date(isDay ? `${moment}T00:00:00` : (moment ?? ''));
  if (Number.isNaN(date.getTime())) return '';
  const [day, month] = [date.getDate(), date.getMonth() + 1].map(part => String(part).padStart(2, '0'));
  return `${day}/${month}/${date.getFullYear()}`;
}

/** "05/03/26" */
export const fortmatedDateDDMMAA = (moment?: string | null): string =>
  formatDate(moment).replace(/\d{2}(\d{2})$/, '$1');
