import { code, filledText, flag, listOf, number, or, record, text } from './readers';

test.each([
  [flag, 'True', true],
  [flag, 'false', false],
  [flag, 0, false],
  [flag, 'sim', undefined],
  [flag, undefined, undefined],
  [number, ' 12 ', 12],
  [number, '', undefined],
  [number, 'doze', undefined],
  [text, 5, '5'],
  [text, { a: 1 }, undefined],
  [filledText, '  ', undefined],
  [code, 101001, '101001'],
  [code, '101001x', undefined],
])('%p reads %p as %p', (read, value, expected) => {
  expect(read(value)).toBe(expected);
});

test('a record needs all its fields but those that have something in their place', () => {
  const ad = record({ picture: record({ uri: filledText }), term: or(text, '') });
  const good = { picture: { uri: '/a.svg' }, term: '' };
  expect(ad({ ...good, term: null, other: 1 })).toEqual(good);
  expect(ad({ term: 'dipirona' })).toBeUndefined();
  expect(listOf(ad)([null, good, 'x', { picture: '/a.svg' }])).toEqual([good]);
  expect(listOf(ad)('x')).toBeUndefined();
});
