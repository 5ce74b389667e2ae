import { waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { LocalDataSource } from '~/app/core/storage';
import { backend, startApp } from '~/testing';
import type { Product } from '../Product';
import { BlackFridayProvider } from '.';
import { getSeasonDiscount } from './BlackFridayTag';

async function startSeason() {
  backend.setRemoteConfig({ enable_black_friday: true, enable_esquenta_black_friday: true });
  await startApp();
  const season = Container.get(BlackFridayProvider);
  expect(season.state).toMatchObject({ enable: true, heatBlackFriday: true });
  return season;
}

test("the weeks before last until the season's kind is known", async () => {
  const season = await startSeason();
  await waitFor(() => expect(season.typeBlackFriday()).toBe('blackfriday'));
  expect(season.state).toEqual({
    enable: true,
    cerDelay: false,
    heatBlackFriday: false,
    typeBlackFriday: 'blackfriday',
  });
  expect(await Container.get(LocalDataSource).get('black-friday-status')).toEqual(season.state);
});

test('they last for the whole run when the kind can not be read', async () => {
  backend.misbehave({ operation: '/remote-documents/black-friday', kind: 'http' });
  const season = await startSeason();
  await waitFor(() => expect(backend.state.misbehaviours).toHaveLength(0));
  expect(season.state).toMatchObject({ enable: true, heatBlackFriday: true });
});

test.each([
  [100, 75, undefined, 25],
  [8, 5, undefined, 38],
  [80, 80, 12, 12],
  [100, 75, { qty: 3 }, 0],
])('from %d to %d, %p: %d per cent', (old, price, other, expected) => {
  const lmpm = typeof other === 'object' ? other : undefined;
  const product = { oldPrice: { value: old }, price: { value: price }, lmpm } as Product;
  expect(getSeasonDiscount(product, typeof other === 'number' ? other : undefined)).toBe(expected);
});
