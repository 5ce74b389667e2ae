import { clock, isCpf } from '@zq-bc/ports';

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
  const now = clock.now();
  const last = end ? readDate(end) : now;
  return now.toDateString() === last.toDateString() || (now > readDate(start) && now < last);
}

/** A picture's address; what the programme sends is one, or a path on its own site. */
export const getImageUrl = (base: string, path?: string | null): string | undefined =>
  path ? (path.includes('http') ? path : base + path) : undefined;

const months =
  'janeiro,fevereiro,março,abril,maio,junho,julho,agosto,setembro,outubro,novembro,dezembro'.split(',');

/** A day that comes without a time is the same day everywhere. */
export function readDate(moment?: string | null): Date {
  const text = moment ?? '';
  return new Date(/^\d{4}-\d\d-\d\d$/.test(text) ? `${text}T00:00:00` : text);
}

/** Gives nothing for what is no date. */
const dateFormat = (write: (date: Date) => string) => (moment?: string | null) => {
  const date = readDate(moment);
  return Number.isNaN(date.getTime()) ? '' : write(date);
};

const dayAndMonth = (date: Date) =>
  [date.getDate(), date.getMonth() + 1].map(part => String(part).padStart(2, '0')).join('/');
const monthAndYear = (date: Date) => `${months[date.getMonth()]} de ${date.getFullYear()}`;

/** "05/03/2026" */
export const formatDate = dateFormat(date => `${dayAndMonth(date)}/${date.getFullYear()}`);
/** "05/03/26" */
export const fortmatedDateDDMMAA = dateFormat(
  date => `${dayAndMonth(date)}/${String(date.getFullYear()).slice(-2)}`,
);
/** "5 de março de 2026" */
export const formatedStringDate = dateFormat(date => `${date.getDate()} de ${monthAndYear(date)}`);
/** "março de 2026" */
export const formatedStringDateWithoutDay = dateFormat(monthAndYear);
