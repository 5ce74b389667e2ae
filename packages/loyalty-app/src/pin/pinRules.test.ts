import { validatePIN } from './pinRules';

const member = { birthday: '1990-03-05', cpf: '27182818205', phone: '5511987654321' };

test.each([
  ['the same digit', '0000', true, false],
  ['digits in a row', '6789', true, false],
  ['a row downwards', '7654', false, false],
  ['a row past nine', '7890', false, false],
  ['day and month of birth', '0503', false, true],
  ['the day before, as it is called elsewhere', '0403', false, false],
  ['month and day', '0305', false, true],
  ['month and year', '0390', false, true],
  ['year', '1990', false, true],
  ['day, month and year without zeros', '5390', false, true],
  ["the phone number's first half", '8765', false, true],
  ["the phone number's middle", '6543', false, false],
  ['the end of the CPF', '8205', false, true],
])('a PIN of %s', (_, pin, hasNumericError, hasUserPersonalError) => {
  expect(validatePIN(pin, member)).toEqual({ hasNumericError, hasUserPersonalError });
});

test('what is not known of the member rules no PIN out', () => {
  const nothing = { hasNumericError: false, hasUserPersonalError: false };
  expect(validatePIN('0503', {})).toEqual(nothing);
  expect(validatePIN('3102', { birthday: '1990-02-31', phone: '3102' })).toEqual(nothing);
});
