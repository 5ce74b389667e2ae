import { formatCardNumber } from './rules';

it.each([
  [6052810004417, '60528 1000 4417'],
  [6052810020031152, '6052 8100 2003 1152'],
  [605281000105, '6052 8100 0105'],
  [1234567890, '1234 5678 90'],
  [7, '7'],
])('writes %d in groups', (cardNumber, text) => {
  expect(formatCardNumber(cardNumber)).toBe(text);
});
