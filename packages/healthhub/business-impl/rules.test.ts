import { addToSlot, getHoursAvailableToSchedule, isBooked, placePeople } from './rules';

const toSlot = (hour: string) => ({ hour, mainHour: `${hour.slice(0, 2)}:00`, available: true });
const toHours = (slots: readonly { hour: string }[]) => slots.map(({ hour }) => hour);

test('a full list of hours gives up the last one, and a second press takes an hour back', () => {
  const press = (picked: string[], hour: string) => toHours(addToSlot(picked.map(toSlot), toSlot(hour), 2));
  expect(press(['09:00'], '10:00')).toEqual(['09:00', '10:00']);
  expect(press(['09:00', '10:00'], '11:00')).toEqual(['09:00', '11:00']);
  expect(press(['09:00', '11:00'], '09:00')).toEqual(['11:00']);
});

test('people keep their hour after a refusal, or get one that is left', () => {
  const toPerson = (name: string, hour: string) => ({ name, hour, mainHour: hour });
  const people = [toPerson('Bento', '10:20'), toPerson('Marina', '09:00')];
  const placed = placePeople(people, ['09:00', '11:40'].map(toSlot));
  expect(placed.map(({ name, hour, mainHour }) => [name, hour, mainHour])).toEqual([
    ['Bento', '11:40', '11:00'],
    ['Marina', '09:00', '09:00'],
  ]);
  expect(placePeople(people, [toSlot('09:00')])).toHaveLength(1);
});

test('offers no hour that is over, and none of other days', () => {
  const timeSchedule = [
    { hour: '09:00', available: true },
    { hour: '10:00', available: true },
    { hour: '11:00', available: false },
  ];
  const days = [
    { date: '2024-05-10', timeSchedule },
    { date: '2024-05-11', timeSchedule: null },
  ];
  const free = (day: string) =>
    getHoursAvailableToSchedule(days, day, new Date('2024-05-10T09:00'))
      .filter(({ available }) => available)
      .map(({ hour }) => hour);
  expect(free('2024-05-10')).toEqual(['10:00']);
  expect(free('2024-05-11')).toEqual([]);
  expect(free('2024-05-12')).toEqual([]);
});

test.each([
  ['João Souza', true],
  ['João  Souza ', true],
  ['Joana Souza', false],
])('finds the booking of "João Souza" for "%s": %s', (name, found) => {
  const booking = {
    scheduleDate: '2027-01-05',
    scheduleHour: '09:00',
    scheduleHourMulti: '09:40',
    scheduleCustomerName: 'João Souza',
    subsidiary: { id: '2' },
    service: { id: '1' },
  };
  const wanted = { serviceId: 1, storeId: 2, date: '2027-01-05', people: [{ name, hour: '09:40' }] };
  expect(isBooked(wanted, [booking])).toBe(found);
});
