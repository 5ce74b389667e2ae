/*
 * Runs the masking functions on plain text, with no input drawn. Each table row gives what was
 * typed and what must be shown; two further tests follow the cursor through an edit.
 */
import { applyMask, cursorInMask } from './mask';
import { amount, maskFor, maskText, mobile, phone } from './maskRules';

// Signs of the pattern wait for the next fitting character: "12345-" shows no hyphen yet, and "R$
// " alone shows nothing.
test.each([
  ['12345678', '99999-999', '12345-678'],
  ['123456789', '99999-999', '12345-678'],
  ['12345', '99999-999', '12345'],
  ['12345-', '99999-999', '12345'],
  ['52998224725', '999.999.999-99', '529.982.247-25'],
  ['529.98a', '999.999.999-99', '529.98'],
  ['1', 'R$ ********', 'R$ 1'],
  ['R$ ', 'R$ ********', ''],
  ['João2', 'AAAAAA', 'João'],
])('%s in %s shows %s', (text, pattern, shown) => {
  expect(applyMask(text, pattern)).toBe(shown);
});

test('a digit taken out of the middle leaves the cursor where it was', () => {
  const edited = '12.456.789-01';
  const shown = applyMask(edited, '999.999.999-99');
  expect(shown).toBe('124.567.890-1');
  expect(cursorInMask(edited, 2, shown, '999.999.999-99')).toBe(2);
});

// The country's code goes only with its plus sign; in "55988887777" the 55 is kept as the area
// code.
test.each([
  ['+55 11 98888-7777', '(11) 98888-7777'],
  ['+551133334444', '(11) 3333-4444'],
  ['55988887777', '(55) 98888-7777'],
])('the phone number %s shows %s', (text, shown) => {
  expect(maskText(phone, text)).toBe(shown);
});

test('a mobile number never takes the look of a landline', () => {
  expect(maskText(mobile, '1133334444')).toBe('(11) 33334-444');
  expect(maskText(mobile, '+55 (11) 98888-7777')).toBe('(11) 98888-7777');
});

test.each([
  ['1500', '1.500'],
  ['1.5000', '15.000'],
  ['1.50', '150'],
  ['05', '5'],
  ['0', '0'],
  ['a', ''],
])('the amount %s shows %s', (text, shown) => {
  expect(maskText(amount, text)).toBe(shown);
});

// Three digits need no dot, so of "1." before the cursor only the 1 counts, which gives place 1.
test('a dot that goes with a digit of an amount moves the cursor by nothing', () => {
  const edited = '1.00';
  expect(cursorInMask(edited, 2, '100', maskFor(amount, edited) ?? '')).toBe(1);
});
