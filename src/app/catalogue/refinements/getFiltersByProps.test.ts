import { getFiltersByProps } from './getFiltersByProps';

test.each([
  [undefined, []],
  [
    'marca:12,marca:15,genero:f',
    [
      ['marca', '12', '15'],
      ['genero', 'f'],
    ],
  ],
  [
    '20:a,3:b,marca:c,03:d',
    [
      ['3', 'b'],
      ['20', 'a'],
      ['marca', 'c'],
      ['03', 'd'],
    ],
  ],
])('the filters of the link part %p', (facets, expected) => {
  const filters = getFiltersByProps(facets);
  expect(filters.map(({ id, values }) => [id, ...values.map(value => value.id)])).toEqual(expected);
  expect(filters.flatMap(({ values }) => values).every(({ applied }) => applied)).toBe(true);
});
