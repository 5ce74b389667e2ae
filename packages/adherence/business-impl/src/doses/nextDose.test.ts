import { clock } from '@zq-bc/ports';
import { addRenewals } from './addRenewals';
import { type DosePlan, findNextDose, waitText } from './nextDose';

const times = [
  { time: '12:00', dose: 1 },
  { time: '08:00', dose: 2 },
];
const daily: DosePlan<number> = { type: 'RECURRENT', startDate: '2025-03-01', weekDays: [], times };
const mondays = { ...daily, type: 'CUSTOM', weekDays: ['monday'] };
const everyThird = { ...daily, type: 'ALTERNATED', daysInterval: 3 };

// 10 March 2025 is a Monday.
it.each([
  ['the nearest, with its own dose', daily, '2025-03-10T07:00', '2025-03-10T08:00', 2],
  ['tomorrow what is due this minute', daily, '2025-03-10T12:00', '2025-03-11T08:00', 2],
  ['none before the next Monday', mondays, '2025-03-10T12:30', '2025-03-17T08:00', 2],
  ['days by their short names', { ...mondays, weekDays: ['qua'] }, '2025-03-10T07:00', '2025-03-12T08:00', 2],
  ['every third day from the first', everyThird, '2025-03-10T13:00', '2025-03-13T08:00', 2],
  ['a start to come', { ...daily, startDate: '2025-05-02' }, '2025-03-10T13:00', '2025-05-02T08:00', 2],
  ['late on the last day', { ...daily, endDate: '2025-03-10' }, '2025-03-10T22:00', undefined, undefined],
])('finds %s', (_, plan, now, at, dose) => {
  const next = findNextDose(plan, new Date(now));
  expect(next?.at).toEqual(at && new Date(at));
  expect(next?.dose).toBe(dose);
});

it('tells how long it is, and which day it is in Brazil', () => {
  expect(waitText(new Date('2025-03-10T12:00'), new Date('2025-03-10T10:00'))).toBe('2 horas');
  jest.useFakeTimers({ now: new Date('2025-03-11T01:30:00Z') });
  expect(clock.todayInBrazil()).toBe('2025-03-10');
  jest.useRealTimers();
});

it('calls back into the app only whoever has more doses than a phone may hold', () => {
  const doses = (count: number) => Array.from({ length: count }, (_, index) => String(index + 1));
  const add = (count: number) =>
    addRenewals(
      doses(count),
      dose => `first ${dose}`,
      dose => `last ${dose}`,
    );
  expect(add(34)).toEqual(doses(34));
  const long = add(35);
  expect([long.length, long[18], long[35], long[36]]).toEqual([37, 'first 18', 'last 34', '35']);
});
