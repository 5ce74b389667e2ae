/*
 * Runs the store search against the test backend to show that a choice survives a new day but not
 * a new place.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { backend, startApp } from '~/testing';
import { useStoreSearch } from './useStoreSearch';

it('keeps the chosen store when the first day that can be booked is over, but not for another place', async () => {
  // The first search has neither text nor position, so it relies on this customer's default
  // address.
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  const service = { serviceId: '1', cardType: 'vacine' };
  const { result, rerender } = await renderHook(useStoreSearch, {
    initialProps: { ...service, day: '2027-01-04' },
  });
  // More than one, because the second store is the one chosen below.
  const expectStores = () => waitFor(() => expect(result.current.stores?.length).toBeGreaterThan(1));
  await expectStores();
  const store = result.current.stores?.[1];
  await act(async () => store && result.current.choose(store));
  expect(result.current.store).toEqual(store);

  await rerender({ ...service, day: '2027-01-05' });
  await expectStores();
  const asked = backend.operations.filter(({ name }) => name === 'ListStoresByFilter');
  expect(asked.map(({ variables }) => variables.filter)).toMatchObject([
    { date: '2027-01-04' },
    { date: '2027-01-05' },
  ]);
  expect(result.current.store).toEqual(store);

  // The choice was stored together with its place, so a search by text no longer matches it.
  await act(async () => result.current.searchText('São Paulo'));
  await expectStores();
  expect(result.current.store).toBeUndefined();
});
