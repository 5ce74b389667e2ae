import { getClosingHourForCurrentDay, getOpeningHourForCurrentDay, isStoreOpen } from './storeHours';

const everyDay = (start: string, end: string) => ({
  mondayFridayStart: start,
  mondayFridayEnd: end,
  saturdayStart: start,
  saturdayEnd: end,
  sundayStart: start,
  sundayEnd: end,
});
const weekends = {
  ...everyDay('08:00', '20:00'),
  saturdayStart: '18:00:00',
  saturdayEnd: '02:00:00',
  sundayStart: null,
  sundayEnd: null,
};

afterEach(() => jest.useRealTimers());

it.each([
  ['a Wednesday at 08:00:59', '2025-06-11T08:00:59', everyDay('08:00', '22:00'), false],
  ['08:01', '2025-06-11T08:01:00', everyDay('08:00', '22:00'), true],
  ['21:59:59', '2025-06-11T21:59:59', everyDay('08:00', '22:00'), true],
  ['22:00', '2025-06-11T22:00:00', everyDay('08:00', '22:00'), false],
  ['23:59 with an end at midnight', '2025-06-11T23:59:00', everyDay('07:00', '00:00'), true],
  ['00:00 after that', '2025-06-11T00:00:00', everyDay('07:00', '00:00'), false],
  ['23:30 with an end on the next day', '2025-06-11T23:30:00', everyDay('18:00', '02:00'), true],
  ['01:00 on the next day', '2025-06-12T01:00:00', everyDay('18:00', '02:00'), true],
  ['02:00 on the next day', '2025-06-12T02:00:00', everyDay('18:00', '02:00'), false],
  ['01:00 on a Sunday that is closed itself', '2025-06-15T01:00:00', weekends, true],
  ['12:00 on that Sunday', '2025-06-15T12:00:00', weekends, false],
  ['00:00 when open from midnight to midnight', '2025-06-11T00:00:00', everyDay('00:00', '00:00'), true],
  ['any time with equal hours', '2025-06-11T12:00:00', everyDay('08:00', '08:00'), false],
  ['any time without hours', '2025-06-11T12:00:00', null, false],
])('tells whether a store is open at %s', (_, now, schedule, isOpen) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(isStoreOpen(false, schedule)).toBe(isOpen);
  expect(isStoreOpen(true, schedule)).toBe(true);
});

it("gives the day's own hours", () => {
  jest.useFakeTimers({ now: new Date('2025-06-14T12:00:00') });
  expect(getOpeningHourForCurrentDay(false, weekends)).toBe('18:00');
  expect(getClosingHourForCurrentDay(false, weekends)).toBe('02:00');
  expect(getClosingHourForCurrentDay(true, weekends)).toBe(false);
  jest.setSystemTime(new Date('2025-06-15T12:00:00'));
  expect(getOpeningHourForCurrentDay(false, weekends)).toBe(false);
});
