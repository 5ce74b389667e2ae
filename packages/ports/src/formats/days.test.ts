import { formatDay } from './days';

it.each([
  ['2025-03-11T01:00:00.000Z', '10/03/2025'],
  ['2025-03-10', '10/03/2025'],
  ['31/12/2025', '31/12/2025'],
])('shows %s as %s', (date, text) => {
  expect(formatDay(date)).toBe(text);
});
