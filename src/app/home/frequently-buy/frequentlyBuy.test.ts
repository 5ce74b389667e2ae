import { waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { PriceProvider } from '~/app/core/region';
import { backend, startApp } from '~/testing';
import { FrequentlyBuyCarouselProvider } from './FrequentlyBuyCarouselProvider';
import { FrequentlyBuyProvider } from './FrequentlyBuyProvider';

async function openList() {
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  const list = Container.get(FrequentlyBuyProvider);
  await list.listProducts();
  expect(list.state.productsList).toHaveLength(10);
  return list;
}
const skus = (list: FrequentlyBuyProvider) => list.state.productsList.map(({ sku }) => sku);

test('each page is asked for once; one that failed is asked for again', async () => {
  const list = await openList();
  await Promise.all([list.fetchMoreProducts(), list.fetchMoreProducts()]);
  expect(new Set(skus(list)).size).toBe(20);
  backend.misbehave({ operation: 'frequently-buy', kind: 'error' });
  await list.fetchMoreProducts();
  expect(skus(list)).toHaveLength(20);
  await list.fetchMoreProducts();
  expect(skus(list).length).toBeGreaterThan(20);
  expect(new Set(skus(list)).size).toBe(skus(list).length);
});

test('what arrives after the list was left is dropped', async () => {
  const list = await openList();
  const late = list.fetchMoreProducts();
  list.resetState();
  await late;
  expect(skus(list)).toEqual([]);
});

test("both lists follow the region's prices, with all that they show", async () => {
  const list = await openList();
  await list.fetchMoreProducts();
  const carousel = Container.get(FrequentlyBuyCarouselProvider);
  await carousel.carouselListProducts();
  const shown = () => [list.state.productsList, carousel.state.carouselProductsList];
  const before = shown();

  const prices = Container.get(PriceProvider);
  await prices.getBranchIdByLatitudeLongitude('-22.9068', '-43.1729');
  await waitFor(() => {
    for (const [place, products] of shown().entries()) {
      const old = before[place] ?? [];
      expect(products.map(({ sku }) => sku)).toEqual(old.map(({ sku }) => sku));
      expect(products.map(({ price }) => price?.value)).not.toEqual(old.map(({ price }) => price?.value));
    }
  });
  expect(list.state).toMatchObject({ page: 2, productsList: { length: 20 } });
});
