// A day is a text, "2024-05-10", and a month too, "2024-05": no clock and no time zone can move them, and they sort.

export const monthNames = [
  'Janeiro',
  'Fevereiro',
  'Março',
  'Abril',
  'Maio',
  'Junho',
  'Julho',
  'Agosto',
  'Setembro',
  'Outubro',
  'Novembro',
  'Dezembro',
];

export const weekDayNames = ['Domingo', 'Segunda', 'Terça', 'Quarta', 'Quinta', 'Sexta', 'Sabado'];

const DAY = 24 * 60 * 60 * 1000;
const WEEKS = 6;

const toTime = (day: string) => Date.parse(`${day}T00:00:00Z`);
const toText = (time: number) => new Date(time).toISOString().slice(0, 10);

/** The day on the customer's phone. */
export function todayText(): string {
  // biome-ignore lint/plugin: the clock has it from here
  const now = new Date();
  return toText(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()));
}

export const addDays = (day: string, count: number): string => toText(toTime(day) + count * DAY);

/** The same day of another month, or that month's last one. */
export function addMonths(day: string, count: number): string {
  const [year = 0, month = 0, date = 0] = day.split('-').map(Number);
  const last = new Date(Date.UTC(year, month + count, 0)).getUTCDate();
  return toText(Date.UTC(year, month - 1 + count, Math.min(date, last)));
}

/** A month's days in weeks that begin on Sunday, always six, so that no month is higher than another. */
export function weeksOf(month: string): (string | undefined)[][] {
  const first = `${month}-01`;
  const start = addDays(first, -new Date(toTime(first)).getUTCDay());
  return Array.from({ length: WEEKS }, (_, week) =>
    weekDayNames.map((_name, weekDay) => {
      const day = addDays(start, week * 7 + weekDay);
      return day.startsWith(month) ? day : undefined;
    }),
  );
}

/** "Maio 2024" */
export const monthTitle = (month: string) =>
  `${monthNames[Number(month.slice(5, 7)) - 1]} ${month.slice(0, 4)}`;

/** "Sexta, 10 de maio de 2024" */
export function spokenDay(day: string): string {
  const month = monthNames[Number(day.slice(5, 7)) - 1]?.toLowerCase();
  const weekDay = weekDayNames[new Date(toTime(day)).getUTCDay()];
  return `${weekDay}, ${Number(day.slice(8))} de ${month} de ${day.slice(0, 4)}`;
}
