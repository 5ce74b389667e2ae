import { sortStateLogic } from './SortSelector';

test('taps on one sort go from ascending to descending to none, and another sort starts anew', () => {
  const price = { id: 'price', label: 'Preço', ascending: false, applied: false };
  const ascending = sortStateLogic(undefined, price);
  expect(ascending).toMatchObject({ ascending: true, applied: true });
  const descending = sortStateLogic(ascending, price);
  expect(descending).toMatchObject({ id: 'price', ascending: false });
  expect(sortStateLogic(descending, price)).toBeUndefined();
  expect(sortStateLogic(descending, { ...price, id: 'sales' })).toMatchObject({
    id: 'sales',
    ascending: true,
  });
});
