import { correctAddress, takesSms } from './rules';

it.each([
  ['(11) 98765-4321', true],
  ['(**) *****-4321', true],
  ['*****4321', true],
  ['+55 11 3876-5432', false],
  ['(11) 3876-5432', false],
  ['(**) ****-5432', false],
  [null, false],
])('whether %s gets an SMS: %s', (phone, expected) => expect(takesSms(phone)).toBe(expected));

const opened = {
  ...{ name: 'Casa', zipCode: '01310100', street: 'Avenida Paulista', number: '100', complement: null },
  ...{ district: 'Bela Vista', city: 'São Paulo', state: 'SP', phone: '11987654321', isDefault: false },
};
const typed = { ...opened, zipCode: '01310-100', complement: '', phone: '(11) 98765-4321' };
const rio = {
  zipCode: '20040002',
  street: 'Rua da Assembleia',
  district: 'Centro',
  city: 'Rio',
  state: 'RJ',
};

it.each([
  ['another field', { number: '200' }, { name: 'Lar' }, { number: '200', name: 'Lar' }],
  ['the same field', { number: '200' }, { number: '300' }, { number: '300' }],
  [
    'its place, and the name here',
    { ...rio, number: '7' },
    { name: 'Lar' },
    { ...rio, number: '7', name: 'Lar' },
  ],
  [
    'its place, and the number here',
    { ...rio, number: '7' },
    { number: '300' },
    { city: 'São Paulo', number: '300' },
  ],
])('takes what was changed here over an address that has changed elsewhere: %s', (_, there, here, saved) => {
  expect(correctAddress({ ...opened, ...there }, { ...typed, ...here }, [opened])).toMatchObject(saved);
});

it('takes back what was sent and went unanswered', () => {
  const sent = { ...typed, number: '200', complement: 'Fundos' };
  const wanted = { ...typed, name: 'Lar' };
  const expected = { number: '100', complement: '', name: 'Lar' };
  expect(correctAddress({ ...opened, ...sent }, wanted, [opened, sent])).toMatchObject(expected);
});
