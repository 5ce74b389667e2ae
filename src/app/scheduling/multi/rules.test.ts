import { fillOf } from '../parts/AnimatedCircle';
import { dateNormalized, nameNormalized, normalizeForAnalytics } from '../parts/normalizers';
import { placePeople } from './people/placePeople';
import { addToSlot } from './store/addToSlot';

const toSlot = (hour: string) => ({ hour, mainHour: `${hour.slice(0, 2)}:00`, available: true });
const toHours = (slots: readonly { hour: string }[]) => slots.map(({ hour }) => hour);

test('a full list of hours gives up the last one, and a second press takes an hour back', () => {
  const press = (picked: string[], hour: string) => toHours(addToSlot(picked.map(toSlot), toSlot(hour), 2));
  expect(press(['09:00'], '10:00')).toEqual(['09:00', '10:00']);
  expect(press(['09:00', '10:00'], '11:00')).toEqual(['09:00', '11:00']);
  expect(press(['09:00', '11:00'], '09:00')).toEqual(['11:00']);
});

test('people keep their hour after a refusal, or get one that is left', () => {
  const toPerson = (name: string, hour: string) => ({
    ...{ name, hour, cpf: '', mainHour: hour },
    responsible: false,
    useUserLogginData: false,
  });
  const people = [toPerson('Bento', '10:20'), toPerson('Marina', '09:00')];
  const placed = placePeople(people, ['09:00', '11:40'].map(toSlot));
  expect(placed.map(({ name, hour, mainHour }) => [name, hour, mainHour])).toEqual([
    ['Bento', '11:40', '11:00'],
    ['Marina', '09:00', '09:00'],
  ]);
  expect(placePeople(people, [toSlot('09:00')])).toHaveLength(1);
});

test.each([
  [1, 4, 24],
  [3, 4, 74],
  [2, 5, 39],
  [4, 4, 100],
])('step %i of %i fills the ring to %i per cent', (step, steps, percent) => {
  expect(fillOf(step, steps)).toBe(percent);
});

test('names, days and hours become parts of an event', () => {
  expect(nameNormalized('Teste de COVID-19')).toBe('teste_de_covid19');
  expect(normalizeForAnalytics('Teste  Rápido')).toBe('teste__rapido');
  expect(dateNormalized('2024-05-10')).toBe('2024_05_10');
  expect([nameNormalized(undefined), normalizeForAnalytics(null), dateNormalized(undefined)]).toEqual([
    '',
    '',
    '',
  ]);
});
