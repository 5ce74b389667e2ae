import type { CatalogueProduct } from '../data/products.ts';
import type { ReminderInput } from '../schema.generated.ts';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

export const intervalTypes = [
  { value: 2, label: 'Horas', time: HOUR },
  { value: 3, label: 'Dias', time: DAY },
  { value: 4, label: 'Semanas', time: 7 * DAY },
];

/** More than phones keep, and fewer than a large bottle holds. */
const MOST_DOSES = 120;
/** Of a package that says nothing */
const USUAL_AMOUNT = 30;

/** What a package counts: "comprimidos" of "30 comprimidos" */
export const unitOf = ({ packageQty }: CatalogueProduct): string =>
  /[^\d\s.,]+.*$/.exec(packageQty)?.[0] ?? '';

/** What the customers' clocks show, written as if it were UTC. */
export const clockOf = (moment: number) => new Date(moment - 3 * HOUR).toISOString();

type Doses = Pick<ReminderInput, 'dosage' | 'interval' | 'intervalType' | 'startDate'>;

const toClock = (time: number) => new Date(time).toISOString().slice(0, 19);

/** When a package is taken, when it's time for another, and when it is empty: all by the customer's clock. */
export function findDates({ dosage, interval, intervalType, startDate }: Doses, product?: CatalogueProduct) {
  const amount = Number.parseInt(product?.packageQty ?? '', 10) || USUAL_AMOUNT;
  const step = interval * (intervalTypes.find(({ value }) => value === intervalType.value)?.time ?? DAY);
  const doses = Math.max(Math.floor(amount / dosage), 1);
  const start = Date.parse(startDate);
  const end = start + doses * step;
  const rebuyTimes = [7, 3, 1].map(days => end - days * DAY).filter(time => time > start);
  return {
    endDate: new Date(end).toISOString(),
    usageDates: Array.from({ length: Math.min(doses, MOST_DOSES) }, (_, dose) =>
      toClock(start + dose * step),
    ),
    rebuyDates: (rebuyTimes.length ? rebuyTimes : [end]).map(toClock),
  };
}
