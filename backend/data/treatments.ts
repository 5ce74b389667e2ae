import { type CalendarDay, dayAfter, toCalendarDay } from '../treatments/calendar.ts';
import { cares } from './cares.ts';
import { findProduct } from './products.ts';

/** In the adherence programme, or no longer */
export interface Membership {
  status: 'OPTIN' | 'OPTOUT';
  since: number;
}

/** A medicine that a customer takes */
export interface Treatment {
  id: number;
  customerId: number;
  careId: string;
  code: string;
  name: string;
  dosage?: string | null;
  activeIngredients: string[];
  schedule?: Schedule;
  rebuy?: { date: CalendarDay; frequency?: string | null };
}

export interface Schedule {
  id: number;
  type: 'RECURRENT' | 'ALTERNATED' | 'CUSTOM';
  startDate: CalendarDay;
  endDate?: CalendarDay | null;
  daysInterval?: number | null;
  isFixedTime: boolean;
  times: { id: number; time: string; dose: number }[];
  /** "sunday" to "saturday" */
  weekDays: string[];
}

const BENEDITA = 1006;
const CAETANO = 1004;
const OTAVIO = 1002;

/** The programme is there for customers who live in these cities. */
export const coveredCities = ['São Paulo', 'Campinas', 'Curitiba', 'Rio de Janeiro'];

export function createMemberships(): Map<number, Membership> {
  const since = Date.now();
  return new Map([
    [BENEDITA, { status: 'OPTIN', since }],
    [CAETANO, { status: 'OPTIN', since }],
    [OTAVIO, { status: 'OPTOUT', since }],
  ]);
}

interface Entry {
  sku: number;
  care: string;
  times?: [time: string, dose: number][];
  schedule?: Partial<Schedule>;
  rebuyInDays?: number;
}

/** Benedita's, one of each kind; Caetano has none yet. */
const table: Entry[] = [
  {
    sku: 109000,
    care: 'Pressão alta',
    times: [
      ['08:00', 1],
      ['20:00', 1],
    ],
    rebuyInDays: 12,
  },
  { sku: 109300, care: 'Pressão alta', times: [['08:00', 0.5]], schedule: { isFixedTime: false } },
  {
    sku: 111000,
    care: 'Diabetes',
    times: [
      ['07:30', 2],
      ['12:30', 1],
      ['19:30', 2],
    ],
    schedule: { isFixedTime: false },
  },
  {
    sku: 110100,
    care: 'Colesterol alto',
    times: [['22:00', 1]],
    schedule: { type: 'CUSTOM', weekDays: ['monday', 'thursday'], isFixedTime: false },
  },
  {
    sku: 107012,
    care: 'Outros',
    times: [['06:30', 1]],
    schedule: { type: 'ALTERNATED', daysInterval: 2 },
  },
  { sku: 114000, care: 'Ansiedade', rebuyInDays: 5 },
  { sku: 110000, care: 'Colesterol alto' },
];

export function createTreatments(): Treatment[] {
  const today = toCalendarDay(Date.now());
  return table.flatMap(({ sku, care, times, schedule, rebuyInDays }, index) => {
    const product = findProduct(sku);
    const motive = cares.find(({ name }) => name === care);
    if (!product || !motive) return [];
    const id = 5001 + index;
    return {
      id,
      customerId: BENEDITA,
      careId: motive.id,
      code: String(sku),
      name: product.name,
      dosage: product.dosage,
      activeIngredients: [String(Math.floor(sku / 100))],
      schedule: times && {
        id: id + 1000,
        type: 'RECURRENT' as const,
        startDate: dayAfter(today, -4),
        isFixedTime: true,
        weekDays: [],
        times: times.map(([time, dose], position) => ({ id: id * 10 + position, time, dose })),
        ...schedule,
      },
      rebuy: rebuyInDays ? { date: dayAfter(today, rebuyInDays), frequency: 'MONTHLY' } : undefined,
    };
  });
}
