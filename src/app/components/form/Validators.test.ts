import { Validators } from './Validators';

const { validationFn: isBirthdate } = Validators.Birthdate('');
const passes = (rule: { validationFn: (value: unknown) => boolean }, value: unknown) =>
  rule.validationFn(value);
const today = new Date(2027, 1, 3, 15);

test.each([
  [
    'Required',
    Validators.Required(''),
    [
      ['a', true],
      [0, true],
      ['', false],
      ['  ', false],
      [[], false],
      [undefined, false],
    ],
  ],
  [
    'MinLength',
    Validators.MinLength(6, ''),
    [
      ['123456', true],
      ['12345', false],
    ],
  ],
  [
    'MaxDate',
    Validators.MaxDate(today, ''),
    [
      ['03/02/2027', true],
      ['04/02/2027', false],
      ['12/01/2027', true],
    ],
  ],
  [
    'Cpf',
    Validators.Cpf(''),
    [
      ['529.982.247-25', true],
      ['529.982.247-26', false],
      ['111.111.111-11', false],
      ['', false],
    ],
  ],
  [
    'IsPhone',
    Validators.IsPhone(''),
    [
      ['', true],
      ['(11) 98765-4321', true],
      ['(11) 4004-0000', true],
      ['(11) 9876', false],
    ],
  ],
  [
    'IsEmail',
    Validators.IsEmail(''),
    [
      ['maria@x.com', true],
      ['maria@x', false],
    ],
  ],
  [
    'HasTwoWords',
    Validators.HasTwoWords(''),
    [
      ['Ana Lima', true],
      ['Ana ', false],
    ],
  ],
  [
    'Name',
    Validators.Name(''),
    [
      ["João d'Ávila-Souza", true],
      ['Jo4o', false],
    ],
  ],
  [
    'HasNumberAndLetters',
    Validators.HasNumberAndLetters(''),
    [
      ['Jardim São Paulo', true],
      ['Setor 3', true],
      ['<b>', false],
    ],
  ],
  [
    'MinValue',
    Validators.MinValue(1, ''),
    [
      ['1', true],
      ['0', false],
      ['', false],
    ],
  ],
  ['a broken pattern', Validators.regexValidate('CEP', '', '(['), [['anything', true]]],
])('%s', (_name, rule, cases) => {
  for (const [value, expected] of cases) expect([value, passes(rule, value)]).toEqual([value, expected]);
});

test('a birth date is a day of the calendar that has come; other dates may lie ahead', () => {
  const past = ['29/02/2000', '01/01/1900'];
  const ahead = ['01/01/2999'];
  const unreal = ['31/02/2000', '1/1/2000', '01/01/0199', '01/01/0050'];
  const all = [...past, ...ahead, ...unreal];
  expect(all.filter(isBirthdate)).toEqual(past);
  expect(all.filter(Validators.IsDate('').validationFn)).toEqual([...past, ...ahead]);
});
